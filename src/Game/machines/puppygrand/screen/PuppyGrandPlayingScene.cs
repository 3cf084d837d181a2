namespace VELKRovav.puppygrand;

/// <summary>The reels stand on the bottom bar in every game, whatever the shape of the screen.</summary>
public class PuppyGrandPlayingScene : PlayingScene
{
    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        base.ScreenAdaptation(themeConfig, playTF);
        (PlayBarUIController.Instance as PuppyGrandPlayBarUIController)?.SetBasePanelPos();
    }
}
