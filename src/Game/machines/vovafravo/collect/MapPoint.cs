namespace VELKRovav.vovafravo;

/// <summary>One of the map's 25 points, with the animations of its chest or its character.</summary>
/// <param name="Number">From 1.</param>
public readonly record struct MapPoint(int Number)
{
    private static readonly string[] Colors = ["lv", "lan", "zi", "hong", "jin"];

    public bool IsCharacter => Number % VovaFravoSpinRecord.PointsToWheel == 0;

    /// <summary>The stretch of five points that it belongs to, from 1. Its character has the same number.</summary>
    public int Stretch => (Number - 1) / VovaFravoSpinRecord.PointsToWheel + 1;

    public string Waiting => IsCharacter ? $"jindutiao_tubiao_loop{Stretch}" : Chest("loop1");

    public string Opening => IsCharacter ? $"jindutiao_tubiao_juese{Stretch}" : Chest("dakai");

    public string Opened => IsCharacter ? Waiting : Chest("loop2");

    /// <summary>A chest's animations on the map have the names of those on the bar, with a 2 at the end.</summary>
    public static string OnMap(string chestAnimation) => chestAnimation + "2";

    private string Chest(string movement) => $"jindutiao_baoxiang_{movement}_{Colors[Stretch - 1]}";
}
