using System.Globalization;
using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>Dresses the wallets, keeps those of a series, and knows the pictures and sounds of the prizes.</summary>
public class RirEviv : RaviduDudi
{
    public const int BonusId = 2;

    /// <summary>The type of a prize that is coins and no jackpot.</summary>
    public const string CoinsType = "TB";

    public const string Prefabs = "rovav__rireviv__prefabs__";
    public const string Effects = "rovav__rireviv__particle__prefab__";

    /// <summary>Where the value of a mystery symbol stands.</summary>
    public static readonly Vector2 MysteryPlace = new(0, -15);

    private const string Riches = "rovav__rireviv__base__riches__";
    private const string MiniPrize = "respin_spinappear_56810betminijackpot";
    private const string MinorPrize = "respin_spinappear_152025betminorjackpot";
    private const string MajorPrize = "respin_spinappear_50betmaximajorjackpot";

    /// <summary>From how many bets on a wallet looks richer, and richer still.</summary>
    private static readonly int[] RichFrom = [3, 5, 10, 50];

    public static new RirEviv? Instance => RaviduDudi.Instance as RirEviv;

    public override string Path_ptc_click => Effects + "diamond_detonation_point";

    public override string Path_frameSprite => "rovav__rireviv__animation__bonus_frame__bonus_frame_00";

    protected override Vector2 LabelPlace => new(0, -30);

    protected override (string Name, float Seconds) FrameAnimation => ("bonus_frame_loop", .5f);

    /// <param name="loops">Each takes two seconds.</param>
    public static void Animate(IEnumerable<ItemImage?> wallets, string animation, int loops)
    {
        const float seconds = 2;
        foreach (var wallet in wallets.OfType<ItemImage>())
        {
            SymbolAnimationBuilder.BuildSymbolAnimation(wallet.Image, animation, removeMask: true)?.Play(
                seconds, 0, loops);
        }
    }

    /// <summary>The name of a jackpot as a picture, and the sound of its popup; neither for an unknown tier.</summary>
    public static (Sprite? Picture, string? Sound) GetSpriteJackpotType(string? type)
    {
        string? sound = type switch
        {
            "grand" => "collect_grand_jackpot_pop",
            "maxi" or "major" => "collect_major_maxi_jackpot_pop",
            "minor" or "mini" => "collect_mini_minor_jackpot_pop",
            _ => null,
        };
        return (sound is null ? null : RovavResourcesLoader.GetSprite("rovav__rireviv__base__freespin__" + type),
            sound);
    }

    /// <summary>The sound with which the prize strip stops, if any.</summary>
    /// <param name="result">Coins when the type says so.</param>
    public static string? GetrespinWhellreusltPath(string? type, string? result) => type == CoinsType
        ? (ParseNumber(result) / Math.Max(1, ThemeSession.Instance.TotalBets)) switch
        {
            > 25 => MajorPrize,
            > 10 => MinorPrize,
            >= 5 => MiniPrize,
            _ => null,
        }
        : result switch
        {
            "maxi" or "major" => MajorPrize,
            "minor" => MinorPrize,
            "mini" => MiniPrize,
            _ => null,
        };

    /// <summary>0 for what is no whole number, since the series must go on all the same.</summary>
    public static long ParseNumber(string? text) =>
        long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? number : 0;

    /// <summary>Puts one of the machine's panels over the reels and the bars.</summary>
    public static GameObject OpenPanel(string name) =>
        BasePrefabs.New(RovavResourcesLoader.GetGameObject(Prefabs + name),
            PlayBarUIController.Instance?.TopView, name);

    public override int GetCurrentBonusId() => BonusId;

    /// <summary>The columns and then the cells report the symbols that start a series.</summary>
    public override void AddbonusFeature(BonusFeature feature)
    {
        if (!bonusFeaturesList.Contains(feature))
        {
            bonusFeaturesList.Add(feature);
        }
    }

    public override void CreateBuonus_Up(ItemImage symbol, BonusFeature feature, bool questionmark)
    {
        var target = symbol.Image.GameObject;
        bool isMystery = symbol.Item.symbol.ItemID == MysteryId;
        bool isHidden = isMystery && questionmark;
        Undress(target);
        if (feature.type == CoinsType && !isHidden)
        {
            Enrich(target, feature.GetCoins());
        }
        if (isHidden)
        {
            CreateImage("mystery_bonus", target, LabelPlace, Path_BonusMysteryImage);
        }
        else if (feature.type == "JP")
        {
            CreateBadge(target, LabelPlace, feature.reward);
        }
        else if (isMystery)
        {
            CreateText_Mysterious("bonus_TOTALBET_" + feature.reward, target, MysteryPlace, feature.GetCoins());
        }
        else if (feature.type == CoinsType)
        {
            CreateText("bonus_TOTALBET_" + feature.reward, target, LabelPlace, feature.GetCoins());
        }
        CreateBonusFrame(symbol);
    }

    /// <summary>Lets coins and more show out of a wallet that holds much.</summary>
    private static void Enrich(GameObject wallet, long coins)
    {
        int wealth = RichFrom.Count(bets => coins >= bets * ThemeSession.Instance.TotalBets);
        if (wealth > 0)
        {
            CreateImage("riches", wallet, Vector2.Zero, Riches + wealth);
        }
    }
}
