namespace Gridhold;

/// <summary>An effect that "all_audio" doesn't list is never loaded, and so never heard.</summary>
public sealed class AudioListCheck : ContentCheck
{
    public override void Run(Action<string> fault)
    {
        AudioAssetAll all = Assets.Get<AudioAssetAll>("all_audio")!;
        HashSet<string> listed = [.. all.SFX_Assets.Concat(all.BGM_Assets).Select(asset => asset.clipName)];
        foreach (string address in Assets.Addresses<AudioClip>())
        {
            if (!listed.Contains(address)) fault($"content/data/all_audio.json(1): {address} is missing");
        }
    }
}
