/*
 * Builds what this machine adds to the common playing scene. OnCreate adds the helper first,
 * because the bar that OnStart makes reads the spin record through it. SetStaticUI puts in the
 * board and, during a super game, swaps the background.
 */
using System.Numerics;

namespace VELKRovav.zevovudadur;

/// <summary>Adds the bingo board and the bar of the super game to the screen.</summary>
public class ZevovuDadurPlayingScene : PlayingScene
{
    private const string PanelName = "ZevovuDadur_Bingo_Panel";

    public override void SetStaticUI()
    {
        base.SetStaticUI();
        // The search by name keeps a second call from adding another board.
        if (Scenes.Find(PanelName) is null)
        {
            var plane = GameObject.Child("Base_Plane");
            var panel = ZevovuDadurAssets.Create("bingo_panel", plane);
            (panel.Name, panel.Position) = (PanelName, new Vector2(0, 234.5f));
            // The board goes directly after View_3, ahead of the siblings that followed it.
            panel.SiblingIndex = plane.Child("View_3").SiblingIndex + 1;
            panel.Add<ZevovuDadurBingoPanelController>();
        }
        if (ThemeSession.Instance.IsFreeSpin() && ZevovuDadurHelper.Shared.IsSuperFree())
        {
            ImageHelper.ReplaceSprite(
                GameObject.Child("theme_bg").Get<Image>()!,
                RovavResourcesLoader.GetSprite("rovav__zevovudadur__base__super_free_bg"));
        }
    }

    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        const float shareOnLowScreens = .62f;
        // Three cases come of this. A wide window scales the reels by the share and takes .62 of
        // the height offset, so 100 becomes 62. A narrow one keeps full size and the full offset.
        // Between them the size stays 1 and only the offset shrinks.
        float share = DynamicAdaptation.IsNarrowerThanStandard() ? 1 : DynamicAdaptation.GetScalePercentageY();
        bool isLow = DynamicAdaptation.IsWiderThanStandard();
        playTF.Scale = new Vector2(isLow ? share : 1);
        playTF.Position = new Vector2(themeConfig.UI.offset_x,
            themeConfig.UI.offset_y * (isLow ? shareOnLowScreens : share));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Add<ZevovuDadurHelper>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        RaiseBars();
        var bar = ZevovuDadurAssets.Create("super_free_bar", ZevovuDadurAssets.Plane);
        bar.Position = new Vector2(0, 629);
        bar.Add<ZevovuDadurSuperFreeBarController>();
    }
}
