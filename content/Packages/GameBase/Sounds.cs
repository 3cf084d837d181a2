namespace Rovav.Content.Packages.GameBase;

/// <summary>What buttons, panels and purchases sound like.</summary>
internal sealed class Sounds() : Package("GameBase")
{
    /// <summary>A level offers 23 at most. Those that levels have taken away may stay in the list for a visit.</summary>
    private const int Bets = 28;

    private static readonly (string Key, string Name)[] Interface =
    [
        ("click", "click"),
        ("advanced_click", "click-strong"),
        ("coins", "coins"),
        ("reward", "reward"),
        ("panel_open", "panel-open"),
        ("panel_close", "panel-close"),
        ("page", "page"),
        ("promotion_open", "panel-open"),
        ("promotion_close", "panel-close"),
        ("setting_open", "panel-open"),
        ("setting_close", "panel-close"),
        ("shop_open", "panel-open"),
        ("shop_close", "panel-close"),
        ("shop_click", "click-strong"),
    ];

    protected override void Build()
    {
        foreach (var (key, name) in Interface)
        {
            Sound("publicbase__sounds__" + key, name);
        }

        // A higher bet sounds higher: up the major scale.
        int[] scale = [0, 2, 4, 5, 7, 9, 11];
        for (int bet = 0; bet < Bets; bet++)
        {
            int semitones = scale[bet % scale.Length] + bet / scale.Length * 12;
            Sound($"publicbase__sounds__pi_bet{bet + 1}", "bet", MathF.Pow(2, semitones / 12f));
        }
        for (int offer = 0; offer < 6; offer++)
        {
            Sound($"publicbase__sounds__shop_click_{offer + 1}", "click-strong", 1 + offer * .06f);
        }

        Sound("gamebase__sounds__jackpot_mini", "jackpot");
        Sound("gamebase__sounds__jackpot_major", "jackpot", 1.122f);
        Sound("gamebase__sounds__jackpot_grand", "jackpot", 1.26f);
    }
}
