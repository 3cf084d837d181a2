/*
 * Puts a lead-in before the free game's panels and then lets the helper show them; a panel that is
 * neither the start nor the end is shown at once.
 */
using System.Collections;

namespace VELKRovav.zerorizide;

/// <summary>The witch leads into the free game, and a fanfare comes before its last popup.</summary>
public class ZerorIzideFreespinFeayurePlayer : FreespinFeaturePlayer
{
    private const float FanfareSeconds = 3.5f;

    protected override IEnumerator ShowPanel(string panel, Type type)
    {
        var helper = ZerorIzideHelper.Instance!;
        if (panel == FreeSpinPanel.Start)
        {
            // Cleared before the pick board opens, because the board sets it to true when it ends.
            ZerorIzideThemeController.Instance!.isfinshselect = false;
            yield return helper.ChangeFreeScene("nvwu_win_pick");
        }
        else if (panel == FreeSpinPanel.End)
        {
            RovavMusicPlayer.Instance?.Stop();
            RovavSoundPlayer.Instance?.Play("FreeSpinOver", PlayBarUIControllerV2.Instance?.GameObject);
            yield return Wait.Seconds(FanfareSeconds);
        }
        yield return helper.ShowPopup(panel, type);
    }
}
