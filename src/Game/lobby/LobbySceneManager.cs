using System.Collections;
using System.Numerics;
using Velk.addressable;
using VELKAss;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.DailyBonus;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Lobby.VIPLevelUp;
using VELKFunction.MothCard;
using VELKFunction.Shop;
using VELKMod;
using VELKModel;
using VELKNet;
using VELKPopup.Advertising;
using VELKPopup.FacebookReward;
using VELKPopup.LeaveGame;
using VELKPurchaseConfirm;
using VELKRovav;
using VELKRovav.Lobby.Promotions;

namespace VELKFunction.Lobby;

/// <summary>Opens the lobby, and shows one after another what waits for the player there.</summary>
public sealed class LobbySceneManager : Component
{
    private const int LobbyStep = 10;

    /// <summary>Players who have come no further and haven't spun yet are new.</summary>
    private const int LastNewUserStep = 19;

    private const string GuideMachine = "RorevUdodid";

    private Template? lobby_bg_obj;
    private GameObject? _background;
    private GameObject? _guideIcon;
    private GameObject? _guideHand;
    private LeaveGamePop? leaveGamePop;
    private Routine? _welcome;

    /// <summary>The machines' buttons respond.</summary>
    public static bool IsIconReady { get; set; }

    /// <summary>
    /// The kind of lobby that the player is in; scenes on the way to and from machines are named after it.
    /// </summary>
    public static string lobby_scene_type { get; private set; } = "normal";

    /// <summary>All that waited for the player here has been shown, and he has closed it.</summary>
    public bool HasWelcomed => _welcome is { IsDone: true };

    private static bool IsNewUser => UserData.user.User_Step <= LastNewUserStep && UserData.user.Spin_times == 0;

    private static GameObject TopView => Scenes.Find("TopView")!;

    protected override void OnCreate()
    {
        GameConfig.SetCurScene("lobby");
        GameManager.SetCurStep(LobbyStep);
        MessageSender.Instance.UserEvent("lobby.enter");
        BaseMusicPlayer.Init(GameObject.Add<AudioSource>());
        BaseMusicPlayer.Instance?.PlayLobbyBGM();
        Keyboard.Pressed += AskToLeave;
    }

    protected override void OnStart()
    {
        GlobalBaffle.Open();
        lobby_bg_obj = ResourcesLoaderPool.LobbyResourcesLoader?.GetGameObject("hall/prefabs/lobby_bg");
        lobby_scene_type = "normal";
        GameConfig.SetCurScene("normal_lobby");
        GameManager.SetSceneData();
        _background = lobby_bg_obj?.Instantiate(GameObject);
        _background?.SetAsFirstSibling();
        FitBackground();
        Screen.Changed += FitBackground;
        ZodurAroruRirirez.GetQuestInformation();
        _welcome = StartRoutine(PopupChain());
        AddressableLoader.Instance?.StartDownLoad();
    }

    protected override void OnDestroy()
    {
        Keyboard.Pressed -= AskToLeave;
        Screen.Changed -= FitBackground;
        Screen.Changed -= ShowGuideMachine;
        IsIconReady = false;
        lobby_bg_obj = null;
        leaveGamePop = null;
    }

    /// <summary>Offers a video to those who come back from a machine.</summary>
    public static void OnLobbySceneInitCheckAdPop()
    {
        if (ThemeSceneManager.IsEnterThemeScene)
        {
            AdvertisingWantToWatchPop.OpenDisplay(AdWantToWatchPopType.ReturnLobbyScene);
            ThemeSceneManager.IsEnterThemeScene = false;
        }
    }

    /// <summary>The picture is wider than most windows, but not than all.</summary>
    private void FitBackground()
    {
        if (_background is not null)
        {
            var share = Screen.CanvasSize / _background.Size;
            _background.Scale = new Vector2(Math.Max(1, Math.Max(share.X, share.Y)));
        }
    }

    private IEnumerator PopupChain()
    {
        GlobalBaffle.Close();
        if (IsNewUser)
        {
            yield return NewUserGuide();
            yield break;
        }
        var machines = ThemeManager.GetInstance();
        if (machines.enterThemeType == ThemeManager.EnterThemeType.ZevurOvoda)
        {
            machines.ClearEnterThemeType();
            ZodurAroruRirirez.OpenMap();
            yield break;
        }
        var paidGift = HoldBackFacebookReward();
        yield return ShowDailyLoginBonus();
        // A new tier may come from the gift, and from a level in the machine that the player has left.
        yield return VIPLevelUpPlayer.ShowIfDue();
        yield return OpenDailyWheels();
        yield return CollectFacebookReward(paidGift);
        yield return CollectVIPMonthCardRewards();
        if (GameManager.login_lobby == 0)
        {
            yield return ProductPromotion.Open("FirstSpecialOffer", "MermaidOffer");
            yield return Wait.While(() => PurchaseVerifyScript.Instance?.IsConfirming == true);
        }
        yield return ConfirmPurchases(PurchaseVerifyScript.Instance?.confirmInfo);
        yield return ConfirmPurchases(UserData.user.unconfirmed_payments);
        yield return ZodurAroruRirirez.ShowQuestGuide();
        OnLobbySceneInitCheckAdPop();
    }

    /// <summary>Dims all but the machine that a new player shall press.</summary>
    private IEnumerator NewUserGuide()
    {
        GlobalBaffle.Open();
        yield return Wait.Seconds(.5f);
        yield return Wait.Until(() => IsIconReady);
        GlobalBaffle.Close();
        if (GameObject.Find(GuideMachine) is not { } icon
            || Assets.Get<Template>("rectmask/GuideMask") is not { } template)
        {
            yield break;
        }
        _guideIcon = icon;
        ShowGuideMachine();
        Screen.Changed += ShowGuideMachine;
        var mask = template.Instantiate(TopView);
        mask.Get<GuideMask>()!.SetTarget(icon);
        yield return Wait.Seconds(1);
        if (SpineAnimation.LobbyCreateSpineItem("shou2", icon, loop: false) is { } hand)
        {
            hand.AddAnimation(0, "shou", loop: true);
            _guideHand = hand.GameObject;
            _guideHand.SetParent(mask, keepWorldPlace: true);
        }
        if (GameObject.Find("normal_theme_list")?.Get<ScrollView>() is { } list)
        {
            list.Enabled = false;
        }
        // Until now the list could be scrolled.
        ShowGuideMachine();
    }

    /// <summary>
    /// Moves the list from its start as far as the machine needs to be in sight, and the hand with it. A window that
    /// changes moves both.
    /// </summary>
    private void ShowGuideMachine()
    {
        if (_guideIcon.OrNull() is { Parent: { } machines } icon)
        {
            machines.Position = machines.Position with { X = 0 };
            float hidden = icon.WorldPosition.X + icon.Size.X - Screen.CanvasSize.X / 2;
            machines.Position = machines.Position with { X = -Math.Max(0, hidden) };
            _guideHand.OrNull()?.WorldPosition = icon.WorldPosition;
        }
    }

    /// <summary>
    /// A sign-in may have paid its gift at once. The coins are on the account then, and the top bar leaves them out until
    /// the gift's popup lets them fly.
    /// </summary>
    private Prize? HoldBackFacebookReward() =>
        UserData.faceBook.GetFacebookAward() > 0 && Settings.GetInt(GameConf.FACEBOOK_REWARD_KEY) is > 0 and var reward
            ? Prize.HoldBack(reward, this)
            : null;

    private static IEnumerator ShowDailyLoginBonus()
    {
        if (!DailyLoginBonusData.GetInstance().IsAllowPopup())
        {
            yield break;
        }
        GameObject? calendar = null;
        yield return DailyLoginBonusController.Open(panel => calendar = panel, onlyWhenDue: true);
        yield return Wait.While(() => calendar != null);
    }

    private IEnumerator OpenDailyWheels()
    {
        const string freeWheel = "wheeldaily/prefabs/dailybonus";
        const string paidWheel = "wheeldaily/prefabs/gold_dailybonus";
        if (IsBoughtWhileLoading(DailyBonusCtrlBase.PurchaseType))
        {
            yield return PlayerRefresh.AwaitProfile();
        }
        var wheels = UserData.wheelData;
        if (wheels.GetFreeWheelTimes() <= 0 && wheels.GetPaidWheelTimes() <= 0)
        {
            yield break;
        }
        if (ResourcesLoaderPool.DailyBonusLoader is null)
        {
            ResourcesLoaderPool.DailyBonusLoader = new VELKRovav.ResourcesLoader("wheeldaily");
            yield return LoadWithSpinner(ResourcesLoaderPool.DailyBonusLoader);
        }
        var loader = ResourcesLoaderPool.DailyBonusLoader;
        if (wheels.GetFreeWheelTimes() > 0)
        {
            yield return ShowUntilClosed(loader, freeWheel);
        }
        if (wheels.GetPaidWheelStrategy() > 0 || wheels.GetPaidWheelTimes() >= 1)
        {
            yield return ShowUntilClosed(loader, paidWheel);
        }
        loader.Clear();
        ResourcesLoaderPool.DailyBonusLoader = null;
    }

    private static IEnumerator CollectFacebookReward(Prize? paidGift)
    {
        if (UserData.faceBook.GetFacebookAward() > 0)
        {
            var popup = FacebookReward.OpenDisplay();
            paidGift?.Screen = popup;
            yield return Wait.While(() => popup != null);
        }
    }

    private static IEnumerator CollectVIPMonthCardRewards()
    {
        if (IsBoughtWhileLoading(MonthVip.PurchaseType))
        {
            yield return PlayerRefresh.AwaitShopList();
        }

        if (MonthVip.GetInstance().IsEffective)
        {
            yield return MothCardController.Open();
            yield return Wait.While(() => MothCardController.Instance is not null);
        }
    }

    /// <summary>Such a purchase is newer than what the start-up configuration says about it.</summary>
    private static bool IsBoughtWhileLoading(string type) =>
        PurchaseVerifyScript.Instance?.confirmInfo.Exists(order => order.purchase_type == type) == true;

    /// <summary>Purchases that were accepted while nobody could be shown what they brought.</summary>
    private static IEnumerator ConfirmPurchases(List<PurchasesConfirmInfo>? orders)
    {
        if (orders is not { Count: > 0 })
        {
            yield break;
        }
        foreach (var order in orders.ToArray())
        {
            yield return PurchaseVerifyScript.Instance?.SendConfirmMessage(order.purchase_type, order.orderId);
        }
        orders.Clear();
    }

    private static IEnumerator LoadWithSpinner(ResourcesLoader_Theme loader)
    {
        LoadingImage.Open(removeMask: false, overTime: 20);
        yield return loader.LoadAll();
        LoadingImage.Close();
    }

    /// <summary>A panel that can't be shown doesn't hold up those after it.</summary>
    private static IEnumerator ShowUntilClosed(ResourcesLoader_Theme loader, string panel)
    {
        var shown = Show(loader, panel);
        yield return Wait.While(() => shown != null);
    }

    private static GameObject? Show(ResourcesLoader_Theme? loader, string panel) =>
        loader?.GetGameObject(panel)?.Instantiate(TopView);

    /// <summary>
    /// Escape asks whether to leave the game, unless something lies over the machines that it couldn't close.
    /// </summary>
    private void AskToLeave(Key key)
    {
        if (key == Key.Escape && leaveGamePop == null
            && GameObject.GetInChildren<ThemeListBtnManager>().SelectMany(list => list.GameObject.Children)
                .Any(icon => Pointer.ObjectAt(icon.WorldPosition)?.GetInParents<ThemeListBtnManager>() is not null))
        {
            leaveGamePop = LeaveGamePop.OpenDisplay();
        }
    }
}
