/*
 * Plays bingo beside the machines and looks at the game from inside where a script line isn't
 * enough. Some tests compare the corners of the side bar's entry with symbols and jackpots, others
 * open the board in the middle of a spin, a season's end or a lost reply. The last one presses
 * buttons at random. Most end by asking for no complaints, and those that touch coins run the
 * coins command after the game has come to rest.
 */
using System.Numerics;
using Rovav.Engine;
using VELKModel;
using VELKPS.bingogame;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What the scripts of bingo can't say: loops, chance and expected errors.</summary>
public sealed class BingoTests() : PlayTest("--side-games", "bingo")
{
    private const string Entry = "Siderbar/ps_parent/bingo";

    /// <summary>What the pictures of an entry and of a symbol leave free at their edges.</summary>
    private const float Margins = 10;

    /// <summary>The more often a button stands here, the more often it is pressed.</summary>
    private static readonly string[] Buttons =
    [
        .. Enumerable.Repeat("Right/Spin", 12), .. Enumerable.Repeat("Button_Spin", 4), Entry, Entry, "PlayBt",
        "binggopanel/CloseBt",
        "AutoSPin", "collectbt", "BoardPanel", "levels/Icon", "bingoBt", "bingoBt", "shop_btn", "rank_btn",
        "close_btn", "close_btn",
        "bj/CloseBt", "BackGameBt",
    ];

    [Fact]
    public void The_side_bar_stays_away_when_a_feature_begins_before_its_first_showing()
    {
        Run("set level 12", "enter VederErud", "run 2");
        var bar = PlaySystemThemeSiderBar.Current!;
        // The bar must be in full sight at first, or its absence at the end would prove nothing.
        Assert.Equal(1, bar.GameObject.Scale.X, .01f);

        bar.Show(.5f);
        // Hide comes while the showing is still to be done. After 2 seconds the bar must be gone,
        // so the earlier Show may not win.
        bar.Hide();
        Run("run 2");

        Assert.Equal(0, bar.GameObject.Scale.X);
    }

    [Fact]
    public void The_entry_covers_no_symbol_of_any_portrait_machine()
    {
        Run("set level 100", "set coins 9000000000", "wait lobby");
        foreach (string machine in PlayedMachines.Names.Where(name =>
            ThemeManager.GetInstance().GetThemeByName(name)?.IsVertical() == true))
        {
            Run("enter " + machine, "run 2");
            var (low, high) = GetCorners(PlaySystemThemeSiderBar.Current!.GameObject.Part("one"));
            // The shared area runs from the larger low corner to the smaller high corner, and a
            // negative side means that the two don't meet. An entry from 0 to 100 and a symbol
            // from 95 to 200 share 5, which is within the margins.
            var covered = OpenMachine.Reels!.GetItemImageList(0).Select(symbol => symbol.Image.GameObject)
                .Where(IsInSight).Select(GetCorners)
                .Select(symbol => Vector2.Min(high, symbol.High) - Vector2.Max(low, symbol.Low));
            Assert.DoesNotContain(covered, shared => shared.X > Margins && shared.Y > Margins);
            Run("leave");
        }
    }

    [Fact]
    public void The_entry_covers_no_jackpot_that_stands_above_the_reels_of_a_long_window()
    {
        Screen.Resize(1600, 720);
        Run("set level 13", "enter VovaFravo", "run 2");

        var (low, high) = GetCorners(PlaySystemThemeSiderBar.Current!.GameObject.Part("one"));
        var plate = GetCorners(JackPotUIController.instance!.GameObject.Part("minor_bg"));
        // Two rectangles overlap only if they do so on both axes. Edges that merely touch are
        // allowed.
        Assert.False(low.X < plate.High.X && high.X > plate.Low.X && low.Y < plate.High.Y && high.Y > plate.Low.Y);
    }

    [Fact]
    public void The_entry_comes_with_the_level_that_opens_bingo()
    {
        Run("set level 4", "set coins 900000000", "enter VederErud", "click Button_Max", "rest");
        // The entry has to be missing before each spin below level 5, so one that came too early
        // would fail here.
        while (UserData.user.Level < 5)
        {
            Run($"gone {Entry} 0", "set outcome none", "click Button_Spin", "rest");
        }

        Run($"wait {Entry} 10", "run 1", $"expect {Entry}/count_di/count 10", $"click {Entry}", "wait binggopanel 1");
        Assert.Empty(Complaints);
    }

    [Fact]
    public void The_reels_wait_behind_the_board_and_go_on_afterwards()
    {
        // The board is opened .3 seconds after the spin began, while its win is still to come.
        Run("set level 12", "enter VederErud", "run 1", "set outcome win", "click Button_Spin", "run .3",
            $"click {Entry}");
        Run("wait binggopanel 1", "set draw chestcoins", "click Right/Spin", "wait OpenBoxPanel 5",
            "gone OpenBoxPanel 8");
        // The reels must not have finished behind the board, although the bingo draw and its chest
        // took several seconds.
        Assert.NotEqual(SpinState.STATUS_IDLE, OpenMachine.Reels!.Status);

        Run("click binggopanel/CloseBt", "rest 20", "coins", "set outcome none", "click Button_Spin",
            "rest 20", "coins");
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_season_that_ends_on_the_open_board_costs_no_ball_and_brings_the_new_card()
    {
        Run("set level 12", "set bingolevel 3", "wait lobby", "run 2", "click Btn_bingo", "wait binggopanel 1",
            "set days 15");
        // The season has ended while the old card is on show. The first press only brings the new
        // card with all 10 balls, and the second is the first to cost one.
        Run("click Right/Spin", "run 1", "expect boardText \"BINGO CARD   1/1\"", "expect BallLeft \"BALL LEFT: 10\"");
        Run("click Right/Spin", "run 1", "expect BallLeft \"BALL LEFT: 9\"");
    }

    [Fact]
    public void A_reply_that_is_late_for_a_closed_board_is_not_shown_on_the_next_one()
    {
        Run("set level 12", "wait lobby", "run 2", "click Btn_bingo", "wait binggopanel 1", "set draw second");
        // Just one reply is lost, that of the next draw. The board is closed and opened again
        // before the answer can arrive.
        Session.LocalServer.LoseReplies(1);
        Run("click Right/Spin", "run .5", "click binggopanel/CloseBt", "run .5", "click Btn_bingo",
            "wait binggopanel 20", "run 10");
        // Both draws cost a ball, the one with the lost reply and the miss, so 8 of 10 are left.
        // The stars and the two signs below come from the first draw alone.
        Run("expect my_rank_text \"MY STARS:2\"", "set draw miss", "click Right/Spin", "run 2.3",
            "expect BallLeft \"BALL LEFT: 8\"");
        Assert.Equal(2, ObjectFinder.All("content/sign").Count());
        Assert.Empty(Complaints);
    }

    [Fact]
    public void Whatever_is_pressed_and_whichever_reply_is_lost_all_agree_in_the_end()
    {
        string[] draws = ["second", "power", "powerchest", "hit", "chestcoins"];
        // The fixed seed gives the same row of random numbers in every run, so a failure can be
        // repeated.
        var random = new Random(2);
        Run("set level 12", "set coins 900000000", "set balls 1000", "enter VederErud");
        for (int step = 0; step < 8000; step++)
        {
            // A button that can't be reached now gives null, and the step only lets time pass.
            // That is how the list can hold buttons of panels that are mostly closed.
            if (Machine.Reach(Buttons[random.Next(Buttons.Length)]) is { } pixel)
            {
                Session.LocalServer.SetSideGame("draw", draws[random.Next(draws.Length)]);
                Session.LocalServer.SetNextOutcome(random.Next(3) == 0 ? "win" : "none");
                // About one press in 40 loses a reply. The 0 in the other cases also takes back a
                // loss that was set before and not used.
                Session.LocalServer.LoseReplies(random.Next(40) == 0 ? 1 : 0);
                // About one press in 30 is held for 2.2 seconds, long enough for what a button
                // does when it is held.
                Session.Press(pixel, random.Next(30) == 0 ? 2.2 : .05);
            }
            Session.Run(random.NextDouble() * .5);
        }

        var bingo = BingoGameManager.Instance!;
        // Replies must get through again before anything is compared. The minute lets open
        // requests finish, then the board is closed so that the machine can come to rest.
        Session.LocalServer.LoseReplies(0);
        Session.Run(60);
        bingo.DestoryUIManager();
        Run("rest 120", "coins");
        // The lower bound shows that the presses really completed cards; without progress the
        // other checks would mean little.
        Assert.InRange(bingo.bingoData!.bingo_level, 3, 1000);
        Assert.Empty(Complaints);
    }

    /// <summary>
    /// The pivot is the share of the size that lies below and left of the origin. With a size of
    /// 100 and a pivot of .5 the corners are at -50 and 50 before they are turned into world
    /// positions.
    /// </summary>
    private static (Vector2 Low, Vector2 High) GetCorners(GameObject target) =>
        (target.ToWorld(-target.Size * target.Pivot), target.ToWorld(target.Size * (Vector2.One - target.Pivot)));

    /// <summary>Reels that grow in a feature are cut off until then.</summary>
    private static bool IsInSight(GameObject symbol)
    {
        // Every mask above the symbol has to contain its position, so one that cuts it off is
        // enough to leave it out. Only that point is tested, not the corners.
        for (var part = symbol.Parent; part is not null; part = part.Parent)
        {
            if (part.Get<RectMask>() is not null && !part.Contains(symbol.WorldPosition))
            {
                return false;
            }
        }
        return true;
    }
}
