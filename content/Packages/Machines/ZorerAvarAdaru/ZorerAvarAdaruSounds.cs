/*
 * Pairs kinds of sound, on the left of each line, with the names that the game asks for, on the
 * right. Rising writes out a numbered series, and a kind may fill several lines, as "twang" does
 * for the red, yellow and green coins. MostCoins sets the length of the series that run once
 * through the board; it has to stay a constant or static, because the table is put together before
 * there is an instance.
 */
namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Bamboo Bowl's music and sounds, by the names that the game asks for.</summary>
internal sealed class ZorerAvarAdaruSounds() : MachineSounds("ZorerAvarAdaru", $"""
    base          bg_bgm
    free          fg_bgm
    respins       respin_bgm
    picking       jackpot_bgm
    enter-game    entergame
    click-strong  popup_click
    reel-stop     col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    prize-drop    {Rising("red_land", 5)} {Rising("free_gold_land", 5, from: 2)} {Rising("gold_land", 5, from: 2)}
    green-coin    {Rising("green_land", 5)}
    pick          {Rising("collect_red", MostCoins)}
    twang         {Rising("red_fly", MostCoins)}
    twang         {Rising("yellow_fly", MostCoins, from: 2)}
    twang         {Rising("green_fly", MostCoins, from: 4)}
    prize-collect {Rising("free_gold_fly", MostCoins)}
    ingot         wild_collect
    win-small     smallwin_0_1
    win-middle    smallwin_0_5_v2
    win-large     smallwin_5_10_v2
    prize-arrive  win_small_end
    reward        win_middle_end select_3_jackpot
    panel-open    select_popup
    hit           select_click
    upgrade       respin_change+2
    bells-won     free_spin_hit
    feature-won   retrigger free_spin_start
    feature-over  free_spin_end bigwin
    rustle        changescene
    grow          agate_full
    bursting      agate_boom
    coins         agate_winning
    feature-won   mini_jackpot minor_jackpot+1
    jackpot       major_jackpot grand_jackpot
    """)
{
    /// <summary>As many as the board has cells.</summary>
    private const int MostCoins = 15;

    protected override bool HasSoundTable => true;
}
