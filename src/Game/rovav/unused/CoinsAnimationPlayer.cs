/*
 * Picks three coin animations for a jackpot type and hands them to Burst.Play, which runs each in
 * a routine of its own. The four common types share the same places and times, and any other type
 * gets an empty list, so nothing starts.
 */
namespace VELKRovav;

/// <summary>Throws coins around its object for a jackpot.</summary>
public class CoinsAnimationPlayer : Burst
{
    private const string Coins = "jackpot_coins";

    protected float MIN_PLAYING_TIME { get; set; } = 3;

    protected float MAX_PLAYING_TIME { get; set; } = 3;

    /// <summary>
    /// MIN_PLAYING_TIME is the length of each single animation; MAX_PLAYING_TIME has no part in it.
    /// </summary>
    protected override float Seconds => MIN_PLAYING_TIME;

    public float GetMinimumPlayingTime() => MIN_PLAYING_TIME;

    public float GetMaximumPlayingTime() => MAX_PLAYING_TIME;

    /// <summary>Nothing for jackpots beyond the four common ones.</summary>
    public void PlayCoins(JackpotType jackpotType) => Play(jackpotType switch
    {
        JackpotType.MINI => GetMiniCoinsData(),
        JackpotType.MINOR => GetMinorCoinsData(),
        JackpotType.MAJOR => GetMajorCoinsData(),
        JackpotType.GRAND => GetGrandCoinsData(),
        _ => [],
    });

    public List<CoinsData> GetMiniCoinsData() => GetCoinsData();

    public List<CoinsData> GetMinorCoinsData() => GetCoinsData();

    public List<CoinsData> GetMajorCoinsData() => GetCoinsData();

    public List<CoinsData> GetGrandCoinsData() => GetCoinsData();

    /// <summary>
    /// Delays come on top of that length: the third starts after 1 second and, at 3 seconds each,
    /// ends after 4.
    /// </summary>
    private static List<CoinsData> GetCoinsData() =>
        [new(0, -400, Coins, 0, 3), new(-400, 200, Coins, .5f, 1.5f), new(200, 250, Coins, 1, 1.65f)];
}
