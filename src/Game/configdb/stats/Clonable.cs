namespace Gorvath;

/// <summary>A record that can be copied deeply: whoever changes a cached one works on a copy.</summary>
public abstract class Clonable
{
    public virtual object DeepClone() => DeepCopier.Copy(this)!;

    public virtual T DeepClone<T>() where T : class => (T)DeepClone();

    public static T? DeepCopy<T>(T? obj) => (T?)DeepCopier.Copy(obj);
}
