/*
 * Sets up the machine's scene: adds the VadavIdeza component, picks the controller of the free or
 * the base game, and scales and places the plane with the reels. The rotation controller calls
 * ScreenAdaptation after LoadBoards and before it builds the columns, because the scale depends on
 * the rows of the current config. The frame's picture is chosen by the same number.
 */
using System.Numerics;

namespace VELKRovav.vadavideza;

/// <summary>Fits reels of three to eight rows into the screen.</summary>
public class VadavIdezaPlayingScene : PlayingScene
{
    private const string Ground = "frame_di";
    private const int MostRows = 8;

    public static new VadavIdezaPlayingScene? Instance => PlayingScene.Instance as VadavIdezaPlayingScene;

    private GameObject Plane => GameObject.Part("Base_Plane");

    protected override void OnCreate()
    {
        base.OnCreate();
        Add<VadavIdeza>();
    }

    /// <summary>A choice that is still open is offered by the base game.</summary>
    public override void OnDrawplayPlane_SwitchUILogicController(GameObject backGround) =>
        backGround.Add(
            ThemeSession.Instance.IsFreeSpin() ? rovav.GetFreeUILogicController() : rovav.GetNormalUILogicController());

    public override void SetStaticUI()
    {
        base.SetStaticUI();
        DrawPlaneFrameDi();
    }

    public void ScreenAdaptation() => ScreenAdaptation(ThemeConfigPool.GetCurrentConfig()!, Plane);

    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        float height = DynamicAdaptation.GetScalePercentageY();
        float scale = IsNeedAdapterToIphoneX() ? scaleRatio : DynamicAdaptation.IsWiderThanStandard() ? height : 1;
        // Only eight rows are shrunk further, by Reduced; seven rows still get the plain scale.
        playTF.Scale = new Vector2(themeConfig.Rows == MostRows ? scale * VadavIdeza.Reduced : scale);
        playTF.Position = new Vector2(themeConfig.UI.offset_x, themeConfig.UI.offset_y * height);
    }

    private void DrawPlaneFrameDi()
    {
        string picture = $"{VadavIdezaAssets.Pictures}frame_{ThemeConfigPool.GetCurrentConfig()!.Rows}";
        // The frame is added once and afterwards only changes its picture, so repeated calls don't
        // pile up frames.
        if (Plane.FindChild(Ground) is { } ground)
        {
            VadavIdezaAssets.ShowPicture(ground, picture);
        }
        else
        {
            VadavIdezaAssets.AddPicture(Ground, picture, Plane).GameObject.SetAsFirstSibling();
        }
    }
}
