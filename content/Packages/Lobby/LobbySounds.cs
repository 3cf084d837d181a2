/*
 * Binds the keys under which the lobby asks for music and sounds to the names of the recordings.
 * Several keys may share one recording, so replacing a recording can change more than one moment.
 */
namespace Rovav.Content.Packages.Lobby;

/// <summary>Music and sounds of the lobby and its daily wheels.</summary>
internal sealed class LobbySounds() : Package("Lobby")
{
    protected override void Build()
    {
        Sound("hall__sound__lobby_music", "music");
        Sound("hall__sound__lobby_music_vip", "vip-music");
        Sound("hall__sound__daily_wheel_background", "wheel");

        Sound("hall__sound__click_enter_theme", "enter-game");
        // This key has sounds in the plural, unlike its neighbours, and has to be asked for
        // exactly so.
        Sound("hall__sounds__enter_vip", "vip");
        Sound("hall__sound__draw", "finished");
        Sound("hall__sound__timeing_bonus", "coins");
        Sound("hall__sound__daily_wheel_collect", "coins");
        Sound("hall__sound__daily_wheel_spin", "wheel-spin");
        // Uses the same recording as the plain wheel, set apart by the factor 1.12.
        Sound("hall__sound__daily_wheel_vip_spin", "wheel-spin", 1.12f);
        Sound("hall__sound__dailybonus_spin", "click-strong");
        Sound("hall__sound__dailybonus_multiple", "reward");
        Sound("hall__sound__daily_wheel_stamp", "stamp");
    }
}
