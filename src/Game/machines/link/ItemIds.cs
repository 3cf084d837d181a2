namespace VELKRovav;

/// <summary>Symbols that mean the same on all hold-and-spin machines.</summary>
public static class ItemIds
{
    public const int Scatter = 0;
    public const int Wild = 1;
    public const int Bonus = 2;
}
