namespace VELKRovav;

/// <summary>The screen of the free game on the newer framework.</summary>
public class FreeUIController : UIController
{
    protected override void OnEnable() => AC_EnterFreeGame?.Invoke();

    protected override void OnDisable() => AC_ExitFreeGame?.Invoke();
}
