namespace VELKRovav;

/// <summary>A bonus symbol that the client has given a cell.</summary>
/// <param name="multi">2 for one that counts twice.</param>
/// <param name="coins">Before any doubling.</param>
public sealed record ThunderStormBonusFeature(Position position, int multi, long coins)
{
    public const int Doubled = 2;
}
