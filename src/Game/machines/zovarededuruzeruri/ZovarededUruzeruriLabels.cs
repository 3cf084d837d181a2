using System.Numerics;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>Writes coins or a jackpot's name onto headlamps.</summary>
/// <param name="scene">Keeps the texts whose style the labels take.</param>
public sealed class ZovarededUruzeruriLabels(GameObject scene)
{
    private const float JackpotShare = .3f;
    private const int MostRandomBets = 4;

    /// <summary>The glass's share of a lamp's width.</summary>
    private const float Room = .53f;

    private static readonly string[] PassingJackpots = ["mini", "minor", "major"];

    // Turning reels write many labels a second, and a copy of a whole template costs too much for that.
    private readonly Text? _small = ReadStyle("small_bonus_text", scene);
    private readonly Text? _big = ReadStyle("big_bonus_text", scene);

    /// <summary>What the server has given a symbol.</summary>
    public void CreateBuonusCoinsAndJackpot(BonusFeature feature, GameObject symbol, int current_column)
    {
        switch (feature.type)
        {
            case "JP":
                DrawJackpot(symbol, feature.reward, current_column);
                break;
            case "TB":
                CreateText(symbol, feature.GetCoins(), current_column);
                break;
            default:
                BonusLabels.Clear(symbol);
                LumexDebug.LogError("featureType Not Define");
                break;
        }
    }

    /// <summary>A sample for a symbol that only passes by.</summary>
    public void DrawRandomBonus(GameObject symbol, int current_column)
    {
        if (Chance.NextSingle() < JackpotShare)
        {
            DrawJackpot(symbol, Chance.Pick(PassingJackpots), current_column);
        }
        else
        {
            CreateText(symbol, Chance.Next(1, MostRandomBets + 1) * ThemeSession.Instance.TotalBets, current_column);
        }
    }

    private static Text? ReadStyle(string prefab, GameObject scene)
    {
        var sample = ZovarededUruzeruriHelper.Create(prefab, scene);
        sample?.Active = false;
        return sample?.Get<Text>();
    }

    private static void DrawJackpot(GameObject symbol, string tier, int column) => BonusLabels.DrawJackpot(
        symbol,
        tier,
        $"{ZovarededUruzeruriHelper.Prefix}symbol__{(IsGiantReel(column) ? "big_" : "")}{tier.ToLowerInvariant()}",
        new Vector2(0, 2));

    private void CreateText(GameObject symbol, long coins, int column)
    {
        var (style, place) = IsGiantReel(column) ? (_big, new Vector2(-25, 26)) : (_small, new Vector2(-8, 7));
        BonusLabels.DrawCoins(symbol, coins, style?.Font, style?.FontSize ?? 0, place, Room);
    }
}
