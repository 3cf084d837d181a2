using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// Twelve coins with a doll under each, and the values of four jackpots. Whichever coins the player turns, the dolls
/// come in the order that the panel is given. It sits on "jackpot_parent", beside the layer "mark" for the three that
/// win.
/// </summary>
public abstract class WildJackpotPanel : Component
{
    /// <summary>The coins in the order of their landing, each with the seconds until the next.</summary>
    private static readonly (int Coin, float Pause)[] Landings =
    [
        (8, .1f), (10, .05f), (11, .04f), (4, .04f), (9, .04f), (5, .04f), (6, .04f), (7, .06f), (0, .04f), (1, .04f),
        (2, .04f), (3, 0),
    ];

    private readonly List<Figure> resultSpines = [];
    private IReadOnlyList<JackpotType> result_types = [];
    private Button[] _coins = [];
    private int clickCount;

    protected JackpotWin jackpotWin { get; private set; } = null!;

    /// <summary>The labels of the mini, minor, major and grand.</summary>
    protected Text[] Labels { get; private set; } = [];

    /// <summary>How long the three winning dolls are shown.</summary>
    protected abstract float HighlightSeconds { get; }

    private GameObject Mark => GameObject.Parent!.Part("mark");

    protected override void OnCreate()
    {
        GameObject.Scale = FitToScreen();
        _coins = [.. GameObject.GetInChildren<Button>()];
        Labels = [.. WildJackpotPicks.Plain.Select(
            tier => GameObject.Part<Text>("text_" + tier.ToString().ToLowerInvariant()))];
        InitJackpotValue();
    }

    /// <summary>Ends once the winning dolls have been shown.</summary>
    /// <param name="dark">The cover that holds the bowl; the panel destroys it.</param>
    public IEnumerator DisplaySelectUI(IReadOnlyList<JackpotType> result_types, JackpotWin jackpotWin, GameObject dark)
    {
        (this.result_types, this.jackpotWin) = (result_types, jackpotWin);
        Mark.Active = false;
        SetPickable(false);
        yield return Open(dark);
        foreach (var coin in _coins)
        {
            coin.Clicked += () => OnClickCoin(coin);
        }
        SetPickable(true);
        yield return Wait.Until(() => clickCount == result_types.Count);
        RovavMusicPlayer.Instance?.Stop();
        yield return OnSelectCompleted();
    }

    /// <summary>The layout is made for the standard screen, and shrinks on a lower one.</summary>
    internal static Vector2 FitToScreen() => new(Math.Min(1, Screen.CanvasSize.Y / DynamicAdaptation.BASE_1280));

    /// <summary>All that comes before the first pick, <see cref="CoinsAppearAni"/> among it.</summary>
    protected abstract IEnumerator Open(GameObject dark);

    protected abstract string GetPickSound(bool isLast);

    /// <summary>The won tier shows what is paid, which may lie a little below its meter.</summary>
    protected void SyncJackpotValue() =>
        Show(Labels[WildJackpotPicks.RankOf(jackpotWin.jackpotType)], jackpotWin.coins);

    protected static void ShowMeter(Text label, JackpotType tier) =>
        Show(label, ThemeSession.Instance.GetJackpotInfo()?.GetValue(tier, ThemeSession.Instance.TotalBets) ?? 0);

    protected IEnumerator CoinsAppearAni(GameObject dark)
    {
        foreach (var coin in _coins)
        {
            coin.Get<Image>()!.Enabled = false;
        }

        // The spray starts where the bowl stands, which depends on the height of the reels.
        int rows = ThemeConfigPool.GetCurrentConfig()!.Rows;
        SpineAnimation.CreateSpineItem($"vozudarizev_jinbipenfa{(rows == 8 ? 5 : rows - 2)}", GameObject, loop: false,
            removeMask: true)
            ?.GameObject.SetAsLastSibling();
        yield return Wait.Seconds(.25f);
        foreach (var (coin, pause) in Landings)
        {
            AddBtnAni(_coins[coin].GameObject);
            if (pause > 0)
            {
                yield return Wait.Seconds(pause);
            }
        }
        Renderer.Dissolve();
        BowlPlayBarUIController.Instance?.SetAgateParent(dark, back: true);
        dark.DestroyNow();
    }

    protected virtual IEnumerator OnSelectCompleted()
    {
        SetPickable(false);
        Mark.Active = true;
        resultSpines.ForEach(doll => doll.GameObject.SetParent(Mark, keepWorldPlace: true));
        yield return Wait.Seconds(HighlightSeconds);
    }

    private void InitJackpotValue()
    {
        foreach (var (label, tier) in Labels.Zip(WildJackpotPicks.Plain))
        {
            ShowMeter(label, tier);
        }
    }

    private static void AddBtnAni(GameObject coin)
    {
        coin.Get<Image>()!.Enabled = true;
        SpineAnimation.CreateSpineItem("coin_appear", coin, loop: false, removeMask: true)?.AddAnimation(0,
            "coin_loop", true);
    }

    private void OnClickCoin(Button btn)
    {
        btn.IsInteractable = false;
        if (clickCount >= result_types.Count)
        {
            return;
        }
        var tier = result_types[clickCount++];
        bool isLast = clickCount == result_types.Count;
        string name = WildJackpotPicks.IsGold(tier) ? "_gold" : "";
        string pose = $"xiongmaowawa_{WildJackpotPicks.RankOf(tier) + 1}_{(isLast ? 2 : 1)}{name}";
        RovavSoundPlayer.Instance?.Play(GetPickSound(isLast), btn.GameObject);
        var coin = btn.GameObject.GetInChildren<Figure>().FirstOrDefault();
        coin?.SetAnimation(0, "coin_choose", false);
        if (isLast)
        {
            resultSpines.ForEach(earlier => earlier.SetAnimation(0, pose, true));
            coin?.GameObject.SetParent(Mark, keepWorldPlace: true);
        }
        if (SpineAnimation.CreateSpineItem(pose, btn.GameObject, loop: true, removeMask: true) is { } doll
            && tier == jackpotWin.jackpotType)
        {
            resultSpines.Add(doll);
        }
    }

    private void SetPickable(bool isPickable) => Array.ForEach(_coins, coin => coin.IsInteractable = isPickable);

    private static void Show(Text label, long coins) => label.Value = FormattableString.Invariant($"{coins:N0}");
}
