/*
 * Starts tweens on a scene object or a plain value, lets game time run, and checks values,
 * callbacks and handles at exact moments. The shared told list records callbacks in order. Linear
 * easing is used where a value is checked part way, so that it can be worked out by hand. The
 * tests also cover sequences, real time, resting while the player is idle, memory use and the ease
 * curves themselves.
 */
namespace Gridhold.Tests;

public sealed class TweenTests : GameTest
{
    private readonly SceneObject subject;
    private readonly List<string> told = [];

    public TweenTests() => subject = new SceneObject("subject");

    [Fact]
    public void A_tween_waits_moves_and_completes_on_time()
    {
        subject.TweenMove(new Vector2(10, 0), 1f).SetDelay(0.5f).SetEase(Ease.Linear)
            .OnStart(() => told.Add("start")).OnComplete(() => told.Add("end")).OnKill(() => told.Add("over"));
        Run(0.4);
        // Moved during the delay, so the tween must read its start when the delay ends, not when
        // it was made. At 1.0 seconds it is half way: x from 0 to 10 is 5, y from 6 to 0 is 3.
        subject.Position = new Vector2(0, 6);
        Assert.Empty(told);
        Run(0.6);
        Assert.Equal(5f, subject.Position.X, 3);
        Assert.Equal(3f, subject.Position.Y, 3);
        // The end is due at 0.5 + 1 = 1.5 seconds. At 1.48 only the start was told; the last 0.02
        // bring the completion and then the kill.
        Run(0.48);
        Assert.Equal(["start"], told);
        Run(0.02);
        Assert.Equal(["start", "end", "over"], told);
        Assert.Equal(new Vector2(10, 0), subject.Position);
    }

    /// <summary>
    /// Two loops from 0 to 2 end at 2, back at 0, or at 2 + 2 = 4. Half way through the third loop
    /// from 0 to 10 the value is 5, or 20 + 5 = 25 when each loop builds on the last.
    /// </summary>
    [Theory]
    [InlineData(LoopKind.Restart, 2f, 5f)]
    [InlineData(LoopKind.Yoyo, 0f, 5f)]
    [InlineData(LoopKind.Incremental, 4f, 25f)]
    public void Loops_end_where_their_kind_says(LoopKind kind, float end, float inThird)
    {
        float value = -1;
        Tween.Value(0f, 2f, 1f, v => value = v).SetEase(Ease.Linear).SetLoops(2, kind);
        Run(2);
        Assert.Equal(end, value, 3);
        Tween.Value(0f, 10f, 1f, v => value = v).SetEase(Ease.Linear).SetLoops(-1, kind);
        Run(2.5);
        Assert.Equal(inThird, value, 2);
    }

    [Fact]
    public void Stopping_by_target_or_id_leaves_out_the_completion()
    {
        subject.TweenScale(2f, 1f).OnComplete(() => told.Add("scaled"));
        Tween.Value(0f, 1f, 1f, _ => { }).SetId("count").OnComplete(() => told.Add("counted"));
        // Kill returns how many tweens it stopped. Without complete the completion callback is
        // left out, and no time has run, so the scale is still one.
        Assert.Equal(1, Tween.Kill(subject));
        Assert.Equal(1, Tween.Kill("count", complete: true));
        Run(2);
        Assert.Equal(["counted"], told);
        Assert.Equal(Vector2.One, subject.LocalScale);
    }

    [Fact]
    public void A_tween_of_a_destroyed_object_ends_quietly_and_frees_who_waits()
    {
        // Destroying the target ends the tween without a callback, not even OnKill. The task must
        // still complete, or whoever awaits it would wait for ever.
        Task waiting = subject.TweenMoveX(1f, 1f).OnStep(() => told.Add("step")).OnComplete(() => told.Add("end")).OnKill(() => told.Add("over")).Task;
        subject.Destroy();
        Run(2);
        Assert.True(waiting.IsCompleted);
        Assert.Empty(told);
    }

    [Fact]
    public void Old_handles_do_not_touch_the_tween_that_came_after()
    {
        Tween old = subject.TweenMoveX(1f, 0.1f);
        Run(0.2);
        Tween next = subject.TweenMoveX(5f, 0.5f);
        // The first tween is over, so its handle must do nothing. Had the delay of 9 reached the
        // second tween, it would not arrive at 5 in time.
        old.Kill();
        old.SetDelay(9f);
        Assert.False(old.IsActive);
        Assert.True(next.IsActive);
        Run(0.5);
        Assert.Equal(5f, subject.Position.X, 3);
    }

    [Fact]
    public void Real_time_goes_on_while_the_game_stands()
    {
        // At scale 0 game time stands still, so only the tween on real time gets to its end.
        GameTime.Scale = 0f;
        subject.TweenMoveX(1f, 0.5f).OnComplete(() => told.Add("game"));
        subject.TweenMoveY(1f, 0.5f).SetRealTime().OnComplete(() => told.Add("real"));
        Run(1);
        Assert.Equal(["real"], told);
    }

    [Fact]
    public void What_only_adorns_rests_with_the_player()
    {
        // Patience is the time without input after which the tween rests. At 2.75 seconds it is on
        // its third pass, 0.75 * 4 = 3; by 4.75 it has stopped at its start. A pointer move wakes
        // it, and a quarter second later it is at 1.
        subject.TweenLocalMoveY(4f, 1f).SetEase(Ease.Linear).SetLoops(-1, LoopKind.Yoyo).SetPatience(3);
        Run(2.75);
        Assert.Equal(3f, subject.Position.Y, 1);
        Run(2);
        Assert.Equal(0f, subject.Position.Y, 3);
        Pointer.Move(Vector2.One);
        Run(0.25);
        Assert.Equal(1f, subject.Position.Y, 1);
    }

    [Fact]
    public void A_sequence_plays_its_steps_in_order_and_again()
    {
        // One pass takes 2.5 seconds: x goes to 4 in the first second while the joined y takes
        // 0.5, then a pause until 1.5, the callback, and x back to 0 by 2.5.
        TweenSequence sequence = new TweenSequence()
            .Append(subject.TweenMoveX(4f, 1f).SetEase(Ease.Linear).OnComplete(() => told.Add("moved")))
            .Join(subject.TweenMoveY(2f, 0.5f).SetEase(Ease.Linear))
            .AppendInterval(0.5f)
            .AppendCallback(() => told.Add("call"))
            .Append(subject.TweenMoveX(0f, 1f).SetEase(Ease.Linear))
            .SetLoops(2)
            .OnComplete(() => told.Add("end"));
        Run(1.25);
        Assert.Equal(new Vector2(4, 2), subject.Position);
        // At 2.0 seconds x is half way back from 4.
        Run(0.75);
        Assert.Equal(2f, subject.Position.X, 2);
        // At 2.75 the second pass is 0.25 seconds old. Both x and y are at 1, so y began again
        // from 0 although the first pass left it at 2.
        Run(0.75);
        Assert.Equal(1f, subject.Position.X, 2);
        Assert.Equal(1f, subject.Position.Y, 2);
        // Two passes end at 5 seconds. The step callbacks run in both, the sequence's own
        // completion once.
        Run(2.25);
        Assert.Equal(["moved", "call", "moved", "call", "end"], told);
        Assert.False(sequence.IsActive);
    }

    [Fact]
    public void Punches_shakes_and_yoyos_come_back()
    {
        subject.TweenPunchScale(0.5f, 0.5f);
        subject.TweenShake(0.5f, 3f);
        // At 0.1 seconds both effects are under way; at 0.6 both half-second runs are over and
        // must leave no remainder.
        Run(0.1);
        Assert.NotEqual(Vector2.One, subject.LocalScale);
        Assert.NotEqual(Vector2.Zero, subject.LocalPosition);
        Run(0.5);
        Assert.Equal(Vector2.One, subject.LocalScale);
        Assert.Equal(Vector2.Zero, subject.LocalPosition);
    }

    [Fact]
    public void Running_tweens_make_no_garbage()
    {
        for (int i = 0; i < 100; i++) subject.TweenMove(new Vector2(i), 1f).SetEase(Ease.OutBack).SetLoops(-1, LoopKind.Yoyo);
        // A warm-up of two seconds takes the tweens through both directions before memory is
        // counted. They loop without end, so none finishes while measured.
        Run(2);
        Assert.Equal(0, GarbageOf(() => Run(1)));
    }

    [Fact]
    public void Eases_start_at_0_end_at_1_and_mirror()
    {
        foreach (Ease ease in Enum.GetValues<Ease>())
        {
            // Points just inside 0 and 1 test the curve itself near its ends, not a special case
            // for the exact ends.
            Assert.Equal(0f, Easing.Evaluate(ease, 0.00001f), 2);
            Assert.Equal(1f, Easing.Evaluate(ease, 0.99999f), 2);
        }
        // 1 - 0.5 * 0.5 = 0.75.
        Assert.Equal(0.75f, Easing.Evaluate(Ease.OutQuad, 0.5f));
        Assert.Equal(0.5f, Easing.Evaluate(Ease.InOutBack, 0.5f), 4);
        Assert.True(Easing.Evaluate(Ease.OutBack, 0.6f) > 1.05f);
        // The third argument sets how far the curve overshoots: with 5 it is already at about 1.39
        // at 0.3.
        Assert.True(Easing.Evaluate(Ease.OutBack, 0.3f, 5f) > 1.35f);
        // The bounce first touches the end value at 1 / 2.75 of the time.
        Assert.Equal(1f, Easing.Evaluate(Ease.OutBounce, 1f / 2.75f), 3);
    }
}
