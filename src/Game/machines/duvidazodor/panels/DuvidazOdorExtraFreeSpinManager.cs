using System.Collections;

namespace VELKRovav.duvidazodor;

/// <summary>Tells for a moment how many free spins a free game has gained. The reels stay in sight.</summary>
public class DuvidazOdorExtraFreeSpinManager : ExtraFreeSpinManager
{
    public override void Init()
    {
        base.Init();
        playPlane.OrNull()?.Active = true;
    }

    public override void InitPopupupEffect() =>
        GameObject.ShowNumber("free_count", Session.SpinResult?.FreeSpinCount ?? 0);

    public override void PopupPanel() => RovavSoundPlayer.Instance?.PlayFreespinStart();

    public override IEnumerator CloseExtra()
    {
        yield return ScrollPanel.Show(GameObject);
        yield return Wait.RealSeconds(2.5f);
        yield return ScrollPanel.Hide(GameObject);
        End();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }
}
