using System.Numerics;

namespace VELKRovav.rorevudodid;

public class RorevUdodidPlayingScene : PlayingScene
{
    private const string JackpotBar = "JackpotBar";
    private const int BarsOrder = 100;
    private const float SceneWidth = 1280;

    /// <summary>With a fourth row the frame is higher than the room between the bars.</summary>
    private const float TallScale = .92f;

    protected override void OnCreate()
    {
        base.OnCreate();
        Add<RorevUdodidHelper>();
    }

    /// <summary>The bars stay in sight above the map and the wall of fire.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        TopBarUIController.Instance?.SetOrder(BarsOrder);
        BottomBarUIController.Instance?.SetOrder(BarsOrder);
    }

    /// <summary>A narrow screen shrinks the whole scene about its middle, so the logo stays in sight.</summary>
    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        base.ScreenAdaptation(themeConfig, playTF);
        float scale = Math.Min(themeConfig.Rows > 3 ? TallScale : 1, Screen.CanvasSize.X / SceneWidth);
        playTF.Scale = new Vector2(scale);
        playTF.Position = playTF.Position with { X = playTF.Position.X * scale };
    }

    public override void SetStaticUI()
    {
        base.SetStaticUI();
        GameObject.Find(RorevUdodidRotationController.JackpotPanel)?.SetAsLastSibling();
    }

    /// <summary>Super games have no jackpots.</summary>
    public override void InitJackpotBar(ThemeConfig themeConfig, GameObject? playBar, GameObject? japotPanel)
    {
        if (RorevUdodidHelper.Instance is { isSuperFreeSpin: true })
        {
            Scenes.Find(JackpotBar)?.DestroyNow();
            return;
        }
        base.InitJackpotBar(themeConfig, playBar, japotPanel);
        Scenes.Find(JackpotBar)?.SetAsFirstSibling();
    }
}
