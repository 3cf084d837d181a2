/*
 * Plays the symbols of all winning cells at the same time, as one step after a spin. PlayAnimation
 * asks GetAllItemPosition for the cells, which flattens the lines from GetAdjcentHitLines and
 * drops repeated cells. Cells without an image are left out. The result must be set before the
 * cells are asked for.
 */
namespace VELKRovav;

/// <summary>All winning symbols play once, together.</summary>
public class AllLineAnimationPlayer : BaseFeaturePlayer
{
    private const float Seconds = 2;

    public override AnimationState GetAnimationState() => AnimationState.AllLine;

    /// <summary>
    /// Without a result the comparison with null is false, so the time is 0 as well.
    /// </summary>
    public override float GetMinimumPlayingTime() => spinResult?.HitLines.Count > 0 ? Seconds : 0;

    public override float GetMaximumPlayingTime() => GetMinimumPlayingTime();

    public override string GetSoundName() => "";

    /// <summary>They end by themselves.</summary>
    public override void PlayAnimation() => SymbolAnimationBuilder.PlayAll(
        GetAllItemPosition().Select(cell => RotationController.Instance?.GetItemImage(cell)).OfType<ItemImage>(), []);

    /// <summary>Each winning cell once.</summary>
    public virtual List<Position> GetAllItemPosition() =>
        AdjacentHitLine.DuplicateRemoval(GetAdjcentHitLines(spinResult!).SelectMany(line => line.GetItems()));

    /// <summary>
    /// With no hit lines the list stays empty and WithScatters isn't asked.
    /// </summary>
    public virtual List<IHitLine> GetAdjcentHitLines(SpinResult spinResult) => spinResult.HitLines.Count == 0
        ? []
        : AddAnyPositionHitLine([.. AdjacentHitLine.AggregateHitLines(spinResult.HitLines)]);

    public virtual List<IHitLine> AddAnyPositionHitLine(List<IHitLine> hitLines) =>
        HitLinePlayer.WithScatters(spinResult!, hitLines);
}
