/*
 * Plays a family's respin series from the spin click, or from a last free spin, to the collected
 * coins. The constructor supplies bare templates that hold just the named texts, images and
 * buttons. Tests set the session first and then call Open, which builds the scene; after that a
 * prepared reply is handed to the controller and frames pass until a condition holds. Element
 * makes the reply for one spin and Series joins three of them with the jackpots, so that the
 * expected sums come from the same constants as the replies.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKModel;
using VELKRovav;
using VELKRovav.testdragon;

namespace Rovav.Game.Tests.Families;

/// <summary>The family without a machine, played through a test machine with prepared replies.</summary>
public class VodizeRuzaTests : BareScreenTest
{
    private const string Family = "rovav__basevodizeruza__prefab__";
    private const string Own = "rovav__testdragon__prefabs__";
    /// <summary>
    /// The amounts differ in size so that a part counted twice or left out shows in the sum.
    /// </summary>
    private const long Start = 1_000_000, Bet = 10_000, LineWin = 5_000, Mini = 100_000, Major = 2_000_000,
        Grand = 50_000_000;

    /// <summary>Labels would round the first two. The jackpots land in another order than the list has.</summary>
    private static readonly string[] Rewards = ["1234567", "999", "major", "10000", "mini", "20000", "30000"];

    /// <summary>
    /// Jackpot names don't parse and count as zero, which leaves 1,234,567 + 999 + 10,000 + 20,000
    /// + 30,000 = 1,295,566.
    /// </summary>
    private static readonly long OnSymbols = Rewards.Sum(reward => long.TryParse(reward, out long coins) ? coins : 0);

    public VodizeRuzaTests()
        : base("TestDragon")
    {
        Loader.Animations.UnionWith(["dragon_bonus_frame", "dragon_bonus_fire", "dragon_win_ring", "disturbance"]);
        // These get a template without parts, as it is enough that they can be created.
        foreach (string effect in (string[])["reset_spin_count_effect_fab", "switch_respin_effect_fab", "zhongxin"])
        {
            Add(Family + effect);
        }
        Add(Family + "switch_respin_fab", "scale_group", "ringfire", "hold_spin_feature_icon");
        Add(Own + "win_bar", "win", "win_animation_1", "win_animation_2");
        Add(Own + "feature_win", "bg", "label_win", "collect");
        Add("rovav/testdragon/prefabs/jackpot", "bg", "win_coins", "collect");
        Add("jackpots", "grand_true", "major_true", "major_false", "ring_fire_disturbance", "ring_fire_text");
        UserData.user.SetCoins(Start);
    }

    private static ThemeSession Session => ThemeSession.Instance;

    private static TestDragonController Controller => (TestDragonController)ThemeController.Instance!;

    /// <summary>
    /// With six symbols just the line and scatter wins are shown, 1000 + 500, and the remaining
    /// 3500 is held. Five symbols hold nothing back. A total of zero must stay zero on both sides
    /// and not turn into a held amount of -1500.
    /// </summary>
    [Theory]
    [InlineData(5, 5000, 5000, 0)]
    [InlineData(6, 5000, 1500, 3500)]
    [InlineData(6, 0, 0, 0)]
    public void Six_bonus_symbols_hold_back_all_but_lines_and_scatters(int bonuses, long total, long shown, long held)
    {
        var element = Element(bonuses, left: 0, total);
        (element["hitline_win"], element["scatter_wins"]) = (1000, 500);

        var series = new VodizeRuzaSpinResultList(new JsonObject { ["spin_list"] = new JsonArray(element) });

        var result = (VodizeRuzaSpinResult)series.resultList[0];
        Assert.Equal((shown, held), (result.TotalWins, result.OtherWin));
    }

    /// <summary>
    /// The first panel counts the symbols with the mini and major jackpots, 3,395,566; the grand
    /// has its own panel. With the line win the series comes to 53,400,566.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_series_counts_each_value_and_each_jackpot_once(bool isLastFreeSpin)
    {
        // A free spin starts by itself once the scene is open, so the session must have it before
        // Open, and the button isn't clicked in that case.
        if (isLastFreeSpin)
        {
            Session._FreeSpinInfo.AddFreeSpin(1, 1, 1, 0, Bet, null, 0);
        }
        Open();
        if (!isLastFreeSpin)
        {
            UILogicController.Instance!.SpinOnClick();
        }
        // The answer is given once the reels turn, as a reply to a spin that is under way.
        RunUntil(() => RotationController.Instance!.Status == SpinState.STATUS_SPINING);
        Controller.Answer(SpinReply.Message(Series()));

        RunUntil(() => Session.ReSpinLeft == 1 && RotationController.Instance!.Status == SpinState.STATUS_IDLE);
        // The seventh symbol has landed. The counter on the screen reads 3 although the session
        // has one respin left.
        Assert.Equal((7, 3), (VodizeRuzaUI.Instance!.positions.Count, VodizeRuzaUI.Instance.Counter.ReSpinLeft));
        Assert.Equal(OnSymbols + Mini + Major, Collect("label_win"));
        Assert.IsType<ClassicRotationController>(RotationController.Instance);
        Assert.Equal(Grand, Collect("win_coins"));
        RunUntil(() => Scenes.FindComponent<VodizeRuzaRespinSettlementPlayer>() is null);

        long all = LineWin + OnSymbols + Mini + Major + Grand;
        Assert.Equal(all, SpinTotalWinLabel.Instance!.TotalWins);
        // After the last free spin the coins stay as they were and the whole win is handed to
        // Collected. A paid spin takes the bet and adds the win at once, with nothing collected.
        Assert.Equal(isLastFreeSpin ? (Start, all) : (Start - Bet + all, (long?)null),
            (UserData.user.Coins, Controller.Collected));
    }

    /// <summary>
    /// The higher bet opens the major jackpot but not the grand. The fire is then followed by its
    /// distance from the bar: left of it, at its middle, right of it, and at last switched off.
    /// </summary>
    [Fact]
    public void A_bet_that_opens_a_jackpot_sends_the_fire_to_the_middle_and_on_to_the_right()
    {
        Session.TotalBetsList = [Bet, 100_000];
        Loader.Documents["rovav__basevodizeruza__sprite__unlock_jackpot"] = true;
        Open();
        var (bar, fire) = (JackPotUIController.instance!.GameObject, Root.Part("ring_fire_disturbance"));
        // Rounded to whole units, so that the rest in the middle can be compared with exactly
        // zero.
        float Offset() => MathF.Round(fire.WorldPosition.X - bar.WorldPosition.X);

        BottomBarUIController.Instance!.TotalBet_PlusOnClick();
        RunSeconds(.3f);
        Assert.Equal((true, false), (Root.Part("major_true").Active, Root.Part("grand_true").Active));
        Assert.True(Offset() < 0);
        RunSeconds(2);
        Assert.Equal(0, Offset());
        RunSeconds(.9f);
        Assert.True(Offset() > 0);
        RunSeconds(1);
        Assert.False(fire.Get<Image>()!.Enabled);
    }

    /// <summary>
    /// The bets lie on both sides of the limits: 15 still has sound 2 and 16 has 3, 20 has 3 and 21
    /// has 4. Half a bet shares sound 5 with the wins above fifty.
    /// </summary>
    [Fact]
    public void The_screen_counts_with_a_sound_for_each_range_of_whole_bets()
    {
        Open();
        double[] bets = [.5, 1, 4.9, 5, 10, 15, 16, 20, 21, 50, 51];

        var sounds = bets.Select(share => VodizeRuzaUI.Instance!.GetVodizeRuzaSound((long)(share * Bet)));

        Assert.Equal(((int[])[5, 0, 0, 1, 2, 2, 3, 3, 4, 4, 5]).Select(number => "onebyone_" + number), sounds);
    }

    /// <summary>Bonus symbols fill the cells by columns.</summary>
    private static JsonObject Element(int bonuses, int left, long total = 0) => new()
    {
        ["item_list"] = new JsonArray([.. Enumerable.Range(0, 15)
            .Select(cell => (JsonNode)(cell < bonuses ? 2 : 4)).Chunk(3)
            .Select(column => new JsonArray(column))]),
        ["bonus_features"] = new JsonArray([.. Rewards.Take(bonuses).Select((reward, cell) =>
            new JsonArray(cell / 3, cell % 3, char.IsDigit(reward[0]) ? "TOTAL_BET" : "JACKPOT", reward))]),
        ["bonus_count"] = bonuses,
        ["respin_left"] = left,
        ["total_wins"] = total,
    };

    private static JsonObject Series()
    {
        // The line win equals the total, so nothing of the trigger is held back. The last spin's
        // total has the symbols' coins without the jackpots, which come in their own list, mini
        // before major.
        var trigger = Element(6, left: 2, LineWin);
        trigger["hitline_win"] = LineWin;
        return new()
        {
            ["spin_list"] = new JsonArray(trigger, Element(7, left: 1), Element(7, left: 0, OnSymbols)),
            ["respin_count"] = 2,
            ["jackpot_list"] = new JsonArray(
                [.. (((string Tier, long Coins)[])[("mini", Mini), ("major", Major), ("grand", Grand)])
                .Select(win => new JsonObject { ["jackpot_type"] = win.Tier, ["jackpot_coins"] = win.Coins })]),
        };
    }

    /// <summary>
    /// Session, bets and templates must be ready before this, since the scene starts up within
    /// these five frames.
    /// </summary>
    private static void Open()
    {
        new GameObject("ThemeSceneManager").Add<ThemeSceneManager>();
        Run(5);
    }

    /// <summary>
    /// Gives up after 3600 frames, a minute of game time. The condition is asked once more at the
    /// end, because the loop also leaves when time is up.
    /// </summary>
    private static void RunUntil(Func<bool> isThere)
    {
        for (int frame = 0; frame < 3600 && !isThere(); frame++)
        {
            Run();
        }
        Assert.True(isThere());
    }

    /// <summary>Waits for the panel with this label and closes it.</summary>
    /// <returns>What it has counted up to.</returns>
    private long Collect(string label)
    {
        RunUntil(() => Root.Find(label) is not null);
        // Leaves the label time to finish counting; read earlier, it would give a number on the
        // way.
        RunSeconds(8);
        long coins = long.Parse(Root.Part(label).Get<Text>()!.Value.Replace(",", ""), null);
        Root.Part("collect").Get<Button>()!.Click();
        return coins;
    }

    /// <summary>A template with texts, a button or images by these names; all lie in its "bg" if it has one.</summary>
    private void Add(string key, params string[] parts)
    {
        var root = new GameObject("bare") { Size = new Vector2(100) };
        foreach (string name in parts)
        {
            // "bg" has to be named first: it goes into the root as nothing is found yet, and the
            // parts after it then go into it.
            var part = new GameObject(name, root.Find("bg") ?? root);
            part.Add(name is "win" or "label_win" or "win_coins" ? typeof(Text) : typeof(Image));
        }
        // The button joins the image that "collect" got in the loop, and templates without that
        // part are left alone.
        root.Find("collect")?.Add<Button>();
        Loader.Templates[key] = CaptureAndRemove(root);
    }
}
