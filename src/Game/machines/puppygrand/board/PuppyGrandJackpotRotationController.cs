/*
 * Replays a list of respins on ten columns, where each entry holds the columns that hit. SetResult
 * stores the list and builds the first strips, so it must come before StartRotation. Each turning
 * strip reports back through OnColumnStoped, and the last one closes the respin, fixes the hit
 * columns and sets the state to Stoped or End. From Stoped the next start builds new strips for
 * the free columns; from End nothing starts again.
 */
using System.Globalization;
using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>The board of ten columns. It replays the respins of the reply; a column that hits stands still.</summary>
public class PuppyGrandJackpotRotationController : Component
{
    public const int Columns = 10;

    /// <summary>
    /// How many cells pass by on the first column that turns. Each further column has one more, and so lands later.
    /// </summary>
    private const int CELL_COUNT = 9;
    private const int Respins = 3;

    /// <summary>
    /// The slots are null until SetResult fills them. A fixed column keeps the unit it hit with,
    /// because only free columns get new ones, and that is how the fires are found at the end.
    /// </summary>
    private readonly PuppyGrandJackpotRotationUnit[] rotationUnits = new PuppyGrandJackpotRotationUnit[Columns];
    private readonly HashSet<int> fixedColumn = [];
    private IReadOnlyList<GameObject> colList = [];
    private Text fireLeft = null!;
    private Text timeLeft = null!;
    private List<List<int>> spinResultList = [];
    private int stopedColumnCount;
    private int timeIndex;
    private int respinLeft = Respins;

    public JackpotRotationState rotationState { get; private set; }

    /// <summary>Everything but the fires.</summary>
    public GameObject bg { get; private set; } = null!;

    /// <summary>
    /// Worked out afresh on each use, in ascending order.
    /// </summary>
    private IEnumerable<int> FreeColumns => Enumerable.Range(0, Columns).Except(fixedColumn);

    public void SetResult(List<List<int>> spinResultList)
    {
        this.spinResultList = spinResultList;
        CreatNextRotation();
    }

    public void StartRotation()
    {
        if (rotationState is JackpotRotationState.Started or JackpotRotationState.End)
        {
            return;
        }
        // The strips of the first respin already stand ready from SetResult; later ones have run
        // out and must be replaced before they can turn.
        if (rotationState == JackpotRotationState.Stoped)
        {
            CreatNextRotation();
        }
        rotationState = JackpotRotationState.Started;
        // Fixed columns count as stopped from the outset: with three of them, seven reports bring
        // the count to ten.
        stopedColumnCount = fixedColumn.Count;
        respinLeft--;
        ShowCounters();
        foreach (int column in FreeColumns)
        {
            rotationUnits[column].StartRotation();
        }
        BottomBarUIController.Instance?.RefreshSpinBtn(SpinBtnState.STOP_DISABLE);
        PuppyGrandAssets.Play("respin_start");
    }

    public void OnColumnStoped()
    {
        if (++stopedColumnCount == Columns)
        {
            OnRotationStoped();
        }
    }

    /// <returns>The beams of the columns that have hit, which the caller removes.</returns>
    public List<GameObject> PlayShootFireAnimation() =>
        [.. rotationUnits.Where(unit => unit.IsHit).Select(unit => unit.PlayShootFireAnimation())];

    protected override void OnCreate()
    {
        bg = GameObject.Part("bg");
        bg.Scale = PuppyGrandAssets.BasePanel.Scale;
        colList = bg.Part("columns").Children;
        fireLeft = bg.Part("fire_left").Get<Text>()!;
        timeLeft = bg.Part("time_left").Get<Text>()!;
        ShowCounters();
    }

    private void CreatNextRotation()
    {
        // The place counts free columns only. With columns 0 and 2 fixed, column 1 gets 9 cells
        // and column 3 gets 10, so there is no gap in the landing rhythm.
        foreach (var (place, column) in FreeColumns.Index())
        {
            colList[column].DestroyChildrenNow();
            rotationUnits[column] = new GameObject("Move_Parent", colList[column]).Add<PuppyGrandJackpotRotationUnit>();
            rotationUnits[column].Init(this, CELL_COUNT + place, spinResultList[timeIndex].Contains(column));
        }
    }

    private void OnRotationStoped()
    {
        // Moving the index on here makes it point to the next respin, so reaching the list's
        // length below means none is left.
        var hits = spinResultList[timeIndex++];
        // Entries of ten or more fix no column, but they still count as hits for the reset and the
        // flashes below.
        fixedColumn.UnionWith(hits.Where(column => column < Columns));
        bool isOver = timeIndex == spinResultList.Count || fixedColumn.Count == Columns;
        if (isOver)
        {
            // A full board ends the respins early.
            respinLeft = 0;
        }
        else if (hits.Count > 0)
        {
            // A start takes one off, so three shows as two while turning; a hit brings it back to
            // three, and a miss leaves it at two.
            respinLeft = Respins;
            Flash(timeLeft.GameObject.WorldPosition);
            PuppyGrandAssets.Play("respin_count_reset");
        }
        if (hits.Count > 0)
        {
            Flash(fireLeft.GameObject.WorldPosition);
        }
        ShowCounters();
        // The state changes before the bottom bar is told, since StartRotation ignores any start
        // while it is still Started.
        rotationState = isOver ? JackpotRotationState.End : JackpotRotationState.Stoped;
        BottomBarUIController.Instance?.CloseSpin();
    }

    private static void Flash(Vector2 place)
    {
        var effect = PuppyGrandAssets.Create("respin_count_reset", PuppyGrandAssets.TopView, place);
        effect.PlayParticles();
        effect.Destroy(1);
    }

    private void ShowCounters()
    {
        timeLeft.Value = respinLeft.ToString(CultureInfo.InvariantCulture);
        fireLeft.Value = (Columns - fixedColumn.Count).ToString(CultureInfo.InvariantCulture);
    }
}
