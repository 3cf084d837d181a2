namespace VELKRovav;

/// <summary>
/// Adds up a respin series on the newer framework, where the game that the series interrupted comes back with it.
/// </summary>
public class RespinSettlementPlayerV2 : RespinSettlementPlayer
{
    public override bool IsReady() => Session.IsLastRespin();

    public override void PlayAnimation()
    {
        if (ThemeControllerV2.Instance is { } controller)
        {
            controller.ChangeScene(new ThemeState
            {
                themeScene = Session.IsFreeSpin() ? GameType.Free : GameType.Normal,
                spinResult = controller._themeState?.spinResult,
            });
        }
        IsSettlementFinished = true;
    }
}
