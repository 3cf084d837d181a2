using Rovav.Engine;

namespace VELKRovav.zevovudadur;

/// <summary>The symbols that pass by. Twenty-four cells ask for hundreds of them a second.</summary>
public sealed class ZevovuDadurResultBuilder : SpinResultBuilder
{
    /// <summary>Scatters, wilds and balloons are rare, and the multiplying wilds never pass by.</summary>
    private static readonly int[] Passing = [0, 1, 2, .. Enumerable.Range(0, 40).Select(place => 3 + place % 10)];

    public override Item RandomItem(int col) => new(RovavResourcesLoader.GetSymbol(Chance.Pick(Passing)));
}
