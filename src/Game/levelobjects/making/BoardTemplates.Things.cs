/*
 * Registers the recipes for pickups, people and terrain. A recipe is stored under a name by Add
 * and works on a new root whenever it runs: pictures go on first, then the component that gives
 * the object its behaviour. Where a component needs its pictures, they are made inside its object
 * initializer, so it holds them before root.Add receives it. Makers such as ElementsFactory and
 * PropPool instantiate by these names, so a recipe can't be renamed here alone.
 */
using Gorvath.Engine;

namespace Gorvath;

// What can be taken, who can be talked to, and what blocks the way.
public static partial class BoardTemplates
{
    /// <summary>
    /// Used for width and height alike, so these pictures are square. A recipe passes its own
    /// numbers where it needs another size, such as 32 for the box.
    /// </summary>
    private const float ThingSize = 30, PersonSize = 34, TerrainSize = 38;

    private static void RegisterItems()
    {
        Add("blood", static root => root.Add(new BloodItem { sprite = root.Add(new Sprite("blood_vial", ThingSize, ThingSize)) }));
        Add("treasure_box_in_main_game", static root => root.Add(new TreasureBoxMainGame { boxSprite = root.Add(new Sprite("box", 32, 32)) }));
        Add("hint", static root =>
        {
            root.Add(new Sprite("hint", ThingSize, ThingSize));
            root.Add<Hint>();
        });
        Add("prop_item", static root =>
        {
            // Added before the picture, which makes it the earlier sibling, so it lies behind.
            var shine = root.AddSprite("fx_glow", 0, 0, 44, 44);
            shine.Color = Color.Hex(0xffe0a0);
            // PropPool.Make sets the picture from the prop's row after instantiation, so one
            // recipe serves different prop types.
            root.Add(new PropItem { shine = shine, sprite = root.AddSprite("", 0, 0, ThingSize, ThingSize) });
        });
        Add("equip", static root => root.Add(new Equip { isInSlot = false, sprite = root.Add(new Sprite("", ThingSize, ThingSize)) }));
        // Initializer members run from top to bottom, so shadow, light and rune become siblings in
        // this order; moving a line changes the layering.
        Add("morvane", static root => root.Add(new MorvaneMono
        {
            shadowSprite = root.AddSprite("npc_bg_001", 0, 1, 40, 40),
            lightFx = root.AddSprite("fx_glow", 0, 0, 40, 40),
            runeSprite = root.AddSprite("", 0, 0, 26, 26),
        }));
    }

    private static void RegisterPeople()
    {
        // Leaves type at its default; furnace and businessman use the same component and set
        // another type.
        Add("shop", static root => root.Add(new ShopGrid { sprite = Person(root, "npc_001_mini") }));
        Add("furnace", static root => root.Add(new ShopGrid { type = ShopType.eMorvaneFurnace, sprite = Person(root, "npc_004_mini") }));
        Add("businessman", static root => root.Add(new ShopGrid { type = ShopType.ePropShop, sprite = Person(root, "npc_001_mini") }));
        Add("god", static root => root.Add(new GodGrid { sprite = Person(root, "npc_god") }));
        Add("cleaner_npc", static root => root.Add(new CleanerNpc { sprite = Person(root, "npc_cleaner") }));
        Add("plant", static root =>
        {
            Person(root, "plant");
            root.Add<Plant>();
        });
        Add("event_npc", static root =>
        {
            Person(root, "npc_event");
            root.Add<EventNpc>();
        });
        Add("conquer", static root => root.Add(new ConquerItem { shine = root.AddSprite("fx_glow", 0, 0, 52, 52), sprite = root.AddSprite("", 0, 0, 30, 30) }));
        // Gets no HitBox on its root, unlike the people above.
        Add("puppet", BuildPuppet, isTouched: false);
        Add("tattooist", static root =>
        {
            Person(root, "npc_tattooist");
            root.Add<Tattooist>();
        });
    }

    private static void BuildPuppet(SceneObject root)
    {
        const float width = 32, height = 6;
        Person(root, "puppet");
        var rail = root.AddFrame("frame_bar", 0, 17, width, height).Owner;
        rail.AddFrame("bar_blood", 0, 0, width, height).Owner.Name = "fill";
        // Has the same offset as the number below and is made before it, so the text lies on the
        // plate.
        root.AddSprite("plate_life", 11, -14, 16, 10);
        root.Add(new Puppet { hpBar = rail.Add<ProgressBar>(), hpComponent = root.AddText("", TextKind.Number, 11, -14) });
    }

    private static void RegisterTerrain()
    {
        Add("wall", static root =>
        {
            root.AddSprite("wall_01");
            root.AddSprite("wall_dark").Owner.Name = "mask";
        }, isTouched: false);
        // Named by the enum value's text, because InteractivePool.Make looks templates up by that
        // text; a terrain type without a recipe yields no object.
        Add($"{TerrainType.eChasm}", static root => root.Add(new FloorBroken { sprite = root.Add(new Sprite("chasm", 40, 40)) }));
        Add($"{TerrainType.eColumn}", static root =>
            root.Add(new Pillars { domainFx = Flash(root, 0xb05aff), sprite = root.AddSprite("pillars", 0, 0, TerrainSize, TerrainSize) }));
    }

    private static Sprite Person(SceneObject root, string picture) => root.Add(new Sprite(picture, PersonSize, PersonSize));

    /// <summary>Light behind a thing, out at first.</summary>
    private static SceneObject Glow(SceneObject root, uint color, float size)
    {
        // Flash uses the same node name, and BuildPortal puts two of these on one root, so tell
        // them apart by the returned reference, not by name.
        var glow = root.AddNode("glow", isActive: false);
        FxParts.Halo(color, size)(glow);
        return glow;
    }

    /// <summary>Light behind a thing that shines once, when it is shown: what has given everything draws no eyes.</summary>
    private static SceneObject Flash(SceneObject root, uint color)
    {
        var flash = root.AddNode("glow", isActive: false);
        FxParts.Glow(color, 70, 1.6f)(flash);
        return flash;
    }
}
