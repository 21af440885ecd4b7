/*
 * Tells the program's version, taken from its assembly, and draws a watermark near the lower right
 * corner. OnStep compares IsMarked with the overlay that is there, and makes or destroys the
 * overlay when the two differ, so a change of the flag or the build type shows at the next step.
 */
using System.Globalization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The program's version, and a mark on pictures of builds that are not released.</summary>
public sealed class DevelopmentInfo : Singleton2Mono<DevelopmentInfo>
{
    public static bool isDisplayWarterMark;

    private static readonly Version Program = typeof(DevelopmentInfo).Assembly.GetName().Version ?? new Version(0, 1);

    /// <summary>As the town shows it.</summary>
    public string displayVer = Program.ToString(2);
    public string version = Program.ToString(3);
    /// <summary>
    /// Set once, when the object is made. The invariant culture keeps the slashes, which other
    /// cultures may replace.
    /// </summary>
    public string date = $"{Clock.Calendar().ToString("MM/dd/yyyy", CultureInfo.InvariantCulture)}";

    private PixelOverlay? overlay;

    public static bool IsMarked => isDisplayWarterMark && MorvaneConfig.GetInstance().buildType != BuildType.eRelease;

    public string WaterMark
    {
        get
        {
            string suffix = MorvaneConfig.GetInstance().buildType switch
            {
                BuildType.eDevelopment => "",
                BuildType.eTesting or BuildType.ePlayer => " For Testing",
                BuildType.eStore => " For The Store",
                _ => " For The Fair",
            };
            return $"Development Build{suffix}[{version}] {date}\nNot the finished game.\nPlease don't pass it on.";
        }
    }

    protected override void OnCreated()
    {
        Owner.KeepAcrossScenes();
        SetIntance(this);
    }

    protected override void OnStep()
    {
        if (IsMarked == overlay.Exists()) return;
        if (IsMarked)
        {
            overlay = PixelOverlay.Make(Owner);
            // Right-aligned text ends at x plus width: in a window 1920 pixels wide, at 1824 + 30
            // = 1854.
            overlay.AddLabel(WaterMark, 0.95f * Screen.PixelWidth, 0.95f * Screen.PixelHeight, 30, 18, 12, TextAlign.Right);
        }
        else overlay!.Owner.Destroy();
    }
}
