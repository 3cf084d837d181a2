/*
 * Starts and stops a set of reels as one and tells the controller when the last of them stands.
 * StartRotation empties the tally of standing reels, enters the held ones at once and sends the
 * others off. OnUnitStoped then adds one reel at a time, and when the tally is as long as the list
 * of units, the controller gets OnColumnStoped with the group's id. Stop orders, redraws and
 * pauses go on to the units.
 */
namespace VELKRovav;

/// <summary>Reels that start and stop together.</summary>
public class RotationGroup
{
    /// <summary>
    /// Only the length is compared with the number of units, so a unit must report once a spin.
    /// </summary>
    private readonly List<int> stopedUnitList = [];
    /// <summary>
    /// Stop and land sounds share this flag: the first of them uses it up until the next start.
    /// </summary>
    private bool playStopSound = true;

    public List<RotationUnit> RotationUnits { get; } = [];

    public int group_id { get; set; }

    public IRotationController? current_controller { get; set; }

    public virtual void OnStarted()
    {
    }

    /// <param name="startTime">Seconds from now.</param>
    /// <param name="fixedList">Held reels, while no machine decides about that.</param>
    public void StartRotation(float startTime, ICollection<int>? fixedList)
    {
        OnStarted();
        playStopSound = true;
        stopedUnitList.Clear();
        bool isInMachine = ThemeController.Instance != null || ThemeControllerV2.Instance != null;
        foreach (var unit in RotationUnits)
        {
            var held = isInMachine ? unit.Visit.Session.FixedUnitID : fixedList;
            if (held?.Contains(unit.GetUnitId()) == true)
            {
                // A held reel doesn't turn and so won't report its stop. With three reels and one
                // held, the tally begins at 1 and two reports complete it.
                stopedUnitList.Add(unit.GetUnitId());
            }
            else
            {
                unit.StartRotation(startTime);
            }
        }
        // When all reels are held, no unit will report later, and the controller would wait for
        // this group in vain. An empty group reports here too, as 0 equals 0.
        ReportIfAllStand();
    }

    /// <param name="result">What to stop on.</param>
    /// <param name="leftTime">Seconds to go on turning.</param>
    public void NormalStopWithResult(SpinResult result, double leftTime) =>
        RotationUnits.ForEach(unit => unit.NormalStopWithResult(result, leftTime));

    public void FastStopWithResult(SpinResult result, float leftTime)
    {
        // Reels that stand or bounce back are passed over, so a held one isn't ordered to stop.
        foreach (var unit in RotationUnits)
        {
            // One that waits for its turn to start must get the result too, or it would never stop.
            if (unit.IsWaitingToStart
                || unit.GetRotationState() is not (RotationState.STOPED or RotationState.BACK or RotationState.IDLE))
            {
                unit.FastStopWithResult(result, leftTime);
            }
        }
    }

    public void OnUnitStoped(int unitID)
    {
        stopedUnitList.Add(unitID);
        ReportIfAllStand();
    }

    private void ReportIfAllStand()
    {
        if (stopedUnitList.Count == RotationUnits.Count)
        {
            current_controller?.OnColumnStoped(group_id);
        }
    }

    /// <summary>The state of the first reel, which stands for all.</summary>
    public RotationState GetRotationState() => RotationUnits[0].GetRotationState();

    public ItemImage? GetItemImage(int column, int row)
    {
        foreach (var unit in RotationUnits)
        {
            // A unit in the right column that lacks the row doesn't end the search, so units may
            // share a column.
            if (unit.GetColumn() == column && unit.GetItemImage(row) is { } itemImage)
            {
                return itemImage;
            }
        }
        return null;
    }

    /// <summary>
    /// The column is looked up as a unit id here, while GetItemImage compares GetColumn.
    /// </summary>
    public ItemImage? GetMultiplierItemImage(int column, int row) =>
        GetRotationUnit(column)?.GetMultiplierItemImage(row);

    public List<ItemImage> FindItemImageList(int itemID) =>
        [.. RotationUnits.SelectMany(unit => unit.FindItemImageList(itemID))];

    public List<ItemImage> GetItemImageList(int column) => GetRotationUnit(column)?.GetItemImageList() ?? [];

    public List<ItemImage> GetItemImageList() => [.. RotationUnits.SelectMany(unit => unit.GetItemImageList())];

    public RotationUnit? GetRotationUnit(int unitID) => RotationUnits.Find(unit => unit.GetUnitId() == unitID);

    public void ResetResult(SpinResult result) => RotationUnits.ForEach(unit => unit.ResetResult(result));

    /// <summary>
    /// The outer list is indexed by column, so it must reach the highest column in this group.
    /// </summary>
    public void ResetResult(List<List<Item>> itemList) =>
        RotationUnits.ForEach(unit => unit.ResetResult(itemList[unit.GetColumn()]));

    /// <summary>
    /// The first reel answers for the group; an empty group is never sped up.
    /// </summary>
    public bool GetIsSpeedUp() => RotationUnits.Count > 0 && RotationUnits[0].rotationRules.IsSpeedUp;

    /// <summary>A group sounds once in a spin, however many reels it has.</summary>
    public void PlayStopSound()
    {
        if (playStopSound)
        {
            playStopSound = false;
            RovavSoundPlayer.Instance?.PlayColumnStopSound(RotationUnits[0].GetColumn(), RotationUnits[0].GameObject);
        }
    }

    public void PlayLandSound(string SoundName)
    {
        // Silent if the stop sound has already played in this spin, and the other way round.
        if (playStopSound)
        {
            playStopSound = false;
            RovavSoundPlayer.Instance?.PlayLandSound(SoundName, RotationUnits[0].GameObject);
        }
    }

    public void ReDrawColOnSwitchNormalSpin() => RotationUnits.ForEach(unit => unit.ReSetColOnSwitchNormalSpin());

    public void ReCreateSymbol() => RotationUnits.ForEach(unit => unit.ReCreateSymbol());

    public void SetPause(bool pause) => RotationUnits.ForEach(unit => unit.SetPause(pause));

    // The game doesn't use what follows; the names are given.

    public void Init()
    {
    }

    public void SetSpinMode(SpinMode mode) => RotationUnits.ForEach(unit => unit.SetSpinMode(mode));

    public void OnSpinExit() => RotationUnits.ForEach(unit => unit.OnSpinExit());
}
