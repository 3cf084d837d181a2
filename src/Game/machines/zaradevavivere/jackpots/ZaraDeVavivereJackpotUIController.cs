/*
 * Shows the five jackpots beside the reels and the marks collected on the way to the super game.
 * OnCreate finds the sign with the marks and sets the padlocks, and OnStart places the bar by the
 * play bar. Amounts and locks are refreshed apart: a bet change or a reset rewrites the amounts
 * here and on the star bar, while RefreshLocks alone moves the padlocks. The amounts come from
 * ZaraDeVavivereJackpotInfo and the marks from the helper's spin record; this class displays them
 * and asks for growth and resets.
 */
using System.Numerics;

namespace VELKRovav.zaradevavivere;

/// <summary>
/// The five jackpots of the jackpot symbols, and below them the ten marks on the way to the super game.
/// </summary>
public class ZaraDeVavivereJackpotUIController : JackPotUIController
{
    private const float RightOfReels = 520;
    private const int OwnOrder = 11;
    private const float EffectSeconds = 2;

    /// <summary>For five to nine symbols: the colours of the amount while it is locked and while it is open.</summary>
    private static readonly (int Symbols, string Locked, string Open)[] Tiers =
    [
        (5, "#583535", "#de5b5b"), (6, "#6b4d44", "#ea9175"), (7, "#5c5043", "#f1be87"),
        (8, "#6e6a5f", "#fddba5"), (9, "#6e6a5f", "#fff1c2"),
    ];

    private GameObject superBonus = null!;

    /// <summary>
    /// Null when there is no controller or it is of another class, so callers use a
    /// null-conditional call.
    /// </summary>
    public static ZaraDeVavivereJackpotUIController? Instance => instance as ZaraDeVavivereJackpotUIController;

    private static ZaraDeVavivereJackpotInfo jackpotInfo => ZaraDeVavivereJackpotInfo.Current;

    private static SuperSpinRecord Record => ZaraDeVavivereHelper.Instance!.spinRecord;

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.SetAsFirstSibling();
        superBonus = GameObject.Part("superbonus");
        // Silent, since the padlocks are only being given their first state.
        RefreshLocks(sounds: false);
    }

    protected override void OnStart()
    {
        var playBar = PlayBarUIController.Instance!;
        var body = GameObject.Children[0];
        GameObject.Position = Vector2.Zero;
        // The scale is set first because the sideways offset below uses it: at a scale of 0.8 the
        // bar moves 416 to the right. The offset comes last, as setting WorldPosition after it
        // would wipe it out.
        body.Scale = playBar.basePanel!.Scale;
        body.WorldPosition = playBar.view_1!.WorldPosition with { Y = 0 };
        body.Position += new Vector2(RightOfReels * body.Scale.X, 0);
    }

    public override void InitJackpotText()
    {
        ShowDark(false);
        InitSuperBonus();
    }

    public override void InitJackpotBarValue()
    {
        foreach (var (symbols, _, _) in Tiers)
        {
            FindLabel(symbols).Value = jackpotInfo.Describe(ZaraDeVavivereJackpotInfo.Super(symbols));
        }
    }

    public override void RefreshJackpotBarOnBetChange()
    {
        InitJackpotBarValue();
        ZaraDeVavivereMiniGameBar.Instance?.RefreshClassicBarOnBetChange();
    }

    /// <summary>A spin starts. Only a paid one lets the jackpots grow.</summary>
    public void UpdateJackpotValue()
    {
        if (!ThemeSession.Instance.IsFreeSpin() && !ZaraDeVavivereMiniGameController.IsRunning)
        {
            // The values have to grow before the labels are written, or the labels would lag one
            // spin behind.
            jackpotInfo.UpdataValue(ThemeSession.Instance.TotalBets);
            RefreshJackpotBarOnBetChange();
        }
    }

    public void ResetJackpot(ZaraDeVavivereJackpotType type)
    {
        jackpotInfo.ResetValue(type, ZaraDeVavivereHelper.Instance!.GetCurrentTotalBet());
        RefreshJackpotBarOnBetChange();
    }

    /// <summary>Locks the jackpots that the player's bet is too low for.</summary>
    /// <param name="sounds">A lock that opens or closes is heard.</param>
    public void RefreshLocks(bool sounds)
    {
        foreach (var (symbols, locked, open) in Tiers)
        {
            bool isLocked = jackpotInfo.IsLocked(ZaraDeVavivereJackpotInfo.Super(symbols));
            var padlock = FindTier(symbols).Part("locked");
            // Compared before the padlock is switched, so only a lock that changes is heard;
            // setting the same state again is silent.
            if (sounds && padlock.Active != isLocked)
            {
                RovavSoundPlayer.Instance?.Play("jackpot_unlock", GameObject);
            }
            padlock.Active = isLocked;
            FindLabel(symbols).Color = Color.Parse(isLocked ? locked : open);
        }
    }

    /// <summary>The bar steps back during the mini games.</summary>
    public void ShowDark(bool show)
    {
        // While the bar is dark its canvas gives up its own sorting order, so OwnOrder lifts it
        // only outside the mini games.
        var canvas = GameObject.Part("jackpotbar_canvas").GetOrAdd<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (!show, OwnOrder);
        GameObject.Part("jackpot_dark").Active = show;
    }

    /// <summary>The newest mark pops up.</summary>
    public void PlaySuperBonusAnimation()
    {
        InitSuperBonus();
        // The record's count starts from 1 and the signs from 0, so a count of 3 picks doller_2.
        // The clamp keeps the index on an existing sign when the count is 0 or above the cycle.
        var sign = FindSign(Math.Clamp(Record.GetFeatureCollectedCount(), 1, Record.Cycle) - 1);
        sign.Scale = Vector2.Zero;
        sign.ScaleTo(1, .5f, Ease.OutBack);
        Sparkle(Record.IsSuperFree() ? "superbonus_ptc" : "bonus_ptc", sign);
        if (Record.IsSuperFree())
        {
            // Comes a second later, when the newest mark has finished its half second of growing.
            CallLater(SparkleOverAllMarks, 1);
        }
    }

    private static void Sparkle(string effect, GameObject over) =>
        ParticleManager.AddParticle(
            $"{ZaraDeVavivereHelper.Keys}particle__{effect}", PlayBarUIController.Instance!.TopView!,
            over.WorldPosition, isLocal: false)
        ?.GameObject.Destroy(EffectSeconds);

    private void SparkleOverAllMarks() => Sparkle("superbonus_titlet_ptc", superBonus);

    private void InitSuperBonus()
    {
        superBonus.Active = !ThemeSession.Instance.IsFreeSpin();
        // Marks below the count are lit: a count of 3 shows doller_0 to doller_2 and hides the
        // rest.
        for (int mark = 0; mark < Record.Cycle; mark++)
        {
            FindSign(mark).Active = mark < Record.GetFeatureCollectedCount();
        }
    }

    private GameObject FindSign(int mark) => superBonus.Part("doller_" + mark);

    private GameObject FindTier(int symbols) => GameObject.Part("jackpot_" + symbols);

    private Text FindLabel(int symbols) => FindTier(symbols).Part("label_jackpot").Get<Text>()!;
}
