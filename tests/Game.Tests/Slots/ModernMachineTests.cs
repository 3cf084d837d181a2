/*
 * Drives a Controller derived from ThemeControllerV2 through whole spins on a bare screen. It
 * counts spin requests without sending them, and a test answers with Reply, which hands a made
 * message to OnSpinResponse; RunToRest then steps frames until the spin is over. Open adds the
 * controller, so whatever it must find at its start, such as a stored series or the free game
 * flag, has to be set before. Further tests follow when the music fades, rests and is heard.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;
using VELKPS;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>The newer framework's way of a spin, with the server's replies made here.</summary>
public class ModernMachineTests : GameTest
{
    private readonly TestLoader _loader;
    private readonly GameObject _background;
    /// <summary>
    /// Null until Open has run, so RunToRest and Reply need Open first.
    /// </summary>
    private Controller _controller = null!;

    public ModernMachineTests()
    {
        _loader = TestMachine.OpenModern();
        UserData.user.SetCoins(1_000_000);
        // No news for the server, which isn't there.
        UserData.user.User_Step = 100;
        _background = ModernScene.Build();
    }

    private static ThemeSession Session => ThemeSession.Instance;

    private static long Coins => UserData.user.Coins;

    private void Open()
    {
        _controller = _background.Add<Controller>();
        Run();
    }

    /// <summary>
    /// Counts 60 frames to the second, so the standard limit is 1200 frames. Idle reels alone
    /// aren't enough, since the steps after a spin may still be running in the animation chain;
    /// both must be at rest in the same frame.
    /// </summary>
    private void RunToRest(int seconds = 20)
    {
        for (int frame = 0; frame < seconds * 60; frame++)
        {
            Run();
            if (_controller.rotationController!.Status == SpinState.STATUS_IDLE
                && AnimationChain.GetInstance()!.WithoutAni())
            {
                return;
            }
        }
        Assert.Fail("The machine doesn't come to rest.");
    }

    private void Reply(JsonNode data)
    {
        // Ten frames go by before the answer, so the machine is already waiting for it, as with a
        // real server.
        Run(10);
        _controller.OnSpinResponse(SpinReply.Message(data));
    }

    [Fact]
    public void A_free_game_ends_even_if_its_last_popup_lacks_its_parts()
    {
        Open();
        _controller.BeginFreeGame();
        // This popup has no children at all. The free game must still end and the popup go away,
        // with just an error logged.
        new GameObject("popup").Add<LinkFreeSpinEnd>();
        RunSeconds(1);
        Assert.Equal(GameType.Normal, _controller._themeState!.themeScene);
        Assert.Null(Scenes.Find("popup"));
        ExpectError("has no bg");
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_free_game_that_was_left_comes_back_with_its_own_layout(bool isFree, int layouts)
    {
        // Set before Open, because the layout is chosen when the controller starts.
        Session._IsFreeSpin = isFree;
        Open();
        Assert.Equal(layouts, _controller.FreeLayouts);
    }

    [Fact]
    public void A_press_spins_and_the_servers_balance_holds()
    {
        Open();
        _controller.uiController!.SpinOnClick();
        // The bet is 10,000, so the client's own count agrees here: 1,000,000 - 10,000 + 5,000 =
        // 995,000.
        Reply(SpinReply.Result(5_000, """{"backend_coins":995000}"""));
        RunToRest();
        Assert.Equal(995_000, Coins);

        _controller.uiController.SpinOnClick();
        // By its own count the client would hold 990,000, so 777,000 can only come from the reply.
        Reply(SpinReply.Result(5_000, """{"backend_coins":777000}"""));
        RunToRest();
        Assert.Equal(777_000, Coins);
        ForgetLines();

        // A reply without a balance must not empty the wallet.
        _controller.uiController.SpinOnClick();
        Reply(SpinReply.Result());
        RunToRest();
        Assert.Equal(767_000, Coins);
    }

    [Fact]
    public void Auto_spins_go_on_by_themselves_and_wait_for_popups()
    {
        Open();
        // Choosing auto spins makes the first request by itself, so no press is needed before the
        // reply.
        BottomBarUIControllerV2.Instance!.InitAutoButton(5);
        Reply(SpinReply.Result());
        RunToRest();
        Assert.Equal(1, _controller.Requests);
        // The popup opens in the pause between two spins. It holds the next request back for as
        // long as it is open, but must not cancel it.
        _controller.SetPopupState(true);
        RunSeconds(3);
        Assert.Equal(1, _controller.Requests);
        _controller.SetPopupState(false);
        RunSeconds(.6f);
        Assert.Equal(2, _controller.Requests);

        // Ended during the pause between two spins, the run starts no more of them.
        Reply(SpinReply.Result());
        RunToRest();
        BottomBarUIControllerV2.Instance.CancelAutoSpin();
        RunSeconds(2);
        Assert.Equal(2, _controller.Requests);
    }

    /// <summary>Each second has its popup once, in two free spins or a series of two respins.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_popup_ends_spins_that_start_by_themselves(bool isSeries)
    {
        Open();
        // Each pass opens the popup in a different second of the run, so that over 15 passes it
        // meets the different stages of the spins.
        for (int moment = 0; moment < 15; moment++)
        {
            _controller.Collected.Clear();
            _controller.StartSpin();
            Reply(isSeries
                ? SpinReply.Series(0, 50_000, 2, Coins - 10_000)
                : SpinReply.Result(0, """{"free_spin_id":5,"free_spin_count":2}"""));
            // Free spins send requests of their own, and a rise in this count shows that one waits
            // for an answer. Respins send none, as their results came with the first reply.
            int answered = _controller.Requests;
            for (int second = 0; second < 60 && !(_controller.Collected.Count > 0 && OpenMachine.IsAtRest); second++)
            {
                // True in one second only, so the popup closes again in the next.
                _controller.SetPopupState(second == moment);
                RunSeconds(1);
                // The start and collect panels wait for a press and would otherwise hold up the
                // run.
                ModernScene.PressPanels();
                if (_controller.Requests > answered)
                {
                    answered = _controller.Requests;
                    Reply(SpinReply.Result());
                }
            }
            // Exactly one collect: none would mean that the series got stuck, two that it was paid
            // twice.
            Assert.Single(_controller.Collected);
            Assert.True(OpenMachine.IsAtRest);
        }
    }

    [Fact]
    public void Auto_spins_chosen_under_a_popup_begin_when_it_closes()
    {
        Open();
        _controller.SetPopupState(true);
        BottomBarUIControllerV2.Instance!.InitAutoButton(5);
        RunSeconds(3);
        // The start is put off, not lost: nothing is sent in three seconds under the popup, and
        // one request follows within a tenth of a second after it closes.
        Assert.Equal(0, _controller.Requests);
        _controller.SetPopupState(false);
        RunSeconds(.1f);
        Assert.Equal(1, _controller.Requests);
    }

    [Fact]
    public void A_series_turns_single_cells_holds_some_and_is_collected_at_its_end()
    {
        Open();
        _controller.Held = [0, 7];
        _controller.StartSpin();
        Reply(SpinReply.Series(2_000, 50_000, 2, 992_000));
        RunToRest();
        // The bet and the first win are booked, 1,000,000 - 10,000 + 2,000, but not the 50,000 of
        // the series, which is collected at its end.
        Assert.Equal(992_000, Coins);

        Assert.IsType<GridRotationControllerV2>(_controller.rotationController);
        // This is held cell 7: column 2, row 1 in columns of three, 2 * 3 + 1. The same object
        // must still be there after the others have turned.
        var held = _controller.rotationController!.GetItemImage(2, 1)!;
        RunSeconds(3);
        Assert.True(Session.HasReSpinLeft());
        Assert.Same(held, _controller.rotationController.GetItemImage(2, 1));
        RunSeconds(30);

        // The respins have played from the list in the first reply, without asking again.
        Assert.Equal(1, _controller.Requests);
        Assert.Equal([(77, "respin", 50_000L)], _controller.Collected);
        Assert.False(Session.IsInRespin());
        Assert.IsType<ClassicRotationControllerV2>(_controller.rotationController);
        RunToRest();
        // A further request shows that the session has really left the series.
        _controller.StartSpin();
        Assert.Equal(2, _controller.Requests);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_unfinished_series_goes_on_after_a_restart(bool hasPopup)
    {
        // Two of three results are marked as played, so one respin is left. The state must be
        // stored before Open, which picks it up.
        var stored =
            new ThemeRespinState("TestModern", SpinReply.Series(2_000, 50_000, 3, 992_000), 3) { _ResultIndex = 2 };
        stored.Serializer();
        Open();

        Assert.Equal(GameType.Respin, _controller._themeState!.themeScene);
        Assert.Equal(1, Session.ReSpinLeft);
        _controller.SetPopupState(hasPopup);
        RunSeconds(2);
        _controller.SetPopupState(false);
        RunSeconds(10);
        // The rest comes from the stored list, so a restart costs no new spin.
        Assert.Equal(0, _controller.Requests);
        Assert.Single(_controller.Collected);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("{}")]
    [InlineData("""{"spin_list":[{"item_list":"gone"}]}""")]
    [InlineData("torn {")]
    public void A_stored_series_that_makes_no_sense_is_dropped(string? series)
    {
        var stored = new ThemeRespinState("TestModern", SpinReply.Series(0, 0, 1, 0), 1) { _ResultIndex = 9 };
        // Null keeps the valid list, so that case tests just the index: 9 lies beyond a series of
        // one. The others have a broken list as well.
        stored._SpinResultList = series ?? stored._SpinResultList;
        stored.Serializer();
        Open();
        Assert.Equal(GameType.Normal, _controller._themeState!.themeScene);
        // The stored state must be gone too, or each later start would meet it again.
        Assert.Null(ThemeRespinState.UnSerializer("TestModern"));
        ForgetLines();
    }

    /// <summary>It plays on for two seconds, fades for three and pauses; the next spin brings it back.</summary>
    [Fact]
    public void The_music_rests_after_a_spin_that_wins_nothing()
    {
        var (music, source) = OpenWithMusic();

        music.BackgroundMusicPauseController(new SpinResult(0), false);
        RunSeconds(1.9f);
        Assert.Equal(1, source.Volume);
        RunSeconds(1.6f);
        // Now 3.5 seconds have passed, 1.5 of them in the three-second fade, so the volume is
        // about 1 - 1.5 / 3 = .5. The next step ends at 5.1 seconds, just after the fade.
        Assert.InRange(source.Volume, .4f, .6f);
        RunSeconds(1.6f);
        Assert.Equal((0, false), (source.Volume, source.IsPlaying));
        music.PlayBackgroundMusic();
        Assert.Equal((1, true), (source.Volume, source.IsPlaying));

        // A win keeps the music on, even well past the time of the fade.
        music.BackgroundMusicPauseController(new SpinResult(5) { HitLineWins = 5 }, false);
        RunSeconds(6);
        Assert.Equal((1, true), (source.Volume, source.IsPlaying));
        music.BackgroundMusicPauseController(new SpinResult(0) { FreeSpinCount = 8 }, false);
        // Free spins silence it at once, without a fade, although the spin itself won nothing.
        Assert.Equal((0, false), (source.Volume, source.IsPlaying));

        // What a feature plays by its name stays as quiet as the feature has made the player.
        music.Play("wheel_bgm");
        Assert.Equal((0, true), (source.Volume, source.IsPlaying));
        music.PlaySpecialBGM("wheel_bgm");
        Assert.Equal(1, source.Volume);
    }

    /// <summary>The music of the last spin still fades when a feature begins.</summary>
    [Fact]
    public void A_feature_keeps_its_silence_and_its_own_music()
    {
        var (music, source) = OpenWithMusic();

        music.BackgroundMusicPauseController(new SpinResult(0), false);
        RunSeconds(1);
        music.SetMusicVolumn();
        // At 2.5 seconds the old fade has begun and would set a volume of about .83, which must
        // not undo the silence.
        RunSeconds(1.5f);
        Assert.Equal(0, source.Volume);
        music.PlaySpecialBGM("wheel_bgm");
        // This goes past the five seconds at which the old fade would pause the player, and the
        // feature's music must play on.
        RunSeconds(4);
        Assert.Equal((1, true), (source.Volume, source.IsPlaying));
    }

    /// <summary>Whatever belongs to the moment is heard, wherever it plays; what rests after a spin goes on resting.</summary>
    [Fact]
    public void Music_that_is_switched_on_later_loops()
    {
        var switches = AudioCtrl.GetInstance();
        // Off before the music starts, so that both sources begin unheard and must be picked up by
        // the switch.
        switches.SetMusicState(false);
        var (music, source) = OpenWithMusic();
        var feature = new GameObject("Feature").Add<AudioSource>();
        music.Play("respin_bgm", feature.GameObject);
        Toggle(isOn: true);
        Assert.Equal((true, true), (source.IsHeard, feature.IsHeard));

        music.BackgroundMusicPauseController(new SpinResult(0), false);
        // Long enough for the fade to end. After that, switching the music off and on must not
        // wake what rests.
        RunSeconds(6);
        Toggle(isOn: false);
        Toggle(isOn: true);
        Assert.False(source.IsHeard);
        music.PlayBackgroundMusic();
        Assert.True(source.IsHeard);

        Toggle(isOn: false);
        Assert.Equal((false, false), (source.IsHeard, feature.IsHeard));
        // Chosen while the music is off, this song is the one heard once it is on again.
        music.PlaySpecialBGM("wheel_bgm");
        Toggle(isOn: true);
        Assert.Equal((true, "wheel_bgm", true), (source.IsHeard, source.Clip!.Name, feature.IsHeard));

        void Toggle(bool isOn)
        {
            switches.SetMusicState(isOn);
            RunSeconds(1);
        }
    }

    [Fact]
    public void Only_the_topmost_screens_song_is_heard_whatever_begins_below()
    {
        var (music, source) = OpenWithMusic();
        BaseMusicPlayer.Init(new GameObject("Lobby").Add<AudioSource>());
        AudioSource[] screens = [.. Enumerable.Range(0, 2).Select(_ => new GameObject("Screen").Add<AudioSource>())];
        // They start in order, which leaves the second screen on top.
        Array.ForEach(screens, screen => SideGameMusic.Play(_loader.GetSound("map"), screen.GameObject));
        music.PlaySpecialBGM("wheel_bgm");
        Assert.Equal((false, false, true), (source.IsHeard, screens[0].IsHeard, screens[1].IsHeard));

        // Set while covered, this volume must show when the machine's own music is heard again.
        music.SetVolumn(.2f);
        screens[1].GameObject.DestroyNow();
        Assert.Equal((false, true), (source.IsHeard, screens[0].IsHeard));
        screens[0].GameObject.DestroyNow();
        Assert.Equal((true, .2f), (source.IsHeard, source.Volume));
    }

    /// <summary>
    /// Returns with the normal music already playing on a source of the background. Init comes
    /// before Instance is read, because it sets up the player for that source.
    /// </summary>
    private (RovavMusicPlayer Music, AudioSource Source) OpenWithMusic()
    {
        Open();
        _loader.HasSounds = true;
        var source = _background.Add<AudioSource>();
        RovavMusicPlayer.Init(source);
        var music = RovavMusicPlayer.Instance!;
        music.PlayNormalBGM();
        return (music, source);
    }

    /// <summary>
    /// Notes what would go to the server. Nothing answers a collect here, so the coins of a series
    /// appear in Collected and not in the wallet.
    /// </summary>
    private sealed class Controller : ThemeControllerV2
    {
        public int Requests { get; private set; }

        public List<int> Held { get; set; } = [];

        public List<(int Id, string Type, long Coins)> Collected { get; } = [];

        public int FreeLayouts { get; private set; }

        public override void SendSpinMessage() => Requests++;

        public override void LoadFreeThemeConfig()
        {
            FreeLayouts++;
            // The base still loads the layout, so counting changes nothing in the game.
            base.LoadFreeThemeConfig();
        }

        public override List<int> GetFixedUnitId(SpinResult result) => Held;

        protected override void Collect(int id, string spinType, long coins) => Collected.Add((id, spinType, coins));
    }
}
