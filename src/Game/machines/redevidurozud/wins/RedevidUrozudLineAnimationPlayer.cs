/*
 * Plays paying pearls together with the hit lines, and also runs when a spin has pearls but no
 * line. IsReady stores the cast result, ShowHitLinesForever darkens the reels and decorates the
 * pearls before the base class shows the lines, and ClearAni undoes all that. The dark panel's
 * field tells whether there is anything to undo.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.redevidurozud;

/// <summary>Shows on dark reels which pearls the bubbles pay for, and then the lines.</summary>
public class RedevidUrozudLineAnimationPlayer : FramedLinePlayer
{
    /// <summary>
    /// The pearls decorated by PlayBonus, kept so that ClearAni can find them again.
    /// </summary>
    private readonly List<Image> bonus_image = [];
    private RedevidUrozudSpinResult? bubbleSpinResult;
    private GameObject? dark_obj;

    protected override string HitFrame => "zhongxiankuang";

    /// <summary>Without a line there is nothing to wait for.</summary>
    protected override float TogetherSeconds => spinResult!.HitLines.Count > 0 ? base.TogetherSeconds : LineSeconds;

    /// <summary>
    /// A result of another type leaves the field null. The comparison is then false, and only the
    /// base class decides.
    /// </summary>
    public override bool IsReady()
    {
        bubbleSpinResult = spinResult as RedevidUrozudSpinResult;
        return base.IsReady() || bubbleSpinResult?.bonus_hits.Count > 0;
    }

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        RedevidUrozudBubbleFeatureController.Instance?.BubbleFadeOut();
        dark_obj = RedevidUrozudHelper.Instance!.CreateDarkPanel();
        PlayBonusAnimation();
        yield return base.ShowHitLinesForever(spinResult);
    }

    public override void ClearAni()
    {
        base.ClearAni();
        // No panel means that nothing was shown since the last clearing. Leaving here, with the
        // field set to null below, lets ClearAni be called repeatedly without fading the bubbles
        // in again.
        if (dark_obj is null)
        {
            return;
        }
        RedevidUrozudHelper.ClearDarkPanel(dark_obj);
        dark_obj = null;
        // Images destroyed in the meantime are passed over. For the others, removing the children
        // takes away the animation, text or jackpot icon that PlayBonus hung on the pearl.
        foreach (var image in bonus_image.Where(image => image != null))
        {
            image.Color = Color.White;
            TransformHelper.DestroyChild(image.GameObject);
        }
        RedevidUrozudBubbleFeatureController.Instance?.BubbleFadeIn();
    }

    private void PlayBonusAnimation()
    {
        foreach (var hit in bubbleSpinResult?.bonus_hits ?? [])
        {
            // A hit whose position yields no symbol is skipped, and the rest still play.
            if (Reels?.GetItemImage(hit.position) is { } symbol)
            {
                PlayBonus(symbol, hit);
            }
        }
        // One sound serves all pearls, played from the first; without a decorated pearl there is
        // none.
        if (bonus_image.Count > 0)
        {
            RovavSoundPlayer.Instance?.Play("bonus_show_coins", bonus_image[0].GameObject);
        }
    }

    private void PlayBonus(ItemImage symbol, BonusFeature hit)
    {
        var pearl = symbol.Image.GameObject;
        SpineAnimation.CreateSpineItem("bonus_win", pearl, loop: false, removeMask: true)?.AddAnimation(0,
            "bonus_win_loop", true);
        PlayBarUIControllerV2.Instance?.SetItemImageOrder(symbol);
        bonus_image.Add(symbol.Image);
        // Coins get a text and a jackpot gets its icon, with the case of its name ignored: "Mini"
        // asks for the icon "mini". Any other type shows just the animation.
        if (hit.type == BubbleData.Coins)
        {
            var text = RedevidUrozudHelper.Instance!.Copy(RedevidUrozudHelper.Prefabs + "bonus_text", pearl);
            text.Position = new Vector2(0, 7);
            text.Get<Text>()!.Value = GetCoinsText(hit.reward);
        }
        else if (Enum.TryParse(hit.type, ignoreCase: true, out JackpotType _))
        {
            JackpotIcon.Create(hit.type.ToLowerInvariant(), pearl).GameObject.Scale = new Vector2(.15f);
        }
    }

    /// <summary>
    /// In the super game the reward must be a whole number of zero or more, as ulong.Parse throws
    /// on anything else. Other games hand the text on unparsed.
    /// </summary>
    private static string GetCoinsText(string reward) =>
        UIController.Instance is RedevidUrozudFreeUIController { IsSuper: true }
            ? Painter.FormatDigit(ulong.Parse(reward, CultureInfo.InvariantCulture), Isinteger: false)
            : TextFormat.Format(reward);
}
