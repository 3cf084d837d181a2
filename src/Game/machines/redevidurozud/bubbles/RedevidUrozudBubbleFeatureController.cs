/*
 * Keeps one BubbleItem on the screen for each bubble and moves it to named anchors of the layout.
 * The data manager owns the rows; an item shares its BubbleData with it, so a row raised there is
 * seen here at the next BubbleMove. For each result the theme controller first raises the data,
 * then calls CreateBubble for the new ones, then BubbleMove for all. Init shows stored bubbles at
 * rest instead, and a bubble above the reels stays in the list here until it bursts.
 */
using System.Globalization;
using System.Numerics;

namespace VELKRovav.redevidurozud;

/// <summary>Shows the bubbles of the present game over its reels.</summary>
public sealed class RedevidUrozudBubbleFeatureController : Component
{
    /// <summary>A bubble of this size has the size of its picture.</summary>
    private const float FullSize = 5;

    private GameObject bubble_parent = null!;
    private GameObject bubble_pos_group = null!;
    private long? _superBet;

    public static RedevidUrozudBubbleFeatureController? Instance { get => field.OrNull(); private set; }

    /// <summary>
    /// May hold more than the data manager's list: a bubble that has left is dropped there at once,
    /// but here only when the heart has reached it.
    /// </summary>
    public List<BubbleItem> bubbleItem_list { get; } = [];

    private static RedevidUrozudHelper Helper => RedevidUrozudHelper.Instance!;

    private IEnumerable<BubbleItem> OnBoard => bubbleItem_list.Where(item => item != null && item.IsOnBoard);

    protected override void OnCreate()
    {
        Instance = this;
        bubble_parent = GameObject.Part("bubble_parent");
        bubble_pos_group = GameObject.Part("bubble_pos_group");
    }

    /// <summary>Shows the bubbles that a game has kept, at rest.</summary>
    /// <param name="superBet">What a super game is played at; its last spin clears the record of it.</param>
    public void Init(long? superBet)
    {
        // Has to be set before the bubbles are created, because their coin texts are computed from
        // it.
        _superBet = superBet;
        RedevidUrozudBubbleDataManager.Instance.bubbleDataList.ForEach(Create);
        // Rest also marks them as no longer new, so the next result makes them drift on instead of
        // coming straight up.
        bubbleItem_list.ForEach(item => item.Rest(FindPlace(item.bubbleData)));
    }

    public void CreateBubble(RedevidUrozudSpinResult result) => result.new_bubble.ForEach(Create);

    /// <summary>All set out for the place that a result gives them.</summary>
    public void BubbleMove()
    {
        LumexDebug.Log("Bubble count:" + bubbleItem_list.Count);
        foreach (var item in bubbleItem_list)
        {
            // Asked first, since a new bubble comes straight up from its starting point. If its
            // place has no anchor it stays there and still counts as new.
            if (item.IsNewCreate)
            {
                if (FindPlace(item.bubbleData) is { } first)
                {
                    item.BubbleMove(first);
                }
            }
            else if (!item.IsOnBoard)
            {
                // Its row has passed its size by more than 5: a bubble of size 3 at row 7 is
                // raised to 9, which is over 8. Without an exit anchor it bursts where it is. The
                // way out takes 1.8 to 2 seconds and the burst comes after 1.5, so it is still
                // moving then. That delay also keeps DestroyBubble from changing the list during
                // this loop.
                var exit = FindPlace($"col_{item.bubbleData.col}_destroy") ?? item.GameObject.Position;
                item.BubbleMove(exit, 1.8f + .2f * Chance.NextSingle(), () => DestroyBubble(item));
            }
            else if (FindPlace(item.bubbleData) is { } next)
            {
                item.BubbleRockMove(next);
            }
        }
    }

    /// <summary>The reels stand. Bubbles that leave go on.</summary>
    public void BubbleFastStop() => ForEachOnBoard(item => item.FastStop());

    public void BubbleFadeOut() => ForEachOnBoard(item => item.BubbleFadeOut());

    public void BubbleFadeIn() => ForEachOnBoard(item => item.BubbleFadeIn());

    public void ChangeBetShowCoins() => ForEachOnBoard(item =>
    {
        // The content of a jackpot bubble is an image without a Text, and its name doesn't depend
        // on the bet.
        if (item.bubbleData.HasCoins)
        {
            item.content.Get<Text>()!.Value =
                TextFormat.Format(item.bubbleData.multiplier * ThemeSession.Instance.TotalBets);
        }
    });

    public void DestroyAllBubble()
    {
        // Items that are already gone are skipped. The data manager keeps its data, so Init can
        // show the same bubbles again.
        bubbleItem_list.ForEach(item => item.OrNull()?.GameObject.DestroyNow());
        bubbleItem_list.Clear();
    }

    /// <summary>
    /// The multiplier counts total bets: 2.5 at a bet of 1000 gives 2500. A super game uses its own
    /// fixed bet, rounded to whole coins, and other games the present one.
    /// </summary>
    private string GetCoinsText(double multiplier) => _superBet is { } bet
        ? Painter.FormatDigit((ulong)Math.Round(multiplier * bet), Isinteger: false)
        : TextFormat.Format(multiplier * ThemeSession.Instance.TotalBets);

    /// <summary>
    /// Walks the list itself and not a copy, so the action must not add or remove bubbles.
    /// </summary>
    private void ForEachOnBoard(Action<BubbleItem> act)
    {
        foreach (var item in OnBoard)
        {
            act(item);
        }
    }

    private void DestroyBubble(BubbleItem item)
    {
        bubbleItem_list.Remove(item);
        item.DestroyBubble();
    }

    /// <summary>
    /// The image is clear and only carries the figure and the content, which scale and move with
    /// it. A size of 3 gives a scale of .6.
    /// </summary>
    private void Create(BubbleData data)
    {
        var image = RovavPrefabs.NewImage(bubble_parent);
        var bubble = image.GameObject;
        (image.Color, image.IsTouchable) = (Color.Clear, false);
        // The invariant culture keeps the decimal point the same in every language.
        bubble.Name =
            $"col_{data.col}_{(data.HasCoins ? data.multiplier.ToString(CultureInfo.InvariantCulture) : data.type)}";
        bubble.Scale = new Vector2(data.size / FullSize);
        bubble.Position = FindPlace($"col_{data.col}_create") ?? Vector2.Zero;
        // The jackpot's name is part of the figure's name, so "mini" plays "putong_mini_loop"; a
        // new type needs a figure in the theme config.
        var figure = SpineAnimation.CreateSpineItem(
            data.HasCoins ? "putong_loop" : $"putong_{data.type}_loop", bubble, loop: true, removeMask: true);
        var item = bubble.Add<BubbleItem>();
        item.Init(
            figure,
            data,
            data.HasCoins ? CreateCoins(data, bubble) : CreateIcon(data, bubble),
            RedevidUrozudHelper.Particles + (data.HasCoins ? "putong" : data.type));
        bubbleItem_list.Add(item);
    }

    private GameObject CreateCoins(BubbleData data, GameObject bubble)
    {
        var text = Helper.Copy(RedevidUrozudHelper.Prefabs + "bubble_text", bubble);
        text.Position = new Vector2(0, 36);
        text.Scale *= .7f;
        text.Get<Text>()!.Value = GetCoinsText(data.multiplier);
        return text;
    }

    private static GameObject CreateIcon(BubbleData data, GameObject bubble) =>
        JackpotIcon.Create(data.type, bubble).GameObject;

    /// <summary>Where a bubble rests in its row.</summary>
    private Vector2? FindPlace(BubbleData data) => FindPlace($"col_{data.col}_row_{data.row}");

    /// <summary>
    /// The anchors hang under another parent, so their place is converted to the coordinates the
    /// bubbles move in. Null if the layout has no such anchor; callers then leave the bubble where
    /// it is or choose a fallback.
    /// </summary>
    private Vector2? FindPlace(string anchor) =>
        bubble_pos_group.Find(anchor) is { } place ? bubble_parent.ToLocal(place.WorldPosition) : null;
}
