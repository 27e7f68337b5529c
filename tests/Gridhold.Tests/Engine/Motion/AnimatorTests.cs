/*
 * A small state machine, written as XML, drives one body part while tests let game time run and
 * compare its state, its pose and the events told. The constructor authors the motion file before
 * the template that names its machine, then builds the unit and keeps its animator, witness and
 * body. Clip events call methods on the AnimatorWitness, which logs them in Told. Times in the
 * tests follow from the clip keys, so a change to the XML shifts the expected values.
 */
namespace Gridhold.Tests;

public sealed class AnimatorTests : ContentTest
{
    private readonly AnimatorWitness witness;
    private readonly Animator animator;
    private readonly SceneObject body;

    public AnimatorTests()
    {
        // Keys read time:value, with an optional ease after them. Spawn runs 0.5 seconds and then
        // goes to idle; idle loops each second at the speed held in "pace". The last go stands
        // outside the states, so it leads to die from the others too.
        Author("motion/unit.xml", """
            <motion>
              <clip name="spawn"><track of="body" scale="0:0 0.5:1:linear"/><event at="0.5" call="OnSpawned"/></clip>
              <clip name="idle" loop="true"><track of="body" pos="0:0,0 0.5:0,2:linear 1:0,0:linear"/><event at="0.25" call="OnBeat(7)"/></clip>
              <clip name="run" loop="true" length="1"><track of="body" rotation="0:90"/></clip>
              <clip name="big_run" base="run"><track of="body" scale="0:3"/></clip>
              <clip name="die" length="1"><event at="0.1" call="OnDie"/></clip>
              <machine name="unit">
                <state name="spawn" clip="spawn"><go to="idle"/></state>
                <state name="idle" clip="idle" speed="pace"><go to="run" when="ismove" blend="0.5"/></state>
                <state name="run" clip="run"><go to="idle" when="!ismove"/></state>
                <state name="die" clip="die"/>
                <go to="die" when="die"/>
              </machine>
            </motion>
            """);
        // The body rests at 1,1 and clip positions are added to that, as the tests with moved
        // parts rely on.
        Author("templates/unit.xml", """<object><AnimatorWitness/><Animator machine="unit"/><object name="rig"><object name="body" pos="1,1"/></object></object>""");
        SceneObject unit = Build("unit");
        animator = unit.GetComponent<Animator>()!;
        witness = unit.GetComponent<AnimatorWitness>()!;
        body = unit.Find("rig/body")!;
    }

    [Fact]
    public void States_follow_each_other_and_clips_move_parts_from_where_they_rest()
    {
        // The first key of spawn holds as soon as the unit is built, before time has run.
        Assert.Equal(("spawn", Vector2.Zero), (animator.State, body.LocalScale));
        Run(0.25);
        Assert.Equal(0.5f, body.LocalScale.X, 2);
        Run(0.25);
        Assert.Equal(("idle", Vector2.One), (animator.State, body.LocalScale));
        Run(0.25);
        // A quarter second into idle the track is half way to 0,2, which is 0,1. Added to the rest
        // at 1,1 it gives 1,2.
        Assert.Equal(new Vector2(1, 2), body.LocalPosition);
        Assert.Equal(["spawned", "beat 7"], witness.Told);
        // Until now pace was not set and idle ran at normal speed. At 2, half a second adds a
        // whole loop: 0.25 + 1 = 1.25, which passes the beat once more.
        animator.SetFloat("pace", 2f);
        Run(0.5);
        Assert.Equal(["spawned", "beat 7", "beat 7"], witness.Told);
        Assert.Equal(1.25f, animator.NormalizedTime, 2);
    }

    [Fact]
    public void A_blend_mixes_both_clips_and_then_lets_the_old_one_go()
    {
        Run(0.5);
        animator.SetBool("ismove", true);
        // The extra step is the one in which the transition begins. Half of the blend has then
        // passed: rotation is 45 of 90, and idle's lift of about 1 counts half, so y is near 1.5.
        Run(0.25 + GameTime.Step);
        Assert.Equal(("idle", "run"), (animator.State, animator.NextState));
        Assert.Equal(45f, body.LocalRotation, 1);
        Assert.InRange(body.LocalPosition.Y, 1.3f, 1.7f);
        Run(0.25);
        Assert.Equal(("run", ""), (animator.State, animator.NextState));
        // Run has no position track, so once idle has let go the body is back at its rest.
        Assert.Equal((90f, new Vector2(1, 1)), (body.LocalRotation, body.LocalPosition));
    }

    [Fact]
    public void An_inactive_animator_drops_triggers_and_starts_over()
    {
        Run(0.6);
        animator.Object.Active = false;
        // Switching the object off puts the parts back to their rest pose.
        Assert.Equal((Vector2.One, new Vector2(1, 1)), (body.LocalScale, body.LocalPosition));
        // The trigger is set while the animator is off. Had it been kept, the unit would be in die
        // and not in idle a second later.
        animator.SetTrigger("die");
        // A place set while the animator is off becomes the new rest. Idle moves only y, so x
        // stays 5.
        body.LocalPosition = new Vector2(5, 5);
        animator.Object.Active = true;
        Assert.Equal("spawn", animator.State);
        Run(1);
        Assert.Equal("idle", animator.State);
        Assert.Equal(5f, body.LocalPosition.X);
        animator.SetTrigger("die");
        // The event at 0.1 falls in this stretch. OnDie switches the object off and on and plays
        // die again from within the event, which the animator must survive.
        Run(0.2);
        Assert.Equal(("die", "died"), (animator.State, witness.Told[^1]));
    }

    [Fact]
    public void A_playing_animator_makes_no_garbage()
    {
        Run(3);
        // Room for the list and the quiet flag keep the witness itself from allocating, so the
        // count covers the animator alone. The run before lets things settle.
        witness.Told.EnsureCapacity(100);
        witness.IsQuiet = true;
        Assert.Equal(0, GarbageOf(() => Run(2)));
    }

    [Fact]
    public void A_family_has_clips_of_its_own()
    {
        // With the family "big", the name run leads to big_run. It takes the rotation of 90 from
        // its base and adds its own scale of 3.
        animator.Family = "big";
        animator.Play("run");
        Assert.Equal((90f, new Vector2(3)), (body.LocalRotation, body.LocalScale));
    }

    [Fact]
    public void An_event_that_nobody_answers_is_reported()
    {
        Author("motion/more.xml", """
            <motion><clip name="lost">
              <event at="0" call="OnNothing"/></clip></motion>
            """);
        // The message names the file, the line of the event, the clip and the object that lacks
        // the method.
        ExpectError("content/motion/more.xml(2): Clip lost: player has no method OnNothing");
        ClipPlayer player = new SceneObject("player").AddComponent<ClipPlayer>();
        player.Play("lost");
        Run(0.1);
        Assert.False(player.IsPlaying);
    }
}

/// <summary>
/// Receives the clip events of the test unit. The motion file calls its private methods by name, so
/// they have no callers in C#, and renaming one breaks the XML that names it.
/// </summary>
public sealed class AnimatorWitness : Component
{
    public List<string> Told { get; } = [];

    public bool IsQuiet { get; set; }

    private void OnSpawned() => Told.Add("spawned");

    /// <summary>
    /// The 7 in "OnBeat(7)" arrives as the number. When quiet, a constant is added instead of a
    /// newly built string, which would count as garbage.
    /// </summary>
    private void OnBeat(int beat) => Told.Add(IsQuiet ? "" : $"beat {beat}");

    private void OnDie()
    {
        Told.Add("died");
        // Off and on again resets the animator in the middle of its own event, the hardest moment
        // for it.
        Object.Active = false;
        Object.Active = true;
        GetComponent<Animator>()!.Play("die");
    }
}
