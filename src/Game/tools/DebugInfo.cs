/*
 * Notes a hero's progress and equipment in info.xml, and puts test weapons on the current hero.
 * The Update methods pass their change to Note, which applies it to the shared xmlData and saves
 * at once. Load replaces xmlData with what the file holds, after CheckAndInit has made a starting
 * file where there was none.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A hero's level and things in a file that a developer can read, and things to try out. The game itself uses none of it.</summary>
public static class DebugInfo
{
    public static string xmlPath = "";
    public static SerializeObject? xmlData;

    public static void InitPath() => xmlPath = Path.Combine(Storage.Folder, "info.xml");

    public static void CheckAndInit()
    {
        if (XmlWork.CheckExist(xmlPath)) return;
        xmlData = new SerializeObject { level = 1, exp = 45 };
        Save();
    }

    public static void Save()
    {
        // With nothing noted, no file is touched.
        if (xmlData is null) return;
        // A note can come before any Load, when the path is not set yet.
        if (xmlPath == "") InitPath();
        XmlWork.CreateFile(xmlPath);
        XmlWork.Save(xmlPath, xmlData);
    }

    public static SerializeObject Load()
    {
        InitPath();
        CheckAndInit();
        // Keeping the loaded object lets later notes build on the file's content.
        return xmlData = XmlWork.Load<SerializeObject>(xmlPath);
    }

    public static void UpdateLvlAndExp(int level, int exp, int attrPoints, ActorAttribute baseAttr) =>
        Note(data => (data.level, data.exp, data.attrPoints, data.baseAttr) = (level, exp, attrPoints, baseAttr));

    /// <summary>An empty list keeps what was noted before.</summary>
    public static void UpdateEquip(IReadOnlyList<EquipAttribute?>? equipList) =>
        Note(data => data.equipList = equipList is { Count: > 0 } ? [.. equipList] : data.equipList);

    public static void UpdateItem(IReadOnlyList<EquipAttribute?>? itemList) =>
        Note(data => data.itemList = itemList is { Count: > 0 } ? [.. itemList] : data.itemList);

    /// <summary>A hammer in the first place of the bag.</summary>
    public static void AddEquipments()
    {
        // Place 0 is overwritten below, so the bag must have at least one place.
        if (Hero.GetCurHero() is not { itemList.Count: > 0 } hero) return;
        var hammer = MakeWeapon("hammer_3", 3);
        (hammer.qualityLevel, hammer.detail) = (1, "A normal hammer but it is usefull.");
        hero.itemList[0] = hammer;
    }

    public static void AddItemEquipments(int num)
    {
        for (int i = 0; i < num; i++) Hero.GetCurHero()?.PickUpEquip(MakeWeapon("equip_1", 4));
    }

    public static void AddEquipment(EquipAttribute attr)
    {
        // The slot's number is the index into equipList, and what was worn there is replaced.
        if (Hero.GetCurHero() is { } hero) hero.equipList[(int)attr.slot] = attr;
    }

    private static void Note(Action<SerializeObject> change)
    {
        // Without an earlier Load or note, the change starts from an empty object, not from the
        // file.
        change(xmlData ??= new SerializeObject());
        Save();
    }

    /// <summary>
    /// Makes a new object at each call, so weapons in the bag don't share their values. The damage
    /// runs from 2 to maxATK.
    /// </summary>
    private static EquipAttribute MakeWeapon(string name, int maxATK) => new()
    {
        type = EquipType.eOffensive,
        weaponByHand = WeaponByHand.eTwoHanded,
        slot = EquipSlot.eMainHand,
        attackRange = AttackRange.eClose,
        classType = EquipClassType.eSwingClass,
        minATK = 2,
        maxATK = maxATK,
        hp = 5,
        name = name,
        spriteName = name,
    };
}
