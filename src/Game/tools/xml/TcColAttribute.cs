namespace Gorvath;

/// <summary>One treasure class, as its table stores it.</summary>
public sealed class TcColAttribute
{
    public string? type, name;
    public int picks, unique_base, rare_base, magic_base, nodrop_base;
}
