namespace VELKRovav.zividazarezez;

/// <summary>What lies under the chillies. A positive award is so many more free spins.</summary>
public static class ChilliAwards
{
    /// <summary>All wins of the free game are doubled.</summary>
    public const int Doubling = -2;

    /// <summary>Two scatters win more free spins.</summary>
    public const int Retrigger = -1;

    /// <summary>The free spins that are won before any pick.</summary>
    public const int BaseSpins = 5;

    /// <summary>One for each chilli.</summary>
    public static IReadOnlyList<int> Pool { get; } = [2, 2, 2, 3, 3, 5, Doubling, Retrigger];

    /// <summary>The template of an award that was picked.</summary>
    /// <param name="isLast">It ends the game.</param>
    public static string GetLightName(int value, bool isLast) => GetName(value, "light", isLast);

    /// <summary>The template of an award that was left lying.</summary>
    public static string GetDarkName(int value, bool isCollect) => GetName(value, "dark", isCollect);

    /// <summary>The template that announces a free game with these awards.</summary>
    public static string GetStartPanelPath(IReadOnlyList<int> awards, bool isSuper)
    {
        int number = 1 + (awards.Contains(Doubling) ? 1 : 0) + (awards.Contains(Retrigger) ? 2 : 0);
        return $"{(isSuper ? "super_" : "")}free_start_panel_{number}";
    }

    private static string GetName(int value, string light, bool isCollect)
    {
        string award = value switch { Doubling => "all_win_2", Retrigger => "retrigger", _ => $"free_games_{value}" };
        return $"{award}_{light}_{(isCollect ? "collect" : "normal")}";
    }
}
