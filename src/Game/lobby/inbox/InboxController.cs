/*
 * Shows the player's messages as rows and collects the coins of several at once. Open loads the
 * panel, or asks again if one is already there; OnCreate keeps it invisible until OnListResponse
 * builds the rows from the reply. The button, the empty hint and the lobby's count follow
 * inboxDataList, while inboxItem_map finds the row of a message, and RemoveItem takes a message
 * out of both. Replies can arrive after the panel has been destroyed, so the callbacks compare
 * this with null before they touch it.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKAss;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKNet;
using VELKRovav;

namespace VELKFunction.Lobby.Inbox;

/// <summary>The list of the server's messages, most of which bring coins.</summary>
public sealed class InboxController : LobbyPanel
{
    public const string Folder = "mailbox__prefabs__";

    /// <summary>A video and the invitation to connect an account, which are never collected with the rest.</summary>
    private static readonly int[] SingleMessages = [1, 2];

    private static InboxController? _instance;

    /// <summary>
    /// A row enters the map only when its prefab has loaded, so a message can be in inboxDataList
    /// without being here yet.
    /// </summary>
    private readonly Dictionary<InboxData, GameObject> inboxItem_map = [];
    /// <summary>
    /// The messages named in the running collect-all request, kept until the reply so that exactly
    /// their rows are removed.
    /// </summary>
    private readonly List<InboxData> allow_inboxData = [];
    private List<InboxData> inboxDataList = [];
    /// <summary>
    /// True while AddNext waits for its reply; it holds the empty hint back, as a new row may be
    /// about to come.
    /// </summary>
    private bool _isAsking;
    private GameObject bg = null!;
    private GameObject Content = null!;
    private Button Btn_close = null!;
    private Button collect_all_btn = null!;

    protected override GameObject Body => bg;

    private static Velk.addressable.ResourcesLoader? Art => ResourcesLoaderPool.Inbox;

    /// <summary>A routine that ends when the panel is there.</summary>
    public static IEnumerator Open()
    {
        LoadingImage.Open(removeMask: false, overTime: 20);
        PlatformHelper.GetPlatformHelper().SetUserEvent($"{UserData.user.Id}", EventParam.INBOX_CLICK);
        if (_instance.OrNull() is { } waiting)
        {
            // The server has been silent since the last press.
            waiting.ReloadInboxItem();
            yield break;
        }
        // OnDestroy sets the loader to null, so a new one is made after the panel has gone.
        ResourcesLoaderPool.Inbox ??= new Velk.addressable.ResourcesLoader(["mailbox"]);
        var panel = Art!.InstantiateGameObjectAsync(Folder + "inbox_bg", Scenes.Find("TopView"));
        yield return panel;
        if (panel.Result is { } created)
        {
            created.Add<InboxController>();
        }
        else
        {
            // No panel was made whose list response could close the loading image, so it is closed
            // here.
            LoadingImage.Close();
        }
    }

    /// <summary>Asks how many messages there are, for the lobby's button.</summary>
    public static void Count() => MessageSender.Instance.InBox(message =>
    {
        // A refused request leaves the lobby's last count standing instead of showing an empty
        // inbox.
        if (message.IsSucceed())
        {
            LobbyBottomBarController.Instance?.RefreshInboxTips([.. ReadMessages(message)]);
        }
    });

    /// <summary>Asks for the list again.</summary>
    public void ReloadInboxItem() => MessageSender.Instance.InBox(OnListResponse);

    /// <summary>Adds what has come in place of a row that goes, such as the day's next video.</summary>
    public void AddNext(GameObject gone)
    {
        _isAsking = true;
        // The finished message has already left the list, which may have turned the empty hint on;
        // with _isAsking set, this hides it again.
        SetCollectBtnState();
        MessageSender.Instance.InBox(message =>
        {
            if (this == null)
            {
                return;
            }
            _isAsking = false;
            // The reply lists the whole inbox, so only unknown ids are taken. With 5 and 9 known,
            // a reply of 5, 9 and 12 adds a row for 12 alone.
            InboxData[] added = [.. ReadMessages(message)
                .Where(data => inboxDataList.TrueForAll(known => known.message_id != data.message_id))];
            inboxDataList.AddRange(added);
            NewsTeller.ForgetLetters();
            SetCollectBtnState();
            LobbyBottomBarController.Instance?.RefreshInboxTips(inboxDataList);
            // If the old row stands at index 2, the new one goes to 3, right below it. If the old
            // row has been destroyed, the place is null and the new row goes last.
            Array.ForEach(added, data => CreateRow(data, gone.OrNull()?.SiblingIndex + 1));
        });
    }

    public void RemoveItem(InboxData message)
    {
        // Only the bookkeeping is done here; destroying the row is left to the caller, which may
        // want to animate it first.
        inboxDataList.Remove(message);
        inboxItem_map.Remove(message);
        SetCollectBtnState();
        LobbyBottomBarController.Instance?.RefreshInboxTips(inboxDataList);
    }

    public static bool IsAllowCollect(InboxData? message) =>
        message is { IsToRead: false } && !SingleMessages.Contains(message.message_id);

    public void SetCollectBtnState()
    {
        // Shown from two collectable messages on; a single one can be collected with its own
        // button.
        collect_all_btn.GameObject.Active = inboxDataList.Count(IsAllowCollect) > 1;
        if (GameObject.Find("empty") is { } hint)
        {
            hint.Active = inboxDataList.Count == 0 && !_isAsking;
        }
    }

    protected override void OnCreate()
    {
        _instance = this;
        Content = GameObject.Part("Content");
        Btn_close = GameObject.Part("Btn_close").Get<Button>()!;
        Btn_close.GameObject.Active = false;
        Btn_close.Clicked += Close;
        collect_all_btn = GameObject.Part("collect_all").Get<Button>()!;
        collect_all_btn.Clicked += SendCollectAll;
        bg = GameObject.Children[0];
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        bg.Active = false;
        // The panel is made transparent and its body inactive until the list arrives, when
        // OnListResponse and Show bring them back.
        Painter.FadeOutSelf(GameObject, 0);
        // However long the list takes, the lobby can be used meanwhile.
        Get<Image>()!.IsTouchable = false;
        ReloadInboxItem();
    }

    protected override void OnDestroy()
    {
        Art?.ReleaseAll();
        ResourcesLoaderPool.Inbox = null;
    }

    private void OnListResponse(ReceiveMessage message)
    {
        if (this == null)
        {
            return;
        }
        LoadingImage.Close();
        if (!message.IsSucceed())
        {
            LumexDebug.LogError("inbox list message error!");
            // Without a list there is nothing to show, so the still invisible panel goes. The same
            // happens to an open one when a reload is refused.
            GameObject.Destroy();
            return;
        }
        // SendCollectAll has disabled the button, and a failed collection leads here through a
        // reload, so it can be pressed again.
        collect_all_btn.IsInteractable = true;
        // A reload builds every row afresh, so the old ones must go first or the messages would
        // appear twice.
        Content.DestroyChildrenNow();
        Painter.FadeInSelf(GameObject, 1, 0);
        Get<Image>()!.IsTouchable = true;
        StartRoutine(Show());
        BaseSoundPlayer.Instance?.PlayDailogOpen();

        inboxDataList = [.. ReadMessages(message)];
        // The messages are now in front of the player, so pending news about coins in the inbox is
        // dropped.
        NewsTeller.ForgetLetters();
        SetCollectBtnState();
        LobbyBottomBarController.Instance?.RefreshInboxTips(inboxDataList);
        inboxItem_map.Clear();
        foreach (var data in inboxDataList)
        {
            CreateRow(data);
        }
    }

    /// <summary>Those that can be shown now; none from a refusal.</summary>
    private static IEnumerable<InboxData> ReadMessages(ReceiveMessage message) =>
        (JsonUtil.ParseList(JsonUtil.GetJsonData(message.Data, "messages"), (_, item) => new InboxData(item!)) ?? [])
            .Where(data => data.effective);

    /// <param name="place">Among the rows; the last one if none is given.</param>
    private void CreateRow(InboxData data, int? place = null)
    {
        // ReadMessages lets only effective messages through, and these have a view, so component
        // and resource_name are both set here.
        var loading = Art?.InstantiateGameObjectAsync(data.resource_name, Content);
        loading?.OnDone(() =>
        {
            if (loading.Result is { } row)
            {
                // Without a given place the row keeps the index it got when it was added to
                // Content.
                row.SiblingIndex = place ?? row.SiblingIndex;
                ((InboxItemController)row.Add(data.component!)).SetData(data, this);
                inboxItem_map[data] = row;
            }
        });
    }

    private IEnumerator Show()
    {
        bg.Active = true;
        // Show also runs on a reload, so an animation still running is brought to its end before
        // the next one starts.
        bg.KillTweens(complete: true);
        PopIn();
        yield return Wait.Seconds(.5f);
        // The close button appears only half a second after the opening has begun.
        Btn_close.GameObject.Active = true;
        Painter.FadeIn(Btn_close.GameObject, 1, .3f);
    }

    private void Close()
    {
        Btn_close.IsInteractable = false;
        BaseSoundPlayer.Instance?.PlayDailogClose();
        StartRoutine(PopOut());
    }

    private void SendCollectAll()
    {
        collect_all_btn.IsInteractable = false;
        BaseSoundPlayer.Instance?.PlayButtonClick();
        LoadingImage.Open(removeMask: false, overTime: 20);
        // The choice is fixed now, since inboxDataList may change before the reply comes.
        allow_inboxData.Clear();
        allow_inboxData.AddRange(inboxDataList.Where(IsAllowCollect));
        MessageSender.Instance.InBoxCollectAllCoins(
            new JsonArray([.. allow_inboxData.Select(data => (JsonNode)data.message_id)]), OnCollectAllResponse);
    }

    private void OnCollectAllResponse(ReceiveMessage message)
    {
        if (message.IsSucceed())
        {
            // Paid, whether or not the player still looks at the inbox.
            var prize = Prize.Give(JsonUtil.GetLong(message.Data, "coins"), this);
            // The reply gives the seconds left, not an end time: 600 sets the end to ten minutes
            // from now. Zero or a missing member leaves the present boost alone.
            int boost = JsonUtil.GetInt(message.Data, "xp_boost_left_seconds");
            if (boost > 0)
            {
                UserData.user.UpdateXpBoostEndTime(TimeUtils.GetCurrentTimeUnix() + boost);
            }
            if (this != null)
            {
                CreateCollectAllPanel(prize);
                DestroyCollectItem();
            }
        }
        else
        {
            LumexDebug.LogError("inbox collect coins message error!");
            if (this != null)
            {
                // The list is fetched again, as it may no longer match what the server holds; this
                // also enables the button.
                ReloadInboxItem();
            }
        }
        LoadingImage.Close();
    }

    private void DestroyCollectItem()
    {
        // The loop runs over allow_inboxData because RemoveItem changes inboxDataList and the map
        // while it goes on.
        foreach (var data in allow_inboxData)
        {
            if (inboxItem_map.TryGetValue(data, out var row))
            {
                row.OrNull()?.DestroyNow();
                RemoveItem(data);
            }
        }
        allow_inboxData.Clear();
        SetCollectBtnState();
    }

    private static void CreateCollectAllPanel(Prize prize)
    {
        var loading = Art?.InstantiateGameObjectAsync(Folder + "fab_claim_bonus", Scenes.Find("TopView"));
        loading?.OnDone(() =>
        {
            var panel = loading.Result?.Add<InboxCollectAllPanel>();
            panel?.SetRewardData(prize.Coins);
            // Tied to the prize only once the panel has loaded; if that fails, Screen is set to
            // null.
            prize.Screen = panel;
        });
    }
}
