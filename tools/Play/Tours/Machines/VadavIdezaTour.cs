/*
 * Recognises the outcomes by the height of the grid, by named objects or by the sum on the win
 * label, and steers the choice of free games by the outcome that is wanted.
 */
using Rovav.Engine;
using VELKRovav;
using VELKRovav.vadavideza;

namespace Rovav.Play;

public sealed class VadavIdezaTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "gold" => ThemeConfigPool.GetCurrentConfig()?.Rows == 8,
        "retrigger" => Scenes.Find("awarded") is not null,
        "collect" => Scenes.Find("coin_fly") is not null,
        "jackpot" or "goldjackpot" or "freejackpot" => WindowShowsTheJackpot(),
        "mini" or "minor" or "major" or "grand" => Scenes.Find(Outcome + "_jp_window_appear") is not null,
        "explosion" => Scenes.Find("grand_jp_window_appear_expensive") is not null,
        _ => base.IsShowing,
    };

    /// <summary>The shortest free games, but for one that the server draws.</summary>
    public override GameObject? Choose(IReadOnlyList<GameObject> offers) =>
        Prefer(offers, Outcome == "freespin" ? "free_choose_btn_random" : "free_choose_btn_3");

    /// <summary>
    /// The label must match the result's coins to the character, with commas and no decimals:
    /// 1234567 has to read "1,234,567". A missing label gives null, which equals no text.
    /// </summary>
    private static bool WindowShowsTheJackpot() =>
        ThemeSession.Instance.SpinResult is VadavIdezaSpinResult { jackpot_Win: { } win }
        && Scenes.Find("win_lable")?.Get<Text>()?.Value == FormattableString.Invariant($"{win.coins:N0}");
}
