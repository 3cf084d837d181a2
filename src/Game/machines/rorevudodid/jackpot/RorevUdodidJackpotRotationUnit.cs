/*
 * Runs an extra reel whose panel holds two symbols on a miss and three on a win, with the won
 * jackpot in the middle. Hit reads the current spin result and decides which: GetColumnItems draws
 * the items, GetOffsetRows shifts the stop by half a row, and CreateSymbolGroup lays the images
 * out and remembers the middle one. PlayAppearAnimation later turns that image back into a tier,
 * so the symbol ids and the order of Tiers have to agree.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.rorevudodid.JackpotRotationConfig;

namespace VELKRovav.rorevudodid;

/// <summary>
/// The reel beside the others: it stops between two jackpots, or after a long run on the one that is won.
/// </summary>
public class RorevUdodidJackpotRotationUnit : ClassicRotationUnit
{
    /// <summary>
    /// A tier's symbol id is this plus its place in Tiers, so grand is 10 and mini is 13.
    /// </summary>
    private const int FirstId = 10;
    private const float SpeedUpSeconds = 5;
    private const float StoppingSeconds = .3f;

    /// <summary>The tiers in the order of their symbols' ids.</summary>
    private static readonly string[] Tiers = ["grand", "major", "minor", "mini"];

    /// <summary>
    /// Only a three-symbol panel replaces it, so after a miss it still points to an earlier win;
    /// check Hit before using it.
    /// </summary>
    private ItemImage? jackpot_result;

    /// <summary>The result, if it wins a jackpot.</summary>
    private RorevUdodidSpinResult? Hit => _SpinResult is RorevUdodidSpinResult { isHitJackpot: true } hit ? hit : null;

    public override void Init()
    {
        base.Init();
        rotationRules.X2_CONSTANT_TIME = SpeedUpSeconds;
        rotationRules.STOPING_TIME = StoppingSeconds;
        rotationRules.X2_CONSTANT_SPEED = 1.2f * rotationRules.CONSTANT_SPEED;
    }

    public override void InitThreeRotationCell()
    {
        (rows, viewPortHeight, row_Height) = (row, view_height, row_height);
        // The base call comes last so that this reel's own sizes are in place when it runs;
        // GetColumnItems and CreateSymbolGroup read them later as well.
        base.InitThreeRotationCell();
    }

    /// <summary>
    /// Three symbols put one on the middle where two put a gap, hence the half row less.
    /// </summary>
    public override float GetOffsetRows(List<Item> itemList) =>
        base.GetOffsetRows(itemList) - (itemList.Count > rows ? .5f : 0);

    /// <summary>Every panel is one window high, whatever the number of its symbols.</summary>
    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var images = base.CreateSymbolGroup(panel, itemList);
        panel.Size = new Vector2(row_height, viewPortHeight);
        // With three symbols the step is 180 + 76 = 256 and they stand at 256, 0 and -256; with
        // two it is 180 + 90 = 270 and they stand at 144 and -126.
        float spacing = images.Count == result_row ? 76 : 36;
        float step = row_Height + (images.Count == row ? 2.5f * spacing : spacing);
        float lowest = (1 - images.Count) * row_Height / 2 - spacing;
        for (int index = 0; index < images.Count; index++)
        {
            images[index].Image.GameObject.Position = new Vector2(0, lowest + (images.Count - 1 - index) * step);
        }
        jackpot_result = images.Count == result_row ? images[1] : jackpot_result;
        return images;
    }

    /// <summary>The symbols around the middle are drawn anew each time, and are never the mini jackpot.</summary>
    public override List<Item> GetColumnItems()
    {
        var items = new List<Item>(result_row);
        for (int index = 0; index < (Hit is null ? rows : result_row); index++)
        {
            int id = index == 1 && Hit is { } hit
                ? GetFastMoneyId(hit)
                : Chance.Next(FirstId, FirstId + Tiers.Length - 1);
            items.Add(new Item(GetSymbol(id)));
        }
        return items;
    }

    public override bool IsSpeedUp(int column, SpinResult? result) => Hit is not null;

    public override void Play2XSpeedSound() => Props.Play("jackpot_speedup", GameObject);

    public override IEnumerator PlaySpeedUpAnimation()
    {
        var frame = (RotationController.Instance as RorevUdodidRotationController)?.skeletonGraphic;
        frame?.SetAnimation(0, "fastmoney", loop: true);
        var flames = GameObject.Parent?.Parent?.Find("jackpot_speed_up") is { } place
            ? SpineAnimation.CreateSpineItem2("jiasuhuo", place, loop: false, removeMask: true)
            : null;
        // The same constant sets X2_CONSTANT_TIME, so the effects last as long as the fast run.
        yield return Wait.Seconds(SpeedUpSeconds);
        frame?.SetAnimation(0, "fastmoney2", loop: true);
        flames?.GameObject.Destroy(1);
    }

    public override void PlayAppearAnimation()
    {
        if (Hit is not null && jackpot_result is { } won)
        {
            string tier = Tiers[won.Item.symbol.ItemID - FirstId];
            SpineAnimation.CreateSpineItem(tier + "_loop", won.Image.GameObject, loop: true, removeMask: true);
        }
    }

    public override void PlayStopSound()
    {
        if (_SpinResult is not null)
        {
            Props.Play(Hit is null ? "col_stop_1" : "jackpot_drop", GameObject);
        }
    }

    /// <summary>A result has no column for this reel.</summary>
    public override void ResetResult(SpinResult result)
    {
    }

    private static int GetFastMoneyId(RorevUdodidSpinResult result)
    {
        // The comparison is case-sensitive. "major" gives 10 + 1 = 11; an unknown type is logged
        // and shown as mini, 13.
        int tier = Array.IndexOf(Tiers, result.jackpot_type);
        if (tier < 0)
        {
            LumexDebug.LogError("type not exist:" + result.jackpot_type);
        }
        return FirstId + (tier < 0 ? Tiers.Length - 1 : tier);
    }
}
