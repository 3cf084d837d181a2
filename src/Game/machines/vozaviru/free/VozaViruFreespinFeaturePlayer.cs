using System.Collections;

namespace VELKRovav.vozaviru;

/// <summary>A fanfare comes between the last free spin and its popup.</summary>
public class VozaViruFreespinFeaturePlayer : FreespinFeaturePlayer
{
    protected override IEnumerator ShowPanel(string panel, Type type)
    {
        if (panel == FreeSpinPanel.End)
        {
            RovavMusicPlayer.Instance?.Stop();
            RovavSoundPlayer.Instance?.Play("freespin_end");
            yield return Wait.Seconds(3);
        }
        yield return base.ShowPanel(panel, type);
    }
}
