namespace VELKRovav.dederavere;

/// <summary>A number of a series that the bonus symbols of one outer column raise. It is kept on the device.</summary>
/// <param name="Color">What its animations and effects are called by.</param>
/// <param name="First">Its value when a series begins.</param>
/// <param name="Sound">Of a symbol that sends its spark to the meter.</param>
public sealed record DederaVereMeter(string Key, string Color, int Column, int First, string Sound)
{
    /// <summary>Multiplies all that the middle columns hold.</summary>
    public static readonly DederaVereMeter Boost = new("DederaVereAddBoost", "blue", 0, 1, "26_doublesound");

    /// <summary>The middle columns show one row more than this.</summary>
    public static readonly DederaVereMeter Rows =
        new("DederaVereAddRows", "pink", DederaVereSymbols.LastColumn, 3, "23_AddArowcollect");

    private const int MostSteps = 3;

    public int Value
    {
        get => Math.Clamp(Settings.GetInt(Key), First, First + MostSteps);
        set => Settings.SetInt(Key, value);
    }

    /// <summary>The animation of the present value.</summary>
    public string Steady => $"{Color}_{NameOf(Value)}";

    /// <summary>The animation that leads to the present value.</summary>
    public string Rising => $"{Color}_{NameOf(Value - 1)}_to_{NameOf(Value)}";

    /// <summary>None for coins and jackpots.</summary>
    public static DederaVereMeter? Of(BonusFeature feature) =>
        feature.type switch { "BOOST" => Boost, "ROW" => Rows, _ => null };

    public static void ResetBoth() => (Boost.Value, Rows.Value) = (Boost.First, Rows.First);

    /// <summary>The value once all symbols of a result have been applied.</summary>
    public int CountIn(SpinResult result) =>
        First + result.GetItemList(Column).Count(item => DederaVereSymbols.IsBonus(item.symbol.ItemID));

    /// <summary>The boost shows its factor, the other meter the rows that were added.</summary>
    private string NameOf(int value) => value <= First ? "unlock" : $"{(this == Rows ? value - First : value)}";
}
