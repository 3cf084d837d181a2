/*
 * Checks panels of the free game: the answer to a pick of spins, the popup at the end, and the
 * shade behind a panel. The constructor opens a machine and builds a bare panel with a button and
 * a label; each test then adds the component it is about. Two small subclasses replace one method
 * each, to open the shade or to record closings.
 */
using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using Rovav.Game.Tests.Slots;
using VELKNet;
using VELKRovav;

namespace Rovav.Game.Tests.Presentation;

/// <summary>Panels of the free game on the older framework.</summary>
public class FreeGameTests : GameTest
{
    private readonly GameObject _panel;

    public FreeGameTests()
    {
        TestMachine.Open();
        ThemeSession.Instance.TotalBets = 10_000;
        _panel = new GameObject("panel", Bars.AddRoot());
        var body = new GameObject("bg", _panel);
        new GameObject("collect", body).Add<Button>();
        new GameObject("label_win", body).Add<Text>();
    }

    /// <summary>What the server answers to the player's pick of ten spins.</summary>
    [Theory]
    [InlineData(0, 12, 12, 0)]
    [InlineData(5, 12, 0, 1)]
    [InlineData(0, 0, 0, 1)]
    public void A_pick_starts_the_series_or_stays_open(int code, int granted, int left, int pending)
    {
        var session = ThemeSession.Instance;
        session._FreeSpinInfo.AddFreeSpin(7, 0, 0, 1, 10_000, null, 0);
        var panel = _panel.Add<ChooseFreeSpinPanelManager>();
        Run();
        panel.SendUserChoose(10);
        panel.SendUserChoose(20);
        var data = SpinReply.Result(0, $$"""{"free_spin_count":{{granted}}}""");
        panel.OnChooseFreeSpin(new ReceiveMessage(code, "", "rovav_feature_game", data));
        // The server's number counts, not the ten that were picked: 12 granted leave 12 spins and
        // nothing pending. An error code or a grant of 0 leaves no spins, and the series stays
        // pending.
        Assert.Equal((left, pending), (session.FreeSpinLeft(), session.RetriggerCount()));
        if (pending == 0)
        {
            // A late second answer must not start the running series anew.
            session._FreeSpinInfo.UseOneFreeSpin();
            panel.OnChooseFreeSpin(new ReceiveMessage(0, "", "rovav_feature_game", data));
            // One of 12 spins is used, so 11 must remain; a restart would show 12 again.
            Assert.Equal(left - 1, session.FreeSpinLeft());
        }
        RemoveErrors("rovav_feature_game");
    }

    [Theory]
    [InlineData(3, "True")]
    [InlineData(9, "False")]
    public void An_end_popup_closes_once_by_hand_or_by_itself(float pressedAfter, string closings)
    {
        ThemeSession.Instance.TotalWins = 5;
        var popup = _panel.Add<EndPopup>();
        RunSeconds(pressedAfter);
        _panel.Part("collect").Get<Button>()!.Click();
        // Pressed after 3 seconds, the popup is watched until 9, when it would have closed by
        // itself in the other case. Either way there must be exactly one closing.
        RunSeconds(6);
        Assert.Equal(closings, string.Join(' ', popup.Closings));
        Assert.Equal("5", _panel.Part("label_win").Get<Text>()!.Value);
    }

    /// <summary>Another fade on top would hide its beginning.</summary>
    [Fact]
    public void A_shade_that_darkens_by_itself_does_nothing_else()
    {
        var shade = _panel.Add<Image>();
        _panel.Add<ShadedPanel>();
        Run();
        // Only the image's own colour darkens, from about .2 to .8; the render alpha has to stay
        // at 1 throughout.
        Assert.Equal((.2f, 1), (MathF.Round(shade.Color.A, 1), shade.RenderAlpha));
        RunSeconds(.5f);
        Assert.Equal((.8f, 1), (shade.Color.A, shade.RenderAlpha));
    }

    private sealed class ShadedPanel : FreeSpinPanelManager
    {
        public override void Init() => ShadedPopup.Open(GameObject);
    }

    private sealed class EndPopup : FreeSpinEnd
    {
        public List<bool> Closings { get; } = [];

        /// <summary>
        /// The base method isn't called, so the popup stays and a second closing would be recorded.
        /// </summary>
        public override void ClosePopup(bool IsClick) => Closings.Add(IsClick);
    }
}
