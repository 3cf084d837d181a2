/*
 * Acts as its own result builder and draws its random symbols from the machine.
 */
using VELKRovav;

namespace VELKFunction.MiniGameRotation;

/// <summary>Lets the small machine's symbols pass by.</summary>
internal sealed class MiniGameSession(MiniGameClassicRotationController machine) : ThemeSession, IResultBuilder
{
    public override IResultBuilder GetCurThemeResultBuilder() => this;

    public Item RandomItem(int col) => new(machine.GetSymbol(machine.GetRandomItemId()));

    /// <summary>
    /// Both arguments are ignored, so the machine alone settles what the column holds.
    /// </summary>
    public List<Item> RandomColumn(int col, int rows) => machine.GetRadomItem();
}
