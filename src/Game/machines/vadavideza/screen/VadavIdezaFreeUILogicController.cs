namespace VELKRovav.vadavideza;

/// <summary>The free game, which stores its total after every spin and can't be left before its end.</summary>
public class VadavIdezaFreeUILogicController : FreeUILogicController
{
    protected override void OnEnable()
    {
        base.OnEnable();
        VadavIdezaRotationController.Rebuild();
    }

    protected override void OnDestroy()
    {
        VadavIdezaPlayBarUIController.Instance?.DestroyAgate();
        TopBarUIController.Instance?.SetButtonStatus(true);
        base.OnDestroy();
    }

    /// <summary>On entering the machine the top bar is only there by now.</summary>
    public override void Init()
    {
        base.Init();
        TopBarUIController.Instance?.SetButtonStatus(false);
    }

    public override void OnSpinResult(SpinResult? result)
    {
        base.OnSpinResult(result);
        VadavIdeza.StoreFreeWin();
    }

    public override void SwitchNormalScene()
    {
        VadavIdeza.ForgetFreeWin();
        base.SwitchNormalScene();
    }

    /// <summary>The base game does, on columns of its own height.</summary>
    protected override void BringReelsBack()
    {
    }
}
