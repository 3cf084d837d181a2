/*
 * Writes the jackpot amounts to their labels and fades the jackpot frames in and out. The amounts
 * come from ZorerAvarAdaruJackpotInfo: OnUpdate advances it by the time gone by and
 * RefreshJackpotBarOnSpinResult by one result, and both write labels afterwards. current_totalbet
 * is the bet those increases are counted for, so it has to follow the session's bet on each
 * change. The fade methods pick what is visible: all frames, none, or the grand or second minor
 * frame with a caption.
 */
namespace VELKRovav.zoreravaradaru;

/// <summary>Four jackpots in the base game. In the others it shows the one that a full grid of coins wins.</summary>
public class ZorerAvarAdaruJackpotUIController : JackPotUIController
{
    private const int m_Uptime = 2;
    /// <summary>
    /// In characters of the written text, so separators count as well.
    /// </summary>
    private const int ShortAmount = 7;
    private const float ShortAmountShift = -34;

    private Text? minor_text_2;
    private AddWinCoins? addMinorCoins_2;
    /// <summary>
    /// X of the second minor label as found at the start. FadeInMinor reckons from it, so repeated
    /// shifts do not add up.
    /// </summary>
    private float _minorPlace;
    private long current_totalbet;
    private int times;
    /// <summary>
    /// Seconds since the labels were last written.
    /// </summary>
    private float _timer;

    public static ZorerAvarAdaruJackpotUIController? Instance => instance as ZorerAvarAdaruJackpotUIController;

    private static ZorerAvarAdaruJackpotInfo? jackpotInfo =>
        ThemeSession.Instance.GetJackpotInfo() as ZorerAvarAdaruJackpotInfo;

    protected override void OnCreate()
    {
        base.OnCreate();
        current_totalbet = ThemeSession.Instance.TotalBets;
    }

    public override void InitJackpotText()
    {
        base.InitJackpotText();
        // If the scene has no such object, both fields stay null and the later writes to them are
        // skipped.
        if (GameObject.Find("minor_2") is { } minor)
        {
            (minor_text_2, addMinorCoins_2) = (minor.Get<Text>(), minor.GetOrAdd<AddWinCoins>());
            _minorPlace = minor.Position.X;
        }
    }

    public override void InitJackpotBarValue()
    {
        // Written here because InitJackpotBarValue2 leaves the major alone unless jackpots are in
        // play.
        addMajorCoins?.SetLabelCoins(jackpotInfo?.GetMajorValue() ?? 0);
        InitJackpotBarValue2();
        ShowLocks();
    }

    public override void RefreshJackpotBarOnBetChange()
    {
        InitJackpotBarValue();
        current_totalbet = ThemeSession.Instance.TotalBets;
    }

    /// <summary>The major counts up to what the result has added to it.</summary>
    public override void RefreshJackpotBarOnSpinResult(SpinResult? spinResult)
    {
        if (spinResult is not null && jackpotInfo is { } jackpots)
        {
            // The increase has to come before GetValue, or the major would count up to the amount
            // from before this result.
            jackpots.UpdateIncrease(current_totalbet, ZorerAvarAdaruJackpotInfo.OneResult);
            addMajorCoins?.AddCoins2(jackpots.GetValue(JackpotType.MAJOR, current_totalbet), 2, 0);
        }
    }

    public override void ResetJackpot(JackpotType jackpotType)
    {
        jackpotInfo?.Reset(jackpotType, current_totalbet);
        InitJackpotBarValue();
    }

    public void FadeInAll()
    {
        Painter.FadeIn(GameObject, 1, 0, includeInactive: true);
        // These two lie under the object just faded in with all its children, so they are hidden
        // again afterwards.
        Painter.FadeOut(GameObject.Part("minor_frame_2"), 0, includeInactive: true);
        Painter.FadeOut(GameObject.Part("grand_2"), 0);
    }

    public void FadeOutAll() => Painter.FadeOut(GameObject, 0, includeInactive: true);

    public void FadeInGrand()
    {
        Painter.FadeIn(GameObject.Part("grand_frame"), 1, 0);
        Explain(GameObject.Part("grand_2"), "win_grand_jackpot");
    }

    public void FadeInMinor()
    {
        var frame = GameObject.Part("minor_frame_2");
        Painter.FadeIn(frame, 1, 0);
        if (minor_text_2 is { } amount)
        {
            // A text of 7 characters or fewer moves 34 to the left: from a place of 100 it goes to
            // 66, while one of 8 stays at 100.
            amount.GameObject.Position = amount.GameObject.Position with
            {
                X = _minorPlace + (amount.Value.Length <= ShortAmount ? ShortAmountShift : 0),
            };
        }
        Explain(frame.Part("any"), "win_minor_jackpot");
    }

    /// <summary>The grand's labels are written at every third or fourth step.</summary>
    protected override void OnUpdate()
    {
        _timer += Time.Delta;
        // The limit, 2 or 3, is drawn anew at each step. The third step passes if 2 is drawn, and
        // the fourth passes either way.
        if (++times > Chance.Next(m_Uptime, m_Uptime + 2))
        {
            // Gets the whole time since the last writing, so the skipped steps are not lost.
            jackpotInfo?.UpdateIncrease(current_totalbet, _timer);
            InitJackpotBarValue2();
            (times, _timer) = (0, 0);
        }
    }

    /// <summary>The major counts by itself, unless it has to stand.</summary>
    private void InitJackpotBarValue2()
    {
        if (jackpotInfo is not { } jackpots)
        {
            return;
        }
        addMiniCoins?.SetLabelCoins(jackpots.GetMiniValue());
        addMinorCoins?.SetLabelCoins(jackpots.GetMinorValue());
        addGrandCoins?.SetLabelCoins(jackpots.GetGrandValue());
        addMinorCoins_2?.SetLabelCoins(jackpots.GetMinorValue());
        if (ThemeSession.Instance.JackpotsInPlay.IsAny)
        {
            // A count still running would write over the fixed amount, so it is stopped first.
            addMajorCoins?.StopAddCoins();
            addMajorCoins?.SetLabelCoins(jackpots.GetMajorValue());
        }
    }

    /// <summary>A full grid wins the grand at a lower bet than the bowl does.</summary>
    private void ShowLocks()
    {
        long bet = ThemeSession.Instance.TotalBets;
        // Without jackpot info the comparison with false fails, and the lock is hidden.
        GameObject.Part("major_bg").Part("lock").Active = jackpotInfo?.IsOpen(JackpotType.MAJOR, bet) == false;
        GameObject.Part("grand_frame").Part("lock").Active =
            ZorerAvarAdaru.GetCurrentBetLevel(bet) < ZorerAvarAdaru.HighestLevel;
    }

    /// <summary>Tells how the jackpot is won, in other words while a series runs.</summary>
    private static void Explain(GameObject caption, string picture)
    {
        var image = caption.Get<Image>()!;
        image.Sprite = image.OverrideSprite =
            RovavResourcesLoader.GetSprite(
                ThemeSession.Instance.IsHitRespin() ? ZorerAvarAdaruAssets.FullGrid : picture);
        // Has to follow the change of sprite, as the size is taken from the picture now set.
        image.SetNativeSize();
        Painter.FadeIn(caption, 1, 0);
    }
}
