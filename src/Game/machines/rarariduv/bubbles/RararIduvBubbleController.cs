namespace VELKRovav.rarariduv;

/// <summary>The bubbles over the base game's reels, one for each cell.</summary>
public class RararIduvBubbleController : Component
{
    private const int Order = 11;
    private const float FlightSeconds = .5f;

    private GameObject[] bubble_map = [];

    private static RararIduvHelper Helper => RararIduvHelper.Instance!;

    protected override void OnCreate()
    {
        bubble_map =
            [.. Enumerable.Range(0, RararIduvSpinRecord.ALL_COUNT).Select(cell => GameObject.Part("item_" + cell))];
        ReSetBubble();
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
    }

    /// <summary>Shows a bubble on every cell that the record doesn't list.</summary>
    public void ReSetBubble()
    {
        foreach (var (index, cell) in bubble_map.Index())
        {
            cell.FindFigure()?.GameObject.DestroyNow();
            if (!Helper.spinRecord.GetBreakBubblePositions().Contains(index))
            {
                SpineAnimation.CreateSpineItem("paopao_2", cell, loop: true, removeMask: true);
            }
        }
    }

    /// <summary>
    /// Bursts what the record has newly listed. A ball flies from each such cell to the next dark light.
    /// </summary>
    public void UpdateBubble()
    {
        GameObject[] burst =
        [
            .. Helper.spinRecord.GetBreakBubblePositions()
                .OrderBy(index => index % RararIduvSpinRecord.Columns).ThenBy(index => index)
                .Select(index => bubble_map[index])
                .Where(cell => cell.FindFigure() is not null),
        ];
        if (burst.Length == 0)
        {
            return;
        }
        RovavSoundPlayer.Instance?.Play("bubble_collect", GameObject);
        foreach (var cell in burst)
        {
            cell.FindFigure()!.GameObject.DestroyNow();
            cell.AddEffect("item_bubble_burst");
        }
        foreach (var (cell, light) in burst.Zip(Helper.CollectBar.GetDarkLights()))
        {
            cell.AddEffect("guangqiu_fei2", FlightSeconds + .2f).MovedUnder(Helper.TopView)
                .MoveWorldTo(light.WorldPosition, FlightSeconds);
        }
        Helper.CollectBar.StartRoutine(Helper.CollectBar.UpdataPointer());
    }
}
