/*
 * Registers the fallback sounds of the machines and writes the table through which a sound's name
 * leads to its key. Names with a recording or pitch of their own go through Add, which does both
 * steps at once. The names in Tiers share one key per recording, so they only add rows to the
 * table. Build gathers all rows in one list and writes it as JSON at the end.
 */
namespace Rovav.Content.Packages.ThemeBase;

/// <summary>What a machine sounds like that brings no sound of its own for something.</summary>
internal sealed class CommonSounds() : Package("ThemeBase")
{
    /// <summary>
    /// The pitch tells apart names that share a recording: scatter_3, scatter_4 and scatter_5 play
    /// the same one at 1, 1.08 and 1.16. A name must not stand here and in Tiers as well, or the
    /// table gets two rows for it.
    /// </summary>
    private static readonly (string Name, string Sound, float Pitch)[] Names =
    [
        ("bg_bgm", "wheel", 1),
        ("scatter_1", "scatter-one", 1),
        ("scatter_2", "scatter-two", 1),
        ("scatter_3", "scatter-three", 1),
        ("scatter_4", "scatter-three", 1.08f),
        ("scatter_5", "scatter-three", 1.16f),
        ("spin_click", "button", 1),
        ("fast_stop", "click-strong", 1),
        ("enter_theme", "enter-game", 1),
        ("anto_spin_popup_sound", "panel-open", 1),
        ("x2speed_spining", "reel-spin", 1.5f),
        ("free_spin_start", "bells-won", 1),
        ("free_spin_end", "feature-over", 1),
        ("free_spin_hit", "feature-won", 1),
        ("free_spin_click", "click-strong", 1),
        ("free_spin_collect", "coins", 1),
        ("retrigger", "reward", 1.15f),
        ("jackpot_show", "jackpot", 1),
        ("jackpot_view", "panel-open", .9f),
        ("jackpot_mini_01", "jackpot", 1.1f),
        ("jackpot_major_01", "jackpot", 1),
        ("jackpot_grand_01", "jackpot", .9f),
        ("level_up", "level-up", 1),
        ("levelup_coins_flying", "coins", 1),
        ("levelup_menu_down", "panel-open", 1.1f),
        ("levelup_menu_up", "panel-close", 1.1f),
        ("newgame_appears", "panel-open", 1.2f),
        ("newgame_unlock", "finished", 1),
        ("lightning_collect", "prize-arrive", 1),
        ("smallwin_0_1", "count-one", 1),
        ("smallwin_0_5_v2", "count-two", 1),
        ("smallwin_5_10_v2", "count-four", 1),
        ("big_win_bgm_v2", "big-win", 1),
        ("bigwin_v2", "call-big", 1),
        ("megawin_v2", "call-mega", 1),
        ("superwin_v2", "call-super", 1),
        ("fg_bgm", "free-game", 1),
        ("respin_bgm", "respins", 1),
    ];

    /// <summary>The older celebrations have a sound for every tier, named by its bounds in tenths of the bet.</summary>
    private static readonly (string Sound, string[] Names)[] Tiers =
    [
        ("count-one", [.. Enumerable.Range(0, 7).Select(tenth => $"smallwin_{tenth:00}_{tenth + 1:00}")]),
        ("count-two", ["smallwin_07_08", "smallwin_08_09", "smallwin_09_10", "smallwin_10_20"]),
        ("count-four", ["smallwin_20_30", "smallwin_30_40", "smallwin_40_50"]),
        ("long-win",
        [
            .. Enumerable.Range(5, 5).Select(bets => $"smallwin_{bets * 10}_{bets * 10 + 10}"),
            "bigwin_100_120", "bigwin_120_140", "bigwin_140_160", "bigwin_160_180", "bigwin_180_200", "megawin_200_500",
            "hugewin_500_1000",
        ]),
    ];

    private const string Prefix = "rovav__themebase__sounds__";
    private const int MostColumns = 6;

    protected override void Build()
    {
        var table = new List<object>();
        foreach (var (name, sound, pitch) in Names)
        {
            Add(name, sound, pitch);
        }
        foreach (var (sound, names) in Tiers)
        {
            foreach (string name in names)
            {
                // The path ends in the recording and not in the name, so smallwin_00_01 and
                // smallwin_06_07 both lead to the key ending in count-one, which is registered
                // once after the loop.
                table.Add(new { name, path = Prefix + sound });
            }
            Sound(Prefix + sound, sound);
        }
        // Counted from 1, as the names are: col_stop_1 plays at pitch 1 and col_stop_6 at 1 + .03
        // * 5 = 1.15.
        for (int column = 1; column <= MostColumns; column++)
        {
            // Each reel stops a little higher than the one before.
            Add($"col_stop_{column}", "reel-stop", 1 + .03f * (column - 1));
        }
        // Comes after the three loops, as each of them adds rows.
        Json("ThemeBase__sounds", table);

        void Add(string name, string sound, float pitch)
        {
            string key = Prefix + name;
            Sound(key, sound, pitch);
            table.Add(new { name, path = key });
        }
    }
}
