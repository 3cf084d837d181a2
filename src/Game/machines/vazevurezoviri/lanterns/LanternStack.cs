using System.Globalization;
using System.Numerics;

namespace VELKRovav.vazevurezoviri;

/// <summary>
/// A column of lanterns, coins and jackpots. Its items are the children of its holder, the bottom one first, and are
/// named after what they are. Lanterns that have been joined are children of the lowest of them.
/// </summary>
/// <param name="entries">"L" for a lantern, a multiple of the bet, or the name of a jackpot.</param>
public sealed class LanternStack(GameObject holder, IReadOnlyList<string> entries)
{
    public const float DropSeconds = .5f;

    private const string Lantern = "L";
    private const float Spacing = 53;
    private const float LanternHeight = 72;
    private const float PrizeHeight = 34;

    public IReadOnlyList<GameObject> Items => holder.Children;

    private static VazevurEzoviriHelper Helper => VazevurEzoviriHelper.Instance!;

    /// <summary>The kind as the highlights number it: 1 for coins, 2 for a lantern, 3 for a jackpot.</summary>
    public static int GetLantenType(GameObject item) => IsLantern(item) ? 2 : MultipleOf(item) is null ? 3 : 1;

    public void Rebuild(long bet)
    {
        holder.DestroyChildrenNow();
        foreach (var (index, entry) in entries.Index())
        {
            (entry.StartsWith('L') ? DrawLantren() : DrawPrize(entry)).Position = new Vector2(0, Spacing * index);
        }
        ShowValues(bet);
    }

    public void ShowValues(long bet)
    {
        foreach (var item in Items)
        {
            if (MultipleOf(item) is { } multiple)
            {
                foreach (var label in item.GetInChildren<Text>(includeHidden: true))
                {
                    label.Value = LanternRewards.Format(multiple * bet);
                }
            }
        }
    }

    /// <summary>Takes an item away and closes the gap. A prize between two lanterns joins them.</summary>
    public void MoveLantern(int index)
    {
        var item = Items[index];
        GameObject[] above = [.. Items.Skip(index + 1)];
        float drop = IsLantern(item) ? LanternHeight * (1 + item.Descendants().Count(IsLantern)) : PrizeHeight;
        var joining = !IsLantern(item) && index > 0 && IsLantern(Items[index - 1]) ? Items[index - 1] : null;
        item.DestroyNow();
        foreach (var other in above)
        {
            joining = IsLantern(other) ? joining : null;
            if (joining is not null)
            {
                other.SetParent(joining, keepWorldPlace: true);
            }
            other.MoveYTo(other.Position.Y - drop, DropSeconds);
        }
    }

    /// <summary>Whether it holds what the server expects. Joined lanterns count as one.</summary>
    public bool CheckLantern(IEnumerable<string> expected) =>
        Items.Select(item => item.Name)
            .SequenceEqual(expected.Select(entry => entry.StartsWith('L') ? Lantern : entry));

    private static bool IsLantern(GameObject item) => item.Name == Lantern;

    private static int? MultipleOf(GameObject item) =>
        int.TryParse(item.Name, CultureInfo.InvariantCulture, out int multiple) ? multiple : null;

    private GameObject DrawLantren()
    {
        var item = Helper.Show("lantern1", holder);
        item.Name = Lantern;
        SpineAnimation.CreateSpineItem("denglong_loop", item, loop: true, removeMask: true);
        Helper.Show("shanguang_mini", item);
        return item;
    }

    private GameObject DrawPrize(string entry)
    {
        var item = Helper.Show("ancientcoins", holder);
        item.Name = entry;
        if (MultipleOf(item) is null)
        {
            LanternRewards.DrawJackPotImg(item, entry, .5f);
            Helper.Show("shanguang_" + entry, item);
            Helper.Show(entry + "bj", item).SetAsFirstSibling();
        }
        else
        {
            Helper.Show("shanguang_mini", item);
            LanternRewards.DrawCoinsText(item, 0, .5f);
            Helper.Show("lan", item).SetAsFirstSibling();
        }
        return item;
    }
}
