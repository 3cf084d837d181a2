/*
 * Puts the family's own components in the place of those of the entered machine and plays them one
 * by one. The constructor first installs the spare resources and the strip's prefabs, then swaps
 * the two singletons, and only then lets time run, so that the new components find what they load.
 * The tests feed hand-written server answers to players or change the bet directly, then compare
 * pictures, sounds and recorded coins at set times. They share the spare resources, whose Sounds
 * list tells what was played.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// What the family has and no machine uses. The test machine is Plump Wallet's screen with the family's own play bar
/// and players, and with the few resources that those need besides.
/// </summary>
public sealed class RaviduDudiFamilyTests : OpenWallet
{
    /// <summary>
    /// The place in this list is the multiplier's step, from the lowest bet up; ColoredFamily and
    /// AddStrip both rely on the order.
    /// </summary>
    private static readonly string[] Colors = ["red", "blue", "green", "gold", "white"];

    private readonly SpareResources _resources;

    public RaviduDudiFamilyTests()
    {
        _resources = SpareResources.Install();
        AddStrip();
        _resources.Added["base__item_tiao_h"] = _resources.Added["animation__light_8__light_00"] =
            RovavResourcesLoader.GetSymbolSprite(3);
        var (scene, bar) = (RaviduDudi.Instance!.GameObject, PlayBarUIController.Instance!.GameObject);
        // The old ones go before the new ones are added, since both are reached through a static
        // Instance.
        RaviduDudi.Instance.DestroyNow();
        PlayBarUIController.Instance.DestroyNow();
        scene.Add<ColoredFamily>();
        bar.Add<RaviduDudiPlayBarUIController>();
        Run("run .1");
    }

    /// <summary>
    /// A strip shows the old look first and then the new one: from 3 to 5 gold turns to white.
    /// Places from 4 up share white, so 6 to 8 changes nothing and neither strip nor sound may
    /// come.
    /// </summary>
    [Theory]
    [InlineData(2, 3, "green", "bet_up_3")]
    [InlineData(3, 5, "gold", "bet_up_1")]
    [InlineData(7, 1, "white", "bet_up_1")]
    [InlineData(6, 8, null, null)]
    public void The_multiplier_strip_shows_changes_among_the_lowest_bets(
        int from, int to, string? oldLook, string? sound)
    {
        Bet(0, from);
        Run("run 4");
        // The way to the starting bet makes sounds of its own, which mustn't count.
        _resources.Sounds.Clear();
        Bet(to);
        Run("run 1");
        Assert.Equal(oldLook, Look());
        Assert.Equal(to, MultiManager.Instance!.current_index);

        Run("run 1");
        Assert.Equal(oldLook is null ? null : Colors[Math.Min(to, 4)], Look());

        Run("run 1.5");
        Assert.Null(Look());
        Assert.Equal(sound is null ? [] : ["bet_up", sound], _resources.Sounds);
        Assert.Same(_resources.Added[$"base__multibar__ball_{Colors[Math.Min(to, 4)]}"],
            Scenes.Find("type_ball")!.Get<Image>()!.ShownSprite);

        // Null means that no strip is on the screen. While there is one, exactly one look must be
        // active, or Single throws.
        static string? Look() => Scenes.FindComponent<MultiTypeImage>()?.list_type.Single(look => look.Active).Name;
    }

    /// <summary>
    /// The features are given out of order and must be paid as (0,1) 500, (0,2) 1000, (2,0) 900,
    /// (3,0) 0. The grand takes its 900 from jackpot_list, and the mini, which isn't listed there,
    /// pays 0. With 15 bonus symbols each amount comes twice in a row.
    /// </summary>
    [Theory]
    [InlineData(14, new long[] { 500, 1000, 900, 0 })]
    [InlineData(15, new long[] { 500, 500, 1000, 1000, 900, 900, 0, 0 })]
    public void The_settlement_pays_by_column_and_row_and_a_full_grid_twice(int count, long[] paid)
    {
        var series = new RaviduDudiSpinResultList(JsonNode.Parse($$"""
            {"respin_count":0,"jackpot_list":[{"jackpot_type":"grand","jackpot_coins":900}],"spin_list":[
              {"item_list":[],"bonus_count":{{count}},"bonus_features":
                [[2,0,"JACKPOT","Grand"],[0,2,"TOTAL_BET","1000"],[0,1,"TOTAL_BET","500"],[3,0,"JACKPOT","mini"]]}]}
            """)!);
        var bar = RaviduDudiPlayBarUIController.Instance!;
        var line = Scenes.Find("Item_Line")!;
        // The line changes its place among its siblings during the settlement and must be back
        // here at the end.
        int place = line.SiblingIndex;
        bar.InitItemLine();
        bar.InitRespinHint();
        SpinTotalWinLabel.Instance!.CoinsRecords.Clear();
        var player = bar.GameObject.Add<RaviduDudiRespinSettlementPlayer>();
        player.SetSpinResult(series.resultList[0]);
        player.StartRoutine(player.PlayAnimationCoroutines());

        Run("run 5.9");
        Assert.Empty(SpinTotalWinLabel.Instance.CoinsRecords);
        Assert.NotEqual(place, line.SiblingIndex);

        // One unit of time for each payment and one to finish: 5 for four payments, 9 for eight.
        Run($"run {paid.Length + 1}");
        Assert.Equal(paid, SpinTotalWinLabel.Instance.CoinsRecords);
        // Two of the four prizes are jackpots, so half of the payments make this sound, the empty
        // mini among them.
        Assert.Equal(paid.Length / 2, _resources.Sounds.Count(sound => sound == "jackpot_win"));
        Assert.Equal((null, place), (Scenes.Find("RespinHint"), line.SiblingIndex));
    }

    [Fact]
    public void The_banner_goes_by_itself_and_the_pick_comes_when_only_extra_respins_are_left()
    {
        var bar = RaviduDudiPlayBarUIController.Instance!;
        var change = bar.GameObject.Add<RaviduDudiRespinChangePlayer>();
        change.StartRoutine(change.PlayAnimationCoroutines());
        // The banner must still be there at 2.2 and be gone at 2.5, with nobody clicking it.
        Run("run 2.2");
        Assert.NotNull(Scenes.Find("mighty_image"));
        Run("run .3");
        Assert.Null(Scenes.Find("mighty_image"));

        // Of the 5 respins 2 are extra, so the counter may show only 3 before the pick. The first
        // result has 3 left and is too early; the second has 2 left, just the extra ones, and
        // makes the player ready.
        var series = new RaviduDudiSpinResultList(JsonNode.Parse("""
            {"respin_count":5,"random_spins":2,
             "spin_list":[{"item_list":[],"respin_left":3},{"item_list":[],"respin_left":2}]}
            """)!);
        Machine.UpdateReSpinData(series);
        bar.InitRespinHint();
        var pick = bar.GameObject.Add<RaviduDudiExtraRespinPlayer>();
        pick.SetSpinResult(series.resultList[0]);
        Assert.False(pick.IsReady());
        pick.SetSpinResult(series.resultList[1]);
        pick.StartRoutine(pick.Play());

        Run("run 2", "expect count 3", "click pick_0");
        // The last characters of the three names, sorted, give 123 only if each box holds one
        // picture and no number comes twice.
        Assert.Equal("123",
            string.Concat(Scenes.Find("youwon")!.Children.Select(box => box.Children.Single().Name[^1]).Order()));
        Run("run 2.5", "expect count 5");
    }

    [Fact]
    public void A_column_dresses_the_familys_own_prizes_and_its_bonus_symbols_stay_lit_until_the_player_stops()
    {
        // Column 0 gets one feature of each kind in rows 0 to 2 and none in row 3, which must
        // therefore stay dark.
        var result = new RaviduDudiSpinResult(JsonNode.Parse("""
            {"item_list":[[1,1,1,3],[3,4,5,6],[3,4,5,6],[3,4,5,6],[3,4,5,6]],"bonus_count":3,
                "bonus_features":[[0,0,"TOTAL_BET","2500"],[0,1,"JACKPOT","Grand"],[0,2,"OTHER","1"]]}
            """)!);
        var symbols = Enumerable.Range(0, 4)
            .Select(row => RotationController.Instance!.GetItemImage(new Position(0, row))!).ToList();
        result.Bonus_Feature.ForEach(feature =>
            RaviduDudi.Instance!.CreateBuonus_Up(symbols[feature.position.Row], feature, questionmark: true));
        var lights = RaviduDudi.Instance!.GameObject.Add<RaviduDudiSpecialFeaturePlayer>();
        lights.SetSpinResult(result);

        lights.PlayAnimation();

        Assert.Equal("2.5K", symbols[0].Image.GameObject.Part("bonus_TOTALBET_2500").Get<Text>()!.Value);
        Assert.EndsWith("bonusjackpot__grand",
            symbols[1].Image.GameObject.Part("bonus_JACKPOT_Grand").Get<Image>()!.Sprite!.Name);
        // A kind that is neither a bet nor a jackpot gets no prize part, just the frame and the
        // light.
        Assert.Equal(["bonus_frame", "light"], symbols[2].Image.GameObject.Children.Select(part => part.Name));
        Assert.Equal([true, true, true, false], Lit());
        lights.Stop();
        Run("run .1");
        Assert.DoesNotContain(true, Lit());

        // Looks at the symbols anew on each call, so it serves both before and after the stop.
        IEnumerable<bool> Lit() => symbols.Select(symbol => symbol.Image.GameObject.FindChild("light") is not null);
    }

    /// <summary>
    /// The answer holds both keys with different values, so the number tells which was read: 2
    /// comes from random_spins, 3 from extra_respin_times.
    /// </summary>
    [Theory]
    [InlineData("RirEviv", 2)]
    [InlineData("VuvovuDeriza", 3)]
    public void One_machine_has_its_own_key_for_the_extra_respins(string machine, int extra)
    {
        Machine.ThemeName = machine;

        var series = new RaviduDudiSpinResultList(JsonNode.Parse("""
            {"random_spins":2,"extra_respin_times":3,"spin_list":[{"item_list":[]}]}
            """)!);

        Assert.Equal(extra, ((RaviduDudiSpinResult)series.resultList[0]).extra_respin_times);
    }

    /// <summary>
    /// Sets each bet in turn and tells the play bar itself, as no button is clicked. The places are
    /// indexes into the machine's list of bets.
    /// </summary>
    private static void Bet(params int[] places)
    {
        foreach (int place in places)
        {
            Machine.TotalBets = Machine.TotalBetsList[place];
            PlayBarUIController.Instance!.OnTotalBetChanged(place);
        }
    }

    private void AddStrip()
    {
        foreach (var (id, color) in Colors.Index())
        {
            foreach (string part in (string[])["multibar__ball", "multibar__title", "multipopup__ball",
                "multipopup__title"])
            {
                // The four pieces of a color share one symbol's sprite, picked by the color's
                // place in the list.
                _resources.Added[$"base__{part}_{color}"] = RovavResourcesLoader.GetSymbolSprite(id);
            }
        }
        Array.ForEach(["bet_up", "bet_up_1", "bet_up_2", "bet_up_3"], sound => _resources.Added[sound] = null);
        Add<MultiManager>("multimanager", []);
        Add<MultiType>("multitype", ["type_ball", "type"]);
        Add<MultiTypeImage>("multi_image", Colors);
        // The parts are handed over by position, so the names must stay in the order of the
        // fields.
        Add<Scroll_Animation>("scroll_ball", ["scroll", "ball", "title", "bottom_image"], (scroll, parts) =>
            (scroll.scroll, scroll.ball, scroll.title, scroll.bottom_image) = (parts[0], parts[1], parts[2], parts[3]));
    }

    /// <summary>
    /// Builds a small object with one child for each picture, captures it as a prefab and destroys
    /// it. The fields are set before the capture, so that the template is taken with its references
    /// in place.
    /// </summary>
    private void Add<T>(string name, string[] pictures, Action<T, IReadOnlyList<GameObject>>? set = null)
        where T : Component, new()
    {
        var root = new GameObject(name);
        Array.ForEach(pictures, picture => new GameObject(picture, root).Add<Image>().IsTouchable = false);
        var component = root.Add<T>();
        set?.Invoke(component, root.Children);
        _resources.Added["prefabs__" + name] = Template.Capture(root);
        root.DestroyNow();
    }

    private sealed class ColoredFamily : RaviduDudi
    {
        /// <summary>
        /// A negative index stands for the current bet, which must be in the list, or the lookup
        /// gets -1 and throws. With GetNumMulti at 4, place 7 gives white.
        /// </summary>
        public override string GetColor(int index) =>
            Colors[Math.Min(GetNumMulti(), index < 0 ? Machine.TotalBetsList.ToList()
                .IndexOf(Machine.TotalBets) : index)];
    }
}
