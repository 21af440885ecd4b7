namespace Gorvath;

/// <summary>The monsters of each floor resist magic less.</summary>
public sealed class ResistDecMAffix : LevelLoadAffixBase
{
    public override bool AutoWork()
    {
        foreach (var monster in GameData.monsterList.Where(static one => one.state != ActorState.eDied))
            monster.AttrMaxEnhance(new BaseAttribute { extAttr = { resistRate = -affectVal } }, false);
        return true;
    }
}
