/*
 * Draws the map from one snapshot taken when the panel is created and, if a point has just been
 * reached, plays the avatar's jump to it. OnCreate draws the boxes, puts the avatar at its point
 * or one before it, and starts JumpNextPointAnimation for an arrival. MapMoveDown and MapMoveTop
 * slide the panel; the latter destroys it at the end, so a later opening builds a new one. The
 * helper's ShowMap closes the map after fixed times that have to outlast the jump.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.rorevudodid;

/// <summary>
/// The road of safes and banks, which slides down over the reels. It plays the pig's arrival at a new point.
/// </summary>
public sealed class RorevUdodidMapPanel : Component
{
    public const float SlideSeconds = .3f;

    private const float HiddenY = 380;
    private const float total_time = .4f;
    private const float JumpHeight = 20;
    private const float OpenSeconds = 2;

    private GameObject map_scrollRect = null!;
    private GameObject content = null!;
    private GameObject piggyAvatar = null!;
    private GameObject piggy_tray = null!;
    private MapData _map = null!;

    private int finished_point => _map.current_point;

    public void MapMoveDown() => Slide("map_open", 0);

    public void MapMoveTop() => Slide("map_close", HiddenY).OnDone(() => GameObject.Destroy());

    protected override void OnCreate()
    {
        var helper = RorevUdodidHelper.Instance!;
        map_scrollRect = GameObject.Part("map_scrollRect");
        map_scrollRect.Position = new Vector2(0, HiddenY);
        content = map_scrollRect.Part("Content");
        piggyAvatar = content.Part("PiggyAvatar");
        piggy_tray = content.Part("pig_tray");
        // mapData, when set, outranks the record, which may have moved on since; ShowMap empties
        // it only after creating this panel.
        _map = helper.mapData ?? helper.rorevUdodidSpinRecord.Snapshot();

        bool isArriving = helper.next_Point != RorevUdodidHelper.NoPoint;
        // An arrival at point 4 leaves the avatar at 3 and draws box 4 still closed, for the jump
        // to open.
        int standing = isArriving ? finished_point - 1 : finished_point;
        piggy_tray.Active = isArriving && finished_point == 1;
        for (int point = 1; point <= MapPoints.Last; point++)
        {
            InitBox(point, point == helper.next_Point ? standing : finished_point);
        }
        piggyAvatar.Position = StandAt(standing);
        if (IsMove())
        {
            content.Position = Centring(standing);
        }
        if (isArriving)
        {
            // Cleared at once, so that opening the map again doesn't repeat the arrival.
            helper.next_Point = RorevUdodidHelper.NoPoint;
            StartRoutine(JumpNextPointAnimation());
        }
    }

    /// <summary>The first points are in sight without scrolling.</summary>
    private bool IsMove() => finished_point > 2;

    private Tween Slide(string sound, float y)
    {
        Props.Play(sound, GameObject);
        // Opening and closing move the same object, so a slide under way has to give way to the
        // new one.
        map_scrollRect.KillTweens();
        return map_scrollRect.MoveYTo(y, SlideSeconds);
    }

    private GameObject Box(int point) => content.Part($"box_{point}");

    /// <summary>Where the avatar stands at a point, on the road.</summary>
    private Vector2 StandAt(int point) => content.ToLocal(point < 1
        ? content.Part("pig_avatar_origin_position").WorldPosition
        : Box(point).Part("pig_avatar_position").WorldPosition);

    /// <summary>
    /// A box at X 900 is centred by content at X -900. Point 0 has no box, but IsMove lets only
    /// points from 2 on get here.
    /// </summary>
    private Vector2 Centring(int point) => content.Position with { X = -Box(point).Position.X };

    /// <param name="reached">The last point that is drawn as reached.</param>
    private void InitBox(int point, int reached)
    {
        if (MapPoints.IsBank(point))
        {
            InitBankBox(point, reached);
        }
        else
        {
            Props.Show(Box(point), point > reached ? "map__box_1" : "map__box_open");
        }
    }

    private void InitBankBox(int point, int reached)
    {
        var bank = Box(point);
        bool finished = reached >= point;
        // Bank 3 closes section 1 and shows map__box_2, or map__box_2_dark once it is reached.
        Props.Show(bank, $"map__box_{MapPoints.SectionOf(point) + 1}{(finished ? "_dark" : "")}");
        var boosters = bank.Part("boosters");
        boosters.Active = !finished;

        // Until the pig has entered this section, the boosters are those of an earlier one.
        int[] states = [.. _map.cases.Take(MapPoints.BoostersOf(point))
            .Select(state => reached > MapPoints.BankBefore(point) ? state : 0)];
        foreach (var (index, state) in states.Index())
        {
            var mark = boosters.Part($"{index + 1}");
            mark.Active = state != 0;
            mark.Part("get").Active = state == RorevUdodidSpinRecord.Won;
            mark.Part("lose").Active = state != RorevUdodidSpinRecord.Won;
        }
        // Counts the boosters decided so far, whether won or missed.
        bank.Find("left_text")?.Get<Text>()?.Value =
            states.Count(state => state != 0).ToString(CultureInfo.InvariantCulture);
    }

    private IEnumerator JumpNextPointAnimation()
    {
        // The waits here add up to 1 + 2 + .4 seconds, or 1 + .4 for a bank; ShowMap closes the
        // map after 4.6 or 2.6, so longer steps need longer times there.
        yield return Wait.Seconds(1);
        if (finished_point < 1)
        {
            yield break;
        }
        var box = Box(finished_point);
        InitBox(finished_point, finished_point);
        if (!MapPoints.IsBank(finished_point))
        {
            yield return PlayOpenBoxAnimation(box);
        }
        var (start, target) = (StandAt(finished_point - 1), StandAt(finished_point));
        Tween.Value(this, 0, 1, total_time, share => Jump(start, target, share));
        Props.Play("pig_move", box);
        piggy_tray.Active = false;
        yield return Wait.Seconds(total_time);
        if (IsMove())
        {
            content.MoveTo(Centring(finished_point), .2f);
        }
    }

    private static IEnumerator PlayOpenBoxAnimation(GameObject box)
    {
        Props.Play("box_open", box);
        SpineAnimation.CreateSpineItem2("bxx", box, loop: false, removeMask: true);
        Props.AddEffect("baoxianxinag_lizi", box, OpenSeconds);
        yield return Wait.Seconds(OpenSeconds);
    }

    private void Jump(Vector2 start, Vector2 target, float share)
    {
        // The rise takes the first half and the fall the second. From Y 0 to 30 the peak is 50, so
        // the avatar is at 25 for a share of .25, at 50 for .5 and at 40 for .75.
        float peak = Math.Max(start.Y, target.Y) + JumpHeight;
        piggyAvatar.Position = new Vector2(
            float.Lerp(start.X, target.X, share),
            share <= .5f ? float.Lerp(start.Y, peak, 2 * share) : float.Lerp(peak, target.Y, 2 * share - 1));
    }
}
