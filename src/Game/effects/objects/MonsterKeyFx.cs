using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Marks a monster that carries a key, below its cover too, as long as it lives on this floor. In side levels it is not seen.</summary>
public sealed class MonsterKeyFx : Component
{
    public Actor? owner;

    protected override void OnStep()
    {
        if (owner.OrNone() is not { state: not ActorState.eDied } carrier)
        {
            Owner.Destroy();
            return;
        }
        Owner.Position = carrier.Owner.Position;
        Owner.Scale = new Vector2(carrier.IsHere ? 1 : 0);
    }
}
