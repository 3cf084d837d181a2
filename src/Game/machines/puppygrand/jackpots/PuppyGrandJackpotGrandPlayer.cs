/*
 * Hands the count to a popup effect and, on a press of btn_collect, ends both; IsEnd turns true at
 * the press, half a second before the panel is gone.
 */
namespace VELKRovav.puppygrand;

/// <summary>Counts the grand jackpot up until the player collects it.</summary>
public class PuppyGrandJackpotGrandPlayer : Component
{
    private const float CloseSeconds = .5f;

    public bool IsEnd { get; private set; }

    public void Init(long coins, float time)
    {
        var effect = GameObject.AddPopupEffect();
        effect.SetCoins((ulong)coins, "label_win", time, haveDollar: true);
        MachinePanel.OnPress(GameObject, "btn_collect", () =>
        {
            effect.CollectOnClick();
            CollectOnClick();
        });
        effect.Popup(null);
    }

    public void CollectOnClick()
    {
        IsEnd = true;
        // Without a jackpot bar on the screen, Instance is null and no jackpot is reset.
        PuppyGrandJackpotUIController.Instance?.ResetJackpot();
        GameObject.Destroy(CloseSeconds);
    }
}
