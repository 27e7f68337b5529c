namespace Gridhold;

/// <summary>A sound or a piece of music under the name the game knows it by.</summary>
public sealed class AudioAsset
{
    public string name = "";

    /// <summary>The address of the clip, and the name it is played by.</summary>
    [SoundRef]
    public string clipName = "";
}

/// <summary>The data asset "all_audio".</summary>
public sealed class AudioAssetAll
{
    public List<AudioAsset> SFX_Assets = [];
    public List<AudioAsset> BGM_Assets = [];
}

public sealed class AllAudio
{
    public Dictionary<string, string> sfxDict = [];
    public Dictionary<string, string> bgmDict = [];

    public async Task Init()
    {
        AudioAssetAll all = await DataCollection.LoadAsset<AudioAssetAll>("all_audio");
        sfxDict = ClipNames(all.SFX_Assets);
        bgmDict = ClipNames(all.BGM_Assets);
    }

    private static Dictionary<string, string> ClipNames(List<AudioAsset> assets) =>
        DataCollection.Index("all_audio", assets, asset => asset.name).ToDictionary(pair => pair.Key, pair => pair.Value.clipName);
}
