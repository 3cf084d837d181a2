/*
 * Opens the announcing panel under the scene's top view and animates its parts, which are looked
 * up by name. Open creates it and OnCreate puts in the machine's pictures; after that the caller
 * chooses what to start. PlaySpinHold is the whole show in one coroutine, while
 * DragonAnimationSwitchRespinData scales scale_group by itself. PlaySpinHold makes no call to
 * destroy the panel.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// The panel that announces a series: the machine's bonus symbol in a ring of fire, between two dragons.
/// </summary>
public sealed class DragonPanel : Component
{
    private const float group_time = .3f;
    private const float hold_time = .2f;
    private const float in_interval = 1;
    private const float hold_interval = .1f;
    private const float fade_OutTime = .3f;

    /// <summary>What grows and shrinks.</summary>
    public GameObject? scale_group => GameObject.Find("scale_group");

    /// <summary>
    /// Valid only while one of the family's machines is playing, as Current is null elsewhere and
    /// reading a key would throw.
    /// </summary>
    private static VodizeRuzaThemeUtility Utility => VodizeRuzaThemeUtility.Current!;

    private Image? hold_spin_feature_icon => GameObject.Find("hold_spin_feature_icon")?.Get<Image>();

    /// <returns>None when it can't be shown, which is logged.</returns>
    public static DragonPanel? Open()
    {
        string key = Utility.VillSwitchRespinPath1;
        if (PlayingScene.Instance?.TopView is not { } topView)
        {
            LumexDebug.LogError("not find topView");
            return null;
        }
        var panel = RovavResourcesLoader.GetGameObject(key)?.Instantiate(topView).Add<DragonPanel>();
        if (panel is null)
        {
            LumexDebug.LogError($"1.Vodize Ruza旋转次数重置特效预制体=[] path = [{key}],请检查");
        }
        return panel;
    }

    public void PlayLongIdelSpine()
    {
        VodizeRuzaUI.PlayDragonSpine(GameObject.Find("dragon_l"), "long", loop: true);
        VodizeRuzaUI.PlayDragonSpine(GameObject.Find("dragon_r"), "long", loop: true);
    }

    public void AddRingFire()
    {
        if (GameObject.Find("ringfire")?.Get<Image>() is not { } ring)
        {
            LumexDebug.LogError("RingFire transform is null!");
            return;
        }
        VodizeRuzaUI.Instance?.Burn(ring, Utility.DragonBonusFireFirstImagePath,
            Utility.DragonBonusFireAnimationName, 1);
    }

    /// <summary>Grows, flips the feature's name over, and shrinks away.</summary>
    public IEnumerator PlaySpinHold()
    {
        if (scale_group is { } growing)
        {
            Painter.FadeIn(growing, 1, group_time);
            // Set to nothing before the tween starts, so that the panel grows from zero whatever
            // scale the template has.
            growing.Scale = Vector2.Zero;
            growing.ScaleTo(1, group_time, Ease.InOutExpo);
        }
        var icon = hold_spin_feature_icon?.GameObject;
        // All waits together make 3.1 s: 1.3 until the flip, .3 for closing, 1.2 for opening and
        // reading, and .3 for leaving. They run in full even if the icon or the group is missing.
        yield return Wait.Seconds(group_time + in_interval);
        // Closing squeezes the icon's height to zero, and AnimationEnd changes the picture at that
        // moment, when the change can't be seen.
        icon?.ScaleTo(icon.Scale with { Y = 0 }, hold_time, Ease.InBounce).OnDone(AnimationEnd);
        // The extra .1 s lets the closing and the change of picture finish before the next tween
        // takes hold of the same scale.
        yield return Wait.Seconds(hold_time + hold_interval);
        icon?.ScaleTo(icon.Scale with { Y = 1 }, hold_time, Ease.InBounce);
        yield return Wait.Seconds(hold_time + in_interval);
        // Shrinking and fading both take .3 s, so the one wait below covers both.
        scale_group?.ScaleTo(0, group_time, Ease.InOutExpo);
        Painter.FadeOut(GameObject, fade_OutTime);
        yield return Wait.Seconds(fade_OutTime);
    }

    protected override void OnCreate()
    {
        GameObject.Add<Transition>();
        Fill(GameObject.Find("big_symbol")?.Get<Image>(), Utility.SymbolPath + "big_02");
        Fill(hold_spin_feature_icon, Utility.path + "__base__hold_spin_feature_icon");
    }

    /// <summary>Where the machine has no such picture, the panel's own stays.</summary>
    private static void Fill(Image? image, string picture)
    {
        // Switched on before the search for a sprite, so that the template's own picture shows
        // when none is found.
        image?.Enabled = true;
        if (image is not null && RovavResourcesLoader.GetSprite(picture) is { } sprite)
        {
            image.OverrideSprite = sprite;
            // Has to follow the new sprite, as the size is taken from it.
            image.SetNativeSize();
        }
    }

    /// <summary>
    /// Takes the picture from the family's package and not from the machine's, so the flip leads
    /// from the machine's icon to the shared one.
    /// </summary>
    private void AnimationEnd() =>
        Fill(hold_spin_feature_icon, VodizeRuzaThemeUtility.Package + "default_hold_spin_feature_icon_1");
}
