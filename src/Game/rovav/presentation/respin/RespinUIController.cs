namespace VELKRovav;

/// <summary>The screen of a respin series on the newer framework.</summary>
public class RespinUIController : UIController
{
    protected override void OnEnable() => AC_EnterRespinGame?.Invoke();

    protected override void OnDisable() => AC_ExitRespinGame?.Invoke();
}
