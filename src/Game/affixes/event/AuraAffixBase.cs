using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Strengthens the monsters in view, each once however many carry the aura. It goes with the last carrier.
/// </summary>
public abstract class AuraAffixBase<T> : CarriedAffixBase where T : AuraAffixBase<T>
{
    /// <summary>Carriers at work. It is counted anew whenever one begins or ends.</summary>
    public static int refCount;

    /// <summary>Who has the bonus.</summary>
    public static readonly List<Monster> monsterList = [];

    static AuraAffixBase() => GameData.onClearByLevel += Reset;

    /// <summary>Shown on who is covered.</summary>
    protected virtual ActorBuffState Buff => ActorBuffState.eUnknow;

    public static void Reset()
    {
        monsterList.Clear();
        refCount = 0;
    }

    public override void Forget(MonsterBase monster) => monsterList.RemoveAll(one => one == monster);

    protected override void Begin()
    {
        HelpBehavior.SetMonsterDomainEffect(owner as MonsterBase, true);
        DoPass();
        refCount = CountActive<T>();
    }

    protected override void End()
    {
        HelpBehavior.SetMonsterDomainEffect(owner as MonsterBase, false);
        refCount = CountActive<T>();
        if (refCount > 0) return;
        foreach (var monster in monsterList.Where(static one => one.Exists()))
        {
            SetEffect(monster, -affectVal);
            monster.RemoveBuffState(Buff);
        }
        Reset();
    }

    protected override void DoPass()
    {
        foreach (var monster in GameData.GetAvailableMonsterList())
        {
            if (monster.state == ActorState.eDied || monsterList.Contains(monster) || !IsCovered(monster)) continue;
            SetEffect(monster, affectVal);
            if (Buff != ActorBuffState.eUnknow) monster.AddBuffState(Buff);
            monsterList.Add(monster);
        }
    }

    protected virtual bool IsCovered(Monster monster) => true;

    /// <summary>Called with the negative value when it ends.</summary>
    protected virtual void SetEffect(Monster monster, float rate) { }

    protected static void Enhance(Monster monster, BaseExtAttribute rates) => monster.AttrMaxEnhance(new BaseAttribute { extAttr = rates }, true);
}
