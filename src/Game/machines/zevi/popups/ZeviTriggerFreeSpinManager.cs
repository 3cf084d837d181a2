using System.Collections;

namespace VELKRovav.zevi;

/// <summary>Announces the free game. The chain turns to it when the popup has gone.</summary>
public class ZeviTriggerFreeSpinManager : TriggerFreeSpinManager
{
    public override void Init()
    {
        base.Init();
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        var popup = new ZeviStartPopup(GameObject, "fg");
        popup.SetCount(Session.FreeSpinCount());
        StartRoutine(Run(popup));
    }

    private IEnumerator Run(ZeviStartPopup popup)
    {
        yield return popup.Run("freeopen", "freeclose");
        GameObject.Destroy();
    }
}
