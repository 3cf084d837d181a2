using System.Collections;
using VELKAss;
using VELKFunction.Lobby.VIP;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby.VIPLevelUp;

/// <summary>Congratulates on a new VIP tier, at the next moment that suits.</summary>
public sealed class VIPLevelUpPlayer : LobbyPanel
{
    private const int Order = 5000;
    private const float DesignWidth = 1280;

    private static VIPLevelUpPlayer? _instance;

    private GameObject bg = null!;

    public static VIPLevelUpPlayer? Instance => _instance.OrNull();

    public static int before_vip_level { get; private set; }

    /// <summary>The highest tier reached since the last congratulation.</summary>
    public static int latest_vip_level { get; private set; }

    protected override GameObject Body => bg;

    public static void RecordLevelData(int before_level, int latest_level)
    {
        if (latest_vip_level < latest_level)
        {
            (before_vip_level, latest_vip_level) = (before_level, latest_level);
        }
    }

    /// <summary>For another player, and once the congratulation is over.</summary>
    public static void Forget() => before_vip_level = latest_vip_level = 0;

    public static bool HasLevelUp() => before_vip_level < latest_vip_level;

    /// <summary>
    /// The popup, if there is a reason for one. Callers wait until it is gone, and several may find the same reason.
    /// </summary>
    public static VIPLevelUpPlayer? CheckAndOpenVIPLevelUp()
    {
        if (HasLevelUp())
        {
            return Instance ?? Open();
        }
        Forget();
        return null;
    }

    /// <summary>A routine that shows the popup, if there is a reason for one, and ends when it is gone.</summary>
    public static IEnumerator ShowIfDue()
    {
        CheckAndOpenVIPLevelUp();
        yield return Wait.While(() => Instance is not null);
    }

    public static VIPLevelUpPlayer? Open()
    {
        var panel = ResourcesLoaderPool.GameBase?.GetGameObject("publicbase__prefabs__vip_level_up__vip_level_up")
            ?.Instantiate(Scenes.Find("TopView"));
        if (panel is null)
        {
            return null;
        }
        panel.SetAsFirstSibling();
        UGUIOrder.AddUGUIOrder(panel).SetOrder(Order);
        var popup = panel.Add<VIPLevelUpPlayer>();
        popup.Init();
        return popup;
    }

    protected override void OnCreate()
    {
        _instance = this;
        bg = GameObject.Part("bg");
        SetScale();
        var close_btn = GameObject.Part("close_btn").Get<Button>()!;
        close_btn.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            close_btn.IsInteractable = false;
            StartRoutine(PopOut());
        };
        var check_btn = GameObject.Part("check_btn");
        check_btn.Active = !DynamicAdaptation.IsVertical();
        check_btn.Get<Button>()!.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            TakeTier();
            VipUI.Open();
        };
        PopIn();
    }

    protected override void OnDestroy()
    {
        // The next profile must not bring the same news.
        TakeTier();
        Forget();
        _instance = null;
    }

    /// <summary>Not every reply that brings a tier also changes the player's.</summary>
    private static void TakeTier() => UserData.vipData.SetVipData(
        Math.Max(UserData.vipData.vip_level, latest_vip_level), UserData.vipData.vip_points);

    private void Init()
    {
        VipPictures.ShowIcon(GameObject.Part("vip_icon").Get<Image>()!, latest_vip_level);
        VipPictures.ShowLabel(GameObject.Part("vip_label").Get<Image>()!, latest_vip_level);
    }

    private void SetScale() => bg.Scale = DynamicAdaptation.IsVertical()
        ? new System.Numerics.Vector2(bg.Size.X / DesignWidth)
        : DynamicAdaptation.GetScaleUniform(bg, false);
}
