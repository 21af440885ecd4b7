namespace Gorvath;

/// <summary>Keeps something from the monsters in sight. It stays so when the totem is gone.</summary>
public abstract class MarkTotemAffixBase(ActorBehaviorState mark) : CarriedAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        Begin();
        return true;
    }

    protected override void Begin() => GameData.GetAvailableMonsterList().ForEach(monster => monster.AddBehavoirState(mark));

    protected override void End() { }
}
