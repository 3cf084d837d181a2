namespace VELKRovav.vozaviru;

/// <summary>A bonus symbol that does something before it shows its coins.</summary>
/// <param name="Name">What its animations begin with.</param>
/// <param name="SymbolId">Of its picture.</param>
public sealed record VozaViruProp(string Name, int SymbolId)
{
    public static readonly VozaViruProp Fire = new("huo", 12);
    public static readonly VozaViruProp Arrow = new("jiantou", 13);

    /// <summary>None for coins and jackpots.</summary>
    public static VozaViruProp? Of(BonusFeature? feature) => feature?.type switch
    {
        "FIRE" => Fire,
        "ROW" => Arrow,
        _ => null,
    };
}
