/*
 * Shows a jackpot win on a panel that counts it up. The press on its button resets that jackpot
 * and removes the panel, and ZaraDeVavivereJackpotPlayer waits until it is gone.
 */
namespace VELKRovav.zaradevavivere;

/// <summary>The jackpot of five symbols or more. It starts anew when it is collected.</summary>
public class ZaraDeVavivereRapidWon : Component
{
    private const int MostSymbols = 9;
    private const float CountSeconds = 1.8f;

    public void SetResult(ZaraDeVavivereSpinResult result)
    {
        // Ten symbols count as nine here, both for the picture and for the jackpot that is reset,
        // so no tier above nine is asked for.
        int count = Math.Min(result.jackpot_count, MostSymbols);
        var rapid_count = GameObject.Part("rapid_count").Get<Image>()!;
        rapid_count.Sprite = rapid_count.OverrideSprite = RovavResourcesLoader.GetSprite(
            $"{ZaraDeVavivereHelper.Keys}popup__rapid_count_{count}");
        var effect = ZaraDeVavivereHelper.PopUp(GameObject, result.jackpot_wins, CountSeconds);
        MachinePanel.OnPress(GameObject, "Btn_collect", () =>
        {
            effect.CollectOnClick();
            ZaraDeVavivereJackpotUIController.Instance?.ResetJackpot(ZaraDeVavivereJackpotInfo.Super(count));
            GameObject.Destroy(.2f);
        });
        RovavSoundPlayer.Instance?.Play("rapidfire_panel");
    }
}
