using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

/// <summary>
/// Keeps the bubbles of the present game and bet, shows them over the reels, and after each spin shows what they make
/// of the symbols under them. The server has counted all of it already.
/// </summary>
public sealed class ZerorIzideBubbleManager : Component
{
    private const string WildAppear = "wildappear";
    private const float TierSeconds = 1;
    private const float BurstSeconds = 2;
    private const float SpreadSeconds = .833f;

    /// <summary>The cells that this spin's bubbles have turned wild.</summary>
    private readonly HashSet<ItemImage> changesymbol = [];

    private readonly List<JackPotHitData> awardjackpot = [];
    private ZerorIzideSpinResult? _result;
    private bool isfirst = true;
    private bool isfaststop;

    public static ZerorIzideBubbleManager? Instance => ZerorIzideHelper.Instance?.Get<ZerorIzideBubbleManager>();

    public ZerorIzideBubbleData magicBubbleData { get; private set; } = null!;

    private static ZerorIzidePlayBarUIController PlayBar => ZerorIzidePlayBarUIController.Instance!;

    private static ThemeSession Session => ThemeSession.Instance;

    private IEnumerable<ZerorIzideBubbleSwing> Swings => PlayBar.bubbleParent.Children
        .Select(child => child.Get<ZerorIzideBubbleSwing>()).OfType<ZerorIzideBubbleSwing>();

    protected override void OnCreate()
    {
        TakeOver("bubbles_by_bet", "normal");
        TakeOver("free_bubbles_by_bet", "free");
        InitBubbleData("normal");

        static void TakeOver(string member, string gametype) => Session.TakeOverEachBet(member, (bet, bubbles) =>
            new ZerorIzideBubbleData(gametype, bet).Replace(
                (bubbles as JsonArray ?? []).Select(ZerorIzideBubble.FromReply)));
    }

    /// <summary>A game's screen begins.</summary>
    public void InitBubblePanel()
    {
        PlayBar.ClearBubbleParent();
        bool isNormal = ThemeControllerV2.Instance?._themeState?.themeScene == GameType.Normal;
        InitBubbleData(isNormal ? "normal" : "free");
        AddBubbles(magicBubbleData.bubbles, isInit: true);
        isfirst = false;
    }

    /// <summary>The bet is about to change. Between two games it only takes its old value again.</summary>
    public void ClearBubbleData()
    {
        if (!isfirst && ZerorIzideHelper.Instance!.isfinshchangescene)
        {
            SHowOldSymbol();
            PlayBar.ClearBubbleParent();
        }
    }

    /// <summary>The bet has changed.</summary>
    public void TotalBetChange()
    {
        if (!isfirst && ZerorIzideHelper.Instance!.isfinshchangescene)
        {
            InitBubbleData("normal");
            AddBubbles(magicBubbleData.bubbles, isInit: true);
        }
    }

    /// <summary>
    /// A reply has come: the bubbles rise a row, and a jackpot is marked as won with the spin that reaches it. The
    /// bubbles on the screen don't know of that until they have shown it.
    /// </summary>
    public void UpdateBubbleSaveData(ZerorIzideSpinResult result)
    {
        _result = result;
        awardjackpot.Clear();
        var risen = magicBubbleData.bubbles.Where(bubble => !bubble.IsInTopRow)
            .Select(bubble => bubble with { Y = bubble.Y + 1 });
        magicBubbleData.Replace(risen.Concat(result.new_bubbles).Select(bubble =>
        {
            if (!bubble.HasJackpot || !bubble.IsReached(result))
            {
                return bubble;
            }
            awardjackpot.Add(new JackPotHitData(bubble.TypeName, bubble.X, bubble.Y, bubble.Size));
            return bubble with { UseState = 1 };
        }));
    }

    /// <param name="isInit">They are there already. New ones come flying from the win's label to below their
    /// row.</param>
    public void AddBubbles(IEnumerable<ZerorIzideBubble> bubbles, bool isInit)
    {
        foreach (var bubble in bubbles)
        {
            if (SpineAnimation.CreateSpineItem("bonus_paopao", PlayBar.bubbleParent, true) is not { } figure)
            {
                continue;
            }
            figure.GameObject.SetAsLastSibling();
            var swing = figure.GameObject.Add<ZerorIzideBubbleSwing>();
            swing.SetData(isInit ? bubble : bubble with { Y = bubble.Y - 1 });
            if (!isInit)
            {
                figure.GameObject.WorldPosition =
                    BottomBarUIControllerV2.Instance!.label_total_win.GameObject.WorldPosition;
                swing.FirstMove();
            }
        }
    }

    public void Move()
    {
        changesymbol.Clear();
        isfaststop = false;
        foreach (var swing in Swings.ToArray())
        {
            swing.Move();
        }
    }

    public void FastStop()
    {
        isfaststop = true;
        foreach (var swing in Swings)
        {
            swing.FastStop();
        }
    }

    /// <summary>The reels stand.</summary>
    public void Stop()
    {
        foreach (var swing in Swings)
        {
            swing.FastStop();
            swing.PlatDropSound(_result);
        }
    }

    /// <summary>Shows what has become of the cells under the bubbles, and the jackpots that they pay.</summary>
    public IEnumerator FallWild()
    {
        if (magicBubbleData.bubbles.Count == 0)
        {
            yield break;
        }
        if (!isfaststop)
        {
            yield return Wait.Seconds(.2f);
        }
        bool isBurst = SetWildItemImage();
        foreach (var hit in awardjackpot)
        {
            yield return PlayJackpotHit(hit);
        }
        if (isfaststop)
        {
            HideBubble();
            PlayWildAppear("wild_appear");
            yield break;
        }
        foreach (var swing in Swings.ToArray())
        {
            swing.Diffusion(_result);
        }
        PlayWildAppear(isBurst ? "wild_appear2" : "wild_appear");
        if (isBurst)
        {
            yield return Wait.Seconds(BurstSeconds);
        }
        HideBubble();
        yield return Wait.Seconds(isBurst ? SpreadSeconds : .5f);
    }

    /// <summary>The symbols and the bubbles are seen again.</summary>
    public void SHowOldSymbol()
    {
        foreach (var cell in changesymbol)
        {
            if (cell.Image.OrNull() is { } image)
            {
                image.GameObject.Find(WildAppear)?.DestroyNow();
                ShowSymbol(image, true);
            }
        }
        foreach (var swing in Swings)
        {
            swing.ActiviteSpin(true);
        }
        PlayBar.ClearBubbleappear();
    }

    /// <summary>The wild that a bubble has put over a symbol; none over the others.</summary>
    public Image? GetWild(ItemImage itemimage) =>
        changesymbol.Contains(itemimage) ? itemimage.Image.GameObject.Find(WildAppear)?.Get<Image>() : null;

    private void InitBubbleData(string gametype) =>
        magicBubbleData = new ZerorIzideBubbleData(gametype, Session.TotalBets);

    /// <returns>Whether any bubble has burst.</returns>
    private bool SetWildItemImage()
    {
        var reels = ThemeControllerV2.Instance!.rotationController!;
        bool isBurst = false;
        foreach (var bubble in magicBubbleData.bubbles)
        {
            bool isReached = bubble.IsReached(_result);
            isBurst |= isReached;
            changesymbol.UnionWith(bubble.GetWildCells(isReached)
                .Select(cell => reels.GetItemImage(cell.Column, cell.Row)).OfType<ItemImage>());
        }
        return isBurst;
    }

    private IEnumerator PlayJackpotHit(JackPotHitData hit)
    {
        if (Swings.FirstOrDefault(swing => swing.IsAt(hit)) is not { } bubble)
        {
            yield break;
        }
        yield return bubble.JackPotToTb();

        var frame = ZerorIzideJackPotUIController.FindFrame(hit.strtype);
        var light = frame is null ? null : SpineAnimation.CreateSpineItem(hit.strtype, frame, true);
        light?.GameObject.Position = new Vector2(0, -15);
        light?.GameObject.SetAsLastSibling();
        RovavSoundPlayer.Instance?.Play("jackpotflydrop", light?.GameObject);
        yield return Wait.Seconds(TierSeconds);
        long coins = _result!.GetJackpotCoins(hit.strtype);
        yield return JackpotMoment.Show(hit.strtype, coins);
        yield return ZerorIzideHelper.Instance!.ShowPopup("jackpot_end", typeof(WitchMajicCollectjackpotPopup), popup =>
            ((WitchMajicCollectjackpotPopup)popup).Init(coins, hit.strtype));
        light.OrNull()?.GameObject.Destroy();
    }

    /// <param name="animation">After a burst it lasts until the bubbles have gone.</param>
    private void PlayWildAppear(string animation)
    {
        foreach (var cell in changesymbol)
        {
            var wild = RovavPrefabs.NewImage(cell.Image.GameObject);
            wild.GameObject.Name = WildAppear;
            wild.Sprite = wild.OverrideSprite = RovavResourcesLoader.GetSprite("rovav__zerorizide__symbol__wild");
            wild.SetNativeSize();
            SpineAnimation.CreateSpineItem(animation, wild.GameObject, false, true);
        }
    }

    private void HideBubble()
    {
        foreach (var swing in Swings)
        {
            swing.ActiviteSpin(false);
        }
        foreach (var cell in changesymbol)
        {
            ShowSymbol(cell.Image, false);
        }
    }

    /// <summary>A scatter also has a figure, which must not look out from under the wild.</summary>
    private static void ShowSymbol(Image image, bool isShown)
    {
        image.Enabled = isShown;
        foreach (var child in image.GameObject.Children.Where(child => child.Name != WildAppear))
        {
            child.Active = isShown;
        }
    }
}
