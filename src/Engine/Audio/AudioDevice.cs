using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Gridhold.Engine;

/// <summary>The machine's loudspeaker. Where there is none the game runs on in silence.</summary>
public static unsafe class AudioDevice
{
    internal const int Rate = 44100;

    private static SDL_AudioStream* stream;

    /// <summary>Opens the loudspeaker. The host of a window calls it once.</summary>
    public static void Open()
    {
        if (OperatingSystem.IsLinux()) HushAlsa();
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return;
        // Some systems take their time; what is played meanwhile is heard a little late.
        AudioMixer.IsHeard = true;
        Task.Run(Start).Forget();
    }

    /// <summary>Holds all sound while the game rests.</summary>
    public static void Pause(bool isPaused)
    {
        if (stream is null) return;
        if (isPaused) SDL_PauseAudioStreamDevice(stream);
        else SDL_ResumeAudioStreamDevice(stream);
    }

    public static void Close()
    {
        AudioMixer.IsHeard = false;
        if (stream is not null) SDL_DestroyAudioStream(stream);
        stream = null;
    }

    private static void Start()
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Fill, 0);
        if (stream is null)
        {
            Log.Info($"No sound: {SDL_GetError()}");
            AudioMixer.IsHeard = false;
            return;
        }
        SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>On a machine without a sound card this library would fill the console with its search for one.</summary>
    private static void HushAlsa()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out nint alsa) && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint set))
        {
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)set)(&Ignore);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore() { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint user, SDL_AudioStream* target, int wanted, int total)
    {
        Span<float> buffer = stackalloc float[1024];
        for (int left = wanted / sizeof(float); left > 0; left -= buffer.Length)
        {
            Span<float> part = buffer[..Math.Min((left + 1) & ~1, buffer.Length)];
            AudioMixer.Mix(part);
            fixed (float* samples = part) SDL_PutAudioStreamData(target, (nint)samples, part.Length * sizeof(float));
        }
    }
}
