using System.Collections;
using VELKCom;

namespace VELKRovav.vozaviru;

/// <summary>The bonus symbols that start a series tremble. Then a popup waits for the player.</summary>
public class VozaViruRespinHitPlayer : RespinHitPlayerV2
{
    private const float ShakeSeconds = 4;

    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => 0;

    public override float GetMaximumPlayingTime() => 0;

    public override string GetSoundName() => "trigger_respin";

    public override List<ItemImage> GetAllBonus() =>
        ThemeControllerV2.Instance?.rotationController?.FindItemImageList(Constants.ITEM_BONUS_ID) ?? [];

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        // The whole layer of lifted symbols is shaken, so those that are no bonus symbols leave it meanwhile.
        var bar = PlayBarUIControllerV2.Instance!;
        var others = bar.view_2!.Get<TopViewPort>()!.resultItemImage
            .FindAll(symbol => symbol.Item.symbol.ItemID != Constants.ITEM_BONUS_ID && symbol.Image != null);
        others.ForEach(symbol => symbol.Image.GameObject.SetParent(bar.view, keepWorldPlace: true));
        yield return VozaViruHelper.ScreeShake2(bar.view_2, ShakeSeconds);

        GetAllBonus().ForEach(
            symbol => symbol.GetFigure()?.SetAnimation(0, LinkRovavClasses.CurrentStyle.BonusLoop, true));
        others.ForEach(symbol => symbol.Image.GameObject.SetParent(bar.view_2, keepWorldPlace: true));
        yield return VozaViruHelper.Instance!.ShowPopup("respin_spin_start", typeof(VozaViruRespinStart));
    }
}
