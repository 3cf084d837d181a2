namespace Rovav.Server.Machines.Games.VazevurEzoviri;

/// <summary>A step of a stack.</summary>
/// <param name="Entry">As the stairs name it.</param>
/// <param name="Lanterns">How many have been joined into it; 0 for a prize.</param>
internal readonly record struct StairItem(string Entry, int Lanterns)
{
    private const string Lantern = "L";
    private const string Coins = "TB";

    public bool IsLantern => Lanterns > 0;

    public bool IsJackpot => Code is not (Lantern or Coins);

    /// <summary>Tells the client how to show the win.</summary>
    public string Code => char.IsAsciiDigit(Entry[0]) ? Coins : Entry;

    public static StairItem Of(string entry) => new(entry, entry == Lantern ? 1 : 0);
}
