using Gorvath.Engine;

namespace Gorvath;

/// <summary>A service that lives in the scene. It registers itself when it is created; until then there is none.</summary>
public abstract class Singleton2Mono<T> : Component where T : Singleton2Mono<T>
{
    private static T? instance;

    /// <summary>Null before the first one has registered, and again once it is gone.</summary>
    public static T? GetInstance() => instance.OrNone();

    public static void SetIntance(T inst) => instance = inst;
}
