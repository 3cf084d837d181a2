/*
 * Shows the panels of a free game as phases of the inherited Play, which asks for a phase's type
 * just before it calls PlayAni. The type getters for the panel phases also leave the panel's name
 * in _panel, and PlayAni uses that name up to choose between a panel and an ordinary player
 * component. Phases that set no name take the inherited way.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>A free game as a feature: its panels are the phases.</summary>
public class FreespinFeaturePlayer : FeaturePlayer
{
    /// <summary>The panel that the phase shows; none for a phase without.</summary>
    private string? _panel;

    protected static ThemeSession Session => ThemeSession.Instance;

    private static RovavClasses Classes => RovavClasses.GetDefault()!;

    /// <summary>
    /// A free game with no spins left still goes on while respins are left, so the end panel waits
    /// for the last of those.
    /// </summary>
    private static bool IsOver => Session.IsFreeSpin() && Session.FreeSpinLeft() < 1 && !Session.HasReSpinLeft();

    public override FeatureType GetFeatureType() => FeatureType.Free;

    public override bool IsNeedWait() => true;

    public override bool IsReadyHit() => spinResult?.HasFreeSpin() == true;

    public override Type? GetFeatureHitType() => Classes.GetFreeSpinHitPlayer();

    public override bool IsReadyEnter() => spinResult?.HasFreeSpin() == true;

    public override Type? GetFeatureEnterType()
    {
        _panel = Session.IsFreeSpin() ? FreeSpinPanel.Extra : FreeSpinPanel.Start;
        return Session.IsFreeSpin() ? Classes.GetRetriggerFreeSpin() : Classes.GetTriggerFreeSpin();
    }

    public override Type? GetFeatureInProcessType() => Classes.GetFreespinInProcessPlayer();

    public override bool IsReadyEnd() => IsOver;

    public override Type? GetFeatureEndType()
    {
        _panel = FreeSpinPanel.End;
        return Classes.GetFreeStatementFreeSpin();
    }

    public override bool IsReadyExit() => IsOver;

    public override Type? GetFeatureExitType() => Classes.GetFreeExitPlayer();

    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        if (_panel is not { } panel || type is null)
        {
            yield return base.PlayAni(spinResult, type);
            yield break;
        }
        // Cleared before the panel shows, so that a following phase without a panel, such as the
        // exit, goes to the base.
        _panel = null;
        yield return ShowPanel(panel, type);
    }

    /// <summary>Shows a phase's panel once no popup is open, and waits for its end.</summary>
    /// <param name="panel">One of the names in <see cref="FreeSpinPanel"/>.</param>
    protected virtual IEnumerator ShowPanel(string panel, Type type)
    {
        // With no type the base only waits for the popup to close and adds no player.
        yield return base.PlayAni(spinResult, null);
        var topView = TransformHelper.FindFromRoot(GameObject, "TopView");
        // Only the extra panel is optional: a machine without it passes over the phase.
        if (panel != FreeSpinPanel.Extra || topView?.Find(panel) is not null)
        {
            yield return FreeSpinPanel.Show(topView, panel, type);
        }
    }

    public override void Stop()
    {
        base.Stop();
        _panel = null;
    }
}
