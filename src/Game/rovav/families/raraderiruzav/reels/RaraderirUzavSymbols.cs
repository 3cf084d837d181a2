/*
 * Decides how symbols look in a series: a jackpot badge or a coin value on bonus symbols, a darker
 * look on the others. Landed symbols take their value from the server's feature and passing ones
 * from a random sample, and both end in the same two private drawing methods. Those read paths,
 * places and font from the current theme utility, which must therefore exist before a symbol is
 * tested or drawn.
 */
using VELKCom;

namespace VELKRovav;

/// <summary>
/// What the family draws on its symbols: values on the bonus symbols, and in a series a shade on the others.
/// </summary>
public static class RaraderirUzavSymbols
{
    /// <summary>
    /// The settlement finds the masks by this name when it takes them off.
    /// </summary>
    public const string MaskName = "item_mask";

    private const float JackpotShare = .3f;
    private const int MostRandomBets = 4;
    private const float LabelSize = 60;

    private static readonly string[] RandomJackpots = ["mini", "minor", "major"];
    private static readonly Color Dimmed = new(.3f, .3f, .3f);

    private static RaraderirUzavThemeUtility Utility => RaraderirUzavThemeUtility.Current!;

    public static bool IsBonus(Item item) => item.symbol.ItemID == Utility.BONUS_ID;

    /// <summary>The value that the server has given a bonus symbol.</summary>
    public static void CreateBuonus_Up(GameObject symbol, BonusFeature feature)
    {
        switch (feature.type)
        {
            case "JP":
                // DrawJackpot appends the tier to the symbol path, so the server's tier is brought
                // to the lower case that the sample tiers have.
                DrawJackpot(symbol, feature.reward.ToLowerInvariant());
                break;
            case "TB":
                DrawCoins(symbol, feature.GetCoins());
                break;
            default:
                LumexDebug.LogError("featureType Not Define");
                break;
        }
    }

    /// <summary>A sample value for a symbol that only passes by.</summary>
    public static void DrawBonusFeature(GameObject symbol)
    {
        if (Chance.NextSingle() < JackpotShare)
        {
            DrawJackpot(symbol, RandomJackpots[Chance.Next(RandomJackpots.Length)]);
        }
        else
        {
            // Next leaves out its upper bound, so the +1 lets the factor reach 4: at a total bet
            // of 200 the sample is 200, 400, 600 or 800.
            DrawCoins(symbol, Chance.Next(1, MostRandomBets + 1) * ThemeSession.Instance.TotalBets);
        }
    }

    /// <summary>Shades everything on the reels but the bonus symbols.</summary>
    public static void DrawItemMask()
    {
        foreach (var symbol in RotationController.Instance?.GetItemImageList() ?? [])
        {
            DrawEachItemMask(symbol.Image, symbol.Item);
        }
    }

    public static void DrawEachItemMask(Image symbol, Item item)
    {
        // Scatters and wilds are darkened by their own colour and get no child object; other
        // symbols that are not a bonus get a mask picture as a child.
        if (item.symbol.ItemID is Constants.ITEM_SCATTER_ID or Constants.ITEM_WILD_ID)
        {
            symbol.Color = Dimmed;
        }
        else if (!IsBonus(item))
        {
            var mask = RovavPrefabs.SpareImage(symbol.GameObject);
            mask.GameObject.Name = MaskName;
            ImageHelper.ReplaceSprite(mask, RovavResourcesLoader.GetSprite(Utility.ItemMaskPath));
            mask.SetNativeSize();
        }
    }

    private static void DrawJackpot(GameObject symbol, string tier) =>
        BonusLabels.DrawJackpot(symbol, tier, Utility.SymbolPath + tier, Utility.BonusBadgePlace);

    private static void DrawCoins(GameObject symbol, long coins) => BonusLabels.DrawCoins(
        symbol, coins, Utility.BonusFont, LabelSize * Utility.BonusTextScale, Utility.BonusTextPlace,
        Utility.BonusTextRoom);
}
