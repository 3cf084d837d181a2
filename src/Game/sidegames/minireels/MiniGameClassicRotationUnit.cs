using Rovav.Engine;
using VELKRovav;

namespace VELKFunction.MiniGameRotation;

/// <summary>
/// A column of a small machine. It asks its controller for all that a machine's column takes from the open machine.
/// </summary>
public sealed class MiniGameClassicRotationUnit : ClassicRotationUnit
{
    private MiniGameClassicRotationController _machine = null!;

    public override bool CanBeHeld => false;

    protected override bool IsBottomUp => false;

    protected override void OnCreate()
    {
        _machine = GameObject.Parent!.Get<MiniGameClassicRotationController>()!;
        themeConfig = _machine.themeConfig;
        base.OnCreate();
    }

    public override void ReadRotationConfig() => rotationRules = _machine.CreateRules();

    public override void StartRotation(float startTime)
    {
        Arm(startTime);
        _RandomItemList = CreateRandomItemGroup();
    }

    public override List<Item> CreateRandomItemGroup() => _machine.GetRadomItem();

    public override Symbol GetSymbol(int itemID) => _machine.GetSymbol(itemID);

    public override Sprite? GetSymbolSprite(int itemID) => _machine.GetSymbolSprite(itemID);

    /// <summary>
    /// Over a machine, used images go to its pool, which would grow without end if none came back from there.
    /// </summary>
    public override Image InstantiateImage(GameObject transform) =>
        ObjectPool.Instance != null ? base.InstantiateImage(transform) : BasePrefabs.NewImage(transform);

    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    public override void PlayAppearAnimation()
    {
    }

    public override void PlayStopSound() => _machine.OnColumnLanded(current_column);
}
