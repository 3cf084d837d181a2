/*
 * Pays out a series at its end. After a sound of three seconds, CollectBonusOneByOne goes through
 * the held features and adds plain coins to the total itself, while JPPopup shows each jackpot in
 * a popup that adds its own coins. The popup with the series' total comes last, and the settlement
 * counts as finished only when its routine has ended.
 */
using System.Collections;

namespace VELKRovav.vozaviru;

/// <summary>
/// The values go into the total one by one, each column from its top. The step after this one leaves the respins.
/// </summary>
public class VozaViruRespinSettlementPlayer : RespinSettlementPlayerV2
{
    private static VozaViruHelper Helper => VozaViruHelper.Instance!;

    public override bool IsReady() => Session.IsInRespin();

    public override void PlayAnimation() => RovavMusicPlayer.Instance?.ResumeMusicVolumn();

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play("respin_end");
        yield return Wait.Seconds(3);
        yield return CollectBonusOneByOne();
        yield return Wait.Seconds(.5f);
        yield return Helper.ShowPopup("respin_spin_end", LinkRovavClasses.Current.GetRespinEndPopup());
        IsSettlementFinished = true;
    }

    private IEnumerator CollectBonusOneByOne()
    {
        // Higher rows have higher numbers, so column 0 with rows 0 and 2 gives row 2 first, then
        // row 0, then column 1.
        foreach (var feature in Helper.respin_Bonus_Features.Values
            .OrderBy(held => held.position.Column).ThenByDescending(held => held.position.Row))
        {
            var symbol = ThemeControllerV2.Instance?.rotationController?.GetItemImage(feature.position);
            RovavSoundPlayer.Instance?.Play(
                "bonus_collect", Helper.ShowEffect("bonus_collect", symbol?.Image.GameObject, seconds: 2));
            StartRoutine(PlayCollectFeedback());
            if (feature.GetJackpot() is { } jackpot)
            {
                yield return Wait.Seconds(.3f);
                yield return JPPopup(jackpot);
            }
            else
            {
                // Only for plain coins: VozaViruJackpotCollect.Init adds a jackpot, which would
                // otherwise count twice.
                SpinTotalWinLabel.Instance?.AddCoins(feature.GetCoins(), .5f, 0);
            }
            yield return Wait.Seconds(.5f);
            symbol?.GetFigure()?.SetAnimation(0, "pangbei_huoqiu1_end", true);
        }
    }

    private static IEnumerator JPPopup(JackpotType jackpot)
    {
        // The amount comes from the list of jackpot wins, not from the feature, and is 0 if that
        // type isn't listed.
        long coins = Session.SpinResultList?.jackpotWinList.Find(win => win.jackpotType == jackpot)?.coins ?? 0;
        yield return JackpotMoment.Show(jackpot, coins);
        yield return Helper.ShowPopup(
            "jackpot_popup", LinkRovavClasses.Current.GetCollectJackpotPopup(), popup =>
                ((VozaViruJackpotCollect)popup).Init(coins, jackpot));
    }
}
