/*
 * Maps each trap and device type to a recipe that builds it on a given root object: the recipe
 * adds the picture, any lights, and the component that holds references to them. Traps and most
 * auxiliaries have their recipe written out, while temples, altar and totem get theirs from
 * Temple, since they differ just in picture, colour, class and kind of light. The keys are boxed
 * enums, which are equal only if type and value both match, so a trap and an auxiliary with the
 * same number don't clash. A key written twice would not fail: the later recipe would replace the
 * earlier one.
 */
using Gorvath.Engine;

namespace Gorvath;

// Traps and devices.
public static partial class BoardTemplates
{
    /// <summary>
    /// Width and height of the picture of each trap and device here, as Device passes it for both.
    /// </summary>
    private const float DeviceSize = 34;

    /// <summary>All traps and devices, each once: how it is made.</summary>
    private static readonly Dictionary<Enum, Action<SceneObject>> Devices = new()
    {
        [TrapType.eSpikeTrap] = static root => root.Add(new SpikeTrap { trapSprite = Device(root, "trap_spike") }),
        [TrapType.eAcidTrap] = static root => root.Add(new AcidTrap { trapSprite = Device(root, "trap_acid") }),
        [TrapType.eGhostTrap] = static root => root.Add(new SoulTrap { trapSprite = Device(root, "trap_soul") }),
        [TrapType.eVenomTrap] = static root => root.Add(new VenomTrap { trapSprite = Device(root, "trap_venom") }),
        [TrapType.eRockTrap] = static root => root.Add(new RockTrap { trapSprite = Device(root, "trap_rock") }),
        [TrapType.eBombTrap] = static root => root.Add(new BombTrap { trapSprite = Device(root, "trap_bomb") }),
        [AuxiliaryType.eEtchCleaner] = static root =>
            root.Add(new EtchCleaner { sprite = Device(root, "auxiliary_etchCleaner"), usedSprite = "auxiliary_etchCleaner_2" }),
        [AuxiliaryType.eArmorCleaner] = static root =>
            root.Add(new ArmorCleaner { sprite = Device(root, "auxiliary_armorCleaner"), usedSprite = "auxiliary_armorCleaner_2" }),
        [AuxiliaryType.eArmorMender] = static root =>
            root.Add(new ArmorMender { sprite = Device(root, "auxiliary_armorMender"), usedSprite = "auxiliary_armorMender_2" }),
        [AuxiliaryType.eTent] = static root =>
            root.Add(new TentAuxiliary { sprite = Device(root, "auxiliary_tentAuxiliary"), usedSprite = "scrap_cave_fire_off" }),
        [AuxiliaryType.eCurseCleaner] = static root =>
            root.Add(new CurseCleaner { fxObj = Flash(root, 0xfff0b0), sprite = Device(root, "auxiliary_curseCleaner"), usedSprite = "Saint_tomb_2" }),
        [AuxiliaryType.eTombstone] = static root => root.Add(new TombstoneAuxiliary
        {
            fxObj = Flash(root, 0xb05aff),
            sprite = Device(root, "auxiliary_tombstoneAuxiliary"),
            usedSprite = "auxiliary_tombstoneAuxiliary_2",
        }),
        [AuxiliaryType.eMonsterCleaner] = static root =>
            root.Add(new MonsterCleaner { sprite = Device(root, "auxiliary_monsterCleaner"), usedSprite = "auxiliary_monsterCleaner_2" }),
        [AuxiliaryType.eLifeIdol] = static root =>
            root.Add(new LifeIdolAuxiliary { fxObj = Flash(root, 0xff6a6a), sprite = Device(root, "auxiliary_lifedo"), usedSprite = "auxiliary_lifedo_on" }),
        [AuxiliaryType.eMagicIdol] = static root =>
            root.Add(new MagicIdolAuxiliary { fxObj = Flash(root, 0x74a8ff), sprite = Device(root, "auxiliary_magicdo"), usedSprite = "auxiliary_magicdo_on" }),
        [AuxiliaryType.eBallista] = static root => root.Add(new BallistaAuxiliary
        {
            sprite = Device(root, "auxiliary_ballistaAuxiliary"),
            usedSprite = "auxiliary_ballistaAuxiliary_2",
            arrow = root.AddNode("arrow", isActive: false).Add(new Sprite("fx_arrow", 20, 20)).Owner,
        }),
        [AuxiliaryType.eLifeTemple] = Temple("auxiliary_life_temple", 0xff6a6a,
            static (sprite, light) => new LifeTempleAuxiliary { sprite = sprite, fxObj = light }),
        [AuxiliaryType.eManaTemple] = Temple("auxiliary_mana_temple", 0x74a8ff,
            static (sprite, light) => new ManaTempleAuxiliary { sprite = sprite, fxObj = light }),
        [AuxiliaryType.eLukyTemple] = Temple("auxiliary_lucky_temple", 0x8cec8a,
            static (sprite, light) => new LuckyTempleAuxiliary { sprite = sprite, fxObj = light }),
        [AuxiliaryType.eWealthTemple] = Temple("auxiliary_wealth_temple", 0xffd050,
            static (sprite, light) => new WealthTempleAuxiliary { sprite = sprite, fxObj = light }),
        [AuxiliaryType.eResistTemple] = Temple("auxiliary_resist_temple", 0xc490ff,
            static (sprite, light) => new ResistTempleAuxiliary { sprite = sprite, fxObj = light }),
        [AuxiliaryType.eTemple] = Temple("auxiliary_altar", 0xfff0b0,
            static (sprite, light) => new AltarAuxiliary { sprite = sprite, fxObj = light }, isLasting: true),
        [AuxiliaryType.eAtkRobot] = static root =>
        {
            // This device takes three lights where the others have one at most, so they are made
            // first and handed over by name. The order matters: copper goes to fxObj, silver to
            // fxObj2 and gold to fxObj3, and a swap would compile without a word because all three
            // have the same type.
            var (copper, silver, gold) = (Glow(root, 0xe08a50, 60), Glow(root, 0xd8e4ff, 60), Glow(root, 0xffd050, 60));
            root.Add(new AtkRobot { sprite = Device(root, "auxiliary_atkRobot"), fxObj = copper, fxObj2 = silver, fxObj3 = gold });
        },
        [AuxiliaryType.eTotem] = Temple("auxiliary_totem", 0x9af0e4, static (sprite, light) => new TotemAuxiliary { sprite = sprite, fxObj = light }),
    };

    /// <summary>
    /// Runs once for each entry while the table is built and only returns the recipe; nothing is
    /// added to a root until that recipe is called. The returned lambda keeps picture, colour and
    /// make, so it can't be static like the others. Make is called anew for each root, which gives
    /// every temple a component, a picture and a light of its own.
    /// </summary>
    private static Action<SceneObject> Temple(
        string picture, uint color, Func<Sprite, SceneObject, TempleAuxiliaryBase> make, bool isLasting = false) => root =>
    {
        // Only the altar asks for the lasting light and gets a Glow; the other callers leave
        // isLasting out and get a Flash. Either way the light must exist before make is called,
        // for it goes into the component as fxObj.
        var light = isLasting ? Glow(root, color, 60) : Flash(root, color);
        root.Add(make(Device(root, picture), light));
    };

    /// <summary>On an object of its own, so that it can turn.</summary>
    private static Sprite Device(SceneObject root, string sprite) => root.AddSprite(sprite, 0, 0, DeviceSize, DeviceSize);
}
