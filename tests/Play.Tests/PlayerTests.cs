/*
 * Lays home-made features of plain buttons over a running machine and lets Machine.Rest play them
 * as a player would. The buttons' handlers keep the score, and each test compares it with what a
 * sensible player reaches. The constructor enters the machine and adds a button outside the
 * feature, whose presses must stay at zero.
 */
using System.Numerics;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>Features that the player has never seen, laid over a real machine.</summary>
public sealed class PlayerTests : IDisposable
{
    private readonly Session _session = new(PlayOptions.Parse(["--seed", "1"]).Options);
    private readonly Machine _machine;
    private readonly GameObject _feature;
    private int _mapPresses;

    public PlayerTests()
    {
        _machine = new Machine(_session);
        _session.Start();
        _machine.Enter("VederErud");
        var top = Scenes.Find("TopView")!;
        AddButton(top, 0, -150).Clicked += () => _mapPresses++;
        _machine.Rest(5);
        _feature = new GameObject("feature", top);
        _feature.Add<Transition>();
    }

    public void Dispose() => _session.Dispose();

    [Fact]
    public void He_marks_cells_without_taking_a_mark_back_and_then_confirms()
    {
        var marked = new HashSet<int>();
        var confirm = AddButton(_feature, 0, 150);
        confirm.IsInteractable = false;
        confirm.Clicked += _feature.Destroy;
        foreach (int cell in Enumerable.Range(0, 7))
        {
            AddButton(_feature, 120 * (cell - 3), 0).Clicked += () =>
            {
                // A second press takes the mark back, because Add returns false for a marked cell
                // and Remove then runs. A player who pressed at random could thus keep missing the
                // three marks that confirm needs.
                _ = marked.Add(cell) || marked.Remove(cell);
                confirm.IsInteractable = marked.Count == 3;
            };
        }

        _machine.Rest(30);

        Assert.Equal((3, 0), (marked.Count, _mapPresses));
    }

    [Fact]
    public void He_turns_a_wheel_again_whenever_its_button_responds()
    {
        int turns = 0;
        var button = AddButton(_feature, 0, 0);
        button.Clicked += () =>
        {
            button.IsInteractable = false;
            // The button stays off for 40 after each press. Three turns take 120, which fits into
            // the 140 of Rest, and the third ends the feature instead of enabling the button.
            button.CallLater("stop", ++turns == 3 ? _feature.Destroy : () => button.IsInteractable = true, 40);
        };

        _machine.Rest(140);

        Assert.Equal((3, 0), (turns, _mapPresses));
    }

    private static Button AddButton(GameObject parent, float x, float y)
    {
        var target = new GameObject("button", parent) { Position = new Vector2(x, y) };
        target.Add<Image>();
        return target.Add<Button>();
    }
}
