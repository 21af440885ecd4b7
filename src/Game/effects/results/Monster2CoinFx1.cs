using Gorvath.Engine;

namespace Gorvath;

/// <summary>Turns a monster into a box with a coin for each hit point that it has left.</summary>
public sealed class Monster2CoinFx1 : SpriteAniWorkBase
{
    protected override void ApplyResult()
    {
        if (Target.OrNone() is not MonsterBase { state: not ActorState.eDied } monster) return; // somebody was faster
        int coins = monster.Hp;
        if (monster.Kill()) MonsterBase.ForceDropTreasureBox(monster.matrixPos, monster.Owner.Position, coins);
    }
}
