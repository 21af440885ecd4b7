using Gorvath.Engine;

namespace Gorvath;

/// <summary>An elite that gives one of its powers to the other monsters in sight. They keep it.</summary>
public abstract class SpreadAffixBase(MonsterAffixType handedOn) : AttributeAffixBase
{
    public override void SetEffect(float val)
    {
        if (isUsed) return;
        isUsed = true;
        if (GameData.GetAffixByType(handedOn) is not { } row) return;
        var rivals = MonsterDatabase.GetRivals(row);
        foreach (var monster in GameData.GetAvailableMonsterList())
        {
            if (!monster.Exists() || monster.state == ActorState.eDied || monster == owner) continue;
            if (monster.IsHasAffix(handedOn) || rivals.Exists(monster.IsHasAffix)) continue;
            if (monster.IsInSheepStatus() || monster.IsInAllAffixLoseStatus()) continue;
            monster.affixList.Add(row);
            if (!monster.isInit) continue; // found in the same frame, it takes its powers itself
            if (MonsterAffixFactory.GenerateByType(handedOn) is not { } affix) continue;
            affix.SetAffixAttr(row);
            affix.SetOwner(monster);
        }
    }
}
