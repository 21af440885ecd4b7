namespace Gorvath;

/// <summary>The values of one affix: what every affix object is set up with.</summary>
public class AffixBaseAttribute : Clonable
{
    public int id;
    public string affixName = "";
    public string affixNameEn = "";
    public string affixDetail = "";
    public string affixDetailEn = "";

    /// <summary>The value is rolled between these, both included.</summary>
    public float minVal;
    public float maxVal;

    /// <summary>The chance that the affix acts.</summary>
    public float triggerRate;

    /// <summary>Rounds that its effect lasts.</summary>
    public int round;
    public int targetNum;
    public int price;

    /// <summary>Puts the texts in the place of their keys.</summary>
    public void ValidateContent()
    {
        affixName = LanguageTable.Text(affixName);
        affixDetail = LanguageTable.Text(affixDetail);
    }
}
