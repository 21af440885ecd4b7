using Gorvath.Engine;

namespace Gorvath;

/// <summary>Marks a monster that carries a key, as long as it lives on this floor.</summary>
public sealed class MonsterKeyFx : Component
{
    public Actor? owner;

    protected override void OnStep()
    {
        if (owner.OrNone() is { state: not ActorState.eDied, IsOn: true } carrier) Owner.Position = carrier.Owner.Position;
        else Owner.Destroy();
    }
}
