namespace Gridhold.Engine;

/// <summary>Reads every sound's text.</summary>
public sealed class SoundCheck : ContentCheck
{
    public override void Run(Action<string> fault)
    {
        // What is wrong with a text is reported while it is read.
        foreach (string address in Assets.Addresses<AudioClip>()) Assets.Load<AudioClip>(address).Release();
    }
}
