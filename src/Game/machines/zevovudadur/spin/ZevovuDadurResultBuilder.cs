namespace VELKRovav.zevovudadur;

/// <summary>The symbols that pass by. Twenty-four cells ask for hundreds of them a second.</summary>
public sealed class ZevovuDadurResultBuilder : SpinResultBuilder
{
    /// <summary>Scatters, wilds and balloons are rare, and the multiplying wilds never pass by.</summary>
    private static readonly int[] Passing = [0, 1, 2, .. Enumerable.Range(0, 50).Select(place => 3 + place % 10)];

    /// <summary>Single cells never change an item, so they can share them.</summary>
    private Item[] Items => field ??= Array.ConvertAll(Passing, id => new Item(RovavResourcesLoader.GetSymbol(id)));

    public override Item RandomItem(int col) => Chance.Pick(Items);
}
