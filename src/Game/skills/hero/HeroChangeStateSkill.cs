/*
 * Turns the hero into one of three shapes, each with its own gift. Apply drops the current shape
 * through RemoveState and then draws another in AddState, while EndWork drops it and puts the
 * human sprite back. curState and preArmor tell RemoveState what has to be undone.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Becomes a bear, a wolf or a snake; which one is not his choice.</summary>
public sealed class HeroChangeStateSkill : HeroStatSkill
{
    private const int BearArmor = 10, WolfDmg = 3;
    private const string Human = "hero_4";

    private StateType curState;
    private int preArmor;

    public HeroChangeStateSkill() => worksAtOnce = true;

    public override void EndWork()
    {
        RemoveState();
        Me.avatarSprite.SpriteName = Human;
    }

    protected override void Apply()
    {
        // Read first, because RemoveState sets curState back to eUnknow.
        var last = curState;
        RemoveState();
        AddState(last);
    }

    private void AddState(StateType last)
    {
        StateType[] all = [StateType.eLife, StateType.eCritical, StateType.eDodge];
        // The first draw is among all three shapes, since eUnknow excludes none; later ones are
        // between the two others.
        curState = Chance.Rules.Pick(Array.FindAll(all, one => one != last));
        switch (curState)
        {
            case StateType.eLife:
                Give(new BaseExtAttribute { mgRate = 0.5f });
                preArmor = target.curArmor;
                target.ForceRestoreArmor(BearArmor);
                break;
            case StateType.eCritical:
                Give(new BaseExtAttribute { criticalAtkRate = 1 });
                AddDmg(WolfDmg);
                break;
            default:
                Give(new BaseExtAttribute { dodgeRate = 0.2f });
                MagicGiftExSkill.DoMagicGift();
                break;
        }
        Me.avatarSprite.SpriteName = Human + curState switch { StateType.eLife => "_bear", StateType.eCritical => "_wolf", _ => "_snake" };
        // The effect is chosen by the number behind the StateType, so renumbering that enum would
        // change the picture.
        SkillFxManager.ShowDruidShapeChange((int)curState - 1);
        AudioManager.GetInstance()?.PlayDruidTransform();
    }

    private void RemoveState()
    {
        // Calls the base's EndWork, as this class's own one would call RemoveState again without
        // end.
        base.EndWork();
        // Only armor above the old level goes: with 4 before the bear and 8 left of 14, he loses
        // 4.
        if (curState == StateType.eLife && target.curArmor > preArmor) target.LoseArmor(target.curArmor - preArmor);
        (curState, preArmor) = (StateType.eUnknow, 0);
    }
}
