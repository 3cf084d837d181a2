/*
 * Plays the scene in a fixed order once more than two diamonds have landed: the reels darken, the
 * strips turn until the last one stands, the blue diamonds change one after another, and sparks
 * carry the gold counts to the counter. The lists of gold diamonds and strips are matched by
 * position, so a strip that couldn't be created stays in its list as null.
 */
using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>
/// Tells how many free spins are won: a strip turns on each gold diamond, the blue ones become statesmen, and the
/// numbers fly into the counter.
/// </summary>
public class VovaFravoFreeTimesRovavPlayer : BaseFeaturePlayer
{
    private const float FadeSeconds = .5f;
    private const float StepSeconds = .3f;

    /// <summary>
    /// Play asks IsReady first, which makes sure that this cast succeeds.
    /// </summary>
    private VovaFravoSpinResult spinresult => (VovaFravoSpinResult)spinResult!;

    public override bool IsReady() => spinResult is VovaFravoSpinResult { scatter_length: > 2 };

    public override AnimationState GetAnimationState() => AnimationState.SpecialFeature;

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
            yield return PlayAnimationCoroutines();
        }
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var diamonds = ((VovaFravoClassicRotationController)RotationController.Instance!)
            .FindDiamonds(spinresult.scatter_length);
        var golds = diamonds.FindAll(diamond => diamond.Item.symbol.ItemID == VovaFravoSymbols.GoldDiamond);
        if (PressDark(diamonds) is not { } press_dark)
        {
            yield break;
        }
        var strips = golds.ConvertAll(gold => CreateStrip(gold, press_dark));
        // Lasts as long as the darkening and the fading of the gold diamonds, which have just
        // begun.
        yield return Wait.Seconds(FadeSeconds);
        yield return TurnStrips(strips, golds);

        foreach (var blue in diamonds.Except(golds))
        {
            VovaFravoSymbols.FigureOf(blue).PlayThenLoop("zuanshi_lan_bian", "zuanshi_lan_zongtong_loop");
            VovaFravoAssets.Play("freespin_silver_grid_stop", blue.Image.GameObject);
            yield return Wait.Seconds(StepSeconds);
        }
        yield return Wait.Seconds(2);
        yield return FreeCountFly(golds);

        Painter.FadeOutSelf(press_dark, .2f);
        yield return Wait.Seconds(.2f);
        foreach (var (strip, gold) in strips.Zip(golds))
        {
            // Until now the strip was a sibling of the dark object. As a child of the diamond it
            // goes where the diamond goes.
            strip?.GameObject.SetParent(gold.Image.GameObject, keepWorldPlace: true);
        }
        press_dark.Destroy();
    }

    /// <summary>Darkens the reels under the diamonds that count.</summary>
    private static GameObject? PressDark(List<ItemImage> diamonds)
    {
        var dark = VovaFravoAssets.Create("press_dark", PlayBarUIController.Instance?.view_2);
        if (dark is not null)
        {
            dark.Name = "PRESS_DARK";
            Painter.FadeInSelf(dark, 1, FadeSeconds);
            diamonds.ForEach(diamond => diamond.Image.GameObject.SetAsLastSibling());
        }
        return dark;
    }

    private static VovaFravoScatterItemRovav? CreateStrip(ItemImage gold, GameObject dark)
    {
        VovaFravoSymbols.FigureOf(gold)?.SetAnimation(0, "zuanshi_huang_bian", false);
        Painter.FadeOutSelf(gold.Image, FadeSeconds);
        var strip = VovaFravoAssets.Create("scatter_rovav", dark.Parent);
        strip?.WorldPosition = gold.Image.GameObject.WorldPosition;
        // Puts the strip directly after the dark object in the order of siblings, so that it isn't
        // darkened.
        strip?.SiblingIndex = dark.SiblingIndex + 1;
        return strip?.Add<VovaFravoScatterItemRovav>();
    }

    /// <summary>Waits for the strips that there are, whatever number of diamonds the server has named.</summary>
    private IEnumerator TurnStrips(List<VovaFravoScatterItemRovav?> strips, List<ItemImage> golds)
    {
        var scatter_rovav_map = new Dictionary<int, StripMotion>();
        foreach (var (strip, gold) in strips.Zip(golds))
        {
            // The order of the gold diamonds decides who leads: with counts 3, 1, 5 the first
            // strip leads level 2 and the second leads level 1. The map is complete before any
            // strip moves, as each waits a second first.
            strip?.Init(spinresult.GetFreeCount(gold), scatter_rovav_map);
        }
        yield return Wait.Until(() => strips.TrueForAll(strip => strip == null || strip.isStop));
    }

    private IEnumerator FreeCountFly(List<ItemImage> golds)
    {
        var bar = VovaFravoHelper.Instance!.free_times_bar;
        bar.CreateFreeTimeBar();
        if (!Session.IsFreeSpin())
        {
            // Outside the free spins the total starts at 0, so counts of 5 and 3 end at 8. During
            // them the new spins are added to the total that is shown.
            bar.Show(0, 0);
        }
        foreach (var gold in golds)
        {
            if (VovaFravoAssets.AddSpark("free_count_fly", VovaFravoAssets.TopView, gold, 1) is not { } spark)
            {
                continue;
            }
            VovaFravoAssets.Play("vovafly", spark);
            spark.MoveWorldTo(bar.Target, .45f, Ease.OutQuad).OnDone(() =>
            {
                VovaFravoAssets.Play("vovaflyend", spark);
                // The total rises when the spark lands, after .45 seconds. The next spark leaves
                // after .3, so flights overlap, and the wait after the loop lets the last one
                // land.
                bar.Add(spinresult.GetFreeCount(gold));
            });
            yield return Wait.Seconds(StepSeconds);
        }
        yield return Wait.Seconds(1);
    }
}
