using System.Collections;
using System.Numerics;

namespace VELKRovav.duvidazodor;

/// <summary>Lives as long as the machine's screen: keeps what a series has brought, and changes the scenery.</summary>
public sealed class DuvidazOdorHelper : Component
{
    private const int TransitionOrder = 300;

    private static DuvidazOdorHelper? _instance;

    private GameObject? bg_image;

    public static DuvidazOdorHelper? Instance => _instance.OrNull();

    /// <summary>The fish that have landed in the running series.</summary>
    public List<BonusFeature> bonusFeaturesList { get; } = [];

    /// <summary>What started the running series; the reels show it again afterwards.</summary>
    public SpinResult? respinHitResult { get; set; }

    private static GameObject? BackGround => Scenes.Find("BackGround");

    /// <summary>Strings of firecrackers go off, and end when their smoke covers the screen.</summary>
    public static IEnumerator SwitchScene()
    {
        const float seconds = 1.2f;
        const float smoke = 1.46f;
        var cover = new GameObject("switch_scene", PlayBarUIController.Instance?.TopView);
        cover.WorldPosition = (TopBarUIController.Instance?.GameObject.WorldPosition ?? default) + new Vector2(0, 45);
        cover.Add<Transition>();
        UGUIOrder.AddUGUIOrder(cover).SetOrder(TransitionOrder);
        cover.Destroy(smoke);
        var crackers = new GameObject("firecrackers", cover);
        SpineAnimation.CreateSpineItem("binapao7", crackers, loop: false);
        crackers.Destroy(seconds);
        DuvidazOdorAssets.AddEffect("duvidazodor_zhuanchang", cover, smoke);
        RovavSoundPlayer.Instance?.Play("switch_scene");
        yield return Wait.Seconds(1.15f);
    }

    /// <summary>The columns and then the cells report the same fish.</summary>
    public void AddbonusFeature(BonusFeature bonusFeature)
    {
        if (!bonusFeaturesList.Contains(bonusFeature))
        {
            bonusFeaturesList.Add(bonusFeature);
        }
    }

    /// <summary>The street at night, between lanterns.</summary>
    public void SetFreeBackground()
    {
        if (Lay(ThemeConfigPool.GetCurrentConfig()!.UI.Background) is { } street)
        {
            DuvidazOdorAssets.AddEffect("denglong", street, place: new Vector2(-610, 190));
            DuvidazOdorAssets.AddEffect("denglong", street, place: new Vector2(610, 190));
        }
    }

    /// <summary>The river, with a bridge over it.</summary>
    public void SetRespinBackgroud()
    {
        if (Lay(DuvidazOdorAssets.Keys + "base__respin_bg") is { } river)
        {
            var bridge = DuvidazOdorAssets.AddPicture("base__bridge", river).GameObject;
            DuvidazOdorAssets.AddEffect("duvidazodor_beijing1", bridge, place: new Vector2(-6, -273));
        }
    }

    public void DestoryBackgroud()
    {
        bg_image.OrNull()?.Destroy();
        bg_image = null;
        BackGround?.Find("theme_bg")?.Active = true;
    }

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;

    /// <summary>Puts another picture in the place of the base game's scenery.</summary>
    private GameObject? Lay(string picture)
    {
        DestoryBackgroud();
        if (BackGround is not { } ground)
        {
            return null;
        }
        ground.Find("theme_bg")?.Active = false;
        bg_image = ImageHelper.CreateImage("bg_image", ground, Vector2.Zero, picture).GameObject;
        bg_image.SetAsFirstSibling();
        return bg_image;
    }
}
