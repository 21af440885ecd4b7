using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What the windows of all shops are made of.</summary>
internal static class ShopParts
{
    public const float Width = 318, Height = 310;

    private const float OfferSize = 34, Step = 40, Rim = 3.5f;

    private static readonly TextLook Dear = new() { Color = UI.Worse, Outline = 0.9f }, Cheap = Dear with { Color = UI.Money };

    /// <summary>On a narrow screen the bag takes a column from the offers.</summary>
    private static int Columns => GameData.IsIOS169 ? 3 : 2;

    /// <summary>The price has room below an offer, or stands on it.</summary>
    private static float Row => GameData.IsIOS169 ? 58 : Step;

    /// <summary>The first row of the bag, which the offers follow.</summary>
    private static float FirstRow => GameData.IsIOS169 ? 68 : 74;

    public static SceneObject Window(string name, string title) => UI.Window(name, Width, Height, title, BackpackInit.CloseByClick);

    public static Label AddPurse(this SceneObject window)
    {
        const float x = 70, y = Height / 2 - 20;
        window.AddSprite("mark_coin", x, y, 16, 16);
        var label = window.AddText("", TextKind.Value, x + 11, y, TextAlign.Left);
        (label.Style, label.Look) = (label.Style with { Size = 11.5f }, label.Look with { Color = UI.Money });
        return label;
    }

    /// <summary>Who owns the shop, and what he says.</summary>
    public static Label AddOwner(this SceneObject window, string face, float y, float textWidth = 200)
    {
        const float size = 56, left = 12 - Width / 2 + Rim;
        window.AddFrame("frame_card", left + size / 2, y, size, size).Owner.AddSprite(face, 0, 0, 46, 46);
        window.AddFrame("frame_sheet", left + size + 8 + (textWidth + 20) / 2, y, textWidth + 20, size);
        var words = window.AddText("", TextKind.Story, left + size + 18, y, TextAlign.Left);
        words.Style = words.Style with { Size = 11, Fit = TextFit.Shrink, Width = textWidth, Height = size - 10 };
        return words;
    }

    /// <summary>The button for new goods, with its price.</summary>
    public static (UIButton Button, Label Price) AddRefresh(this SceneObject window, Action clicked)
    {
        float width = GameData.IsIOS169 ? Columns * Step - 6 : 96; // words need more room than two offers
        var button = window.AddButton("cm_shop_refresh", -142 + width / 2, 105, clicked, width, 16);
        var label = UI.LabelOf(button);
        (label.Owner.Position, label.Style) = (new Vector2(-16, 0), label.Style with { Size = 8.5f, Width = width - 42 });
        button.Owner.AddSprite("mark_coin", width / 2 - 29, 0, 10, 10);
        var price = button.Owner.AddText("", TextKind.Value, width / 2 - 22, 0, TextAlign.Left).Sized(8.5f);
        price.Look = price.Look with { Color = UI.Money };
        return (button, price);
    }

    /// <summary>Above and below the bag, which the shop borrows.</summary>
    public static void AddBagNotes(this SceneObject window)
    {
        bool isWide = GameData.IsIOS169;
        float left = isWide ? -13 : -38;
        window.AddText("cm_bag", TextKind.Heading, left, 105, TextAlign.Left);
        window.AddText("at_shop_sell", TextKind.Small, left, isWide ? -38 : -32, TextAlign.Left);
    }

    /// <summary>All offers, under a heading where no button for new goods stands.</summary>
    public static SceneObject AddOffers(this SceneObject window, string name)
    {
        var list = window.AddNode(name);
        var offers = list.AddNode("offers");
        offers.AddText("cm_shop_goods", TextKind.Heading, -OfferSize / 2, 105 - FirstRow, TextAlign.Left).Owner.Name = "heading";
        return list;
    }

    /// <param name="at">Where the list itself stands.</param>
    /// <param name="x">Of the first offer, in the list.</param>
    public static void PlaceOffers(SceneObject list, Vector2 at, float x, bool hasHeading)
    {
        list.Position = at;
        var offers = list.Child("offers")!;
        offers.Position = new Vector2(x, FirstRow - at.Y);
        offers.Child("heading")!.SetActive(hasHeading);
    }

    /// <summary>A place for one of the offers.</summary>
    public static SceneObject AddOffer(SceneObject list, int index)
    {
        var place = list.Child("offers")!.AddNode($"offer_{index}", index % Columns * Step, -(index / Columns) * Row);
        place.Add(new HitBox { Size = new Vector2(OfferSize) });
        return place;
    }

    public static Sprite AddGround(SceneObject place) => place.AddFrame("frame_empty", 0, 0, OfferSize, OfferSize);

    public static Sprite AddMark(SceneObject place, string sprite = "frame_chosen", float size = OfferSize + Rim)
    {
        var mark = place.AddFrame(sprite, 0, 0, size, size);
        mark.Owner.SetActive(false);
        return mark;
    }

    public static Label AddPrice(SceneObject place) => GameData.IsIOS169
        ? place.AddText("", TextKind.Number, 0, -OfferSize / 2 - 8)
        : place.AddText("", TextKind.Number, OfferSize / 2 - 2, 6 - OfferSize / 2, TextAlign.Right).Sized(8);

    /// <summary>Red when the purse does not hold as much.</summary>
    public static void ShowPrice(this Label label, int price, bool isThere = true)
    {
        label.Text = isThere ? $"{price}" : "";
        label.Look = GameData.userProperty?.goldCoins >= price ? Cheap : Dear;
    }
}
