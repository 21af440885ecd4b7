using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>The way from the mixer to the loudspeakers. Without a sound device the game plays silently on.</summary>
internal sealed unsafe class SoundOutput : IDisposable
{
    /// <summary>Seconds between two tries to be heard again.</summary>
    private const int Patience = 3;

    private SDL_AudioStream* stream;
    private Task? opening;
    private int silentFor;
    private bool wasHeard;

    /// <summary>Opens the device on the first call: a game without a sound never pays for it, and no frame waits for it.</summary>
    public void Open()
    {
        if (opening != null) return;
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "512"u8); // 12 ms: a blow is heard when it is seen
        bool isReady = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO); // only the main thread may do this
        opening = isReady ? Task.Run(OpenDevice) : Task.CompletedTask;
        if (!isReady) TellSilence();
    }

    /// <summary>Once a second: whoever has lost all loudspeakers, as when the sound server starts anew, looks for them from the beginning.</summary>
    public void Serve()
    {
        if (opening is not { IsCompleted: true }) return;
        int count;
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        wasHeard |= stream != null;
        silentFor = count > 0 && stream != null ? 0 : silentFor + 1;
        if (!wasHeard || silentFor == 0 || silentFor % Patience != 0) return;
        Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        opening = null;
        Open();
    }

    public void Dispose()
    {
        opening?.Wait();
        if (stream != null) SDL_DestroyAudioStream(stream);
        stream = null;
    }

    private void OpenDevice()
    {
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Sound.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Pull, 0);
        if (stream == null || !SDL_ResumeAudioStreamDevice(stream)) TellSilence();
    }

    /// <summary>Not at every try.</summary>
    private void TellSilence()
    {
        if (silentFor <= Patience) Log.Info($"The game is silent: {SDL_GetError()}");
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Pull(nint user, SDL_AudioStream* stream, int wanted, int total)
    {
        const int most = 2048;
        float* frames = stackalloc float[most];
        for (int left = wanted / sizeof(float); left > 0; left -= most)
        {
            var part = new Span<float>(frames, Math.Min((left + 1) & ~1, most));
            SoundMixer.Mix(part);
            SDL_PutAudioStreamData(stream, (nint)frames, part.Length * sizeof(float));
        }
    }
}
