/*
 * Loads and inspects the templates, then checks that the states of the motion machines name clips
 * that exist. Its order puts it ahead of ReferenceCheck.
 */
namespace Gridhold.Engine;

/// <summary>Builds every template without waking it: elements, values, references, methods, clips and their events.</summary>
public sealed class TemplateCheck : ContentCheck
{
    public override int Order => 10;

    public override void Run(Action<string> fault)
    {
        foreach (string address in Assets.Addresses<Template>()) Assets.Get<Template>(address)?.Inspect();
        foreach (MotionMachine machine in MotionLibrary.Machines)
        {
            foreach (MotionState state in machine.States)
            {
                // A state may name a clip in full or by its ending: "walk" is satisfied by
                // "hero_walk". An empty name is allowed.
                if (state.Clip.Length > 0 && MotionLibrary.Clip(state.Clip) is null && !MotionLibrary.Clips.Any(clip => clip.Name.EndsWith("_" + state.Clip, StringComparison.Ordinal)))
                {
                    fault($"{machine.File}({state.Line}): There is no clip {state.Clip}");
                }
            }
        }
    }
}
