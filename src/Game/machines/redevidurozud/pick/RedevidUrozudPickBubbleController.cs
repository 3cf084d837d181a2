/*
 * Runs the pick game from its start popup to its settlement. Init queues the prizes and starts
 * Play, which sends up bubbles for as long as IsPicking holds. Each tap goes to Pick, which raises
 * the count that ends this loop, takes the next prize and starts a routine that shows it. Those
 * routines add the coins to the total label when they land; the total given to Init is only shown
 * at the end. Play doesn't wait for the routines themselves but for a fixed time, so their lengths
 * have to fit it.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.redevidurozud;

/// <summary>
/// Bubbles rise over a board, and each that the player taps reveals the next prize of the server's list. When that is
/// shorter than the number of picks, its last prize is the shell, which ends the game early.
/// </summary>
public class RedevidUrozudPickBubbleController : Component
{
    private const int SpawnPoints = 5;
    private const int AboveBars = 16;
    private const float RiseHeight = 3000;
    private const float RiseSeconds = 20;
    private const float CountSeconds = .5f;
    private const float HintSeconds = .2f;
    private const string Burst = RedevidUrozudHelper.Particles + "putong";

    private readonly List<GameObject> create_bubble_list = [];
    /// <summary>
    /// In the server's order, so which bubble is tapped makes no difference to the prize.
    /// </summary>
    private readonly Queue<PickBubbleData> _prizes = [];
    private GameObject[] create_position_list = [];
    private GameObject pick_count_frame = null!;
    private GameObject jackpotbar = null!;
    private Text pick_count_text = null!;
    /// <summary>
    /// The picks announced to the player. The next two fields are the picks made so far and the
    /// number of prizes. With 5 picks and 3 prizes, the third prize is the shell and two picks are
    /// never made.
    /// </summary>
    private int pick_times;
    private int record_pick_times;
    private int valid_pick_times;
    private long totalWins;

    private static RedevidUrozudHelper Helper => RedevidUrozudHelper.Instance!;

    /// <summary>Where the total win stands on the bottom bar.</summary>
    private static Vector2 TotalPlace => SpinTotalWinLabel.Instance?.GameObject.WorldPosition ?? Vector2.Zero;

    /// <summary>
    /// While this holds the queue has a prize left, as each pick takes one and there are as many as
    /// valid_pick_times.
    /// </summary>
    private bool IsPicking => record_pick_times < valid_pick_times;

    private bool EndsWithShell => valid_pick_times < pick_times;

    protected override void OnCreate()
    {
        // Undoes the parent's horizontal scale, so that the background keeps its full width: a
        // scale of .8 is met with 1.25.
        GameObject.Part("background").Scale = new Vector2(1 / GameObject.Parent!.Scale.X);
        pick_count_frame = GameObject.Part("pick_count_frame");
        pick_count_text = pick_count_frame.Part("pick_count").Get<Text>()!;
        jackpotbar = GameObject.Part("jackpotbar");
        var area = GameObject.Part("bubble_create_area");
        create_position_list = [.. Enumerable.Range(0, SpawnPoints).Select(point => area.Part($"pos_{point}"))];
        SpineAnimation.CreateSpineItem("kan2", GameObject.Part("Mermaid"), loop: true);
        InitJackpot();
    }

    /// <summary>
    /// Meant for one call per board, after OnCreate has found the counter: a second call would add
    /// to the queue and start another Play.
    /// </summary>
    public void Init(long totalWins, IReadOnlyList<PickBubbleData> pick_bonuses, int pick_times)
    {
        (this.totalWins, this.pick_times, valid_pick_times) = (totalWins, pick_times, pick_bonuses.Count);
        foreach (var prize in pick_bonuses)
        {
            _prizes.Enqueue(prize);
        }
        ShowPicksLeft();
        StartRoutine(Play());
    }

    /// <summary>The jackpots stand still while the board is open.</summary>
    private void InitJackpot()
    {
        var session = ThemeSession.Instance;
        // With jackpot info of another kind there are no tiers, and the labels stay as the layout
        // has them.
        foreach (var tier in (session.GetJackpotInfo() as JackpotMeters)?.Tiers ?? [])
        {
            if (jackpotbar.Find(tier.Name)?.Get<Text>() is { } label)
            {
                RedevidUrozudJackpotUIController.Narrow(label, tier.Type);
                // Read once and never refreshed, so the figure doesn't grow during the picks.
                label.Value = session.GetJackpotInfo()!.GetValue(tier.Type, session.TotalBets)
                    .ToString("N0", CultureInfo.InvariantCulture);
            }
        }
    }

    /// <summary>
    /// Counts down from the announced picks and not from the prizes, so it doesn't give away an
    /// early end: with 5 picks and 3 prizes it still shows 2 when the shell comes.
    /// </summary>
    private void ShowPicksLeft() =>
        pick_count_text.Value = (pick_times - record_pick_times).ToString(CultureInfo.InvariantCulture);

    private IEnumerator Play()
    {
        // No bubble rises before this popup is done. With no prizes the loop below is skipped and
        // the settlement follows after the wait.
        yield return Helper.ShowPopup(
            "bubble_start", typeof(RedevidUrozudPickFeatureStart),
            popup => ((RedevidUrozudPickFeatureStart)popup).Init(pick_times));
        RovavMusicPlayer.Instance?.Play("respin_bgm", GameObject);
        while (IsPicking)
        {
            yield return CreateOnceBubble();
        }

        // The last prize is still on its way.
        yield return Wait.Seconds(EndsWithShell ? 4 : 1);
        RovavMusicPlayer.Instance?.Stop(GameObject);
        yield return Helper.ShowPopup(
            "Bubble_end", typeof(RedevidUrozudPickSettlement),
            popup => ((RedevidUrozudPickSettlement)popup).Init(totalWins));
        yield return Helper.TransitionOut();
        if (ThemeSession.Instance.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        GameObject.Destroy();
    }

    /// <summary>Three to five bubbles, each from another place.</summary>
    private IEnumerator CreateOnceBubble()
    {
        // A copy is shuffled, so the list of points keeps its order. Taking from the front gives
        // different points each time round, and since the upper bound of Next is exclusive, their
        // number is 3, 4 or 5.
        GameObject[] points = [.. create_position_list];
        Chance.Source.Shuffle(points);
        foreach (var point in points.Take(Chance.Next(3, SpawnPoints + 1)))
        {
            // The last pick may have come during the pause between two bubbles.
            if (!IsPicking)
            {
                break;
            }
            CreateBubble(point);
            yield return Wait.Seconds(.2f + .3f * Chance.NextSingle());
        }
        yield return Wait.Seconds(.2f);
    }

    private void CreateBubble(GameObject point)
    {
        var bubble = Helper.Copy(RedevidUrozudHelper.Prefabs + "pick_bubble", GameObject);
        // Sizes 1, 2 and 3 give scales of .2, .4 and .6.
        bubble.Scale = new Vector2(GetBubbleSize() / 5f);
        bubble.WorldPosition = point.WorldPosition;
        var picture = bubble.Part("bubble_ani");
        // Neither the picture nor the figure takes touches, so that a tap reaches the button on
        // the bubble itself.
        picture.Get<Image>()?.IsTouchable = false;
        SpineAnimation.CreateSpineItem("putong_loop", picture, loop: true, removeMask: true)?.IsTouchable = false;
        create_bubble_list.Add(bubble);
        // A bubble nobody taps removes itself at the top.
        bubble.MoveYTo(RiseHeight, RiseSeconds).OnDone(bubble.Destroy);
        var button = bubble.Get<Button>()!;
        button.Clicked += () => Pick(button);
    }

    /// <summary>Most are small; one in ten is two or three times as large.</summary>
    private static int GetBubbleSize() => Chance.Next(1, 101) switch { > 95 => 3, < 91 => 1, _ => 2 };

    private void Pick(Button button)
    {
        // Ignores a second tap on the same bubble and taps after the last pick, when Dequeue would
        // throw on the empty queue.
        if (!IsPicking || !button.IsInteractable)
        {
            return;
        }
        var bubble = button.GameObject;
        // Stops the rise, so the prize and the burst start from where the bubble was tapped.
        bubble.KillTweens();
        button.IsInteractable = false;
        // Must come before the counter and the tests of IsPicking below, which then tell whether
        // this was the last prize.
        record_pick_times++;
        ShowPicksLeft();

        // The prizes fall where it stands, and by now the player knows.
        Painter.FadeOutSelf(GameObject.Part("hint"), HintSeconds);
        long coins = _prizes.Dequeue().coins;
        // The shell needs both: no prize left and fewer prizes than picks. With 3 prizes for 5
        // picks the third tap shows it; with 5 for 5 the last one drops coins like the rest.
        StartRoutine(!IsPicking && EndsWithShell
            ? ShowSpecialReward(bubble.WorldPosition, coins)
            : ShowCoins(bubble.WorldPosition, coins));
        // Takes its scale and place from the bubble, so it comes before Destroy.
        if (Helper.ShowEffect(Burst, GameObject, seconds: 2) is { } burst)
        {
            (burst.Scale, burst.WorldPosition) = (bubble.Scale, bubble.WorldPosition);
        }
        bubble.Destroy();
        if (!IsPicking)
        {
            // The list still holds bubbles that were tapped or have risen out; those are skipped.
            create_bubble_list.ForEach(other => other.OrNull()?.Destroy());
        }
    }

    /// <summary>The coins hop out of the bubble and fall into the total.</summary>
    private IEnumerator ShowCoins(Vector2 place, long coins)
    {
        var text = Helper.Copy(RedevidUrozudHelper.Prefabs + "bubble_text", GameObject);
        UGUIOrder.AddUGUIOrder(text).SetOrder(AboveBars);
        (text.Scale, text.WorldPosition) = (new Vector2(.3f), place);
        text.Get<Text>()!.Value = TextFormat.Format(coins);
        Painter.FadeInSelf(text, 1, .2f);
        RovavSoundPlayer.Instance?.Play("click_bubble", jackpotbar);
        yield return Wait.Seconds(.2f);

        RovavSoundPlayer.Instance?.Play("bubble_feature_coins_fly", text);
        text.ScaleTo(text.Scale * 1.1f, .15f);
        // As long as the hop and the fall together, .075 + .075 + .3, so the text reaches the
        // middle just as it lands.
        text.MoveXTo(0, .45f);
        // Kept from before the hop, so the text comes back to the same height before it falls.
        float height = text.Position.Y;
        text.MoveYTo(height + 30, .075f).OnDone(() => text.MoveYTo(height, .075f).OnDone(() =>
        {
            text.ScaleTo(0, .3f);
            text.MoveYTo(GameObject.ToLocal(TotalPlace).Y, .3f).OnDone(() =>
            {
                // The coins count only on landing, about .65 seconds after the tap, which is
                // within the second that Play waits.
                text.Destroy();
                Count(coins);
                CollectFlash.Play(SpinTotalWinLabel.Instance!.GameObject);
            });
        }));
    }

    /// <summary>A golden shell comes to the middle, opens and gives the last prize.</summary>
    private IEnumerator ShowSpecialReward(Vector2 place, long coins)
    {
        RovavSoundPlayer.Instance?.Play("click_bubble", pick_count_frame);
        var image = RovavPrefabs.NewImage(GameObject);
        var shell = image.GameObject;
        UGUIOrder.AddUGUIOrder(shell).SetOrder(AboveBars);
        image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSymbolSprite(RedevidUrozudThemeConfigData.Coin);
        image.SetNativeSize();
        shell.WorldPosition = place;
        // The next two animations are queued behind this one on the same track, and the last one
        // loops until the shell is gone.
        var figure = SpineAnimation.CreateSpineItem("jinbi_end_1", shell, loop: false, removeMask: true);
        figure?.AddAnimation(0, "jinbi_end_2", false);
        figure?.AddAnimation(0, "jinbi_end_loop", true);
        RovavSoundPlayer.Instance?.Play("coins_bubble_appear_to_disappear", shell);
        yield return Wait.Seconds(.8f);

        shell.MoveTo(new Vector2(0, GameObject.ToLocal(GameObject.Part("pick_a_bubble").WorldPosition).Y), .4f);
        // Includes the .4 seconds of the move, so the shell rests in the middle for .96 before the
        // coins appear.
        yield return Wait.Seconds(1.36f);

        var text = Helper.Copy(RedevidUrozudHelper.Prefabs + "gold_text", shell);
        text.Position = new Vector2(-20, -63);
        text.Get<Text>()!.Value = TextFormat.Format(coins);
        Painter.FadeInSelf(text, 1, .3f);
        yield return Wait.Seconds(1.64f);

        shell.ScaleTo(0, .2f);
        // The waits of .8, 1.36 and 1.64 and this fall of .2 add up to the 4 seconds that Play
        // allows for a shell. If one of them grows, that wait has to grow too, or the settlement
        // opens before the coins are counted.
        shell.MoveYTo(GameObject.ToLocal(TotalPlace).Y, .2f).OnDone(() =>
        {
            shell.Destroy();
            Count(coins);
        });
    }

    private static void Count(long coins)
    {
        // Without the label on the bottom bar there is neither sound nor count.
        if (SpinTotalWinLabel.Instance is { } total)
        {
            RovavSoundPlayer.Instance?.Play("bubble_feature_coins_drop", total.GameObject);
            total.AddCoins(coins, CountSeconds, 0);
        }
    }
}
