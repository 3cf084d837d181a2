namespace VELKRovav.zozavideva;

/// <summary>Winning lines are shown for a shorter time while this machine is open.</summary>
public class ZozaviDevaHelper : LinkHelper
{
    protected override void OnCreate()
    {
        base.OnCreate();
        MachineVisit.Current.LineSeconds = 2;
    }
}
