namespace Gorvath;

/// <summary>One more kind that a plan may place.</summary>
public interface IInteractiveSubRow<out TKind>
{
    TKind Kind { get; }
}
