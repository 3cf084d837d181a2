using System.Collections;

namespace VELKRovav.zirorivuza;

/// <summary>The scales come before a long free game, and within one when the player has asked for them.</summary>
public class ZirorIvuzaFreespinFeaturePlayer : FreespinFeaturePlayer
{
    public override bool IsReadyInProcess() => ZirorIvuzaHelper.Instance?.IsClickFeature == true;

    protected override IEnumerator ShowPanel(string panel, Type type)
    {
        var helper = ZirorIvuzaHelper.Instance!;
        if (panel == FreeSpinPanel.Start && Session.FreeSpinLeft() >= ZirorIvuzaHelper.LeastSpinsToWeigh)
        {
            yield return helper.IEChoosePanel();
            if (helper.collectType == CollectType.Collect)
            {
                yield break;
            }
        }
        yield return FreeSpinPanel.Show(helper.TopView, panel, type);
    }
}
