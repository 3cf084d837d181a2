/*
 * Ties one column of the small machine to the controller on its parent object, which supplies the
 * rules, symbols, sprites and visit and is told when the column lands. Speed-up and the appear
 * animation are switched off here.
 */
using VELKRovav;

namespace VELKFunction.MiniGameRotation;

/// <summary>A column of a small machine, with the symbols, speeds and sounds of its controller.</summary>
public sealed class MiniGameClassicRotationUnit : ClassicRotationUnit
{
    private MiniGameClassicRotationController _machine = null!;

    public override MachineVisit Visit => _machine.Visit;

    protected override bool IsBottomUp => false;

    protected override void OnCreate()
    {
        // Fetched before the base sets itself up, so that the overrides that read the controller
        // already have it.
        _machine = GameObject.Parent!.Get<MiniGameClassicRotationController>()!;
        base.OnCreate();
    }

    public override void ReadRotationConfig() => rotationRules = _machine.CreateRules();

    public override Symbol GetSymbol(int itemID) => _machine.GetSymbol(itemID);

    public override Sprite? GetSymbolSprite(int itemID) => _machine.GetSymbolSprite(itemID);

    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    public override void PlayAppearAnimation()
    {
    }

    public override void PlayStopSound() => _machine.OnColumnLanded(current_column);
}
