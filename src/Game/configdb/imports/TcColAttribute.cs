namespace Gorvath;

/// <summary>One treasure class, field by field as its table has it.</summary>
public sealed class TcColAttribute
{
    public string? type;
    public string? name;
    public int picks;
    public int unique_base;
    public int rare_base;
    public int magic_base;
    public int nodrop_base;
}
