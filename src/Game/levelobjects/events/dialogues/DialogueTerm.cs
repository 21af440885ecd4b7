namespace Gorvath;

/// <summary>Something that must be so: a comparison, or a condition of the run, which has neither sign nor right side.</summary>
public readonly record struct DialogueTerm(bool IsNot, string Left, string Sign, string Right)
{
    public bool IsLuck => Left == "RandomSeed";
}
