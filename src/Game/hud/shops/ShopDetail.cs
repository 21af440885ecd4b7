using Gorvath.Engine;

namespace Gorvath;

/// <summary>The chosen offer of a shop: what it does, what it costs now, and what at each use.</summary>
public sealed class ShopDetail : Component
{
    private const float Width = 288, Height = 92, Left = 12 - Width / 2, TextLeft = Left + 46, TextWidth = 152, Right = 78;

    public required Sprite detailSprite;

    /// <summary>Over the picture of what he can't learn.</summary>
    public required Sprite detailDisableSprite;
    public required Label detailNameLabel, detailLabel, detailPriceLabel, costLabel;

    /// <summary>Shown when the text did not fit.</summary>
    public required UIButton detailBtn;
    public required UIButton buyBtn;

    /// <param name="cost">The picture of what a use costs.</param>
    internal static ShopDetail Build(SceneObject window, float y, string cost, string button, Func<bool> hasRoom, Action buy, Action more)
    {
        var root = window.AddNode("detail", 0, y);
        root.AddFrame("frame_sheet", 0, 0, Width, Height);
        root.AddFrame("frame_card", Left + 16, 20, 40, 40);
        var name = root.AddText("", TextKind.Value, TextLeft, 34, TextAlign.Left).Sized(11).Clamp(TextWidth);
        var text = root.AddParagraph("", TextKind.Body, TextLeft, 24, TextWidth);
        text.Style = text.Style with { Size = 9, Fit = TextFit.Clamp, Height = 62 };
        root.AddSprite("mark_coin", Right, 33, 13, 13);
        root.AddSprite(cost, Right, 15, 13, 13);
        var price = root.AddText("", TextKind.Value, Right + 10, 33, TextAlign.Left).Sized(10.5f);
        var plate = root.AddPlate(button, 102, -25, buy, 72);
        plate.Refused = buy; // which says why
        return root.Add(new ShopDetail
        {
            HasRoom = hasRoom,
            detailSprite = root.AddSprite("", Left + 16, 20, 32, 32),
            detailDisableSprite = ShopParts.AddMark(root.AddNode("refused", Left + 16, 20), "slot_refused", 40),
            detailNameLabel = name,
            detailLabel = text,
            detailPriceLabel = price,
            costLabel = root.AddText("", TextKind.Value, Right + 10, 15, TextAlign.Left).Sized(10.5f),
            detailBtn = root.AddButton("…", Left + 16, -12, more, 24, 13),
            buyBtn = plate,
        });
    }

    /// <summary>There is a place for what he buys.</summary>
    public required Func<bool> HasRoom { get; init; }

    /// <param name="isRefused">He can't use it, whatever he pays.</param>
    public void Show(string sprite, string name, string text, int price, int cost, bool isRefused = false)
    {
        Owner.SetActive(true);
        (detailSprite.SpriteName, detailNameLabel.Text, detailLabel.Text, costLabel.Text) = (sprite, name, text, $"{cost}");
        detailDisableSprite.Owner.SetActive(isRefused);
        detailBtn.Owner.SetActive(detailNameLabel.Letters.IsCut || detailLabel.Letters.IsCut);
        ShowPrice(price, isRefused);
    }

    public void ShowPrice(int price, bool isRefused = false)
    {
        bool isPaid = GameData.userProperty?.goldCoins >= price;
        detailPriceLabel.Text = $"{price}";
        detailPriceLabel.Look = detailPriceLabel.Look with { Color = isPaid ? UI.Money : UI.Worse };
        buyBtn.IsUsable = isPaid && !isRefused && HasRoom();
    }
}
