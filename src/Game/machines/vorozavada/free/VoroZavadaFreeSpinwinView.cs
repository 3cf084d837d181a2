/*
 * Shows the winnings of the free spins and leads back to the base game. A press adds the coins,
 * reloads the configuration and starts the gates; once they cover the screen, the state turns to
 * Normal, isEnd is set and the panel fades.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.vorozavada;

/// <summary>What free spins or a super game have won. The base game comes back behind the gates.</summary>
public class VoroZavadaFreeSpinwinView : StatementFreeSpin
{
    private const float CoinsSeconds = 2;
    private const float FadeSeconds = .2f;

    public override void InitPopupupEffect()
    {
        base.InitPopupupEffect();
        SetLabelText("times", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
    }

    public override void OnClickButtonClick()
    {
        CheckCoins();
        UserCoinsLabel.Instance?.AddCoins(coins, CoinsSeconds, 0, false);
        VoroZavadaAssets.PlaySound("freespin_endbutton");
        // Without arguments this replaces the configuration that BeginSuperGame loaded.
        ThemeConfigPool.Instance.LoadThemeConfig();
        StartRoutine(FreespinendTransation());
    }

    public override void RegisterBigWinEvent()
    {
        // The cast keeps the fraction: 1250 coins at a bet of 100 give 12.5, not 12.
        if (coins / (float)Session.TotalBets >= AnimationChain.BigWinRatio)
        {
            base.RegisterBigWinEvent();
        }
    }

    private IEnumerator FreespinendTransation()
    {
        VorozavadaMakeTransation.Play();
        yield return Wait.Seconds(VorozavadaMakeTransation.CoverSeconds);
        VoroZavadaController.Instance?.GameState = VoroZavadaState.Normal;
        isEnd = true;
        Painter.FadeOut(this, FadeSeconds);
        GameObject.Destroy(FadeSeconds);
    }
}
