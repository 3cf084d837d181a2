/*
 * Extends the common step with a popup that fades in and counts up a jackpot's coins. The
 * inherited Play calls PlayAnimation after the lead-in, then waits out the times given here, which
 * depend on the jackpot's type. Stop ends the counting and removes the popup together with the
 * player. The jackpot must be set with SetJackPotWin before Play, as IsReady looks only at the
 * result's list.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>Shows a jackpot in a popup over the machine while its coins are counted.</summary>
public abstract class JackpotAnimationPlayer : BaseFeaturePlayer
{
    private const string Popup = "rovav/base/prefabs/jackpot_win";
    private const float FadeSeconds = 1;

    /// <summary>Seconds that the popup stays after the counting.</summary>
    private const float AfterCounting = 2;

    protected GameObject? jackpot_win { get; private set; }

    protected AddWinCoins? addBigWinCoins { get; private set; }

    private Routine? playJackpotWin;

    public override bool IsReady() => spinResult?.JackpotWinList.Count > 0;

    public override float GetMinimumPlayingTime() => 8;

    /// <summary>
    /// Play waits the minimum of 8 seconds and then the difference: 1.6 more for MAJOR, 8 more for
    /// GRAND, none for the others.
    /// </summary>
    public override float GetMaximumPlayingTime() => jackpotWin?.jackpotType switch
    {
        JackpotType.MAJOR => 9.6f,
        JackpotType.GRAND => 16,
        _ => 8,
    };

    /// <summary>
    /// Counting ends before the step does: 14 of 16 seconds for GRAND, 6 of 8 for the smallest.
    /// </summary>
    public override float GetAnimationTime() => GetMaximumPlayingTime() - AfterCounting;

    public override string GetSoundName() => "";

    public override long GetWinCoins() => jackpotWin?.coins ?? 0;

    public override void PlayAnimation()
    {
        RovavSoundPlayer.Instance?.PlayJackpotSound(jackpotWin!.jackpotType);
        jackpot_win = RovavResourcesLoader.GetGameObject(Popup)?.Instantiate(GameObject);
        LumexDebug.Log("jackpot animation player:" + jackpot_win?.Name);
        // Without the prefab nothing is shown, but the step still takes its time and its coins
        // still count into the total.
        if (jackpot_win is not null)
        {
            PlayJackpotAnimation(jackpotWin!, jackpot_win);
        }
    }

    public virtual void PlayJackpotAnimation(JackpotWin jackpotWin, GameObject popup)
    {
        BaseSoundPlayer.Instance?.PlayJackpotSound(
            jackpotWin.jackpotType == JackpotType.NONE ? -1 : (int)jackpotWin.jackpotType);
        playJackpotWin = StartRoutine(FillPopup(jackpotWin, popup));
        ParticleManager.SetParticle(popup, 0);
    }

    private IEnumerator FillPopup(JackpotWin jackpotWin, GameObject popup)
    {
        var board = popup.Part("big_win_coins_image");
        Painter.FadeIn(board, 1, FadeSeconds, true);
        // The board must hold a Text, hidden or not, as First throws on an empty sequence.
        addBigWinCoins = board.GetInChildren<Text>(includeHidden: true).First().GameObject.Add<AddWinCoins>();
        addBigWinCoins.AddCoins(jackpotWin.coins, GetAnimationTime(), 0);
        if (popup.Find("jackpot_type")?.Get<Image>() is { } title)
        {
            title.Sprite = title.OverrideSprite = RovavResourcesLoader.GetSprite(
                "rovav__themebase__slotsbase__" + jackpotWin.jackpotType.ToString().ToLowerInvariant());
            Painter.FadeInSelf(title, 1, FadeSeconds);
        }
        yield return null;
    }

    public override void Stop()
    {
        // The counting and the filling end before their popup goes; the base comes last because it
        // destroys this component.
        addBigWinCoins.OrNull()?.StopAddCoins();
        playJackpotWin?.Stop();
        jackpot_win.OrNull()?.Destroy();
        base.Stop();
    }
}
