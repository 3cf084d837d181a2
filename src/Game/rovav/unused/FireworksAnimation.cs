/*
 * Turns a jackpot type into five fireworks and hands them to Burst.Play, which runs each in a
 * routine of its own. GetData fixes places, delays and sizes for all types, so the getters differ
 * only in colours. A type beyond the four gets an empty list, and nothing starts.
 */
namespace VELKRovav;

/// <summary>Five fireworks in the colours of a jackpot.</summary>
public class FireworksAnimation : Burst
{
    private const string Yellow = "yellow_fireworks";
    private const string Green = "green_fireworks";
    private const string Purple = "purple_fireworks";

    protected float MIN_PLAYING_TIME { get; set; } = 1;

    protected float MAX_PLAYING_TIME { get; set; } = 1;

    /// <summary>
    /// The length of each single firework, not of the whole show.
    /// </summary>
    protected override float Seconds => MIN_PLAYING_TIME;

    public float GetMinimumPlayingTime() => MIN_PLAYING_TIME;

    public float GetMaximumPlayingTime() => MAX_PLAYING_TIME;

    public void PlayFireworks(JackpotType jackpotType) => Play(jackpotType switch
    {
        JackpotType.MINI => GetMiniFireworkData(),
        JackpotType.MINOR => GetMinorFireworkData(),
        JackpotType.MAJOR => GetMajorFireworkData(),
        JackpotType.GRAND => GetGrandFireworkData(),
        _ => [],
    });

    public List<FireworkData> GetGrandFireworkData() => GetData(Green, Purple, Purple, Green);

    public List<FireworkData> GetMajorFireworkData() => GetData(Purple, Purple, Purple, Purple);

    public List<FireworkData> GetMinorFireworkData() => GetData(Yellow, Yellow, Yellow, Yellow);

    public List<FireworkData> GetMiniFireworkData() => GetData(Green, Green, Green, Green);

    /// <summary>
    /// The first firework is yellow for every type; the parameters colour the other four. They
    /// start half a second apart, so at 1 second each the neighbours overlap and the last ends
    /// after 2 + 1 = 3 seconds.
    /// </summary>
    private static List<FireworkData> GetData(string second, string third, string fourth, string fifth) =>
    [
        new(0, -400, Yellow, 0, 3),
        new(-400, 200, second, .5f, 1.5f),
        new(200, 250, third, 1, 1.2f),
        new(-200, 180, fourth, 1.5f, 1.65f),
        new(-80, 150, fifth, 2, 1.75f),
    ];
}
