/*
 * Checks how the routines of side games are queued when a spin stops, using small Game objects
 * that hand out test popups. Open starts server and lobby, registers the games and enters a
 * machine; the tests then raise the stop event themselves. A popup notes its name in _played only
 * if the machine is held, so one list shows both order and hold.
 */
using System.Collections;
using Rovav.Engine;
using VELKModel;
using VELKPS;
using VELKRovav;

namespace Rovav.Game.Tests.SideGames;

public class PlaySystemTests : OnlineTest
{
    private readonly List<string> _played = [];

    private static bool IsHeld => ThemeControllerV2.Instance!.isOpen;

    [Fact]
    public void Routines_play_once_and_in_order_while_the_machine_waits_whatever_they_do()
    {
        // One game throws when asked, and another's second routine throws after a frame; neither
        // may keep the rest from playing.
        Open(
            new Game(() => throw new InvalidOperationException("deaf")),
            new Game(() => [Popup("a"), Failing()]),
            new Game(() => [Popup("b")]));
        ThemeControllerV2.Event_OnSpinStoped!(null);
        Assert.Equal(["a"], _played);
        // Half a second is less than a popup's one, so the second stop arrives while "a" is open
        // and its routines have to queue.
        Play(.5f);
        ThemeControllerV2.Event_OnSpinStoped!(null);
        RunUntil(() => !IsHeld);
        Assert.Equal(["a", "b", "a", "b"], _played);
        ExpectError("broken");
        ExpectError("deaf");
    }

    [Fact]
    public void Leaving_drops_what_is_pending_and_the_next_machine_is_heard_once()
    {
        Open(new Game(() => [Popup("a", seconds: 1000), Popup("b")]));
        ThemeControllerV2.Event_OnSpinStoped!(null);
        TopBarUIController.Instance!.HomeOnClick();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        Enter();
        ThemeControllerV2.Event_OnSpinStoped!(null);
        Play(3);
        // The second "a" is the new machine's. Its own "b" waits behind 1000 seconds, so a "b"
        // here would be a leftover.
        Assert.Equal(["a", "a"], _played);
    }

    private static void Enter()
    {
        ThemeManager.GetInstance().EnterTheme(new Theme("VederErud"), ThemeManager.EnterThemeType.LobbyButton);
        RunUntil(() => OpenMachine.IsAtRest);
    }

    private static IEnumerator Failing()
    {
        yield return null;
        throw new InvalidOperationException("broken");
    }

    private void Open(params IPlaySystem[] games)
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        PlaySystemManager.Init(() => games);
        Enter();
    }

    /// <summary>It lets the machine go when it closes, as real popups do.</summary>
    private IEnumerator Popup(string name, float seconds = 1)
    {
        _played.Add(IsHeld ? name : "the machine runs");
        yield return Wait.Seconds(seconds);
        // The next routine in the queue has to find the machine held again all the same.
        OpenMachine.SetPopupState(false);
    }

    private sealed class Game(Func<IEnumerator[]> routines) : PlaySystem<Game>
    {
        public Game()
            : this(() => [])
        {
        }

        public override IReadOnlyList<IEnumerator> OnSpinStoped(SpinResult? spinResult) => routines();
    }
}
