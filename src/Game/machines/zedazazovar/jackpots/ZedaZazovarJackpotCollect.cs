/*
 * Opens a panel for one jackpot win, with the picture of its type and an amount that counts up.
 * Opening it already adds the coins to the total label and to the session; pressing the button
 * closes the panel and resets that jackpot's meter.
 */
namespace VELKRovav.zedazazovar;

/// <summary>Shows one jackpot of a series and counts it into the total.</summary>
public sealed class ZedaZazovarJackpotCollect : RevuePanel
{
    private const float CountSeconds = 2.5f;

    protected override IReadOnlyList<(string Part, string Animation, float Seconds, string Failure)> Lights { get; } =
    [
        ("bg", "pop_frame", 1, "Create Frame Animation Failed"),
        ("btn_collect", "button", 2, "Create Button Animation Failed"),
    ];

    public static GameObject? CreateJackpotCollect(JackpotWin jackpotWin)
    {
        // Null without a template: no panel is filled, and a caller waiting for it to vanish goes
        // on at once.
        var panel = Create<ZedaZazovarJackpotCollect>("jackpot_collect");
        panel?.Get<ZedaZazovarJackpotCollect>()!.SetResult(jackpotWin);
        return panel;
    }

    public void SetResult(JackpotWin jackpotWin)
    {
        if (GameObject.Find("jackpot_type")?.Get<Image>() is { } name)
        {
            ImageHelper.ReplaceSprite(name, RovavResourcesLoader.GetSprite(
                ZedaZazovarAssets.PathOf("pop/" + jackpotWin.jackpotType.ToString().ToLowerInvariant())));
            name.SetNativeSize();
        }
        popupEffect.SetCoins((ulong)jackpotWin.coins, "label_win", CountSeconds, haveDollar: true);
        OnPress("btn_collect", () =>
        {
            Collect();
            ZedaZazovarJackpotUIController.Instance?.ResetJackpot(jackpotWin.jackpotType);
        });
        // The label counts as long as the panel does, while the session gets the whole amount at
        // once.
        SpinTotalWinLabel.Instance?.AddCoins(jackpotWin.coins, CountSeconds, 0);
        ThemeSession.Instance.AddBonusCoins(jackpotWin.coins);
        Open("jackpot_won");
    }
}
