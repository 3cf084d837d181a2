using Rovav.Engine;

namespace VELKRovav.dizederur;

public class DizeDerurPlayingScene : PlayingScene
{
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
