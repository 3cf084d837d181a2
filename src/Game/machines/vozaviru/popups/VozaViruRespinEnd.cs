/*
 * Shows the series' total as soon as it is created, or 0 without a result list.
 */
namespace VELKRovav.vozaviru;

/// <summary>The total of a series.</summary>
public class VozaViruRespinEnd : VozaViruCollectPopup
{
    protected override float ClosingSeconds => .5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        Show(ThemeSession.Instance.SpinResultList?.TotalWins ?? 0);
    }
}
