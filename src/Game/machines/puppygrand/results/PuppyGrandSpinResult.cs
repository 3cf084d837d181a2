using System.Text.Json.Nodes;
using VELKCom;

namespace VELKRovav.puppygrand;

/// <summary>
/// A spin with its raise and its bonus feature. Reading a reply also stores what they do to the ring.
/// </summary>
public class PuppyGrandSpinResult : SpinResult
{
    public PuppyGrandSpinResult(JsonNode data)
        : base(data)
    {
        bonusIncrease = new(data["bonus_increase"]);
        bonusFeature = new(data["bonus_features"], JsonUtil.GetInt(data, "wheel_index"));
        stripeRaises = data["stripe_raises"] as JsonObject;
        HitLines.RemoveAll(line => line.GetItemID() == Constants.ITEM_SCATTER_ID);
        PuppyGrandHelper.instance?.Book(this);
    }

    public PuppyGrandSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public PuppyGrandBonusIncrease bonusIncrease { get; } = new();

    public PuppyGrandBonusFeature bonusFeature { get; } = new();

    /// <summary>The server's raises before this spin. Only a server that finds ours wrong sends them.</summary>
    public JsonObject? stripeRaises { get; }

    /// <summary>What the bonus feature has put onto the total already.</summary>
    public long CountedWins { get; set; }

    /// <summary>What a celebration still has to put onto the total.</summary>
    public static long GetUncountedWins(SpinResult result) =>
        result.TotalWins - ((result as PuppyGrandSpinResult)?.CountedWins ?? 0);

    /// <returns>0 for a jackpot that this spin hasn't won.</returns>
    public long GetJackpotWin(string jackpot_type)
    {
        const string where = "PuppyGrandSpinResult.GetJackpotWin(string jackpot_type) ";
        string name = jackpot_type.ToUpperInvariant();
        if (!Enum.IsDefined(typeof(JackpotType), name))
        {
            LumexDebug.LogErrorFormat(where + "jackpot_type is not defined, jackpot_type = {0}", jackpot_type);
            return 0;
        }
        var win = JackpotWinList.Find(each => each.jackpotType == Enum.Parse<JackpotType>(name));
        if (win is null)
        {
            LumexDebug.LogErrorFormat(
                where + "jackpot is not find\njackpot_type = {0}\nJackpotWinList:\n{1}",
                jackpot_type,
                string.Join('\n', JackpotWinList));
        }
        return win?.coins ?? 0;
    }
}
