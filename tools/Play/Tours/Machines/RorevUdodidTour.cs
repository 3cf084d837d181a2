using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// Each of Piggy Rush's outcomes has to be seen on the screen, super games with the board that they have won.
/// </summary>
public sealed class RorevUdodidTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "collect" => IsThere("scatter_fly"),
        "wheel" or "booster" => IsThere("wheel_bonus_collect_panel"),
        "superfree" or "freeandsuper" => IsSuperGame(3, 5),
        "superwide" => IsSuperGame(3, 6),
        "supertall" => IsSuperGame(4, 5),
        "superall" => IsSuperGame(4, 6),
        "jackpot" or "mini" or "minor" or "major" or "grand" => IsThere("jackpot_collect_panel"),
        _ => base.IsShowing,
    };

    /// <summary>The map shows the pig's arrival, and nothing turns behind it.</summary>
    public override bool EndsAutoRun => Outcome is "wheel" or "booster";

    private static bool IsThere(string name) => Scenes.Find(name) is not null;

    private static bool IsSuperGame(int rows, int columns) => IsThere("super_freespin_collect_panel")
        && ThemeConfigPool.GetCurrentConfig() is { } config && (config.Rows, config.Columns) == (rows, columns);
}
