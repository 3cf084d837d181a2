using Rovav.Content.Packing;

namespace Rovav.Content.Packages.Machines.VederErud;

/// <summary>High Roller's music and sounds; the game's code has the table of their names.</summary>
internal sealed class VederErudSounds() : Package("VederErud")
{
    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        foreach (var (file, sound, pitch) in ((string, string, float)[])
        [
            ("bg_bgm", "roller-base", 1),
            ("fg_bgm", "roller-free", 1),
            ("respin_bgm", "roller-respin", 1),
            ("enter_theme", "enter-game", 1),
            ("click_btn", "click-strong", 1),
            ("popup_open", "panel-open", 1),
            ("popup_close", "panel-close", 1),
            ("popup_add_coins", "coins", 1),
            ("reel_stop", "reel-stop", 1),
            ("scatter_1", "scatter-one", 1),
            ("scatter_2", "scatter-two", 1),
            ("scatter_3", "scatter-three", 1),
            ("bonus_drop", "prize-drop", 1),
            ("x2speed_spining", "rush", 1),
            ("wild_merge", "grow", 1),
            ("smallwin_0_1_v2", "win-small", 1),
            ("smallwin_0_5_v2", "win-middle", 1),
            ("smallwin_5_10_v2", "win-large", 1),
            ("free_spin_hit", "bells-won", 1),
            ("free_spin_transition", "sweep", 1.12f),
            ("free_spin_over", "feature-over", 1.06f),
            ("respin_hit", "feature-won", 1),
            ("respin_transition", "sweep", 1),
            ("respin_bonus_collect", "prize-collect", 1),
            ("respin_bonus_collect_feedback", "prize-arrive", 1),
            ("respin_over", "feature-over", 1),
        ])
        {
            Sound("rovav__vedererud__sounds__" + file, sound, pitch);
        }
    }
}
