using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>What the player's system speaks.</summary>
public static unsafe class SystemLanguages
{
    /// <summary>In two letters ("de"), the dearest first; none when the system says nothing.</summary>
    public static List<string> Read()
    {
        var languages = new List<string>();
        int count = 0;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null) return languages;
        for (int i = 0; i < count; i++)
        {
            if (Marshal.PtrToStringUTF8((nint)locales[i]->language) is { Length: > 0 } language) languages.Add(language);
        }
        SDL_free(locales);
        return languages;
    }
}
