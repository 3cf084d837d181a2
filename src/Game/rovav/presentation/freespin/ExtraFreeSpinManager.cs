/*
 * Hides the play bar's "playPlane", if there is one, before the base panel sets itself up, and
 * switches the scene after the base has ended.
 */
namespace VELKRovav;

/// <summary>More free spins during a free game.</summary>
public class ExtraFreeSpinManager : ExtraFreeSpinPanel
{
    public override void Init()
    {
        playPlane = PlayBarUIController.Instance?.basePanel?.Find("playPlane");
        if (playPlane is not null)
        {
            playPlane.Active = false;
        }
        base.Init();
    }

    protected override void End()
    {
        base.End();
        UILogicController.Instance?.SwitchFreeScene();
    }
}
