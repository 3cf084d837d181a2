namespace VELKRovav.zazodezuviduvoz;

public class ZazodezuViduvozPlayingScene : PlayingScene
{
    /// <summary>The jackpots stand at the screen's edge.</summary>
    protected override float PlaneWidth => DynamicAdaptation.BASE_1280;

    /// <summary>The frame stands a little lower than the reels, in every game.</summary>
    public void LowerFrame()
    {
        if (GameObject.Find("playPlane") is { } frame)
        {
            ReSetPos(frame, 0, -5);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Add<ZazodezuViduvozHelper>();
    }
}
