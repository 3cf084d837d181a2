/*
 * Leads from the spin that wins a respin series to the first screen of that series. PlayAnimation
 * hands each symbol to the masking hook and starts one routine, which runs three overridable
 * stages in turn: the dragon with the change of reels, an empty stage for subclasses, and the
 * flare on the counter. The stages are separate so that a machine can replace one and keep the
 * order of the others.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>A dragon flies in and breathes fire, and behind a panel the columns give way to single cells.</summary>
public class VodizeRuzaRespinChangePlayer : RespinChangePlayer
{
    private const string Package = VodizeRuzaThemeUtility.Package;
    private const float FlySeconds = 1;
    private const float FireSeconds = 1.5f;

    /// <summary>
    /// Equal to the maximum, so the step has one fixed length. The waits written out below take 1 +
    /// 1.5 + 1 = 3.5 seconds, and the panel's hold comes on top; longer stages need a larger number
    /// here.
    /// </summary>
    public override float MIN_PLAYING_TIME => 8;

    public override float MAX_PLAYING_TIME => 8;

    public override bool IsReady() => Session.IsHitRespin();

    public override string GetSoundName() => "respin_start_pop";

    public override IEnumerator WaitForSecond()
    {
        // The music stops before the wait begins; PlayProcess_BeforProcess starts the respin music
        // once the reels have changed.
        RovavMusicPlayer.Instance?.Stop();
        return base.WaitForSecond();
    }

    public override void PlayAnimation()
    {
        string mask = VodizeRuzaThemeUtility.Current!.ItemMaskPath;
        RotationController.Instance?.GetItemImageList().ForEach(symbol => DrawEachItemMask(symbol, mask));
        // The stages run in a routine of their own, so this method returns while they are still
        // playing.
        StartRoutine(PlaySwitchProcess());
    }

    /// <summary>For a machine that darkens its symbols.</summary>
    /// <param name="mask">The key of the picture to do it with.</param>
    protected virtual void DrawEachItemMask(ItemImage symbol, string mask)
    {
    }

    protected virtual IEnumerator PlayProcess_BeforProcess()
    {
        var dragon_fly_spine = RovavResourcesLoader.GetGameObject(Package + "prefab__switch_respin_dragon_fly_fab")
            ?.Instantiate(PlayingScene.Instance?.TopView);
        VodizeRuzaUI.PlayDragonSpine(dragon_fly_spine?.Find(Package + "animation__fly_dragon_l"),
            "dragon_win", loop: false);
        yield return Wait.Seconds(FlySeconds);
        DragonAnimationSwitchRespinData.PlaySwitchRespinEffect();
        yield return Wait.Seconds(FireSeconds);

        var panel = DragonPanel.Open();
        panel?.AddRingFire();
        // The reels change only after the panel has been opened, which keeps the swap out of
        // sight; the panel goes once its hold is over.
        UILogicController.Instance?.SwitchRespinRotation(spinResult);
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        yield return panel?.PlaySpinHold();
        panel?.GameObject.Destroy();
        yield return Wait.Seconds(FlySeconds);
        // The dragon outlives the panel by a second, so its flight isn't cut off when the cells
        // appear.
        dragon_fly_spine?.Destroy();
    }

    /// <summary>For a machine that shows something between the panel and the counter's flare.</summary>
    protected virtual IEnumerator PlayProcess_Processing()
    {
        yield break;
    }

    protected virtual IEnumerator PlayProcess_AfterProcess()
    {
        // With no counter label there is no place for the flare, so the stage logs and ends; the
        // reels have changed by then.
        if (VodizeRuzaUI.Instance?.Counter.Label is not { } counter)
        {
            LumexDebug.LogError("remaining_text is null!");
            yield break;
        }
        yield return VodizeRuzaThemeUtility.PlayVodizeRuza(new DragonAnimationResetReSpinCountData
        {
            PlayPos = counter.GameObject.WorldPosition,
            AfterPlayEvent = _ => RovavSoundPlayer.Instance?.Play("respin_reset"),
        });
    }

    private IEnumerator PlaySwitchProcess()
    {
        yield return PlayProcess_BeforProcess();
        yield return PlayProcess_Processing();
        yield return PlayProcess_AfterProcess();
    }
}
