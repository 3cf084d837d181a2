/*
 * Gives the package its stock of default machine sounds and a JSON table that leads from a sound's
 * name to its key. Build goes through Names, then makes the reel stops, and hands both to the
 * local Add. Add registers the sound and lists it in the same step, so the table cannot drift from
 * what is registered.
 */
using Rovav.Content.Packing;

namespace Rovav.Content.Packages.ThemeBase;

/// <summary>What a machine sounds like that brings no sound of its own for something.</summary>
internal sealed class MachineSounds() : Package("ThemeBase")
{
    /// <summary>
    /// A sound may serve several names at different pitches, as "jackpot" does at 1.1, 1 and .9.
    /// </summary>
    private static readonly (string Name, string Sound, float Pitch)[] Names =
    [
        ("spin_click", "button", 1),
        ("fast_stop", "click-strong", 1),
        ("enter_theme", "enter-game", 1),
        ("anto_spin_popup_sound", "panel-open", 1),
        ("x2speed_spining", "reel-spin", 1.5f),
        ("free_spin_start", "reward", 1),
        ("free_spin_end", "reward", .9f),
        ("free_spin_click", "click-strong", 1),
        ("free_spin_collect", "coins", 1),
        ("retrigger", "reward", 1.15f),
        ("jackpot_show", "jackpot", 1),
        ("jackpot_view", "panel-open", .9f),
        ("jackpot_mini_01", "jackpot", 1.1f),
        ("jackpot_major_01", "jackpot", 1),
        ("jackpot_grand_01", "jackpot", .9f),
        ("level_up", "reward", 1.1f),
        ("levelup_coins_flying", "coins", 1),
        ("levelup_menu_down", "panel-open", 1.1f),
        ("levelup_menu_up", "panel-close", 1.1f),
        ("newgame_appears", "panel-open", 1.2f),
        ("newgame_unlock", "finished", 1),
    ];

    private const int MostColumns = 6;

    protected override void Build()
    {
        var table = new List<object>();
        foreach (var (name, sound, pitch) in Names)
        {
            Add(name, sound, pitch);
        }
        // Columns count from 1, and the pitch rises from 1 for the first to 1.15 for the sixth.
        for (int column = 1; column <= MostColumns; column++)
        {
            // Each reel stops a little higher than the one before.
            Add($"col_stop_{column}", "reel-stop", 1 + .03f * (column - 1));
        }
        // This has to follow both loops, because the table is complete only then.
        Json("ThemeBase__sounds", table);

        void Add(string name, string sound, float pitch)
        {
            string key = "rovav__themebase__sounds__" + name;
            Sound(key, sound, pitch);
            table.Add(new { name, path = key });
        }
    }
}
