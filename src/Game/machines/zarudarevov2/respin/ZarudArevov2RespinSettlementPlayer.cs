/*
 * Pays out a finished respin series. Play runs the steps and waits for IsSettlementFinished, which
 * PlayAnimationCoroutines sets at its very end. That routine goes through the pearls, adds each
 * value to respin_win_coin and shows it, either as a jackpot or as an ember that flies into the
 * total. SettlementPop then shows the sum and waits for the player's click, and only after it does
 * the play bar end the respins.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.zarudarevov2;

/// <summary>Collects the pearls in open rows one by one, and shows what the series has won.</summary>
public class ZarudArevov2RespinSettlementPlayer : RespinSettlementPlayer
{
    private const float CountSeconds = .5f;
    private const float BonusSeconds = .7f;

    /// <summary>
    /// The sum of the series in hand, set to 0 at the start of each collection.
    /// </summary>
    private long respin_win_coin;

    private static ZarudArevov2PlayBarUIController PlayBar => ZarudArevov2PlayBarUIController.Instance!;

    public override bool IsReady() => Session.IsLastRespin();

    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        startTime = Time.RealNow;
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        yield return WaitForSecond();
        RovavSoundPlayer.Instance?.Play(GetSoundName());
        PlayAnimation();
        yield return PlayAnimationCoroutines();
        yield return Wait.Until(() => IsSettlementFinished);
        LogFinished();
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavSoundPlayer.Instance?.SetVolumn(1);
        respin_win_coin = 0;
        // Goes column by column from the left, each from its top row down, and leaves out pearls
        // in rows that are still locked. ToArray fixes the list beforehand, since the loop runs
        // over many frames.
        foreach (var bonus in PlayBar.BonusList
            .OrderBy(bonus => bonus.position.Column).ThenBy(bonus => bonus.position.Row)
            .Where(bonus => PlayBar.IsOpen(bonus.position.Row)).ToArray())
        {
            var tier = bonus.GetJackpot();
            long coins = tier is { } won ? GetJackpotCoins(won) : bonus.GetCoins();
            // Pearls worth 200, a minor of 5,000 and 300 bring the sum to 5,500, which the closing
            // panel shows.
            respin_win_coin += coins;
            // For a coin pearl the tier is null and the comparison false, so it takes the branch
            // below along with the jackpots up to major.
            if (tier > JackpotType.MAJOR)
            {
                // Its scene counts the coins into the total.
                yield return Wait.Seconds(.5f);
                yield return JackpotWinScene.Play(GameObject, coins, tier.Value, spinResult);
                yield return Wait.Seconds(.5f);
            }
            else
            {
                if (tier is { } small)
                {
                    // The jackpot's display is waited for before its meter is reset.
                    yield return JackpotMoment.Show(small, coins);
                    JackPotUIController.instance?.ResetJackpot(small);
                }
                RovavSoundPlayer.Instance?.Play("bonus_collect");
                // Not waited for: the ember flies while the total counts up. Its half second fits
                // into the pause of .7 seconds before the next pearl.
                StartRoutine(Bonus_Ptc_OneByOne(bonus));
                SpinTotalWinLabel.Instance?.AddCoins(coins, CountSeconds, 0);
            }
            yield return Wait.Seconds(BonusSeconds);
        }
        // The grid must stay until the player has collected and the cover has come, so EndRespin
        // follows.
        yield return SettlementPop(respin_win_coin);
        PlayBar.EndRespin();
        IsSettlementFinished = true;
    }

    /// <summary>An ember flies from the pearl into the total.</summary>
    public virtual IEnumerator Bonus_Ptc_OneByOne(BonusFeature bonus)
    {
        var label = BottomBarUIController.Instance?.label_total_win.GameObject;
        var pearl = RotationController.Instance?.GetItemImage(bonus.position);
        // Without a label or a pearl only the flight is left out; the coins are added by the
        // caller.
        if (label is null || pearl is null)
        {
            yield break;
        }
        var ember = ZarudArevov2Assets.Fly(pearl, label);
        CollectFlash.LayBehind(label, ember);
        yield return Wait.Seconds(.37f);
        // The ember may be gone already, which OrNull turns into a plain null.
        ember.OrNull()?.DestroyNow();
        CollectFlash.LayBehind(label, ZarudArevov2Assets.AddEffect("collect_win", label));
        yield return Wait.Seconds(.13f);
    }

    /// <summary>The player collects the whole of the series.</summary>
    public virtual IEnumerator SettlementPop(long respin_win_coin)
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        // If the panel can't be created the routine ends here without a click to wait for, and the
        // caller still closes the series.
        if (ZarudArevov2Assets.Create("respin_collent0715", PlayBar.TopView) is not { } panel)
        {
            yield break;
        }
        var effect = panel.Part("bg").Add<PopupEffect>();
        effect.SetCoins((ulong)respin_win_coin, "coin", 3.3f, haveDollar: true);
        effect.Popup(null);
        RovavSoundPlayer.Instance?.Play("respin_end", panel);
        var collect = panel.Part("collect").Get<Button>()!;
        // Switching the button off does two things: it stops a second click, and it is the signal
        // the wait below looks for.
        collect.Clicked += () =>
        {
            RovavSoundPlayer.Instance?.Play("click", GameObject);
            collect.IsInteractable = false;
        };
        yield return Wait.Until(() => !collect.IsInteractable);
        yield return Wait.Seconds(.5f);
        panel.Destroy();
        ZarudArevov2PlayingScene.Instance?.StartCover();
        // Gives the cover time to close before the caller ends the respins behind it.
        yield return Wait.Seconds(1.5f);
    }

    /// <summary>What the tier's first win is worth; each of its pearls is worth as much.</summary>
    private long GetJackpotCoins(JackpotType tier) =>
        (spinResult as ZarudArevov2SpinResult)?.JackpotWinList.Find(win => win.jackpotType == tier)?.coins ?? 0;
}
