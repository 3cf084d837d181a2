/// <summary>What a machine, or the whole quest, pays at one difficulty.</summary>
public readonly record struct ThemeReward(float dollars, int stars);
