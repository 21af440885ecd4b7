namespace Gorvath;

/// <summary>What a lock switches.</summary>
public interface ILock
{
    static abstract void Lock(bool isLocked);
}
