using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// What stands on a bonus symbol of the older framework: coins, or a jackpot's name. A new label replaces the old.
/// </summary>
public static class BonusLabels
{
    /// <summary>The share of a symbol's width that its amount may take up, unless a ring leaves it less.</summary>
    public const float Room = .65f;

    private const string CoinsName = "bonus_TOTALBET_";
    private const string JackpotName = "bonus_JACKPOT_";

    /// <summary>Short, with up to two decimals: 2500 gives "2.5K".</summary>
    public static string GetBet(long coins) =>
        coins > 0 ? Painter.FormatDigit((ulong)coins, false) : coins.ToString(CultureInfo.InvariantCulture);

    /// <param name="template">With a text on its root or below; none gives no label.</param>
    public static Text? DrawCoins(GameObject symbol, long coins, Template? template, Vector2 place = default)
    {
        Clear(symbol);
        if (template?.Instantiate(symbol) is not { } label)
        {
            return null;
        }
        (label.Name, label.Position) = (CoinsName + coins.ToString(CultureInfo.InvariantCulture), place);
        var text = label.GetInChildren<Text>(includeHidden: true).FirstOrDefault();
        text?.Value = GetBet(coins);
        return text;
    }

    /// <summary>A plain text, which costs much less than a template where symbols pass by all the time.</summary>
    public static Text DrawCoins(
        GameObject symbol, long coins, FontAsset? font, float size, Vector2 place, float room = Room)
    {
        Clear(symbol);
        var label =
            new GameObject(CoinsName + coins.ToString(CultureInfo.InvariantCulture), symbol) { Position = place };
        var text = label.Add<Text>();
        (text.Value, text.Font, text.FontSize, text.IsTouchable) = (GetBet(coins), font, size, false);
        FitInto(symbol, text, room);
        return text;
    }

    /// <summary>A long amount shrinks, so that it doesn't reach over its symbol's edge.</summary>
    public static void FitInto(GameObject symbol, Text text, float room = Room)
    {
        text.GameObject.Size = new Vector2(symbol.Size.X * room, text.FontSize);
        text.BestFit = true;
    }

    /// <param name="tier">As the server calls it.</param>
    /// <param name="picture">The key of its name's picture.</param>
    public static Image DrawJackpot(GameObject symbol, string tier, string picture, Vector2 place = default)
    {
        Clear(symbol);
        var badge = RovavPrefabs.SpareImage(symbol);
        ImageHelper.ReplaceSprite(badge, RovavResourcesLoader.GetSprite(picture));
        badge.SetNativeSize();
        (badge.GameObject.Name, badge.GameObject.Position) = (JackpotName + tier, place);
        return badge;
    }

    public static void Clear(GameObject symbol)
    {
        for (int index = symbol.Children.Count - 1; index >= 0; index--)
        {
            string name = symbol.Children[index].Name;
            if (name.StartsWith(CoinsName, StringComparison.Ordinal)
                || name.StartsWith(JackpotName, StringComparison.Ordinal))
            {
                symbol.Children[index].DestroyNow();
            }
        }
    }
}
