/*
 * Shows the feature's picture over the scene, lets lightning strike it, runs a callback while it
 * stands there and shrinks it away. The constructor builds the object under the scene's top view
 * and leaves it null when the view or the prefab is missing. Play is a coroutine that keeps its
 * timing even then, so the callback is still reached. Remove may come in the middle of it, since
 * later steps look the object up again.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>The machine's bonus symbol, large and with the feature's name. It is made at a scale of 0.</summary>
public sealed class HoldSpinBanner
{
    /// <summary>Seconds of growing, and of shrinking.</summary>
    private const float time_1 = .8f;
    private const float StrikeSeconds = .7f;
    private const float StaySeconds = 1;

    private readonly RaraderirUzavThemeUtility _utility = RaraderirUzavThemeUtility.Current!;
    private readonly GameObject? CurHoldSpinFeatureFabInstance;

    public HoldSpinBanner()
    {
        string key = _utility.VillSwitchRespinPath1;
        if (PlayingScene.Instance?.TopView is not { } topView)
        {
            LumexDebug.LogError("not find topView");
            return;
        }
        CurHoldSpinFeatureFabInstance = RovavResourcesLoader.GetGameObject(key)?.Instantiate(topView);
        if (CurHoldSpinFeatureFabInstance is null)
        {
            LumexDebug.LogError($"1.Vodize Ruza旋转次数重置特效预制体=[] path = [{key}],请检查");
            return;
        }
        CurHoldSpinFeatureFabInstance.Add<Transition>();
        Fill("big_symbol", _utility.LightningBonusBigSymbolPath);
        Fill("hold_spin_feature_icon", _utility.HoldSpinFeatureIconPath);
        scale_group?.Scale = Vector2.Zero;
    }

    /// <summary>What grows and shrinks; none when the banner is missing or gone.</summary>
    public GameObject? scale_group => CurHoldSpinFeatureFabInstance.OrNull()?.Find("scale_group");

    /// <summary>Grows, is struck and shrinks away. It takes its time even when its pictures are missing.</summary>
    /// <param name="whileCovered">Called after the strike.</param>
    public IEnumerator Play(Action? whileCovered = null)
    {
        // Looked up here and once more before the shrinking, as the banner may have been removed
        // during the waits.
        if (scale_group is { } growing)
        {
            Painter.FadeIn(growing, 1, time_1, includeInactive: true);
            growing.ScaleTo(1, time_1, Ease.InOutExpo);
        }
        yield return Wait.Seconds(time_1);
        PlayLightning();
        yield return Wait.Seconds(StrikeSeconds);
        // Reached after .8 + .7 = 1.5 seconds, with the banner at full size; the change player
        // swaps the columns for cells here. The whole run takes .8 + .7 + 1 + .8 = 3.3 seconds,
        // within the 5 that the change player states as its playing time.
        whileCovered?.Invoke();
        yield return Wait.Seconds(StaySeconds);
        if (scale_group is { } shrinking)
        {
            Painter.FadeOut(shrinking, time_1, includeInactive: true);
            shrinking.ScaleTo(0, time_1, Ease.InOutExpo);
        }
        yield return Wait.Seconds(time_1);
        Remove();
    }

    /// <summary>
    /// Does nothing when the banner was not made or is already gone, so the end of Play and the
    /// change player's Stop can both call it.
    /// </summary>
    public void Remove() => CurHoldSpinFeatureFabInstance.OrNull()?.Destroy();

    private void PlayLightning()
    {
        string key = _utility.VillSwitchRespinPath2;
        if (RovavResourcesLoader.GetGameObject(key) is not { } lightning)
        {
            LumexDebug.LogError($"1.VodizeRuza旋转次数重置特效预制体=[{key}],请检查");
        }
        else if (scale_group is { } target)
        {
            // The bolt is placed by the banner's position, so without a banner there is neither
            // bolt nor sound.
            EffectRunner.ShowOnce(lightning, target.WorldPosition);
            RovavSoundPlayer.Instance?.Play("raraderir_uzav_start");
        }
    }

    private void Fill(string part, string picture)
    {
        // If the part or the sprite is missing, the prefab stays as it is. The size is set after
        // the sprite because it is taken from it.
        if (CurHoldSpinFeatureFabInstance.OrNull()?.Find(part)?.Get<Image>() is { } image
            && RovavResourcesLoader.GetSprite(picture) is { } sprite)
        {
            ImageHelper.ReplaceSprite(image, sprite);
            image.SetNativeSize();
            image.Enabled = true;
        }
    }
}
