/*
 * Turns the gallery's walks into PNG files, one test per room, size and language. Are_saved sets
 * the path that Show then puts before each name, so it must be set before Walk starts.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Saves the gallery for people who want to look at it; README.md tells how.</summary>
public sealed class GalleryPictures : Gallery
{
    private static readonly string? Folder = Environment.GetEnvironmentVariable("GORVATH_GALLERY");

    private string path = "";

    public static TheoryData<string, string, LanguageType> Walked
    {
        get
        {
            var all = new TheoryData<string, string, LanguageType>();
            // Other sizes are left out unless GORVATH_SIZES is set.
            foreach (var (room, size, language) in Chosen.Where(static one => one.Size == UsualSize || Asked("SIZES") != null)) all.Add(room, size, language);
            return all;
        }
    }

    [PictureTheory, MemberData(nameof(Walked))]
    public void Are_saved(string room, string size, LanguageType language)
    {
        string code = GameMacro.languageName[(int)language];
        // The usual size goes into a folder named after the language alone, others add the size,
        // as in "-1024x768". The room begins the file name: bag and bag_full give
        // bag-bag_full.png.
        path = Path.Combine(Folder!, size == UsualSize ? code : $"{code}-{size}", room);
        Walk(room, size, language, scale: 1);
    }

    protected override void Show(string name, bool isOneOfMany = false)
    {
        if (!isOneOfMany) Renderer.Save($"{path}-{name}.png", Screen.PixelWidth, Screen.PixelHeight);
    }

    /// <summary>Runs only when somebody names a folder.</summary>
    private sealed class PictureTheoryAttribute : TheoryAttribute
    {
        /// <summary>
        /// A null Skip lets the test run, so Folder is set wherever a body uses it.
        /// </summary>
        public PictureTheoryAttribute() => Skip = Folder is null ? "GORVATH_GALLERY names no folder" : null;
    }
}
