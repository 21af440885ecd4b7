/*
 * Holds one secret mission's ids, texts, type and completion rate; as a Clonable it can be deeply
 * copied.
 */
namespace Gorvath;

public sealed class SecretMissionAttribute : Clonable
{
    public int id;
    public int userSecretId;
    public string name = "secret mission";
    public string nameEn = "secret mission";
    public string detail = "secret";
    public string detailEn = "secret";
    public SecretMissionType type;
    public float completeRate;
}
