/*
 * Runs the pick game from the choice of lollipops to the payout. InitData starts the Play
 * coroutine, which sends up waves until no pick is left, pays and destroys the panel. Presses
 * arrive meanwhile through Pick, and both sides share _picks, which holds the picks left and the
 * coins won. InitData therefore has to be called once, before anything else here can run.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.rarariduv;

/// <summary>
/// The pick game: candies float up in bubbles, wave after wave, until the player has used all his picks.
/// </summary>
public class RararIduvClickBubblePanel : Component
{
    private const int Order = 12;
    private const float RiseHeight = 3000;
    private const float RiseSeconds = 20;

    /// <summary>
    /// Entries stay after their bubbles are destroyed, so readers must check for null.
    /// </summary>
    private readonly List<GameObject> bubble_list = [];
    private RararIduvPicks _picks = null!;
    private GameObject collect_coins_panel = null!;

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        Get<Canvas>()!.HidesBackdrop = true;

        // The bars stay in sight, since the win is counted onto them.
        TopBarUIController.Instance?.SetOrder(Order + 1);
        BottomBarUIController.Instance?.SetOrder(Order + 1);
        collect_coins_panel = GameObject.Part("collect_coins_panel");
    }

    /// <summary>Plays the game. The panel destroys itself at the end.</summary>
    public void InitData(RararIduvPicks picks)
    {
        _picks = picks;
        var bg = collect_coins_panel.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        StartRoutine(Play());
    }

    private IEnumerator Play()
    {
        yield return new RararIduvChoosePopup(GameObject.Part("choose_popup"), _picks.pick_times).Play();
        RovavSoundPlayer.Instance?.Play("lollipop_bgm", GameObject);
        collect_coins_panel.SetNumber("times_text", _picks.Left);
        while (_picks.Left > 0)
        {
            yield return CreateOnceBubble();
        }
        yield return Wait.Seconds(1);
        RovavSoundPlayer.Instance?.Stop(GameObject);
        yield return PayOut();
        // Pairs with the orders that OnCreate gave the two bars.
        TopBarUIController.Instance?.DestoryCanvas();
        BottomBarUIController.Instance?.DestoryCanvas();
        GameObject.Destroy();
    }

    private IEnumerator PayOut()
    {
        var (helper, total) = (RararIduvHelper.Instance!, SpinTotalWinLabel.Instance!);
        var popup = helper.CopyPopup("rovav__rarariduvsceneassest__prefabs__bubble_collect_panel")
            .Add<RararIduvBubbleCollectPopup>();
        popup.Init(_picks.totalwins);
        // A destroyed popup compares equal to null, which ends the wait.
        yield return Wait.While(() => popup != null);
        total.AddCoins(_picks.totalwins, .2f, 0);
        yield return Wait.Seconds(.5f);
        // Counts up the label's whole total, not just the picks, so the picks are added to that
        // label first.
        UserCoinsLabel.Instance?.AddCoins(total.TotalWins, 1.5f, 0, false);
        yield return Wait.Seconds(.5f);
        yield return helper.FreeTransition();
        total.Reset();
    }

    /// <summary>One wave: a bubble from each of the three places, in any order.</summary>
    private IEnumerator CreateOnceBubble()
    {
        // A copy, so shuffling doesn't reorder the scene's own children.
        GameObject[] pointers = [.. collect_coins_panel.Part("create_pointer_group").Children];
        Chance.Source.Shuffle(pointers);
        // The condition is checked again before each bubble, after the wait below. If the last
        // pick falls after the second bubble, the third never comes.
        foreach (var pointer in pointers.TakeWhile(_ => _picks.Left > 0))
        {
            var bubble = collect_coins_panel.FindChild("sugar")!.Clone(pointer);
            (bubble.Position, bubble.Active) = (Vector2.Zero, true);
            SpineAnimation.CreateSpineItem("tangguo_loop", bubble, loop: true, removeMask: true);
            bubble_list.Add(bubble);
            // A bubble that nobody picks destroys itself at the top after 20 seconds.
            bubble.MoveYTo(RiseHeight, RiseSeconds).OnDone(bubble.Destroy);
            bubble.Get<Button>()!.Clicked += () => Pick(bubble);
            yield return Wait.Seconds(Chance.Between(.2f, .5f));
        }
        // With three waits of .2 to .5 seconds before it, a full wave lasts 2.1 to 3 seconds.
        yield return Wait.Seconds(1.5f);
    }

    private void Pick(GameObject bubble)
    {
        // Presses can still arrive after the last pick, while bubbles are fading.
        if (_picks.Left < 1)
        {
            return;
        }
        RovavSoundPlayer.Instance?.Play("pick_lollipop", bubble);
        bubble.KillTweens();
        // Keeps one bubble from using two picks, and marks it as picked for DestroyBubble.
        bubble.Get<Button>()!.Enabled = bubble.Get<Image>()!.Enabled = false;
        // Take runs while the arguments are evaluated, before the coroutine starts, so the next
        // line already shows the lowered count.
        StartRoutine(ShowCoins(bubble, _picks.Take()));
        collect_coins_panel.SetNumber("times_text", _picks.Left);
        bubble.AddEffect("paopao_dianji_baozha").MovedUnder(collect_coins_panel);
        if (_picks.Left == 0)
        {
            DestroyBubble(bubble);
        }
    }

    private IEnumerator ShowCoins(GameObject bubble, long coins)
    {
        var candy = bubble.FindFigure();
        candy?.SetAnimation(0, "tangguo_fanzhuan", false);
        candy?.GameObject.Destroy(.45f);
        yield return Wait.Seconds(.2f);
        // Read after the wait, so two quick picks may both show the sum that includes the second.
        collect_coins_panel.Part("bg").Part("coins_text").Get<Text>()!.Value =
            _picks.pick_coins.ToString("N0", CultureInfo.InvariantCulture);

        // The last pick may have swept this bubble away meanwhile.
        if (bubble.OrNull()?.Find("coins_text") is { } label)
        {
            label.Get<Text>()!.Value = TextFormat.Format(coins);
            Painter.FadeOutSelf(label, 1);
            // The bubble has to outlive its candy, because the label is its child; the end of the
            // label's rise destroys both.
            label.MoveYTo(RiseHeight, RiseSeconds).OnDone(bubble.Destroy);
        }
    }

    /// <summary>All bubbles but the last one picked go; those that nobody picked burst.</summary>
    private void DestroyBubble(GameObject last)
    {
        // Bubbles that reached the top are already gone and are skipped; the last one picked stays
        // to show its coins.
        foreach (var bubble in bubble_list.Where(bubble => bubble != null && bubble != last))
        {
            var button = bubble.Get<Button>()!;
            Painter.FadeOut(bubble, .2f);
            if (button.Enabled)
            {
                // The effect moves to the bubble's parent, or it would vanish with the bubble
                // after .2 seconds.
                bubble.AddEffect("paopao_baozha").MovedUnder(bubble.Parent);
            }
            button.Enabled = false;
            bubble.Destroy(.2f);
        }
    }
}
