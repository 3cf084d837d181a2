namespace VELKRovav;

/// <summary>One win of a spin. Sorting puts the most important first.</summary>
public interface IHitLine : IComparable<IHitLine>
{
    /// <summary>-1 for a win that is no line.</summary>
    int GetLineNo();

    ICollection<Position> GetItems();

    int GetItemID();

    int GetItemCount();

    int GetPriority();

    int IComparable<IHitLine>.CompareTo(IHitLine? other) =>
        other is null ? -1 : other.GetPriority().CompareTo(GetPriority());

    // The game doesn't use what follows; the names are given.

    long GetWinCoins();

    /// <summary>-1 for a win that is no line.</summary>
    int GetLineLenth();

    string GetDesc();
}
