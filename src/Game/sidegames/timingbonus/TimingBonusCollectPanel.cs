/*
 * Plays the reward of a collected rung as one chain of routines. Open creates the panel, hands the
 * reply to the Settlement that OnCreate built and starts FlyIn, which flies copies of the rung's
 * pictures to the base amount. AnimationChain then shows that amount and lets the settlement work
 * out the total. Leave is given to the settlement as the routine that closes the panel, and the
 * ladder waits for the panel to be gone before it refreshes its rungs.
 */
using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.timingbonus;

/// <summary>
/// The reward of a silver or gold collection: its coins fly in from their rung and are worked out to the total.
/// </summary>
public sealed class TimingBonusCollectPanel : Component
{
    private const int Order = 210;

    private static readonly BonusAssets Art = BonusAssets.Ladder;

    private Settlement _settlement = null!;

    /// <param name="area">The rung that was collected.</param>
    public static TimingBonusCollectPanel Open(JsonNode? reply, GameObject area)
    {
        var panel = Art.Create("timing_bonus_collect_panel").Add<TimingBonusCollectPanel>();
        // Relies on Add having run OnCreate already, since the settlement is made there.
        panel._settlement.SetData(reply);
        panel.StartRoutine(panel.FlyIn(area));
        return panel;
    }

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        var bg = GameObject.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        _settlement = new Settlement(this, Art, Leave);
        Painter.FadeInSelf(GameObject, 1, 1);
        Get<Canvas>()!.StillsBackdrop = true;
        // The backdrop is hidden only when the one-second fade-in is over, as it shows through the
        // panel until then.
        CallLater(nameof(Canvas.HidesBackdrop), () => Get<Canvas>()!.HidesBackdrop = true, 1);
        Painter.FadeOutSelf(GameObject.Part("title"), 0);
        Painter.FadeOutSelf(GameObject.Part("coin"), 0);
    }

    /// <summary>The flyer belongs to this panel, since the ladder's may be closing while it flies.</summary>
    private IEnumerator FlyIn(GameObject area)
    {
        var flyer = new GameObject("flyer", GameObject.Part("bg")) { Active = false };
        // Placed before the copies are made, because moving the flyer afterwards would carry them
        // away from the rung.
        flyer.WorldPosition = area.Part("coins_icon").WorldPosition;
        Copy("line");
        var coins = Copy("coins_icon");
        yield return Wait.Seconds(.3f);
        flyer.Active = true;
        flyer.ScaleTo(1.5f, .2f, Ease.OutQuad);
        Art.PlaySound("fly", flyer);
        flyer.MoveWorldTo(GameObject.Part("base_coins_text").WorldPosition, 1, Ease.InOutQuad).OnDone(() =>
        {
            Art.Particle("huang_xiaceng", flyer, 2).SetAsFirstSibling();
            Art.Particle("huang_shangceng", flyer, 2);
            Art.PlaySound("reward", flyer);
        });
        // Counted from take-off: the flight takes 1 second, which leaves .83 for the landing
        // effects before the coins vanish.
        yield return Wait.Seconds(1.83f);
        // The landing particles hang on the flyer and end about 3 seconds after take-off; the
        // flyer goes at about 3.83, so it doesn't cut them short.
        flyer.Destroy(2);
        flyer.SetAsFirstSibling();
        coins.Destroy();
        yield return AnimationChain();

        GameObject Copy(string part)
        {
            var picture = area.Part(part);
            var copy = new GameObject(part, flyer) { Size = picture.Size, WorldPosition = picture.WorldPosition };
            copy.Add<Image>().Sprite = picture.Get<Image>()!.Sprite;
            return copy;
        }
    }

    private IEnumerator AnimationChain()
    {
        yield return Wait.Seconds(.2f);
        var amount = GameObject.Part<Text>("base_coins_text");
        amount.Value = BonusFactors.Amount(_settlement.coins);
        Painter.FadeToSelf(GameObject.Part("title"), 1, .5f);
        Painter.FadeToSelf(GameObject.Part("coin"), 1, .5f);
        yield return _settlement.Rise();
        var light = Art.Particle("beijingguang", GameObject.Part("bg"));
        light.Position = new Vector2(0, -81);
        light.SetAsFirstSibling();
        yield return _settlement.AnimationChain(amount.GameObject);
    }

    private IEnumerator Leave()
    {
        yield return Wait.Seconds(1.5f);
        GameObject.Destroy();
    }
}
