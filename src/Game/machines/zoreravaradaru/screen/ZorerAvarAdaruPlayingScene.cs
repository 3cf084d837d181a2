using System.Numerics;

namespace VELKRovav.zoreravaradaru;

public class ZorerAvarAdaruPlayingScene : PlayingScene
{
    protected override void OnCreate()
    {
        base.OnCreate();
        Add<ZorerAvarAdaru>();
    }

    public override void DrawplayPlane(GameObject backGround)
    {
        base.DrawplayPlane(backGround);
        RaiseBars();
    }

    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        base.ScreenAdaptation(themeConfig, playTF);
        if (DynamicAdaptation.IsWiderThanStandard())
        {
            playTF.Scale = new Vector2(DynamicAdaptation.GetScalePercentageY());
        }
    }

    /// <summary>
    /// Tells the play bar of the new game. On entering the machine the bar is made later, and sees to this by itself.
    /// </summary>
    public override void SetStaticUI()
    {
        base.SetStaticUI();
        ZorerAvarAdaruPlayBarUIController.Instance?.EnterGame();
    }
}
