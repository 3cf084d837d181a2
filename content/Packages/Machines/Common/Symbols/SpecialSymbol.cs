using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>A symbol with a word on it: wild, scatter or bonus.</summary>
/// <param name="Label">The word, in capitals.</param>
/// <param name="Color">The word's rim, the stage and the glow.</param>
public sealed record SpecialSymbol(
    string Label, Motif Picture, Material Color, SymbolStage Stage = SymbolStage.Medallion);
