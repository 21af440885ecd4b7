using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster on its cell: picture, damage and hit points below, armor when it has some.</summary>
public static class MonsterTemplate
{
    public static string PathOf(MonsterSizeType size) => size switch
    {
        MonsterSizeType.eMedium => "monster_medium",
        MonsterSizeType.eLarge => "monster_large",
        _ => "monster_normal",
    };

    public static SceneObject Build(MonsterSizeType size)
    {
        float side = size switch { MonsterSizeType.eMedium => 80, MonsterSizeType.eLarge => 120, _ => 40 };
        var root = new SceneObject("monster");
        var background = root.AddSprite("npc_bg_001", 0, 0, side - 1, side - 1);
        var lunge = root.AddNode("lunge");
        var avatar = lunge.AddSprite("default_monster", 0, 3, side * 0.8f, side * 0.8f);
        float x = side / 2 - 9, y = 6 - side / 2;
        root.AddSprite("plate_attack", -x, y, 16, 10);
        var heart = root.AddSprite("plate_life", x, y, 16, 10);
        var armor = root.AddSprite("plate_armor", x, -y, 14, 10);
        root.Add<HitBox>().Size = new System.Numerics.Vector2(side, side);
        root.Add(new Monster
        {
            sizeType = size,
            bgComponent = background,
            avatarComponent = avatar,
            hpSprite = heart,
            armorBgComponent = armor,
            attackTypeComponent = root.AddSprite("attackTypePhysicClose", -x, -y, 9, 9),
            dmgComponent = root.AddText("", TextKind.Number, -x, y),
            hpComponent = root.AddText("", TextKind.Number, x, y),
            armorComponent = root.AddText("", TextKind.Number, x, -y),
            attackTweenList = [lunge.Add(new PositionTween { From = new System.Numerics.Vector2(0, 10), Duration = 0.15f, Easing = Easing.Out })],
        });
        return root;
    }
}
