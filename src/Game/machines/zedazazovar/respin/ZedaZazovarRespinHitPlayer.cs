/*
 * Leads from a spin with at least three held symbols into the series. Play animates those symbols
 * for HIT_LINE_PLAYING_TIME, opens the start panel and waits for its button, then creates the
 * respin controller and removes the panel.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.zedazazovar;

/// <summary>The symbols that start a series play, a panel announces it, and then its controller takes over.</summary>
public class ZedaZazovarRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => spinResult is ZedaZazovarSpinResult { IsHitRespin: true };

    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        OpenMachine.BottomBar?.SetAutoSpin(false);
        OpenMachine.BottomBar?.CloseChooseAutoPanel();
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        ZedaZazovarAssets.PlaySound("feature_lands");
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        SymbolAnimationBuilder.PlayAll(GetBonusList(), symbolPlayerList);
        yield return Wait.Seconds(Constants.HIT_LINE_PLAYING_TIME);
        PlaySystemThemeSiderBar.Current?.Hide();
        var panel = ZedaZazovarRespinStart.CreateRespinStart();
        // Without a panel the wait ends at once and the series still starts.
        yield return Wait.While(() => panel != null && !panel.IsStarted);
        Renderer.Dissolve();
        ZedaZazovarRespinController.CreateRespin();
        panel.OrNull()?.GameObject.Destroy();
    }

    /// <summary>
    /// A held symbol in the bottom row of a column resting between two symbols is drawn in the
    /// middle, so GetShownCell picks the picture to animate. Cells without a picture are left out.
    /// </summary>
    public List<ItemImage> GetBonusList() => spinResult is not ZedaZazovarSpinResult result
        ? []
        : [.. result.currentFeatureList.Select(
            feature => RotationController.Instance?.GetItemImage(result.GetShownCell(feature.Pos)))
            .OfType<ItemImage>()];

    /// <summary>The bar is hidden later, with the panel.</summary>
    public override void HideSliderBar()
    {
    }
}
