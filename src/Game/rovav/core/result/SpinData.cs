using VELKRovav;

/// <summary>The last spin, for whoever asks later.</summary>
public sealed class SpinData
{
    private static SpinData? _instance;

    /// <summary>When the spin started.</summary>
    public long user_coins { get; set; }

    public SpinResult? spin_result { get; set; }

    public long total_win { get; set; }

    public SpinResultList? spinResultList { get; set; }

    /// <summary>The reply's text.</summary>
    public string? message { get; set; }

    public static SpinData Instance() => _instance ??= new SpinData();

    public void UpdateCoins(long coins) => user_coins = coins;

    public void UpdateSpinResult(SpinResult result) => (spin_result, total_win) = (result, result.TotalWins);

    public void UpdateSpinResultList(SpinResultList list) => spinResultList = list;

    public void UpdateSpinMessage(string? text) => message = text;

    // The game doesn't use what follows; the names are given.

    public List<BonusFeature> bonusFeatures { get; set; } = [];

    public void ClearSpinData() => _instance = null;
}
