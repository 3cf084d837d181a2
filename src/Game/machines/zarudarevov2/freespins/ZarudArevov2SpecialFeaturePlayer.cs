/*
 * Pays the pearls of a free spin one at a time. For each pearl PlayAnimationCoroutines starts a
 * halo, a burning animation and an ember, waits, then adds the coins to the win bar and lets its
 * frame blink. The ember and the blink run as routines of their own beside this main sequence, so
 * their lengths have to fit into its steps.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.zarudarevov2;

/// <summary>In free spins the pearls pay at once, one after another, into the win bar.</summary>
public class ZarudArevov2SpecialFeaturePlayer : SpecialFeaturePlayer
{
    private const float StepSeconds = .5f;
    private const float FlightSeconds = .3f;

    private ZarudArevov2SpinResult? zarudArevov2SpinResult => spinResult as ZarudArevov2SpinResult;

    private static ZarudArevov2PlayBarUIController? PlayBar => ZarudArevov2PlayBarUIController.Instance;

    /// <summary>
    /// Without a result of the right type the count is null, and null &gt; 0 is false.
    /// </summary>
    public override bool IsReady() => Session.IsFreeSpin() && zarudArevov2SpinResult?.Bonus_Feature.Count > 0;

    public override float GetAnimationTime() => 0;

    public override List<ItemImage> GetAnimationImages() =>
        RotationController.Instance?.FindItemImageList(Constants.ITEM_BONUS_ID) ?? [];

    public override IEnumerator PlayAnimationCoroutines()
    {
        // Goes down one column before the next: column 0, row 3 comes before column 1, row 0.
        foreach (var bonus in zarudArevov2SpinResult!.Bonus_Feature
            .OrderBy(bonus => bonus.position.Column).ThenBy(bonus => bonus.position.Row).ToArray())
        {
            if (RotationController.Instance?.GetItemImage(bonus.position) is not { } pearl)
            {
                continue;
            }
            ShowHalo(pearl);
            RovavSoundPlayer.Instance?.Play("bonus_collect");
            ZarudArevov2Assets.Burn(pearl);
            // Not waited for: the flight takes .3 seconds and ends within the .5 of the next wait,
            // so the ember arrives before the coins are counted.
            StartRoutine(Bonus_Ptc_OneByOne(pearl));
            yield return Wait.Seconds(StepSeconds);
            // Another type is only logged; its coins are still added below.
            if (bonus.type != BonusFeature.TotalBet)
            {
                LumexDebug.LogError("freespin bonus 数据错误");
            }
            PlayBar?.FreeSpinWinBarCoins?.AddCoins(bonus.GetCoins(), StepSeconds, 0);
            if (PlayBar?.freespin_winframebase is { } frame)
            {
                StartRoutine(Blink(frame));
            }
            // With the wait above, a pearl takes 1 second, so four take 4.
            yield return Wait.Seconds(StepSeconds);
        }
    }

    /// <summary>An ember flies from the pearl into the win bar.</summary>
    public virtual IEnumerator Bonus_Ptc_OneByOne(ItemImage pearl)
    {
        // The bar and its amount are both needed for the flight. If either is missing only the
        // ember is left out, as the caller adds the coins itself.
        if (PlayBar is not { m_winGo: { } bar, FreeSpinWinBarCoins.GameObject: { } amount })
        {
            yield break;
        }
        var ember = ZarudArevov2Assets.Fly(pearl, bar);
        CollectFlash.LayBehind(amount, ember);
        yield return Wait.Seconds(FlightSeconds);
        ember.OrNull()?.DestroyNow();
        CollectFlash.LayBehind(amount, ZarudArevov2Assets.AddEffect("collect_win", bar, FlightSeconds));
        PlayBar.PlayFreespinWinframeAni();
    }

    private static void ShowHalo(ItemImage pearl)
    {
        var halo = ZarudArevov2Assets.Create("freespinanibase", pearl.Image.GameObject);
        halo?.SetAsFirstSibling();
        // The base itself is made transparent; the light is played on its first child.
        halo?.Get<Image>()?.Color = Color.White with { A = 0 };
        SymbolAnimationBuilder.BuildFrameAnimation(halo?.Children[0]
            .Get<Image>(), "freespin_itemwin")?.Play(StepSeconds, 0, 1);
    }

    /// <summary>The frame lights up and goes out again in the time of one step.</summary>
    private static IEnumerator Blink(Image frame)
    {
        frame.Material = new Material(MaterialEffect.Additive);
        frame.Color = Color.White;
        Painter.FadeInSelf(frame, 1, StepSeconds / 2);
        // A quarter second up and a quarter down make one step. The next pearl's blink starts a
        // full second after this one, so two don't overlap on the frame.
        yield return Wait.Seconds(StepSeconds / 2);
        Painter.FadeOutSelf(frame, StepSeconds / 2);
    }
}
