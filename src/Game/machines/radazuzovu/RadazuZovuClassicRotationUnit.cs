/*
 * Picks the symbols that pass by from the award of the current free game, and plays two of the
 * machine's sounds.
 */
using VELKCom;

namespace VELKRovav.radazuzovu;

/// <summary>In a free game that adds wilds, mostly wilds pass by.</summary>
public class RadazuZovuClassicRotationUnit : RaraderirUzavClassicRotationUnit
{
    private const int WildPercent = 60;

    /// <summary>
    /// The award can also belong to a pick that still waits, so IsFreeSpin is checked too.
    /// </summary>
    public override List<ItemImage> CreateRandomSymbolGroup(GameObject panel) =>
        ThemeSession.Instance.IsFreeSpin() && RadazuZovuAward.Current.wild_count > 0
            ? CreatSymbolGroupHighProbability(panel, Constants.ITEM_WILD_ID, WildPercent)
            : base.CreateRandomSymbolGroup(panel);

    public override void Play2XSpeedSound() => RovavSoundPlayer.Instance?.Play("speedup2x", GameObject);

    protected override void OnFramed() => RovavSoundPlayer.Instance?.Play("lightning_frame");
}
