using System.Collections;

namespace VELKRovav;

/// <summary>
/// A small win on the older framework whose counting closes with a sound of its own, also when it is cut short. The
/// music stays low until the celebration is over.
/// </summary>
public class EndSoundSmallWinPlayer : SmallWinAnimationPlayerV2
{
    /// <summary>A win of so many total bets or more plays the longer sound.</summary>
    private const float LongRatio = 5;

    private bool _isEndSoundDue;

    protected virtual (string Short, string Long) EndSounds =>
        ("smallwin_0_5_v2_added_end", "smallwin_5_10_v2_added_end");

    /// <summary>Seconds before the end of the counting at which the short sound begins.</summary>
    protected virtual float ShortLead => .1f;

    public override IEnumerator WaitForStopSound() => StopAddCoinsSound();

    public virtual IEnumerator StopAddCoinsSound()
    {
        _isEndSoundDue = true;
        yield return Wait.Seconds(GetAnimationTime() - (winRation < LongRatio ? ShortLead : .5f));
        if (_isEndSoundDue)
        {
            RovavSoundPlayer.Instance?.Stop();
            PlayEndSound();
        }
    }

    public override void Stop()
    {
        base.Stop();
        if (_isEndSoundDue)
        {
            PlayEndSound();
        }
    }

    protected override void OnDestroy()
    {
        BringMusicBack();
        base.OnDestroy();
    }

    private void PlayEndSound()
    {
        _isEndSoundDue = false;
        RovavSoundPlayer.Instance?.Play(winRation < LongRatio ? EndSounds.Short : EndSounds.Long,
            SpinTotalWinLabel.Instance?.GameObject);
    }
}
