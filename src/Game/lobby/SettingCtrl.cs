/*
 * Runs the settings page: opens and closes it, and connects its toggles, account buttons and
 * links. OnStart finds the parts and has to run before the page is opened or closed, because
 * SetOpen uses them unchecked. Opening and closing both go through SetOpen, which keeps the dark
 * cover, the two buttons and the hold on the machine in step. The toggles pass their state on to
 * AudioCtrl.
 */
using System.Globalization;
using VELKCom;
using VELKModel;
using VELKPS;
using VELKRovav;

namespace VELKFunction.Setting;

/// <summary>
/// The page that drops down from the top bar: sounds, account, help. A machine waits while it is open, and its page has no
/// account.
/// </summary>
public sealed class SettingCtrl : Component
{
    private const float SHOW_TIME = .6f;
    private const float HideSeconds = .2f;
    private const int DarkOrder = 150;

    /// <summary>Above what a machine lifts over its reels, and just below the page.</summary>
    private const int DarkOrderInMachine = 1000;

    private const int PageOrder = 1001;

    private Button btn_setting_open = null!;
    private Button btn_setting_close = null!;
    private Button dark = null!;
    private Image setting_bg = null!;
    private Toggle sound_toggle = null!;
    private Toggle music_toggle = null!;
    /// <summary>
    /// Exists only while the page is open.
    /// </summary>
    private MachineHold? _hold;

    private static string UserId => UserData.user.GetUserID().ToString(CultureInfo.InvariantCulture);

    /// <summary>Does nothing while the open machine shows a popup or changes its game.</summary>
    public void ShowSettingPage()
    {
        if (OpenMachine.IsPopupOpen || OpenMachine.IsInTransition)
        {
            return;
        }
        SetOpen(true);
        BaseSoundPlayer.Instance?.PlaySettingOpen();
        setting_bg.GameObject.ScaleTo(1, SHOW_TIME, Ease.OutBack);
        PlatformHelper.GetPlatformHelper().SetUserEvent(UserId, EventParam.SETTING_OPEN);
    }

    /// <summary>
    /// Serves the close button and a press on the dark cover alike. The cover and the hold go at
    /// once, while the page still shrinks for .2 seconds.
    /// </summary>
    public void TakeBackSettingPage()
    {
        BaseSoundPlayer.Instance?.PlaySettingClose();
        setting_bg.GameObject.ScaleTo(0, HideSeconds, Ease.Linear);
        SetOpen(false);
    }

    public static void SoundToggleCtrl(bool isOn) => AudioCtrl.GetInstance().SetSoundState(isOn);

    public static void MusicToggleCtrl(bool isOn) => AudioCtrl.GetInstance().SetMusicState(isOn);

    protected override void OnStart()
    {
        // This button and the next must exist, as SetOpen switches both without a check. The
        // optional ones further down may be missing.
        btn_setting_open = Bind("Btn_setting_open", ShowSettingPage)!;
        btn_setting_close = Bind("Btn_setting_close", TakeBackSettingPage)!;
        btn_setting_close.GameObject.Active = false;
        dark = GameObject.Parent!.Parent!.Part("dark").Get<Button>()!;
        // The cover has to lie above the reels in a machine, but needs only the lower order in the
        // lobby.
        UGUIOrder.AddUGUIOrder(dark.GameObject).SetOrder(OpenMachine.IsAny ? DarkOrderInMachine : DarkOrder);
        dark.Clicked += TakeBackSettingPage;
        dark.GameObject.Active = false;

        setting_bg = GameObject.Part("setting_bg").Get<Image>()!;
        var audio = AudioCtrl.GetInstance();
        sound_toggle = SetUpToggle("Sound", audio.GetSoundState(), SoundToggleCtrl);
        music_toggle = SetUpToggle("Music", audio.GetMusicState(), MusicToggleCtrl);
        SetUpAccount();
        var device = PlatformHelper.GetPlatformHelper();
        BindWithClick("PayTable", () => PayTableController.Instance?.IsShow(true));
        BindWithClick("RedeemCode", () => VELKPopup.RedeemCode.RedeemCode.OpenDisplay());
        BindWithClick("ContactUs", () => device.SendEmails(null, null, null));
        BindWithClick("RateUs", device.CommentApp);
        Bind("Policy", device.ToTerms0fService);
        if (setting_bg.Get<Canvas>() is { } canvas)
        {
            // One above the cover's highest order, so the page stays bright and its buttons can be
            // pressed.
            canvas.SortingOrder = PageOrder;
        }
        GameObject.Part("UID").Part("Text").Get<Text>()!.Value = "UID:" + UserId;
    }

    /// <summary>
    /// The restart comes last, so that the game starts again with the guest login set and the
    /// stored id gone. With login_lobby back at 0 the lobby opens its first offer again.
    /// </summary>
    private static void LogOut()
    {
        FaceBook.FBlogout();
        GameManager.login_lobby = 0;
        GameManager.SetLoginType(GameManager.Guest);
        Settings.Delete("Facebook_Id");
        GameManager.Restart();
    }

    /// <summary>
    /// The child "Background" is the picture for off: transparent when the toggle is on, opaque
    /// when it is off.
    /// </summary>
    private static void ShowState(Toggle toggle, bool isOn)
    {
        if (toggle.GameObject.Find("Background") is { } off)
        {
            Painter.FadeToSelf(off, isOn ? 0 : 1, 0);
        }
    }

    private static Toggle Listen(Toggle toggle, Action<bool> change)
    {
        toggle.Changed += isOn =>
        {
            ShowState(toggle, isOn);
            // The new state is set before the click sound is asked for, so the sound falls under
            // the new setting.
            change(isOn);
            BaseSoundPlayer.Instance?.PlayButtonClick();
        };
        return toggle;
    }

    private void SetOpen(bool isOpen)
    {
        dark.GameObject.Active = isOpen;
        btn_setting_open.GameObject.Active = !isOpen;
        btn_setting_close.GameObject.Active = isOpen;
        // The old hold goes before a new one is added, so opening twice in a row still leaves a
        // single hold.
        _hold.OrNull()?.DestroyNow();
        _hold = isOpen ? Add<MachineHold>() : null;
    }

    private Toggle SetUpToggle(string name, bool isOn, Action<bool> change)
    {
        var toggle = GameObject.Part(name).Get<Toggle>()!;
        // The stored state is set silently and before Listen, so that building the page neither
        // clicks nor writes the setting back. For the same reason the picture has to be set by
        // hand on the next line.
        toggle.SetSilently(isOn);
        ShowState(toggle, isOn);
        return Listen(toggle, change);
    }

    private void SetUpAccount()
    {
        // This handler only reports the press; FBLoginScript is added to the same button below.
        // Without a log-in button the log-out button isn't connected either.
        var logIn = Bind("FaceBook", () => PlatformHelper.GetPlatformHelper()
            .SetUserEvent(UserId, EventParam.FACEBOOK_CLICK, EventPlace.SETTING));
        if (logIn is null)
        {
            return;
        }
        logIn.IsInteractable = !UserData.faceBook.IsBinded();
        logIn.GameObject.Add<FBLoginScript>();
        var logOut = Bind("FaceBookLogout", LogOut);
        // Someone who isn't a guest sees log-out in place of log-in. For a guest both stay as the
        // scene has them.
        if (logOut is not null && GameManager.LoginType != GameManager.Guest)
        {
            logOut.GameObject.Active = true;
            logIn.GameObject.Active = false;
        }
    }

    private void BindWithClick(string name, Action action) => Bind(name, () =>
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        action();
    });

    /// <summary>
    /// Gives null, and connects nothing, when the object or its button is missing.
    /// </summary>
    private Button? Bind(string name, Action action)
    {
        var button = GameObject.Find(name)?.Get<Button>();
        if (button is not null)
        {
            button.Clicked += action;
        }
        return button;
    }
}
