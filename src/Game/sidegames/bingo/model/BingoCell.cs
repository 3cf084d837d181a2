namespace VELKPS.bingogame;

/// <param name="Id">The position, row by row from the top left; -1 for a drawn number that isn't on the card.</param>
/// <param name="Number">-1 in the free centre.</param>
public sealed class BingoCell(int Id, int Number, int BoxState, int PoweMaskState = 0)
{
    public int Id { get; } = Id;

    public int Number { get; } = Number;

    /// <summary>1 once it is marked.</summary>
    public int BoxState { get; private set; } = BoxState;

    /// <summary>1 when a power ball has marked it, and in the centre.</summary>
    public int PoweMaskState { get; private set; } = PoweMaskState;

    public BingoChest? chest { get; set; }

    public void HitBall() => BoxState = 1;

    public void HitPowerBall() => (BoxState, PoweMaskState) = (1, 1);

    public void ClearChest() => chest = null;
}
