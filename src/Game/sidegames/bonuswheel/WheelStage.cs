using System.Collections;
using VELKModel;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravowheel;

/// <summary>
/// The theatre around a wheel: its curtain, the scenery behind it, the jackpot above, and the ways to leave.
/// </summary>
public class WheelStage : Component
{
    private const int LobbyOrder = 210;

    /// <summary>Above all that a machine shows, and below the spinner.</summary>
    private const int MachineOrder = 3550;

    /// <summary>Seconds until a closing curtain covers the screen.</summary>
    private const float CurtainSeconds = 1.3f;

    private Figure? curtain_animation;
    private bool _isClosing;

    /// <summary>The part that is scaled to the screen; popups go there.</summary>
    public GameObject bg { get; private set; } = null!;

    public FravoWheelJackpotUIController Jackpot { get; private set; } = null!;

    public static bool IsNeedSwitchScreen() => OpenMachine.IsAny && ThemeManager.current_theme?.IsVertical() == true;

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(OpenMachine.IsAny ? MachineOrder : LobbyOrder);
        bg = GameObject.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        Jackpot = GameObject.Part("jackpotbar").Add<FravoWheelJackpotUIController>();
        BonusAssets.Wheel.PlayMusic(GameObject);
        CallLater(HideBackdrop, CurtainSeconds);
    }

    public void SetBackgroundState(bool state) =>
        GameObject.Part<Image>("background").Enabled = GameObject.Part("bg_g").Active = state;

    /// <param name="loop">The animation that follows.</param>
    public void MoveCurtain(string animation, string? loop = null)
    {
        var parent = GameObject.Part("curtain_animation_parent");
        curtain_animation ??= SpineAnimation.FravoWheelCreateSpineItem(animation, parent, false);
        curtain_animation?.SetAnimation(0, animation, false);
        if (loop is not null)
        {
            curtain_animation?.AddAnimation(0, loop, true);
        }
        BonusAssets.Wheel.PlaySound("curtain", parent);
    }

    /// <param name="action">Takes the wheel off the stage. Over a portrait machine there is no time for that.</param>
    /// <param name="havePayWheel">The curtain is open, as it is for the paid wheel.</param>
    public void Close(Action? action, bool havePayWheel)
    {
        if (_isClosing)
        {
            return;
        }
        _isClosing = true;
        if (IsNeedSwitchScreen())
        {
            StartRoutine(SwitchScreenDestroy());
            return;
        }
        action?.Invoke();
        StartRoutine(CloseAni(havePayWheel ? "lianzi_kai2" : "lianzi_kai3"));
    }

    /// <summary>Leaves without any show.</summary>
    public void ErrorClose()
    {
        if (IsNeedSwitchScreen())
        {
            Close(null, havePayWheel: true);
        }
        else
        {
            GameObject.Destroy();
        }
    }

    private void HideBackdrop() => Get<Canvas>()!.HidesBackdrop = !_isClosing;

    private IEnumerator CloseAni(string curtain)
    {
        HideBackdrop();
        Jackpot.Close();
        MoveCurtain(curtain);
        GameObject.Destroy(2.53f);
        yield return Wait.Seconds(1);
        Painter.FadeOutSelf(GameObject, 1.53f);
        SetBackgroundState(false);
    }

    private IEnumerator SwitchScreenDestroy()
    {
        LoadingImage.Open(false, 20);
        yield return ScreenTurn.To(portrait: true);
        Scenes.FindComponent<DragUI>()?.ResetPos();
        LoadingImage.Close();
        GameObject.Destroy();
    }
}
