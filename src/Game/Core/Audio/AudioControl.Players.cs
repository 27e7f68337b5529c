namespace Gridhold;

/// <summary>The players of the effects.</summary>
public sealed partial class AudioControl
{
    /// <summary>A sound that still rings stays with its player; others take a free one.</summary>
    public sealed class SFXPlayerManager
    {
        public const int MaxInstances = 12;

        public readonly List<SFXPlayer> sfxPlayerList = [];

        public SFXPlayerManager(SceneObject parent)
        {
            for (int i = 0; i < MaxInstances; i++)
            {
                AudioSource source = new SceneObject("SFXPlayer", parent).AddComponent<AudioSource>();
                source.Group = GroupSFX;
                sfxPlayerList.Add(new SFXPlayer(source));
            }
        }

        public void PlaySFX(string? clipName, float volumeMultiplier) => Choose(clipName).PlaySFX(clipName, volumeMultiplier);

        /// <summary>Stops the first player that sounds this clip.</summary>
        public void StopSFX(string clipName) => FindPlaying(clipName)?.source.Stop();

        public void StopAllSFX()
        {
            foreach (SFXPlayer player in sfxPlayerList) player.source.Stop();
        }

        private SFXPlayer Choose(string? clipName)
        {
            if (FindPlaying(clipName) is { } same) return same;
            foreach (SFXPlayer player in sfxPlayerList)
            {
                if (!player.source.IsPlaying) return player;
            }
            sfxPlayerList[0].source.Stop();
            return sfxPlayerList[0];
        }

        private SFXPlayer? FindPlaying(string? clipName)
        {
            foreach (SFXPlayer player in sfxPlayerList)
            {
                if (player.clipName == clipName && player.source.IsPlaying) return player;
            }
            return null;
        }
    }

    public sealed class SFXPlayer(AudioSource source)
    {
        /// <summary>Seconds in which a player doesn't start the same clip again, or many hits in one frame would add up to a bang.</summary>
        private const float MinInterval = 0.1f;

        /// <summary>A sound over its own tail is slightly out of tune, and weaker the sooner it comes: a salvo rolls, it doesn't bang.</summary>
        private const float RepeatVolume = 0.45f;
        private const float RepeatTime = 0.5f;
        private const float RepeatDetune = 0.06f;

        public readonly AudioSource source = source;

        /// <summary>The clip asked for last, also when it was refused.</summary>
        public string? clipName;

        /// <summary>Game time of the last start.</summary>
        public double lastPlayTime;

        public void PlaySFX(string? clipName, float volumeMultiplier)
        {
            if (string.IsNullOrEmpty(clipName)) return;
            double now = GameTime.Now;
            bool isRepeat = this.clipName == clipName;
            this.clipName = clipName;
            if (isRepeat && now - lastPlayTime < MinInterval) return;
            try
            {
                if (GameAssetsManager.Instance.GetAudioClip(clipName) is not { } clip) return;
                if (source.IsPlaying)
                {
                    float rested = Math.Clamp((float)(now - lastPlayTime) / RepeatTime, 0f, 1f);
                    float pitch = 1f + Rng.Looks.Range(-RepeatDetune, RepeatDetune);
                    source.PlayOneShot(clip, volumeMultiplier * float.Lerp(RepeatVolume, 1f, rested), pitch);
                }
                else source.PlayOneShot(clip, volumeMultiplier);
                lastPlayTime = now;
            }
            catch (Exception exception)
            {
                Log.Error($"=== Audio: '{clipName}' error: {exception.Message} ===");
            }
        }
    }
}
