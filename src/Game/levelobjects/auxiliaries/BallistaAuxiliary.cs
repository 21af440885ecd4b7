using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Shoots once, along the way that the player chooses, through everything that stands there.</summary>
public sealed class BallistaAuxiliary : AuxiliaryBase
{
    private const float AimSeconds = 0.5f, ArrowReach = 15;

    /// <summary>Those that were shot, in their order: a prop can make them ready again.</summary>
    public static List<BallistaAuxiliary> usedList = [];

    public ToolTipAlignType direction;

    /// <summary>The player has chosen.</summary>
    public bool settedDirection;

    /// <summary>Tells where it is aimed.</summary>
    public required SceneObject arrow;

    private string readySprite = "";

    /// <summary>An aimed one is a target for props.</summary>
    public override void OnLeftClick()
    {
        if (settedDirection) PropUI.SetBallista(this);
        else CommonTooltip.Instance?.ShowXbowDirection(true, this);
    }

    public override void OnCursorOn() =>
        CustomCursor.Instance.Type = PropUI.GetCurrentSkill() is null ? CustomCursorType.eNormal : CustomCursorType.eMagicAttack;

    public void SetDirection(ToolTipAlignType dir)
    {
        if (settedDirection) return;
        direction = dir;
        settedDirection = true;
        ChangeDirection();
        Hero.GetCurHero()?.Undertake(Aim());
    }

    public void Shoot()
    {
        if (isUsed) return;
        AudioManager.GetInstance()?.PlayBowShot();
        Use();
        usedList.Add(this);
    }

    /// <summary>Ready for another shot.</summary>
    public void Reset()
    {
        usedList.Remove(this);
        isUsed = settedDirection = false;
        arrow.SetActive(false);
        sprite.SpriteName = readySprite;
    }

    /// <summary>Gives another sprite, which stands at the same place, its picture: as large, and pointing the same way.</summary>
    public void ShowOn(Sprite other)
    {
        float scale = ScaleOf(Owner) / ScaleOf(other.Owner.Parent!);
        (other.SpriteName, other.Size) = (sprite.SpriteName, sprite.Size);
        (other.Owner.Scale, other.Owner.Rotation) = (sprite.Owner.Scale * scale, sprite.Owner.Rotation);

        static float ScaleOf(SceneObject one) => Vector2.TransformNormal(Vector2.UnitX, one.Transform).Length();
    }

    /// <summary>Those in sight; rows count downward.</summary>
    public List<Monster> GetMonsterListByDirection() => GameData.GetAvailableMonsterList().FindAll(monster => direction switch
    {
        ToolTipAlignType.eTop => monster.Col == Col && monster.Row < Row,
        ToolTipAlignType.eBottom => monster.Col == Col && monster.Row > Row,
        ToolTipAlignType.eLeft => monster.Row == Row && monster.Col < Col,
        ToolTipAlignType.eRight => monster.Row == Row && monster.Col > Col,
        _ => false,
    });

    /// <summary>Until it is aimed it points anywhere.</summary>
    protected override void OnCreated()
    {
        readySprite = sprite.SpriteName;
        Face((ToolTipAlignType)Chance.Looks.Range(1, 5));
    }

    protected override void Work(Hero hero)
    {
        int damage = GameData.sceneMonsterAttr?.hp ?? 0; // as much as one measure of life on this floor
        foreach (var monster in GetMonsterListByDirection())
        {
            monster.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
            monster.BeForcePhysicalAttacked(damage, isBeatBack: false, needSound: true);
        }
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        AudioManager.GetInstance()?.PlayBowAppear();
    }

    protected override void OnDestroyed() => usedList.Remove(this);

    private void ChangeDirection()
    {
        (arrow.Position, arrow.Rotation) = direction switch
        {
            ToolTipAlignType.eTop => (new Vector2(0, ArrowReach), 0),
            ToolTipAlignType.eBottom => (new Vector2(0, -ArrowReach), 180),
            ToolTipAlignType.eLeft => (new Vector2(-ArrowReach, 0), 90),
            _ => (new Vector2(ArrowReach, 0), 270),
        };
        arrow.SetActive(true);
        Face(direction);
    }

    /// <summary>Its picture points to the right, and a little upward.</summary>
    private void Face(ToolTipAlignType way) => (sprite.Owner.Scale, sprite.Owner.Rotation) = way switch
    {
        ToolTipAlignType.eTop => (Vector2.One, 70),
        ToolTipAlignType.eBottom => (Vector2.One, 250),
        ToolTipAlignType.eLeft => (new Vector2(-1, 1), 0),
        _ => (Vector2.One, 0),
    };

    private IEnumerator<Wait> Aim()
    {
        yield return Wait.Seconds(AimSeconds);
        Shoot();
    }
}
