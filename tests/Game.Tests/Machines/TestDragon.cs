using Rovav.Engine;
using VELKNet;

// Found by its name, like any other machine.
namespace VELKRovav.testdragon;

/// <summary>
/// A machine of the VodizeRuza family, which does what the family leaves to it. The tests answer its spins.
/// </summary>
public class TestDragonRovavClasses : VodizeRuzaRovavClasses
{
    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper01);

    public override Type GetThemeController() => typeof(TestDragonController);

    public override Type GetGridRotationUnit() => typeof(TestDragonCell);
}

public class TestDragonController : VodizeRuzaController
{
    /// <summary>What the client has asked to be paid for a free game.</summary>
    public long? Collected { get; private set; }

    public void Answer(ReceiveMessage reply) => OnSpinResponse(reply);

    public override void OnRotationStart()
    {
        if (Session.HasReSpinLeft())
        {
            VodizeRuzaUI.Instance!.Counter.CountDown();
        }
        base.OnRotationStart();
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        VodizeRuzaUI.Instance!.ResetRespinCount((VodizeRuzaSpinResult)result!);
        base.OnRotationStoped(result);
    }

    protected override void OnStart()
    {
        base.OnStart();
        var screen = VodizeRuzaUI.Instance!;
        screen.ReMaining = new GameObject("remaining", PlayBarUIController.Instance!.basePanel);
        screen.Counter.Label = screen.ReMaining.Add<Text>();
    }

    protected override void SendSpinRequest()
    {
    }

    protected override void Collect(int id, string spinType, long coins) => Collected = coins;
}

public class TestDragonCell : VodizeRuzaGridRotationUnit
{
    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if ((spinResult as VodizeRuzaSpinResult)?.FindFeature(current_pos) is { } feature)
        {
            VodizeRuzaUI.CreateBuonus_Up(feature, symbol.Image.GameObject);
        }
    }

    public override void OnStoped(SpinResult? result)
    {
        VodizeRuzaUI.Instance!.FixedVoroZavada(FindItemImageList(2));
        base.OnStoped(result);
    }
}
