using Gorvath.Engine;

namespace Gorvath;

/// <summary>A saved run: the game's part and the hero's.</summary>
public sealed partial class QVXStash
{
    public GameStashInfo? gameStash = new();
    public HeroStashInfo? heroStash = new();

    /// <summary>Null for no text.</summary>
    public static QVXStash? ParseToObject(string? dataStr) => SaveText.Read<QVXStash>(dataStr);

    public string ChangeToString() => SaveText.Write(this);

    /// <summary>Whether everything is there that a run can't go on without.</summary>
    public bool CheckDataValid()
    {
        if (gameStash != null && heroStash != null) return gameStash.CheckDataValid() && heroStash.CheckDataValid();
        Log.Info("QVXStash CheckDataValid false");
        return false;
    }
}
