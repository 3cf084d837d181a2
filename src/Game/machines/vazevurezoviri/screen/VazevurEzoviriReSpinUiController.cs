/*
 * Runs the screen of the lantern bonus: Init starts its music and looping background and shows the
 * respins, each rotation updates them, and OnDestroy removes the background figure.
 */
namespace VELKRovav.vazevurezoviri;

/// <summary>The lantern bonus by night.</summary>
public class VazevurEzoviriReSpinUiController : RespinUIController
{
    private Figure? skeleton;

    public override void Init()
    {
        base.Init();
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        skeleton = SpineAnimation.CreateSpineItem("heiye", GameObject.Part("background"), loop: true);
        ShowLeft(Session.ReSpinCount);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        skeleton.OrNull()?.GameObject.Destroy();
    }

    /// <summary>
    /// Counts the starting respin as used: 8 left shows 7/8.
    /// </summary>
    public override void OnRotationStart() => ShowLeft(Session.ReSpinLeft - 1);

    private void ShowLeft(int respins) =>
        GameObject.Part("respincount").Get<Text>()!.Value = $"{respins}/{VazevurEzoviriSpinResultList.Respins}";
}
