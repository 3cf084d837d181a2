namespace VELKRovav;

/// <summary>The machine on the screen, whichever framework plays it.</summary>
public static class OpenMachine
{
    public static bool IsAny => ThemeController.Instance != null || ThemeControllerV2.Instance != null;

    /// <summary>It has shown everything, and nothing but the player will start the next spin.</summary>
    public static bool IsAtRest => IsBetweenSpins && (ThemeControllerV2.Instance is not null
        ? BottomBarUIControllerV2.Instance?.InAutoTimes() == false
        : UILogicController.Instance is { IsAutoSpin: false });

    /// <summary>It has shown everything. The next spin may be an automatic one.</summary>
    public static bool IsBetweenSpins => !HasMoreToPlay && (ThemeControllerV2.Instance is { } controller
        ? IsStanding(controller.rotationController) && !controller.isOpen
            && AnimationChain.GetInstance()?.WithoutAni() != false
        : IsStanding(ThemeController.Instance?.rotation)
            && UILogicController.Instance?.IsReadyForSpin() == true
            && UILogicController.BlockSpinObjectList.Count == 0);

    /// <summary>What it shows between two of its games is still on the screen.</summary>
    public static bool IsInTransition => Transition.IsAnyShown;

    /// <summary>The reels of the present game; null outside a machine.</summary>
    public static ReelController? Reels =>
        (ReelController?)ThemeControllerV2.Instance?.rotationController ?? ThemeController.Instance?.rotation;

    public static BottomBarController? BottomBar =>
        (BottomBarController?)BottomBarUIControllerV2.Instance ?? BottomBarUIController.Instance;

    /// <summary>A free game, a series or a game of the machine's own has begun or is about to.</summary>
    public static bool HasMoreToPlay =>
        ThemeSession.Instance.HasFeature() || UILogicController.Instance?.IsInOwnGame == true;

    public static bool IsPopupOpen =>
        ThemeControllerV2.Instance?.isOpen == true || ThemeController.Instance?.PopupIsOpen() == true;

    /// <summary>While a popup is open the reels pause, no spin is accepted and no celebration begins.</summary>
    public static void SetPopupState(bool isOpen)
    {
        ThemeController.Instance?.SetPopupState(isOpen);
        ThemeControllerV2.Instance?.SetPopupState(isOpen);
    }

    private static bool IsStanding(ReelController? reels) => reels is { Status: SpinState.STATUS_IDLE };
}
