using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// What is seen of a fight. Some of it carries a result that counts when it lands: SkillFxManager.Flights.cs. Split by topic.
/// </summary>
public static partial class SkillFxManager
{
    private static SceneObject? Layer => GameData.GetLayerByName("battleLayer4");

    public static void ShowLossHPFx(bool isMonster, Vector2 position) { }

    public static void HeroBeAttacked(MagicType magicType) { }

    public static void MonsterBePhysicalAttack(MonsterBase monster) => Flash("mark_sword", monster.Owner.Position);

    public static void MonsterBePhysicalCriticalAttack(MonsterBase monster) => Flash("mark_sword", monster.Owner.Position, 24);

    public static void MonsterBeMagicAttack(MonsterBase monster, MagicType type) => Flash("mark_magic", monster.Owner.Position);

    public static void MonsterBeDieFx(MonsterBase monster) => Flash("mark_skull", monster.Owner.Position, 24);

    public static void PuppetBeAttackedFx(Vector2 position) => Flash("mark_sword", position);

    public static void BeMissFx(bool isActor, Vector2 position) => Say("at_fx_miss", position);

    public static void BeBlockFx(bool isActor, Vector2 position) => Say("at_fx_block", position);

    public static void BeImmuneFx(Vector2 position) => Say("at_fx_immune", position);

    public static void CrushBlockSkill(Vector2 position) => Flash("mark_fist", position, 30);

    public static void MaskOpenFx(MaskGrid mask) { }

    public static void BombExplosion(Vector2 position) => Flash("mark_flame", position, 40);

    public static void ShowBloodBottleFx(Vector2 position) { }

    public static void ShowMonsterKeyFx(MonsterBase monster) => Flash("key", monster.Owner.Position);

    public static SceneObject? ShowTrapWarming(Vector2 position) => Layer?.AddSprite("trap_mark", position.X, position.Y).Owner;

    public static SceneObject? ShowSkeleton(Vector2 position) => Layer?.AddSprite("monster_mark", position.X, position.Y).Owner;

    public static void ShowLevelUpFx() => Say("at_fx_level_up", GameMacro.HeroPosition);

    public static void ShowMphlFx() { }

    public static void ShowArmorResumeFx() { }

    public static void ShowBossEntry()
    {
        if (GameData.bossEntry.Exists() || GameData.GetLayerByName("battleLayer2") is not { } layer) return;
        GameData.bossEntry = Templates.Instantiate(GameData.GetSpriteSheetAnimationPrefabPath("boss_entry"), layer);
        GameData.bossEntry.Position = MaskGrid.Det2Pos(GameMacro.gridRows / 2, GameMacro.gridCols / 2);
    }

    private static void Flash(string sprite, Vector2 position, float size = 16)
    {
        if (Layer is not { } layer) return;
        var look = layer.AddSprite(sprite, position.X, position.Y, size, size);
        look.Owner.Add(new AlphaTween { From = 1, To = 0, Duration = 0.35f, PlaysAtOnce = true });
        look.Owner.DestroyAfter(0.4f);
    }

    private static void Say(string key, Vector2 position) => InfoShowFactory.Generate(new InfoShowObject(position, Localization.Get(key), Color.White, IsRestore: false, IsCritical: false));
}
