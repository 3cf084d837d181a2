using Rovav.Engine;
using VELKAss;
using VELKRovav;
using VELKModel;

namespace VELKFunction.Lobby.VIPLevelUp;

/// <summary>Congratulates on a new VIP tier, at the next moment that suits.</summary>
public sealed class VIPLevelUpPlayer : PoppingPanel
{
    private const int Order = 5000;
    private const float DesignWidth = 1280;
    private const string Club = "vipsystem__vip";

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

    public static bool HasLevelUp() => before_vip_level < latest_vip_level;

    /// <summary>The popup, if there is a reason for one. Callers wait until it is gone.</summary>
    public static VIPLevelUpPlayer? CheckAndOpenVIPLevelUp()
    {
        if (HasLevelUp())
        {
            return Open();
        }
        before_vip_level = latest_vip_level = 0;
        return null;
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
        bg = GameObject.Find("bg")!;
        SetScale();
        var close_btn = GameObject.Find("close_btn")!.Get<Button>()!;
        close_btn.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            close_btn.IsInteractable = false;
            StartRoutine(PopOut());
        };
        var check_btn = GameObject.Find("check_btn")!;
        check_btn.Active = !DynamicAdaptation.IsVertical() && Assets.FindLabel(Club) is not null;
        check_btn.Get<Button>()!.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            LoadVipResource();
        };
        PopIn();
    }

    protected override void OnDestroy()
    {
        before_vip_level = latest_vip_level = 0;
        _instance = null;
    }

    private static void LoadVipResource()
    {
        LoadingImage.Open(false, 20);
        ResourcesLoaderPool.Vip = new Velk.addressable.ResourcesLoader(["vip_atlas"]);
        ResourcesLoaderPool.Vip.InstantiateGameObjectAsync(Club, Scenes.Find("TopView")).OnDone(LoadingImage.Close);
    }

    private void Init()
    {
        string tier = UserData.vipData.GetVipName(latest_vip_level)?.ToLowerInvariant() ?? "";
        Show("vip_icon", "publicbase__texture__vip_icon__");
        Show("vip_label", "publicbase__texture__vip_label__");

        void Show(string part, string picture)
        {
            if (tier.Length > 0 && GameObject.Find(part)?.Get<Image>() is { } image
                && ResourcesLoaderPool.GameBase?.GetSprite(picture + tier) is { } sprite)
            {
                image.Sprite = sprite;
                image.SetNativeSize();
            }
        }
    }

    private void SetScale() => bg.Scale = DynamicAdaptation.IsVertical()
        ? new System.Numerics.Vector2(bg.Size.X / DesignWidth)
        : DynamicAdaptation.GetScaleUniform(bg, false);
}
