/*
 * Checks the copying and the arithmetic of stat blocks: DeepClone on a pack of nested collections,
 * the rounding of rates, and AddVal with SubVal as its inverse. Pack exists for the copy test and
 * holds one field for each kind of value that is treated differently.
 */
namespace Gorvath.Tests;

public sealed class StatBlockTests
{
    [Fact]
    public void A_deep_copy_shares_nothing_that_can_change()
    {
        var source = new Pack { names = ["a"], blocks = { [1] = new BaseAttribute { hp = 3 } }, board = new float[2, 2] };
        // The pack holds itself. A field marked as a back reference is handed over as it is, so
        // the copy points to the source and the copying does not run in circles.
        source.holder = source;
        source.missing = null;
        source.board[1, 0] = 5;
        var copy = source.DeepClone<Pack>();
        copy.names.Add("b");
        copy.blocks[1].extAttr.hpRate = 1;
        // Takes the copy to 6, while the source must stay at 5.
        copy.board[1, 0]++;
        Assert.Equal((1, 0f, 5f), (source.names.Count, source.blocks[1].extAttr.hpRate, source.board[1, 0]));
        Assert.Equal(3, copy.blocks[1].hp);
        Assert.Same(source, copy.holder);
        Assert.Equal(["made"], copy.missing!); // as the constructor makes it
    }

    [Fact]
    public void Rates_round_up_in_single_precision()
    {
        // 1 + 0.1f lies slightly above 1.1, but times 10 it rounds to exactly 11 as a single. Kept
        // in double precision, the product would stay above 11 and round up to 12.
        Assert.Equal(11, new ActorAttribute { hp = 10, extAttr = { hpRate = 0.1f } }.GetFullHp());
        Assert.Equal(25, new ActorAttribute { magic = 20, extAttr = { mpRate = 0.5f } }.GetFullMp());
        Assert.Equal(31, Rates.Up(25 * (1 + 0.2f))); // the single is a hair above 30
    }

    [Fact]
    public void What_is_added_and_taken_away_leaves_nothing()
    {
        var own = new BaseAttribute { hp = 995, extAttr = { mfRate = 0.5f } };
        var item = new BaseAttribute { hp = 10, price = 7, minDEF = 2, extAttr = { mfRate = 0.25f, armor = 3 } };
        own.AddVal(item);
        // Without isCheckMax hp may pass 999, and price is left out of the sum. The rates 0.5 and
        // 0.25 are exact in binary, so they can be compared for equality.
        Assert.Equal((1005, 0, 0.75f), (own.hp, own.price, own.extAttr.mfRate));
        own.SubVal(item);
        Assert.Equal((995, 0, 0, 0.5f), (own.hp, own.minDEF, own.extAttr.armor, own.extAttr.mfRate));
        own.AddVal(item, isCheckMax: true);
        Assert.Equal(999, own.hp);
    }

    /// <summary>What an item or a skill has given would stay for ever, or never come.</summary>
    [Fact]
    public void No_rate_is_forgotten()
    {
        // Goes through the public fields by reflection, so a field added to the class fails here
        // until both AddVal and SubVal handle it.
        foreach (var field in typeof(BaseExtAttribute).GetFields())
        {
            var (own, item) = (new BaseExtAttribute(), new BaseExtAttribute());
            field.SetValue(item, Convert.ChangeType(2, field.FieldType));
            own.AddVal(item);
            Assert.True(field.GetValue(item)!.Equals(field.GetValue(own)), $"{field.Name} is not added");
            own.SubVal(item);
            Assert.True(field.GetValue(new BaseExtAttribute())!.Equals(field.GetValue(own)), $"{field.Name} is not taken back");
        }
    }

    public sealed class Pack : Clonable
    {
        public List<string> names = [];
        public Dictionary<int, BaseAttribute> blocks = [];
        public float[,] board = new float[0, 0];
        public List<string>? missing = ["made"];
        [BackReferenceAttr] public Pack? holder;
    }
}
