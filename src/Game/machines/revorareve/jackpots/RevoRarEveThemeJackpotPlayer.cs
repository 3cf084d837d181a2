/*
 * SetOneJackpotWin has to come before Play, which reads the win at each step. Play lights the bar
 * and the symbols for three seconds, shows the moment for the win's tier and opens the panel. It
 * ends when the panel is gone, so whoever waits for it also waits for the player's click.
 */
using System.Collections;

namespace VELKRovav.revorareve;

/// <summary>One jackpot of a spin: its place on the bar and its symbols light up, then its panel opens.</summary>
public class RevoRarEveThemeJackpotPlayer : ThemeJackpotPlayer
{
    private const float LightSeconds = 3;

    private RevoRarEveJackpotWin FAIjackpotWin = null!;

    public void SetOneJackpotWin(RevoRarEveJackpotWin jackpotWin) => FAIjackpotWin = jackpotWin;

    public override IEnumerator Play()
    {
        // Checked before anything lights up, because the click on the panel is what puts the bar's
        // light out again.
        if (Props.GetPrefab(RevoRarEveJackpotCollect.Prefab) is null)
        {
            yield break;
        }
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        ShowJackpotItemAni();
        yield return Wait.Seconds(LightSeconds);

        yield return JackpotMoment.Show(FAIjackpotWin.Tier, FAIjackpotWin.jackpot_win);
        var panel = RevoRarEveJackpotCollect.Open();
        panel.SetOneJackpotWin(FAIjackpotWin);
        yield return Wait.While(() => panel != null);
    }

    private void ShowJackpotItemAni()
    {
        RevoRarEveJackpotUIController.Instance?.ShowJackPotAni(FAIjackpotWin);
        // Symbol 6 counts for both ladders, so it lights up for a fire win and again for an ice
        // win of the same spin.
        foreach (var cell in Elements.FindPositions(spinResult!, FAIjackpotWin.IsFire))
        {
            if (RotationController.Instance?.GetItemImage(cell) is { } symbol)
            {
                SymbolAnimationBuilder.BuildSymbolAnimation(symbol)?.Play();
            }
        }
        RovavSoundPlayer.Instance?.Play($"{FAIjackpotWin.Count}_rapid", GameObject);
    }
}
