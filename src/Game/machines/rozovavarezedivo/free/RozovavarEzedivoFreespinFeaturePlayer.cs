using System.Collections;

namespace VELKRovav.rozovavarezedivo;

/// <summary>A super game has a popup of its own, and a free game's last popup comes after a closing tune.</summary>
public class RozovavarEzedivoFreespinFeaturePlayer : FreespinFeaturePlayer
{
    private const float ClosingTuneSeconds = 3;

    protected override IEnumerator ShowPanel(string panel, Type type)
    {
        var helper = RozovavarEzedivoHelper.Instance!;
        if (panel == FreeSpinPanel.End)
        {
            RovavMusicPlayer.Instance?.Stop();
            RovavSoundPlayer.Instance?.Play("freespinover", PlayBarUIControllerV2.Instance?.GameObject);
            yield return Wait.Seconds(ClosingTuneSeconds);
        }
        bool isSuper = panel == FreeSpinPanel.Start && helper.spinRecord.IsSuperGame;
        yield return FreeSpinPanel.Show(helper.TopView, isSuper ? "super_freespin_start" : panel, type);
    }
}
