/*
 * Tests popups from opening to closing, the queues that order them, and the way won coins reach
 * the counter in the top bar. The constructor builds a TopView and a package with templates for
 * the layer, the notice and the error popup; popups open from those templates below the TopView.
 * The coin tests work with two values that may differ for a while: the coins in UserData.user and
 * the coins that a UserCoinsLabel shows. Both the user and the package are static state, so the
 * constructor sets them up and Dispose puts them back.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKCom;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKPopup;
using VELKPopup.checkcoins;
using VELKPopup.Notice;
using VELKPopup.SpinError;
using VELKRovav;

namespace Rovav.Game.Tests.Infra;

public class PopupTests : GameTest
{
    private readonly GameObject _topView;

    public PopupTests()
    {
        // The notice template carries its component by type name only, so the types must be known
        // before a template is turned into objects.
        ComponentTypes.Register(typeof(BasePop).Assembly);
        var root = new GameObject("RootCanvas").Stretch();
        root.Add<Canvas>();
        _topView = new GameObject("TopView", root).Stretch();

        // Each source object is destroyed as soon as it is captured, so the tests start with just
        // the root and the TopView in the scene.
        var layer = new GameObject("layer").Stretch();
        layer.Add<Canvas>();
        layer.Add<Image>();
        layer.Add<TouchLayer>();
        var notice = new GameObject("notice");
        AddPart<Text>(notice, "title");
        AddPart<Text>(notice, "label");
        var ok = AddPart<Button>(notice, "ok_btn");
        ok.GameObject.Add<Image>();
        ok.LeadsBack = true;
        notice.Add<NamedComponent>().TypeName = typeof(SystemNotice).FullName!;
        var error = new GameObject("error");
        AddPart<Text>(error, "writting_text");
        AddPart<Button>(error, "retry_btn");
        Assets.Add(new MemoryPackage("popups")
            .Add("prefabs/base/fab_system_pop", Capture(layer))
            .Add("prefabs/notice/fab_notice", Capture(notice))
            .Add("prefabs/spin_error/fab_spin_error_pop", Capture(error)));
        UserData.user = new VELKMod.MirrelUser();
    }

    public override void Dispose()
    {
        Assets.Release("popups");
        UserData.user = new VELKMod.MirrelUser();
        // Reports for the server, which isn't there.
        RemoveErrors("No TCP connection");
        base.Dispose();
    }

    [Fact]
    public void Popups_share_one_layer_that_goes_with_them()
    {
        var first = SystemNotice.OpenDisplay()!;
        // The second popup joins the layer of the first and raises its order to 3600.
        var second = BasePop.OpenAndDisplay<SystemNotice>("prefabs/notice/fab_notice", canvasOrder: 3600)!;
        var layer = Assert.Single(_topView.Children);
        Assert.Equal(3600, layer.Get<Canvas>()!.SortingOrder);
        RunSeconds(1);
        Assert.Equal(new Vector2(1.2f), first.GameObject.Scale);

        first.Close();
        // Opened while the first is still closing. The second goes with the first, although nobody
        // closed it, but the newcomer must survive in the only layer left.
        var third = SystemNotice.OpenDisplay()!;
        RunSeconds(.3f);
        Assert.True(second.IsDestroyed);
        Assert.Same(third.GameObject.Parent, Assert.Single(_topView.Children));
    }

    [Fact]
    public void Fifty_popups_leave_nothing_behind()
    {
        int objects = Count();
        for (int index = 0; index < 50; index++)
        {
            SystemNotice.OpenDisplay()!.SetData("title", "text");
            Run(3);
            // The button is looked up in all scenes, so the popup of the round before must be gone
            // by then, or the click could hit the wrong one.
            Scenes.FindComponent<Button>()!.Click();
            RunSeconds(.3f);
        }
        Assert.Equal(objects, Count());

        // Counts each root and everything below it, so a forgotten layer would show just as a
        // forgotten popup would.
        static int Count() => Scenes.AllRoots.Sum(root => 1 + root.Descendants().Count());
    }

    [Fact]
    public void A_notice_needs_a_title_and_a_text()
    {
        var notice = SystemNotice.OpenDisplay()!;
        notice.SetData("Hello", "one\ntwo");
        // Single line breaks are doubled in the shown text.
        Assert.Equal("one\n\ntwo", TransformHelper.GetComponentWithName<Text>(notice.GameObject, "label")!.Value);
        // An empty text closes the notice instead of showing it half filled.
        notice.SetData("Hello", "");
        RunSeconds(.3f);
        Assert.Empty(_topView.Children);
    }

    [Fact]
    public void Escape_closes_a_dialog()
    {
        SystemNotice.OpenDisplay()!.SetData("title", "text");
        Assert.True(BasePop.IsOpen);
        RunSeconds(.5f);
        Keyboard.Press(Key.Escape);
        // The dialog counts as closed from the key press on, though its objects take a moment
        // longer to go. A second press in that time must change nothing.
        Assert.False(BasePop.IsOpen);
        Keyboard.Press(Key.Escape);
        RunSeconds(.3f);
        Assert.Empty(_topView.Children);
    }

    [Fact]
    public void A_missing_template_opens_nothing()
    {
        Assert.Null(BasePop.OpenAndDisplay<SystemNotice>("prefabs/nothing"));
        ExpectError("There is no template prefabs/nothing");
        _topView.Destroy();
        // Destroy takes effect with the next frame. After that there is no place for a popup, and
        // opening gives null.
        Run();
        Assert.Null(SystemNotice.OpenDisplay());
    }

    [Fact]
    public void Queued_popups_take_turns_by_name()
    {
        var manager = new GameObject().Add<ActivityManager>();
        var shown = new List<string>();
        foreach (string name in (string[])["A1", "B1", "A2", "A3"])
        {
            // Only the first letter is the activity's name, so A1, A2 and A3 share one.
            manager.QueuePush(new Activity(name[..1], _ => shown.Add(name)));
        }
        Assert.Equal(["A1"], shown);
        for (int index = 0; index < 4; index++)
        {
            Run();
            manager.OnActivityClosed();
        }
        // A1 is shown at once. B1 waits, then A2 and later A3 are put right behind the shown A1
        // because they share its name, which leaves A3, A2, B1. The fourth close finds the queue
        // empty, so C below is shown without waiting.
        Assert.Equal(["A1", "A3", "A2", "B1"], shown);
        manager.QueuePush(new Activity("C", _ => shown.Add("C")));
        Assert.Equal("C", shown[^1]);
    }

    [Fact]
    public void A_popup_that_fails_to_open_lets_the_next_come()
    {
        var manager = new GameObject().Add<ActivityManager>();
        bool isNextShown = false;
        // Nobody reports this activity as closed. The queue itself has to catch the failure, log
        // it and go on, or every later popup would wait for good.
        manager.QueuePush(new Activity("broken", _ => throw new InvalidOperationException("broken")));
        manager.QueuePush(new Activity("next", _ => isNextShown = true));
        Assert.True(isNextShown);
        ExpectError("broken");
    }

    [Fact]
    public void Layered_popups_get_levels()
    {
        var controller = new GameObject().Add<PopupController>();
        // The array creates each popup once; a lazy sequence would create new ones each time it is
        // read.
        var popups = Enumerable.Range(0, 2).Select(_ => Create()).ToArray();
        Assert.Equal([3000, 3020], popups.Select(popup => popup.order));
        controller.Close(popups[0]);
        // Closing the lowest popup doesn't free its level: the next one gets level 2 and 3000 + 2
        // * 20 = 3040, above the one still open.
        Assert.Equal((2, 3040), (Create() is var third ? third._Level : 0, third.order));

        BasePopup Create() =>
            (BasePopup)controller.CreatePopup(new GameObject(), PopupType.SYMTEM_SHOP, typeof(BasePopup));
    }

    [Fact]
    public void Coins_fly_and_the_counter_follows()
    {
        // The coins are added before the label exists, so it starts at 500.
        UserData.user.AddCoins(500);
        var bar = new GameObject("bar", _topView);
        new GameObject("coin", bar);
        var label = AddPart<Text>(bar, "chips_text").GameObject.Add<UserCoinsLabel>();
        ProductCoins.FlyCoins(1, 20, 1, 1000, true);
        RunSeconds(1.4f);
        Assert.Equal("500", label.Get<Text>()!.Value);
        RunSeconds(.6f);
        Assert.Equal(4000, bar.Get<Canvas>()!.SortingOrder);
        // The counter is under way from 500 to 1,500. The range allows 30 to 70 percent of the
        // way, as the exact value depends on the frames.
        Assert.InRange(label.GetLabelCoins(), 800, 1200);
        RunSeconds(1.2f);
        Assert.Equal("1,500", label.Get<Text>()!.Value);
        // While coins fly, the bar has a Canvas of its own to lie above the popups. Both it and
        // the flying object have to be gone afterwards.
        Assert.Null(bar.Get<Canvas>());
        Assert.Null(Scenes.Find(nameof(ProductCoins)));
        ProductCoins.FlyCoins(3, 20, 1, 1000);
        ExpectError("FlyCoins Invalid Positions");
    }

    [Fact]
    public void A_prize_is_owned_at_once_and_shown_once()
    {
        UserData.user.AddCoins(500);
        var label = AddPart<Text>(_topView, "chips_text").GameObject.Add<UserCoinsLabel>();
        var (wheel, popup) = (new GameObject("wheel", _topView), new GameObject("popup", _topView));
        var prize = Prize.Give(1000, wheel);
        Run();
        // The user already owns 1500 while the label shows 500. The check must take this for a
        // prize on its way and not mend it.
        CheckCoinsPop.CheckFrontCoins();
        Assert.Equal((1500, 500), (UserData.user.Coins, label.UserCoins));

        // On the way to another scene the top bar goes, and the popup comes in the new one.
        label.GameObject.DestroyNow();
        label = AddPart<Text>(_topView, "chips_text").GameObject.Add<UserCoinsLabel>();
        // The prize gets its new screen before the old one is destroyed; with no living screen it
        // would land at once.
        prize.Screen = popup;
        wheel.DestroyNow();
        Run();
        Assert.Equal("500", label.Get<Text>()!.Value);

        Prize.Fly(popup, popup);
        // A repeated call must not pay again: the label ends at 1,500, not 2,500. The popup may
        // even go while the coins are still in the air.
        Prize.Fly(popup, popup);
        popup.DestroyNow();
        RunSeconds(4);
        Assert.Equal((1500, "1,500"), (label.UserCoins, label.Get<Text>()!.Value));
    }

    [Fact]
    public void A_prize_that_no_screen_shows_lands()
    {
        var label = AddPart<Text>(_topView, "chips_text").GameObject.Add<UserCoinsLabel>();
        var screen = new GameObject("screen", _topView);
        Prize.Give(20);
        Prize.Give(300, screen);
        Run();
        // The 20 belong to no screen and land with the next frame, while the 300 wait until their
        // screen is destroyed.
        Assert.Equal(20, label.UserCoins);
        screen.DestroyNow();
        Run();
        Assert.Equal(320, label.UserCoins);

        label.GameObject.DestroyNow();
        // There is no label at this moment, so the prize has to be counted when the next one
        // appears: 320 + 4000 = 4320.
        Prize.Give(4000);
        label = AddPart<Text>(_topView, "chips_text").GameObject.Add<UserCoinsLabel>();
        Run();
        Assert.Equal(4320, label.UserCoins);
    }

    [Fact]
    public void A_difference_of_coins_is_mended()
    {
        UserData.user.AddCoins(900);
        var label = AddPart<Text>(_topView, "chips_text").GameObject.Add<UserCoinsLabel>();
        // These coins come without a prize, so the label stays at 900 and the front check has a
        // true difference to mend.
        UserData.user.AddCoins(100);
        CheckCoinsPop.CheckFrontCoins();
        Assert.Equal((1000, "1,000"), (label.UserCoins, label.Get<Text>()!.Value));
        Assert.Empty(UserData.user.CoinsRecords);
        // The backend's number wins over the user's own. For an ordinary user the difference is
        // only logged, with no popup.
        CheckCoinsPop.CheckBackendCoins("test", 5000);
        Assert.Equal(5000, UserData.user.Coins);
        ExpectError("labal_coins\":900");
        ExpectError("backend_coins_error");
        Assert.False(SpinErrorPop.IsOpen);

        // Marked as a test user, the same kind of difference also opens the error popup, which
        // names 5200 - 5000 = 200.
        UserData.user.UpdateData(JsonNode.Parse("""{"personal_info":{"is_test":1,"coins":5000}}"""));
        CheckCoinsPop.CheckBackendCoins("test", 5200);
        Assert.True(SpinErrorPop.IsOpen);
        Assert.EndsWith("Backend - Front: 200",
            TransformHelper.GetComponentWithName<Text>(_topView, "writting_text")!.Value);
        ExpectError("backend_coins_error");
        ExpectError("Backend Error Coins");
    }

    [Fact]
    public void A_panel_reveals_its_parts_in_turn()
    {
        var panel = new GameObject("panel", _topView);
        var (title, win, collect) = (AddPart<Text>(panel, "title"), AddPart<Text>(panel, "win"),
            AddPart<Text>(panel, "collect"));
        var effect = panel.Add<PopupEffect>();
        effect.SetCoins(500, "win", 1, false);
        // The panel's parts come at their own times: win at 1 second, collect at 2. The checks
        // after 1.2 and 2.4 seconds fall between these steps.
        effect.CustomObj(new Dictionary<string, float> { ["collect"] = 2 });
        int ends = 0;
        effect.Popup(() => ends++);
        Run(2);
        Assert.True(title.GameObject.Scale.X > 0);
        Assert.Equal(0, win.RenderAlpha);
        RunSeconds(1.2f);
        Assert.Equal(("500", 0, 0), (win.Value, ends, collect.RenderAlpha));
        RunSeconds(1.2f);
        // The callback has come once by now, and collect is given another second to reach its full
        // size and alpha.
        Assert.Equal(1, ends);
        RunSeconds(1);
        Assert.Equal((1, Vector2.One), (collect.RenderAlpha, collect.GameObject.Scale));
    }

    private static T AddPart<T>(GameObject parent, string name)
        where T : Component, new() => new GameObject(name, parent).Add<T>();

    private static Template Capture(GameObject source)
    {
        // As from a package: named components become those of the game.
        var template = Template.Read(source.Name, JsonSerializer.SerializeToElement(Template.Capture(source).Write()));
        source.DestroyNow();
        return template;
    }
}
