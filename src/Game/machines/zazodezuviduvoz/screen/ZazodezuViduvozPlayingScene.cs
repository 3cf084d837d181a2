using Rovav.Engine;

namespace VELKRovav.zazodezuviduvoz;

public class ZazodezuViduvozPlayingScene : PlayingScene
{
    /// <summary>The frame stands a little lower than the reels, in every game.</summary>
    public void LowerFrame()
    {
        if (GameObject.Find("playPlane") is { } frame)
        {
            ReSetPos(frame, 0, -5);
        }
    }

    /// <summary>The jackpots stand at the screen's edge, so in a narrow window everything shrinks.</summary>
    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        playTF.Size = playTF.Size with { X = DynamicAdaptation.BASE_1280 };
        base.ScreenAdaptation(themeConfig, playTF);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Add<ZazodezuViduvozHelper>();
    }
}
