using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Measures and tables that several parts of the game share. Lengths are canvas units.</summary>
public static class GameMacro
{
    /// <summary>Size of the board in play; every grid loop reads it anew.</summary>
    public static int gridRows = 7;
    public static int gridCols = 8;

    public static readonly int gridWidth = 40;
    public static readonly int gridHeight = 40;

    /// <summary>The centre of the upper left cell on a floor, and on the board of any side level.</summary>
    public static readonly int layoutLeftOrigin = -182;
    public static readonly int layoutTopOrigin = 123;
    public static readonly int layoutSubSceneLeftOrigin = -142;
    public static readonly int layoutSubSceneTopOrigin = 83;

    public static readonly int backpackSlotRow = 3;
    public static readonly int backpackSlotCol = 4;
    public static readonly int backpackSlotColIphone = 6;
    public static readonly int backpackSlotNum = backpackSlotRow * backpackSlotCol;
    public static readonly int equipSlotNum = 11;
    public static readonly int propSlotNum = 3;
    public static readonly int skillSlotNum = 3;

    /// <summary>Chance that a monster carries mana; each floor sets its own.</summary>
    public static float manaDropRate = 0.15f;
    public static readonly float propDropRate = 0.5f;

    /// <summary>More kills on one floor are not counted.</summary>
    public static readonly int maxMonstersKillInOneLvl = 30;

    /// <summary>The eight cells around one, as (row, column): right, then clockwise.</summary>
    public static readonly int[,] neighbors = { { 0, 1 }, { 1, 1 }, { 1, 0 }, { 1, -1 }, { 0, -1 }, { -1, -1 }, { -1, 0 }, { -1, 1 } };

    /// <summary>Right, down, left, up.</summary>
    public static readonly int[,] neighborsCross = { { 0, 1 }, { 1, 0 }, { 0, -1 }, { -1, 0 } };

    // By the number of the LanguageType.
    public static readonly string[] languageName = ["en", "chs", "jap", "ger", "fr", "spa", "por", "rus", "chs-hexie"];
    public static readonly string[] displayLanguage = ["English", "简体中文", "日本語", "Deutsch", "Français", "Español", "Português", "Pусский", "简体中文"];

    /// <summary>The hero is on a floor with a number. Else there is no way down to show, and its counters move together.</summary>
    public static bool isWayShown = true;

    // The places of portrait, bars and counters on the battle page.
    public static Vector2 PagePortrait => Wide(193, 119, 193, 89);
    public static Vector2 PageMana => Wide(226, -20, 226, -36);
    public static Vector2 PageSouls => Wide(163, -20, 163, -36);
    public static Vector2 PageCoins => Wide(-282, isWayShown ? 93 : 162, 153, 179);
    public static Vector2 PageKeys => Wide(-282, isWayShown ? -128 : 138, 220, 179);
    public static Vector2 PageArmor => Wide(236, 85, 236, 55);
    public static Vector2 PageAttack => Wide(160, 85, 160, 55);

    // Where effects fly to: the same as seen from the board, whose layers they lie on.
    public static Vector2 HeroPosition => FromBoard(PagePortrait);
    public static Vector2 HeroHPBarPosition => FromBoard(Wide(192, 114, 192, 84));
    public static Vector2 HeroMPBarPosition => FromBoard(PageMana);
    public static Vector2 HeroSPBarPosition => FromBoard(PageSouls);
    public static Vector2 HeroCoinStart => FromBoard(PageCoins);
    public static Vector2 HeroKeyStart => FromBoard(PageKeys);
    public static Vector2 HeroArmorStartX => FromBoard(PageArmor);
    public static Vector2 HeroAtkStart => FromBoard(PageAttack);

    /// <summary>Where the board lies on the page, and how large.</summary>
    public static Vector2 boardOffset;
    public static float boardScale = 1;

    /// <summary>Between the rails of the battle page there is room for seven rows of eight cells.</summary>
    public static Box PagePlaceOfBoard => Box.Around(new Vector2(-42, 3), new Vector2(8 * gridWidth, 7 * gridHeight));

    /// <summary>The same place as seen from the board.</summary>
    public static Box BoardPlace => Box.Around(FromBoard(PagePlaceOfBoard.Center), PagePlaceOfBoard.Size / boardScale);

    /// <summary>Puts a layer with places of the board where the board is.</summary>
    public static void PutOnBoard(SceneObject layer) => (layer.Position, layer.Scale) = (boardOffset, new Vector2(boardScale));

    public static void SetGrids(int rows, int cols) => (gridRows, gridCols) = (rows, cols);

    private static Vector2 FromBoard(Vector2 onPage) => (onPage - boardOffset) / boardScale;

    private static Vector2 Wide(float wideX, float wideY, float x, float y) => GameData.IsIOS169 ? new Vector2(wideX, wideY) : new Vector2(x, y);
}
