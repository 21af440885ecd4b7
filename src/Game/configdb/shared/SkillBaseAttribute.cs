/*
 * Holds the values of one skill in plain fields that DeepClone can copy. The three sprite
 * properties read the fields of the same name through OrDefault, so a missing sprite shows the
 * default while the field stays as it was.
 */
namespace Gorvath;

/// <summary>The values of one skill.</summary>
public partial class SkillBaseAttribute : Clonable
{
    private const string DefaultSprite = "skill_default";

    public int id;
    public string skillName = "skill";
    public string skillNameEn = "skill";
    public string skillDetail = "hero skill";
    public string skillDetailEn = "hero skill";
    public int level;
    public float val;

    /// <summary>Carried along; there is no cool-down.</summary>
    public int coolRound;
    public int round;
    public int mpCost;
    public int reqStrength;
    public int reqDex;
    public int reqIntelligence;
    public int reqStamina;
    public string normalSprite = "";
    public string hoverSprite = "";
    public string disableSprite = "";

    public string NormalSprite => OrDefault(normalSprite);
    public string HoverSprite => OrDefault(hoverSprite);
    public string DisableSprite => OrDefault(disableSprite);

    /// <summary>
    /// Null and empty count as missing; any other text is returned unchanged.
    /// </summary>
    private static string OrDefault(string sprite) => string.IsNullOrEmpty(sprite) ? DefaultSprite : sprite;
}
