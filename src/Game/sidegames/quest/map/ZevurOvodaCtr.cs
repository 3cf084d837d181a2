/*
 * Builds the quest's screen over the lobby and takes it down again. OnCreate first settles the
 * drawing order, then adds the title and the map to their parts, hands Close to the lobby's back
 * button and binds the legends and booster buttons. Close destroys the screen, and OnDestroy
 * undoes what was changed outside it: the back button and the added orders.
 */
using VELKFunction.Lobby;
using VELKModel;
using VELKNet;
using VELKPS;
using VELKRovav;

/// <summary>The quest's screen. It covers the lobby but for the top bar, whose back button closes it.</summary>
public sealed class ZevurOvodaCtr : Component
{
    private const int MapOrder = 1;

    private static readonly RankLook Legends = new(
        "paihangbang_panel", "paihangbang_item_bar", "quest__ranking__",
        _ => BaseSoundPlayer.Instance?.PlayButtonClick())
    {
        Failure = "Request quest_legends_info failed",
    };

    /// <summary>The top bar and the popups lie over the map for as long as these exist.</summary>
    private readonly List<UGUIOrder> _lifted = [];

    /// <summary>
    /// Looked up at each use and null when no such scene is found, hence the conditional calls.
    /// </summary>
    private static LobbySceneBase? Lobby => Scenes.FindComponent<LobbySceneBase>();

    public void Close()
    {
        // Comes before Release, so that the screen is gone when its art is let go.
        GameObject.DestroyNow();
        ThemeManager.GetInstance().questID = 0;
        LumexDebug.Log("Close questID =0");
        BaseSoundPlayer.Instance?.PlayButtonClick();
        QuestArt.Release();
    }

    public static void ShowBooster()
    {
        LumexDebug.Log("booster");
        QuestArt.Create("quest__prefabs__pop__x2faster")?.Add<ZevurOvodaBooster>();
    }

    public void ShowLegends() =>
        MessageSender.Instance.QuestLegendsInfo(
            RankPopup.Expect(QuestGameRankData.GetInstance(), Legends, GameObject.Parent!));

    protected override void OnCreate()
    {
        MessageSender.Instance.UserEvent("quest.open");
        CoverLobby();
        GameObject.Part("wood").Add<ZevurOvodaTitle>();
        GameObject.Part("quest_bg").Add<ZevurOvodaView>();
        Lobby?.ShowBackLobbyBtn(Close);
        var logo = GameObject.Part("quest_image");
        // Moves the logo with the screen's width: at a factor of 1.2, an X of -400 becomes -480.
        logo.Position = logo.Position with { X = logo.Position.X * DynamicAdaptation.GetScalePercentageX() };
        GameObject.Bind("legends", ShowLegends);
        GameObject.Bind("booster", ShowBooster);
        // The server keeps the ranking with bingo.
        GameObject.Part("legends").Active = UnlockLevelsInfo.GetInstance().IsUnlockBingo();
        // Without payments there is nothing to offer, so the button is hidden.
        GameObject.Part("booster").Active = ZevurOvodaData.Instance.quest_boosts_payments is not null;
        SideGameMusic.Play(QuestArt.GetSound("bgm"), GameObject);
    }

    protected override void OnDestroy()
    {
        MessageSender.Instance.UserEvent("quest.close");
        Lobby?.HideBackLobbyBtn();
        // The top bar or the parent may have been destroyed first, and its order with it; OrNull
        // skips those.
        _lifted.ForEach(order => order.OrNull()?.Destroy());
    }

    private void CoverLobby()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(MapOrder);
        Get<Canvas>()!.HidesBackdrop = true;
        // OfType drops whichever object is null. The count is taken after adding, so the top bar
        // gets order 2 and the parent 3; without a top bar the parent gets 2.
        foreach (var above in new[] { Scenes.Find("topbar_bar"), GameObject.Parent }.OfType<GameObject>())
        {
            _lifted.Add(above.Add<UGUIOrder>());
            _lifted[^1].SetOrder(MapOrder + _lifted.Count);
        }
    }
}
