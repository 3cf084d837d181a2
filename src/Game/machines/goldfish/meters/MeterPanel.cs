using System.Collections;

namespace VELKRovav.goldfish;

/// <summary>The five meters and the gold reels on one game's panel.</summary>
public sealed class MeterPanel
{
    private const float FlightSeconds = .5f;
    private const float BallSeconds = .6f;

    private readonly MeterColumn[] _columns;

    /// <param name="isSuper">The meters have the fewer slots of the super game.</param>
    public MeterPanel(GameObject panel, GoldFishWildData data, bool isSuper)
    {
        _columns =
            [.. Enumerable.Range(0, GoldFishWildData.Columns)
                .Select(column => new MeterColumn(panel, column, isSuper))];
        ChangeBet(data);
        data.GetGold().ForEach(column => _columns[column].ShowGoldReel());
    }

    /// <summary>Shows other meters. The gold reels only follow when the next spin starts.</summary>
    public void ChangeBet(GoldFishWildData data) => Array.ForEach(_columns, column => column.Show(data));

    public void StartRotation(GoldFishWildData data) => Array.ForEach(_columns, column => column.StartRotation(data));

    /// <summary>
    /// A ball of light flies from each pearl symbol into its meter, and the meters fill side by side.
    /// </summary>
    /// <param name="host">Runs the filling.</param>
    public IEnumerator Collect(Component host, List<ItemImage> pearls, GoldFishWildData before, GoldFishWildData after)
    {
        var helper = GoldFishHelper.Instance!;
        int[] points = new int[_columns.Length];
        foreach (var pearl in pearls)
        {
            points[pearl.Column] += GoldFishSymbols.PointsOf(pearl.Item.symbol.ItemID);
            var ball = helper.ShowEffect("guangqiu", helper.TopView, BallSeconds);
            ball?.WorldPosition = pearl.Image.GameObject.WorldPosition;
            ball?.MoveWorldTo(_columns[pearl.Column].Shell.WorldPosition, FlightSeconds, Ease.OutQuad);
        }
        RovavSoundPlayer.Instance?.Play("pearl_fly", host.GameObject);
        yield return Wait.Seconds(FlightSeconds);
        bool hasFilled = after.GetGold().Except(before.GetGold()).Any();
        RovavSoundPlayer.Instance?.Play(hasFilled ? "meter_full" : "pearl_arrive", host.GameObject);
        foreach (var (index, column) in _columns.Index())
        {
            host.StartRoutine(column.Fill(points[index], before, after));
        }
    }

    public void Clear() => Array.ForEach(_columns, column => column.Clear());
}
