/*
 * Checks the card collection in three ways: the star search on made-up cards, the shelf, exchange
 * and machine through steps handed to Run, and the counts in CollectionData.Instance. The tests of
 * the shelf put their "set" steps before OpenShelf, and change the server afterwards where they
 * want a refusal. Copies builds the cards for the search, and PressAny supplies the random presses
 * of the longest test. The model is shared by the whole game, so several tests compare its counts
 * before and after a step.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKCollection;
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What the scripts of the collection can't say: loops, refusals and the model's sums.</summary>
public sealed class CollectionTests() : PlayTest("--side-games", "collection")
{
    /// <summary>
    /// Spread into a longer list of steps. What the client should know from the start has to stand
    /// before it, and what it should find out only by a refusal after it.
    /// </summary>
    private static readonly string[] OpenShelf =
        ["wait lobby", "run 2", "click Btn_Card", "wait album_container 1", "run 1"];

    /// <summary>
    /// An entry such as "1x2 3x1" means two spare one-star cards and one of three stars. The picks
    /// show that no more is taken than needed: of three cards with three stars, two are enough for
    /// 10. A search without a result gives null, which becomes the empty text of the last case.
    /// </summary>
    [Theory]
    [InlineData(10, "1x2 3x1", "1 3")]
    [InlineData(10, "3x3", "3 3")]
    [InlineData(30, "5x2 4x1", "5 4")]
    [InlineData(10, "6x1", "")]
    public void The_search_takes_the_first_set_with_the_smallest_sum(int level, string spares, string picked) =>
        Assert.Equal(
            picked, string.Join(
                ' ', StarSearch.FindReslution(Copies(spares.Split(' ')), level)?.Select(card => card.Star) ?? []));

    /// <summary>
    /// All 540 cards are worth the same, so only multiples of one value can be reached and 501 is
    /// not among them. The search has to end at 504, the next sum above it. Sixty entries are
    /// needed because Copies reads a single digit for the number of spares.
    /// </summary>
    [Fact]
    public void The_search_ends_where_no_set_makes_the_level_itself() =>
        Assert.Equal(504,
            StarSearch.FindReslution(Copies(Enumerable.Repeat("2x9", 60)), 501)!.Sum(card => card.StarValue));

    [Fact]
    public void Every_card_of_the_server_has_its_picture_and_every_description_its_card()
    {
        Run(["set level 12", "set cards all", .. OpenShelf, "click Egypt/book"]);
        // Starts at 1 because the first album is already open: with five albums, four presses show
        // the rest. A picture that is missing would be reported in Complaints.
        for (int album = 1; album < CollectionData.Instance.Albums.Count; album++)
        {
            Run("run 1.5", "click Album/btn_right");
        }

        var cards = CollectionData.Instance.Albums.Values.SelectMany(album => album.CardBag.Values);
        // Counts from the side of the cards, so a description that belongs to no card makes the
        // number too small.
        Assert.Equal(CardDescriptions.describeDic.Count,
            cards.Count(card => AlbumCardDescribe.GetDescribe(card).Length > 0));
        Assert.Empty(Complaints);
    }

    [Fact]
    public void Refusals_leave_the_player_free_and_bring_the_servers_state()
    {
        // The shelf opens with one wild card, and only then does the server drop to none. The
        // client therefore still offers what will be refused.
        Run(["set level 12", "set cards duplicates", "set wildcards 1", "set topspins 2", .. OpenShelf,
            "set wildcards 0"]);
        Run("click cards_view/card_9", "click btn_add_to", "run .5", "click btn_confirm", "run 1", "click btn_cancel",
            "gone confirm_popup 1");

        // The same trick for the exchange: the cards vanish from the server after they were
        // selected and before the spin is asked for.
        Run("click btn_exchange", "run 1", "click btn_select", "run 1.2", "set cards none", "click bottom_bg/btn_spin",
            "run 1");
        Run("gone wheel_go 0", "click Cards_Exchange/btn_close");

        Run("click btn_machine", "set topspins 0", "click machine/spin", "run 4", "expect left_count 0",
            "gone title_ptc 0");
        Run("click Top_Machine/btn_close", "run 1", "gone machine_collect 0", "click Main/top/btn_close",
            "gone album_container 1", "coins");
        // Both counts must be zero, although the client started with a wild card and duplicates: a
        // refusal has to replace the model's state with the server's.
        Assert.Equal((0, 0), (CollectionData.Instance.Wild_Card_Count, CollectionData.Instance.GetAllOwnCardsStar()));
    }

    [Fact]
    public void The_machine_stays_open_until_a_lost_reply_has_come_again_and_pays_it_once()
    {
        Run(["set level 12", "set topspins 2", "set topwin large", .. OpenShelf, "click btn_machine"]);
        // Just one reply is lost, so the press on the close button falls into the wait for it. The
        // machine must still be there right afterwards, and the reward must follow when the reply
        // comes again.
        Session.LocalServer.LoseReplies(1);
        Run("click btn_one_off", "run .5", "click Top_Machine/btn_close", "wait btn_one_off 0",
            "wait machine_collect 20", "run 1");
        Run("click btn_collect", "gone machine_collect 5", "gone card_popup 20", "coins");
    }

    [Fact]
    public void An_album_that_a_spin_fills_after_its_player_has_left_is_celebrated_in_the_next_machine()
    {
        Run("set level 12", "set cards short", "enter VederErud", "set drop album", "set outcome none");
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("click Button_Spin", "run 1");
        // Calls the button's handler itself, so the player goes home while the spin's reply is
        // still out.
        TopBarUIController.Instance!.HomeOnClick();
        Run("wait lobby");
        // Replies return only once the lobby is open, so the machine that was played can no longer
        // celebrate the album.
        Session.LocalServer.LoseReplies(0);

        Run("enter VuvadidOrud", "wait album_full 20", "run 1", "click btn_collect", "gone album_full 5", "run 3",
            "coins");
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_new_level_brings_a_pack_with_the_next_spin()
    {
        Run("set level 39", "set coins 9000000000", "enter VederErud", "click Button_Max", "rest");
        int before = 0;
        while (UserData.user.Level < 40)
        {
            // Read before each spin, so after the loop it holds the count from just before the
            // spin that reached level 40.
            before = CountCards();
            Run("set outcome none", "click Button_Spin", "rest");
        }

        // The spin that brings the level adds no card yet. The three cards and three machine spins
        // come with the next one.
        Assert.Equal(0, CountCards() - before);
        Run("set outcome none", "click Button_Spin", "wait card_popup 10", "gone card_popup 20", "rest", "coins", "sounds collection__sounds__drop");
        Assert.Equal((3, 3), (CollectionData.Instance.TopMachine_Count, CountCards() - before));
        Assert.Empty(Complaints);

        static int CountCards() =>
            CollectionData.Instance.Albums.Values.Sum(album => album.CardBag.Values.Sum(card => card.Count));
    }

    [Fact]
    public void A_wild_card_turns_an_upright_machine_and_back()
    {
        Run("set level 12", "set cards short", "set wildcards 1", "enter VovaFravo");
        // Opened from within an upright machine, which forces the screen to landscape. The shelf's
        // closing has to turn it back, and a further spin proves that the machine still plays.
        CollectionManager.OpenWildCard();
        Run("wait cards_view 3", "run .2");
        Assert.False(Screen.IsPortrait);

        Run("click cards_view/card_9", "click btn_add_to", "run .5", "click btn_confirm", "wait album_full 9", "run 1",
            "click btn_collect");
        Run("gone album_full 5", "click Main/top/btn_close", "gone album_container 3", "set outcome none",
            "click Button_Spin", "rest 20", "coins");
        Assert.True(Screen.IsPortrait);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void Presses_without_sense_or_patience_lose_no_coin_and_no_card()
    {
        Run(["set level 12", "set cards duplicates", "set wildcards 2", "set topspins 30", .. OpenShelf]);
        // A fixed seed gives the same series of choices on every run, so that a failure can be
        // repeated.
        var random = new Random(3);
        for (int press = 0; press < 1500 && Scenes.Find("album_container") is not null; press++)
        {
            // Leaves out the shelf's own close button, which is the one with both that name and a
            // parent called "top". Otherwise the shelf could close after a few presses.
            PressAny(random, button => button.Parent?.Name != "top" || button.Name != "btn_close");
        }
        // From here on only buttons that close, confirm or spin are pressed, until whatever is
        // still open has been cleared and the shelf itself is gone.
        while (Scenes.Find("album_container") is not null)
        {
            PressAny(random, button =>
                button.Name is "btn_close" or "btn_collect" or "btn_got" or "btn_cancel" or "btn_spin");
        }

        Run("gone card_popup 60", "run 3", "coins");
        var counted = Counts();
        // Loads the model anew from the server. The counts from before must equal the new ones, or
        // a press has changed one side only.
        CollectionManager.Instance!.InitData();
        Run("run 1");
        Assert.Equal(Counts(), counted);
        Assert.Empty(Complaints);

        static int[] Counts() =>
        [
            CollectionData.Instance.Wild_Card_Count, CollectionData.Instance.TopMachine_Count,
            .. CollectionData.Instance.Albums.Values.SelectMany(album => album.CardBag.Values)
                .Select(card => card.Count),
        ];
    }

    /// <summary>Presses one of the buttons that a finger could reach.</summary>
    private void PressAny(Random random, Func<GameObject, bool> isAllowed)
    {
        // A button counts as reachable if it responds, is allowed and is the topmost object at its
        // own position, so that nothing under a popup is pressed.
        Button[] reachable =
            [.. Scenes.FindComponents<Button>().Where(button => button.Responds && isAllowed(button.GameObject)
            && Pointer.ObjectAt(button.GameObject.WorldPosition) == button.GameObject)];
        // With no reachable button the index is 0 and the lookup gives null, so nothing is pressed
        // and only the time below passes.
        reachable.ElementAtOrDefault(random.Next(reachable.Length))?.Click();
        // The short pause lets the next press fall into a running animation, the long one lets
        // most of a step play out.
        Run(random.Next(2) == 0 ? "run .05" : "run .6");
    }

    /// <param name="spares">Each is a card's stars and its spare copies, such as 3x2.</param>
    private static Cardinfo[] Copies(IEnumerable<string> spares) => [.. spares.SelectMany(spare =>
        Enumerable.Repeat(new Cardinfo("", 1, new JsonArray(0, "", spare[0] - '0', 0, 0), 0), spare[2] - '0'))];
}
