namespace Rovav.Content.Packages.Machines.RedevidUrozud;

/// <summary>The music and sounds of Pearl Drift; the game's code has the table of their names.</summary>
internal sealed class RedevidUrozudSounds() : MachineSounds("RedevidUrozud", """
    base          bg_bgm
    free          fg_bgm
    picking       respin_bgm
    enter-game    enter_theme
    reel-stop     reel_stop
    scatter-two   scatter_drop
    prize-drop    coins_item_drop
    win-small     smallwin_0_1_v2
    win-middle    smallwin_0_5_v2
    win-large     smallwin_5_10_v2
    bells-won     free_spin_hit respin_hit+2
    feature-won   free_spin_start
    feature-over  free_spin_end
    panel-close   popup_close
    click-strong  click_btn
    kiss          bubble_burst
    pop           click_bubble
    prize-collect bubble_feature_coins_fly
    prize-arrive  bubble_feature_coins_drop
    opening       coins_bubble_appear_to_disappear
    pearls        bonus_show_coins
    upgrade       scatter_collect
    rising        transition_in
    surf          transition_out
    """);
