/*
 * Holds what a gift code brings and hands it to the player. Redeem.Parser calls Grant for a reply
 * with err_code 0; coins, stones and conquests follow in that order and add their lines to one
 * shared text. A gift that is passed over leaves no line, so the text can be empty.
 */
using System.Text;

namespace Gorvath;

/// <summary>The gifts of a good code.</summary>
public sealed class RedeemPackage
{
    public int coin;
    public List<RedeemEquip>? equip = [];

    /// <summary>By grade.</summary>
    public Dictionary<SceneStarType, List<RedeemMorvane?>?>? morvane = [];
    public List<RedeemConquer?>? conquer = [];

    /// <summary>Returns a line for each gift.</summary>
    public string Grant()
    {
        var tips = new StringBuilder();
        GrantCoins(tips);
        // A null map, list or entry in the reply counts as empty.
        foreach (var (grade, stones) in morvane ?? [])
        {
            foreach (var stone in stones ?? []) GrantStones(grade, stone, tips);
        }
        foreach (var one in conquer ?? []) GrantConquest(one, tips);
        return tips.ToString();
    }

    private void GrantCoins(StringBuilder tips)
    {
        // Zero or negative amounts are passed over, and so are coins while there is no purse.
        if (coin < 1 || GameData.userProperty is not { } purse) return;
        purse.goldCoins += coin;
        purse.UpdateDataToDb();
        Tell(tips, "at_get_redeem_coin", coin);
    }

    private static void GrantStones(SceneStarType grade, RedeemMorvane? stone, StringBuilder tips)
    {
        if (stone is not { count: > 0 }) return;
        MorvaneManager.PickUpMorvane(grade, stone.subType, stone.count);
        // The stones are already picked up here; a grade without a text only gets no line.
        string? text = grade switch
        {
            SceneStarType.eGold => "at_get_redeem_gold_mv",
            SceneStarType.eSilver => "at_get_redeem_silver_mv",
            SceneStarType.eCopper => "at_get_redeem_copper_mv",
            _ => null,
        };
        if (text != null) Tell(tips, text, stone.count);
    }

    private static void GrantConquest(RedeemConquer? gift, StringBuilder tips)
    {
        // An unknown id or a conquest that is already unlocked gives nothing.
        if (gift is null || ConquerAttribute.GetDataById(gift.clientId) is not { isUnlock: false } conquest) return;
        Tell(tips, "at_get_redeem_conquer", LanguageTable.Text(conquest.name));
        conquest.Change2Unlock(true);
        if (GameData.conquerBaseMap?.GetValueOrDefault(conquest.type) is { } known) known.isUnlock = true;
    }

    private static void Tell(StringBuilder tips, string text, object value) => tips.Append(string.Format(Localization.Get(text), value)).Append('\n');
}
