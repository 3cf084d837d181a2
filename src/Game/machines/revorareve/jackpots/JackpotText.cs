/*
 * Init has to run first, as it finds the parts and sets the amount that the other methods work on.
 * Refresh then keeps amount and lock in step with the bet, while the glow runs beside it as a
 * routine held in kuangAni. JackpotWin puts the amount won on the label and raises the panel until
 * ClearJackpot lowers it.
 */
using System.Collections;

namespace VELKRovav.revorareve;

/// <summary>One jackpot on the bar: its amount, its lock, its glow and the light of a win.</summary>
public class JackpotText : Component
{
    private const float CountSeconds = .5f;
    private const float Glow = 180 / 255f;
    private const int RestOrder = 11;
    private const int WinOrder = 13;

    private AddWinCoins addWinCoins = null!;
    private long unlockCoins;
    private GameObject kuang = null!;
    private GameObject _black = null!;
    private GameObject particle = null!;
    private Routine? kuangAni;

    private bool IsLocked => ThemeSession.Instance.TotalBets < unlockCoins;

    public void Init(long unlockCoins, long initCoins)
    {
        this.unlockCoins = unlockCoins;
        addWinCoins = GameObject.Part("jackpot").GetOrAdd<AddWinCoins>();
        (kuang, _black) = (GameObject.Part("kuang"), GameObject.Part("black"));
        particle = GameObject.Part("jp_frame_win_point");
        StopKuangAni();
        ClearJackpot();
        // As isInit, the first check of the lock makes no sound and the amount appears without
        // counting.
        Refresh(initCoins, isInit: true);
    }

    /// <summary>Counts up to a higher amount, and shows a lower one at once.</summary>
    public void Refresh(long value, bool isInit)
    {
        CheckUnlock(isInit);
        addWinCoins.StopAddCoins();
        // With 1,000 on the label, a value of 1,200 counts up by 200; a value of 900 gives -100
        // and is set directly.
        long added = value - addWinCoins.GetLabelCoins();
        if (isInit || added <= 0)
        {
            addWinCoins.SetLabelCoins(value);
        }
        else
        {
            addWinCoins.AddCoins(added, CountSeconds, 0);
        }
    }

    public void CheckUnlock(bool isInit)
    {
        // _black still shows the lock as of the last check, so the sound comes when the bet
        // crosses unlockCoins. Compare before the assignment below, or no change would be seen.
        if (!isInit && _black.Active != IsLocked)
        {
            RovavSoundPlayer.Instance?.Play(
                IsLocked ? "progressive_disengaged" : "progressive_engaged", GameObject.Parent);
        }
        _black.Active = IsLocked;
    }

    /// <summary>
    /// While kuangAni is set, a second call starts nothing. A locked jackpot leaves it null, so a
    /// later call can still start the glow.
    /// </summary>
    public void KuangAni() => kuangAni ??= IsLocked ? null : StartRoutine(LightAni());

    public void StopKuangAni()
    {
        StopRoutine(kuangAni);
        kuangAni = null;
        Painter.FadeToSelf(kuang, 0, 0);
    }

    /// <summary>
    /// A cycle takes 7 seconds, 1 after the fade up and 6 after the fade down. The loop has no end
    /// of its own; StopKuangAni has to stop it.
    /// </summary>
    public IEnumerator LightAni()
    {
        while (true)
        {
            Painter.FadeToSelf(kuang, Glow, 1);
            yield return Wait.Seconds(1);
            Painter.FadeToSelf(kuang, 0, 1);
            yield return Wait.Seconds(6);
        }
    }

    /// <param name="coins">What is paid, without the growth of the spin that has won it.</param>
    public void JackpotWin(long coins)
    {
        Refresh(coins, isInit: false);
        ShowWin(true);
        Props.PlayParticle(particle);
    }

    public void ClearJackpot() => ShowWin(false);

    private void ShowWin(bool isWon)
    {
        GameObject.Part("di").Active = particle.Active = isWon;
        GameObject.Part("bg").Get<Canvas>()!.SortingOrder = isWon ? WinOrder : RestOrder;
    }
}
