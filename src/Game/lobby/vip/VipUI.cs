/*
 * Opens the club, fills its table of benefits and turns between its two pages. Open creates the
 * loader in ResourcesLoaderPool.Vip, which serves both as the source of the art and as the sign
 * that the club is open or loading. OnCreate registers the instance and finds the page buttons;
 * OnStart wires them and turns to the player's page. On the way out OnDestroy clears the instance
 * and calls ReleaseArt, which empties the pool so that Open can work again.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKAss;
using VELKFunction.Shop;
using VELKModel;
using VELKPS;
using VELKRovav;

namespace VELKFunction.Lobby.VIP;

/// <summary>The club: the player's tier, and on two pages what each tier brings.</summary>
public sealed class VipUI : LobbyPanel, IScroll
{
    /// <summary>
    /// Also the number of rows that ShowBenefits fills.
    /// </summary>
    public const int HighestLevel = 7;

    private const int Order = 6500;
    private const int FirstLevelOfSecondPage = 5;
    private const float PageHeight = 262;

    private static VipUI? _instance;

    private Button button_top = null!;
    private Button button_down = null!;

    public static VipUI? Instance => _instance.OrNull();

    /// <summary>The club with the shade behind it.</summary>
    public GameObject Root => GameObject.Parent!;

    protected override GameObject Body => GameObject;

    protected override GameObject Whole => Root;

    public static void Open()
    {
        // The loader is set before the club exists, so a second press during loading ends here
        // too.
        if (ResourcesLoaderPool.Vip is not null)
        {
            // A late reply to an earlier press finds the club open already.
            LoadingImage.Close();
            return;
        }
        LoadingImage.Open(false, 20);
        ResourcesLoaderPool.Vip = new Velk.addressable.ResourcesLoader(["vip_atlas"]);
        ResourcesLoaderPool.Vip.InstantiateGameObjectAsync("vipsystem__vip", Scenes.Find("TopView")).OnDone(() =>
        {
            LoadingImage.Close();
            // If no club came of the load, this drops the loader; left in place, it would make
            // Open return early.
            ReleaseArt();
        });
    }

    /// <summary>Lets go of the club's package, unless the club or its reward panel still shows it.</summary>
    public static void ReleaseArt()
    {
        if (Instance is null && BindEmailReward.Instance is null && ResourcesLoaderPool.Vip is { } art)
        {
            ResourcesLoaderPool.Vip = null;
            art.ReleaseAll();
        }
    }

    /// <summary>The quick way out, after an address was sent.</summary>
    public void Close()
    {
        Painter.ClearShade(Root);
        GameObject.ScaleTo(.1f, .2f);
        // Takes the shade along, just before the shrinking of .2 seconds would end.
        CallLater(nameof(Close), () => Root.Destroy(), .18f);
    }

    /// <summary>Makes the whole club transparent, or brings it back.</summary>
    public void SetShown(bool isShown) => Painter.FadeTo(Root, isShown ? 1 : 0, 0, includeInactive: true);

    /// <summary>
    /// The shift is relative, so the calls have to alternate: two upward in a row would move the
    /// parts by 524 instead of 262. Each call therefore leaves only the button for the way back
    /// enabled.
    /// </summary>
    public void MovePage(bool isUpward)
    {
        foreach (string name in (string[])["down", "header", "animation_group"])
        {
            GameObject.Part(name).Position += new Vector2(0, isUpward ? PageHeight : -PageHeight);
        }
        GameObject.Part("black_diamond_bar").Active = isUpward;
        (button_top.IsInteractable, button_down.IsInteractable) = (isUpward, !isUpward);
    }

    public void OnScroll(PointerEvent pointer) => (pointer.Scroll.Y < 0 ? button_down : button_top).Click();

    protected override void OnCreate()
    {
        _instance = this;
        UGUIOrder.AddUGUIOrder(Root).SetOrder(Order);
        button_top = GameObject.Part<Button>("top_btn");
        button_down = GameObject.Part<Button>("down_btn");
        GameObject.Scale = DynamicAdaptation.GetScaleUniform(GameObject, false);
        PopIn();
        Root.Get<Canvas>()!.StillsBackdrop = true;
    }

    protected override void OnStart()
    {
        int level = UserData.vipData.GetVipLevel();
        LivePrices.Show(GameObject, ShowBenefits);
        // The layout starts on the first page. MovePage switches both buttons, so it has to come
        // after this.
        button_top.IsInteractable = false;
        if (level >= FirstLevelOfSecondPage)
        {
            MovePage(true);
        }
        var button_Close = GameObject.Part<Button>("B_Close");
        Listen(button_top, () => MovePage(false));
        Listen(button_down, () => MovePage(true));
        Listen(button_Close, () =>
        {
            button_Close.IsInteractable = false;
            Painter.ClearShade(Root);
            StartRoutine(PopOut());
        });
        if (GameObject.Part("animation_group").Find($"ani_{level}") is { } place)
        {
            SpineAnimation.VipCreateSpineItem("vip_tishikuang", place, loop: true);
        }
        StartRoutine(ResourcesLoaderPool.Vip!.GetAsset<SoundClip>(
            "vipsystem__sounds__bgm", music => SideGameMusic.Play(music, GameObject)));
    }

    protected override void OnDestroy()
    {
        // ReleaseArt does nothing while Instance finds the club, so the field is emptied first.
        _instance = null;
        ReleaseArt();
    }

    private static void Listen(Button button, Action action) => button.Clicked += () =>
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        action();
    };

    private void ShowBenefits()
    {
        // The order of the columns is that of the cells: the third list goes to group_0/3,
        // group_1/3 and so on. The check-in bonus is in percent already and only gets a sign,
        // while the timing bonus is a share that the format multiplies, so 0.125 becomes "+12.5%".
        var config = VipConfig.GetInstance();
        (IList Values, string Format)[] columns =
        [
            (config.coin_deals_list.ToArray(), "x{0}"),
            (config.vip_points_list.ToArray(), "x{0}"),
            (config.store_gift_list.ToArray(), "x{0}"),
            (config.checkin_bonus_list.ToArray(), "+{0}%"),
            (config.vip_daily_gift_list.ToArray(), "{0:N0}"),
            (config.weekly_gift_list.ToArray(), "${0}"),
            (config.timing_bonus_list.ToArray(), "+{0:0.##%}"),
        ];
        var down = GameObject.Part("down");
        foreach (var (column, (values, format)) in columns.Index())
        {
            // A shorter list leaves the remaining cells as they are, and entries past the seventh
            // are ignored.
            for (int tier = 0; tier < Math.Min(values.Count, HighestLevel); tier++)
            {
                down.SetText($"group_{tier}/{column + 1}",
                    string.Format(CultureInfo.InvariantCulture, format, values[tier]));
            }
        }
    }
}
