/*
 * Sets up the playing screen with a fixed plane width, the machine's helper and raised bars.
 */
namespace VELKRovav.zovarededuruzeruri;

public class ZovarededUruzeruriPlayingScene : PlayingScene
{
    /// <summary>The engine stands beside the reels.</summary>
    protected override float PlaneWidth => DynamicAdaptation.BASE_1280;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The machine's other classes reach this component through its Instance.
        GameObject.Add<ZovarededUruzeruriHelper>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        RaiseBars();
    }
}
