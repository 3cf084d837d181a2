using System.Numerics;
using static VELKRovav.zoreravaradaru.ZorerAvarAdaruAssets;

namespace VELKRovav.zoreravaradaru;

/// <summary>
/// What the open machine knows about its coins, their labels, and what comes and goes with each of its games. Nothing
/// of it is stored.
/// </summary>
public class ZorerAvarAdaru : Component
{
    public const int CoinId = 2;
    public const int GoldCoinId = 15;
    public const int GreenCoinId = 16;

    /// <summary>The level at which a coin can have any value and the grand jackpot can be won.</summary>
    public const int HighestLevel = 4;

    private const string Label = "bonus_text";
    private const string Overlay = "retrigger_respin";
    private const int OverlayId = 26;
    private const int LongestLabel = 5;
    private const string CoinValueKey = "first_bonus_wins";

    private static readonly long[] LevelBets = [27_000, 76_000, 170_000];
    private static readonly long HighestLevelBet = 264_000;

    /// <summary>What a coin can be worth, in line bets.</summary>
    private static readonly int[] multipler_list = [8, 18, 38, 68, 88, 888];

    /// <summary>The symbols that are dimmed at each level.</summary>
    private static readonly int[][] NormalItems = [[3, 4, 5, 6], [3, 4, 5], [3, 4], [3], []];

    public static ZorerAvarAdaru? Instance { get => field.OrNull(); private set; }

    /// <summary>What started the series; the reels show it again afterwards.</summary>
    public SpinResult? hitRespin_result { get; set; }

    /// <summary>The coins that started the series.</summary>
    public List<BonusFeature> red_list { get; } = [];

    public List<BonusFeature> yellow_list { get; } = [];

    public List<BonusFeature> green_list { get; } = [];

    /// <summary>What the coins that win the choice are worth together.</summary>
    public long each_win_coins { get; set; }

    /// <summary>What the series has won so far.</summary>
    public long next_win_coins { get; set; }

    /// <summary>What all gold coins of the free spins have won; -1 as long as it isn't known.</summary>
    public long free_bonus_coins { get; set; } = -1;

    /// <summary>What each of them wins; -1 as long as it isn't known.</summary>
    public long free_each_coins { get; set; } = -1;

    /// <summary>
    /// The reels are redrawn for the base game while the session still calls the game free, but holds no free spins.
    /// </summary>
    public static bool IsPlayingFree => Session.IsFreeSpin() && Session.FreeSpinCount() > 0;

    private static ThemeSession Session => ThemeSession.Instance;

    private static ZorerAvarAdaruPlayBarUIController? PlayBar => ZorerAvarAdaruPlayBarUIController.Instance;

    private static ZorerAvarAdaruJackpotUIController? Jackpots => ZorerAvarAdaruJackpotUIController.Instance;

    protected override void OnCreate() => Instance = this;

    /// <summary>
    /// From 0 to 4. A bet that isn't in the machine's table counts by its height only from the highest level on.
    /// </summary>
    public static int GetCurrentBetLevel(long totalbets) =>
        totalbets >= HighestLevelBet ? HighestLevel : Array.IndexOf(LevelBets, totalbets) + 1;

    /// <summary>The symbols that are dimmed at the present bet.</summary>
    public static IReadOnlyList<int> GetCurrentNormalItemList() => NormalItems[GetCurrentBetLevel(Session.TotalBets)];

    /// <param name="multi">In line bets.</param>
    public static long BonusCoins(long multi) =>
        (long)MathF.Round(Session.GetBetMultiplier(-1) * multi, MidpointRounding.ToEven);

    public static void SetTextScale(Text label)
    {
        int excess = label.Value.Length - LongestLabel;
        if (excess > 0)
        {
            LabelScale.SetForAmount(label, Math.Max(1 - .1f * excess, .8f));
        }
    }

    /// <summary>The value on a coin that has landed; empty on one that still collects the others' values.</summary>
    public static Text? FindLabel(GameObject symbol) => symbol.FindChild(Label)?.Get<Text>();

    public static GameObject? FindOverlay(GameObject symbol) => symbol.FindChild(Overlay);

    public void AddBonusList(BonusFeature feature)
    {
        var list = feature.type switch
        {
            ZorerAvarAdaruSpinResult.Gold => yellow_list,
            ZorerAvarAdaruSpinResult.Green => green_list,
            _ => null,
        };
        list?.Add(feature);
        list?.Sort(CompareCoins);
    }

    /// <summary>A series starts with these coins.</summary>
    public void ResetBonusLists(IEnumerable<BonusFeature> reds)
    {
        yellow_list.Clear();
        green_list.Clear();
        red_list.Clear();
        red_list.AddRange(reds);
        red_list.Sort(CompareCoins);
    }

    public void Add_Free_Bonus_Win() => free_bonus_coins += free_each_coins;

    /// <summary>A coin that only passes by shows a sample of what it could be worth.</summary>
    public void DrawRandomFeature(Image coin)
    {
        int values = GetCurrentBetLevel(Session.TotalBets) switch
        {
            HighestLevel => multipler_list.Length,
            var level => Math.Max(1, level),
        };
        WriteValue(coin.GameObject, BonusCoins(multipler_list[Chance.Next(values)]));
    }

    public void DrawGoldCoinsFeature(Image coin)
    {
        ClearLabel(coin.GameObject);
        if (free_each_coins == -1 && Session._FreeSpinInfo.GetCurFreeSpinExtraData() is { } extra)
        {
            free_each_coins = JsonUtil.GetLong(extra, CoinValueKey);
        }
        WriteValue(coin.GameObject, free_each_coins);
    }

    public void DrawResultFeature(ItemImage coin, BonusFeature feature)
    {
        var symbol = coin.Image.GameObject;
        ClearLabel(symbol);
        if (coin.Item.symbol.ItemID == CoinId)
        {
            WriteValue(symbol, feature.GetCoins());
        }
        else
        {
            Write(symbol, Path_Text_Red, "");
        }
    }

    /// <summary>Marks the cell that brings a further respin.</summary>
    public void CreateRetriggerFeature(ItemImage symbol)
    {
        var overlay = RovavPrefabs.NewImage(symbol.Image.GameObject);
        (overlay.GameObject.Name, overlay.IsTouchable) = (Overlay, false);
        overlay.Sprite = overlay.OverrideSprite = RovavResourcesLoader.GetSymbolSprite(OverlayId);
        overlay.SetNativeSize();
    }

    public void OnEnterNormal()
    {
        Jackpots?.FadeInAll();
        PlayBar?.DrawAgate();
    }

    public void OnExitNormal()
    {
        Jackpots?.FadeOutAll();
        PlayBar?.DestroyAgate();
    }

    public void OnEnterFree()
    {
        if (Session._FreeSpinInfo.GetCurFreeSpinExtraData() is { } extra)
        {
            free_each_coins = JsonUtil.GetLong(extra, CoinValueKey);
            free_bonus_coins = JsonUtil.GetLong(extra, "free_bonus_wins");
        }
        Jackpots?.FadeOutAll();
        ShowJackpotOfTheGrid();
        PlayBar?.CreateFreespinCenter();
    }

    public void OnExitFree() => PlayBar?.DestroyFreespinCenter();

    public void OnEnterReSpin()
    {
        ShowJackpotOfTheGrid();
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        PlayBar?.RespinBG();
        PlayBar?.CreateRespinCenter();
        PlayBar?.CreateRespinHint();
    }

    public void OnExitReSpin()
    {
        PlayBar?.DestoryRespinBG();
        PlayBar?.DestroyRespinCenter();
        PlayBar?.DestroyRespinHint();
    }

    private static void ShowJackpotOfTheGrid()
    {
        if (GetCurrentBetLevel(Session.TotalBets) == HighestLevel)
        {
            Jackpots?.FadeInGrand();
        }
        else
        {
            Jackpots?.FadeInMinor();
        }
    }

    private static int CompareCoins(BonusFeature first, BonusFeature second) =>
        first.GetCoins().CompareTo(second.GetCoins());

    private static void ClearLabel(GameObject symbol) => symbol.FindChild(Label)?.DestroyNow();

    private static void WriteValue(GameObject symbol, long coins)
    {
        if (Write(symbol, Path_Text_Green, Format(coins)) is { } label)
        {
            SetTextScale(label);
        }
    }

    private static Text? Write(GameObject symbol, string template, string text)
    {
        if (Create(template, symbol) is not { } label)
        {
            return null;
        }
        (label.Name, label.Position) = (Label, new Vector2(3, 0));
        label.Get<Text>()!.Value = text;
        return label.Get<Text>();
    }
}
