namespace VELKRovav.zovarededuruzeruri;

public class ZovarededUruzeruriPlayingScene : PlayingScene
{
    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Add<ZovarededUruzeruriHelper>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        RaiseBars();
    }
}
