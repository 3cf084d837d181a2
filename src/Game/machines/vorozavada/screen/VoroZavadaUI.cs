/*
 * Keeps at most one ring for each cell, in a dictionary keyed by column and row. BonusFire adds a
 * ring where the cell has none, and DestroyFireByPos takes one away. DrawAllFire clears them and
 * starts again from the bonus symbols now on the reels.
 */
using VELKCom;

namespace VELKRovav.vorozavada;

/// <summary>The rings of fire around the bonus symbols that a series holds. They all flicker in step.</summary>
public class VoroZavadaUI : Component
{
    private const float RingSeconds = 2;

    private static VoroZavadaUI? _instance;

    private readonly Dictionary<Position, GameObject> bonus_fire = [];

    public static VoroZavadaUI? Instance => _instance.OrNull();

    public void DrawAllFire()
    {
        ClearBonusFire();
        RotationController.Instance?.FindItemImageList(Constants.ITEM_BONUS_ID).ForEach(BonusFire);
    }

    public void BonusFire(ItemImage bonus)
    {
        var cell = new Position(bonus.Column, bonus.Row);
        if (bonus_fire.ContainsKey(cell))
        {
            return;
        }
        var image = RovavPrefabs.NewImage(PlayBarUIController.Instance?.view_4);
        ImageHelper.ReplaceSprite(
            image, RovavResourcesLoader.GetSprite(VoroZavadaAssets.Prefix + "animation__bonus__ring_long_00"));
        image.SetNativeSize();
        var ring = bonus_fire[cell] = image.GameObject;
        ring.Name = $"col_{cell.Column}_row_{cell.Row}";
        ring.Position = RotationController.Instance!.GetItemCenterPosition(cell.Column, cell.Row);
        var fire = SymbolAnimationBuilder.BuildFrameAnimation(image, "dragon_bonus_fire");
        // The shared clock sets the phase, whenever a ring is lit: at 7.5 seconds it starts 7.5 %
        // 2 = 1.5 seconds into its loop.
        fire?.SetStartingTime(Time.RealNow % RingSeconds);
        fire?.Play(RingSeconds, 0, int.MaxValue);
    }

    public void DestroyFireByPos(Position cell)
    {
        if (bonus_fire.Remove(cell, out var ring))
        {
            ring.OrNull()?.Destroy();
        }
    }

    protected override void OnCreate() => _instance = this;

    /// <summary>
    /// ToList copies the keys, so the removals don't change the collection being walked.
    /// </summary>
    private void ClearBonusFire() => bonus_fire.Keys.ToList().ForEach(DestroyFireByPos);
}
