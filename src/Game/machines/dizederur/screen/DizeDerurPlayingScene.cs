/*
 * Raises the bars after the base has drawn the play plane, and adds the DizeDerur component to the
 * scene's object after the base's own creation.
 */
namespace VELKRovav.dizederur;

public class DizeDerurPlayingScene : PlayingScene
{
    /// <summary>Lanterns hang beside the reels.</summary>
    protected override float PlaneWidth => 1120;

    public override void DrawplayPlane(GameObject backGround)
    {
        base.DrawplayPlane(backGround);
        RaiseBars();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Add<DizeDerur>();
    }
}
