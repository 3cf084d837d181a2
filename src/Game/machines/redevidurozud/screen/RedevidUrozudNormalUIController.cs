/*
 * Puts the base game's kept bubbles on the screen in Init, then leaves the average bet and builds
 * the scenery in OnStart. OnDestroy removes the scenery before the base class cleans up, if
 * OnStart ever made it.
 */
namespace VELKRovav.redevidurozud;

/// <summary>The base game.</summary>
public class RedevidUrozudNormalUIController : NormalUIController
{
    private GameScenery? _scenery;

    public override void Init()
    {
        base.Init();
        GameScenery.LoadBubbles(RedevidUrozudHelper.Instance!.spinRecord.normal_bubble_data);
    }

    protected override void OnStart()
    {
        base.OnStart();
        BottomBarUIControllerV2.Instance?.ExitAveragebet();
        _scenery = new GameScenery(GameObject);
        _scenery.Show("loop2");
    }

    protected override void OnDestroy()
    {
        _scenery?.Remove();
        base.OnDestroy();
    }
}
