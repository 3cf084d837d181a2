using System.Globalization;
using BestQuillo.numbers;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>What a gift holds.</summary>
/// <param name="paid">The coins that it has paid. Without them they are counted at the dollar's present value.</param>
public sealed class LevelUpRewards(TaskData gift, long? paid = null)
{
    public const string VipItem = "vip_points_item";

    public long coins { get; } = paid ?? (long)(gift.dollar * InflationController.Instance.GetOneDollarCoins());

    /// <summary>Puts an item for each kind of reward into the places "item_1", "item_2" and so on of a group.</summary>
    /// <param name="groups">Holds a group for each number of kinds, named by this prefix and the number.</param>
    /// <param name="folder">Where the items' templates lie.</param>
    /// <param name="sign">Stands before hours and points.</param>
    /// <param name="hours">Stands after hours.</param>
    public void Fill((GameObject Holder, string Prefix) groups, string folder, string sign, string hours)
    {
        (bool IsPresent, string Item, string Text)[] kinds =
        [
            (coins > 0, "coins_item", TextFormat.Format(coins)),
            (gift.xp_boost > 0, "xp_boost_item", sign + gift.xp_boost.ToString(CultureInfo.InvariantCulture) + hours),
            (gift.vip_points > 0, VipItem, $"{sign}{gift.vip_points}"),
        ];
        var present = Array.FindAll(kinds, kind => kind.IsPresent);
        foreach (var (index, (_, item, text)) in present.Index())
        {
            var group = groups.Holder.Part(groups.Prefix + present.Length);
            group.Active = true;
            LevelUpBombsArt.Create($"{folder}__{item}", group.Part($"item_{index + 1}"))?.SetText("label", text);
        }
    }
}
