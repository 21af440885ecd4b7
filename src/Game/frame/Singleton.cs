namespace Gorvath;

/// <summary>A plain service that is made on its first use.</summary>
public abstract class Singleton<T> where T : new()
{
    private static T? instance;

    public static T GetInstance() => instance ??= new T();
}
