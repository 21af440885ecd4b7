using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What is seen of the board itself.
public static partial class SkillFxManager
{
    public static void MaskOpenFx(MaskGrid mask) => Particle("solo_smoke_ani", mask.Owner.Position);

    public static void CrushBlockSkill(Vector2 position) => Particle("x_slicy", position);

    /// <summary>A monster slips away.</summary>
    public static void ShowTransferMonsterBeginFx(Vector2 position) => Particle("portal_disappear", position);

    /// <summary>The hero arrives from far above.</summary>
    public static void TransferFx(Vector2 position) => Particle("transfer_fx", position);

    public static void BombExplosion(Vector2 position) => Particle("boom", position);

    /// <summary>Stays with the cover until that opens.</summary>
    public static SceneObject? ShowSkeleton(Vector2 position) => Reveal("skeleton", position);

    /// <summary>Stays with the cover until that opens.</summary>
    public static SceneObject? ShowTrapWarming(Vector2 position) => Reveal("trap_warming", position);

    /// <summary>The only cell that still holds the hero, below what lies on it; the caller removes it.</summary>
    public static SceneObject? ShowLastCell(Vector2 position, int rounds) =>
        Show(GameData.GetFxPrefabPath("last_cell"), GameData.GetLayerByName(BoardLayer.Tiles), position, made => made.GetBelow<Label>()!.Text = $"{rounds}");

    /// <summary>Between the plates of who blows up in so many rounds; the caller removes it.</summary>
    public static SceneObject? ShowFuse(MonsterBase monster, int rounds) =>
        Show(GameData.GetFxPrefabPath("fuse"), monster.Owner, monster.armorComponent.Owner.Position with { X = 0 },
            made => made.GetBelow<Label>()!.Text = $"{rounds}");

    /// <summary>Above the attack of who strikes back when he dies.</summary>
    public static SceneObject? ShowLastBlow(MonsterBase monster) =>
        Show(GameData.GetFxPrefabPath("last_blow"), monster.Owner, monster.dmgSprite.Owner.Position + new Vector2(0, 10), null);

    public static void ShowOpenBoxFx(Vector2 position) => Particle("open_box_fx", position);

    public static void ShowBloodBottleFx(Vector2 position) => Particle("bloodsmoke", position);

    public static void ShowAnimalTrap(SceneObject? trapObj) => Show(GameData.GetSpriteSheetAnimationPrefabPath("trap_block"), trapObj.OrNone(), default, null);

    public static void ShowBallistaFixFx(BallistaAuxiliary target) =>
        Sheet("item_dlc_wrench", target.Owner.Position, made => made.Need<BallistaFixFx>().ballista = target);

    /// <summary>One at a time, on the cell that was kept for it; it stays until somebody goes down.</summary>
    public static void ShowBossEntry()
    {
        if (GameData.bossEntry.Exists() || GameData.holeVector is not { } cell) return;
        GridWork.FindMaskGrid(cell)?.ForceTurnOver(needSound: false); // who is stone may stand among covers
        var place = GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y);
        GameData.bossEntry = Show(GameData.GetSpriteSheetAnimationPrefabPath("boss_entry"), HeroLayer, place, made => made.Need<BossEntry>().MatrixPos = cell);
    }

    public static void ShowMonsterKeyFx(Actor target) => Sheet("monster_key_ani", target.Owner.Position, made => made.Need<MonsterKeyFx>().owner = target);

    /// <summary>The caller removes it.</summary>
    public static SceneObject? ShowMorvaneAppear(Vector2 position) => Particle("yun_light", position);

    private static SceneObject? Reveal(string name, Vector2 position, Action<SceneObject>? fill = null) =>
        Show(GameData.GetFxPrefabPath(name), RevealLayer, position, fill);
}
