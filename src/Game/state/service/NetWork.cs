using Gorvath.Engine;

namespace Gorvath;

/// <summary>Speaks with the game's own web service.</summary>
public sealed partial class NetWork : Singleton2Mono<NetWork>
{
    protected override void OnCreated()
    {
        SetIntance(this);
        Owner.KeepAcrossScenes();
    }
}
