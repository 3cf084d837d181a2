/*
 * Draws the labels of bonus symbols for both cells and columns. A landed symbol gets the label of
 * its feature, coins or a jackpot tier, while a passing one gets a random label that promises
 * nothing.
 */
using System.Numerics;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>What stands on bonus symbols.</summary>
internal static class VoroZavadaLabels
{
    public const string CoinsType = "TB";

    private const float JackpotShare = .3f;
    private const int PassingTiers = 3;
    private const float TextSize = 23;

    private static readonly Vector2 TextPlace = new(0, 1);

    /// <summary>
    /// Order matters: random labels take only the first PassingTiers entries, so grand has to stay
    /// last to be kept off passing symbols.
    /// </summary>
    private static readonly (string Name, string Picture)[] jplist =
        [.. ((string[])["mini", "minor", "major", "grand"]).Select(tier => (tier, $"{Prefix}base__jackpot_{tier}"))];

    /// <summary>
    /// Without a match Array.Find returns a tuple whose Name is null, so the pattern fails and an
    /// unknown type is logged, with no label drawn.
    /// </summary>
    public static void CreateBuonus_Up(BonusFeature feature, GameObject symbol)
    {
        if (feature.type == CoinsType)
        {
            DrawCoins(symbol, feature.GetCoins());
        }
        else if (Array.Find(jplist, tier => tier.Name == feature.type) is ({ } name, var picture))
        {
            BonusLabels.DrawJackpot(symbol, name, picture);
        }
        else
        {
            LumexDebug.LogError("featureType Not Define");
        }
    }

    /// <summary>For a symbol that only passes by.</summary>
    public static void DrawBonusFeatureRandom(GameObject symbol, int mostBets)
    {
        if (Chance.NextSingle() < JackpotShare)
        {
            var (name, picture) = jplist[Chance.Next(PassingTiers)];
            BonusLabels.DrawJackpot(symbol, name, picture);
        }
        else
        {
            // The upper bound is exclusive, hence the + 1: with mostBets 4 and a total bet of 500
            // the label shows 500, 1000, 1500 or 2000.
            DrawCoins(symbol, ThemeSession.Instance.TotalBets * Chance.Next(1, mostBets + 1));
        }
    }

    public static void ShowLanding(ItemImage bonus) =>
        AddParticle("bonusappear", bonus.Image.GameObject)?.Name = "bonusappear_partical";

    private static void DrawCoins(GameObject symbol, long coins) =>
        BonusLabels.DrawCoins(symbol, coins, RovavResourcesLoader.GetFont(Prefix + "font__bonus"), TextSize, TextPlace);
}
