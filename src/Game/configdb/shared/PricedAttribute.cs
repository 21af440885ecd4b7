namespace Gorvath;

/// <summary>What shops sell. Its price rises with each purchase and stays in the table.</summary>
public abstract class PricedAttribute<T> : DbObjectBase<T> where T : PricedAttribute<T>, new()
{
    private const int PriceCap = 100; // times the base price
    private const float PriceRaise = 1.2f;

    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("price")] public int price;
    [DBFieldAttr("base_price")] public int basePrice;

    public static bool UpdatePriceById(int id) => GetDataById(id)?.UpdatePrice() ?? false;

    public static void ResetAllPrice()
    {
        foreach (var row in GetAllDataFromDb() ?? [])
        {
            row.price = row.basePrice;
            row.UpdateDataToDb();
        }
    }

    /// <summary>A price of a hundred base prices and more falls back to exactly that.</summary>
    public int LimitPrice()
    {
        if (basePrice > 0 && price / basePrice >= PriceCap) price = PriceCap * basePrice;
        return price;
    }

    /// <summary>Somebody has bought it.</summary>
    public bool UpdatePrice() => SavePrice(Rates.Up(price * PriceRaise));

    public void UpdatePrice(int p) => SavePrice(p);

    private bool SavePrice(int p)
    {
        price = p;
        LimitPrice();
        return UpdateDataToDb([GetCoupleItem(this, nameof(price))!]);
    }
}
