/*
 * Holds a temple's texts, kind, rounds and sprite in plain fields without any table mapping.
 */
namespace Gorvath;

public sealed class TempleAttribute : Clonable
{
    public int id;
    public string name = "temple";
    public string nameEn = "temple";
    public string detail = "temple";
    public string detailEn = "temple";
    public TempleType type;
    public int round;
    public string spriteName = "";
}
