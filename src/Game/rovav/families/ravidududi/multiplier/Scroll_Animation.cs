/*
 * Plays the popup of a bet change in one routine that Init starts after setting the first poses
 * and sprites. The popup opens for two seconds, then the ball flies to the target while the rest
 * folds up. MultiManager creates the object and destroys it three seconds later, which is just the
 * length of both halves.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A scroll that unrolls around the ball of a new bet, and closes when the ball flies into the badge.
/// </summary>
public class Scroll_Animation : Component
{
    /// <summary>
    /// Full width without height, the closed pose of the title and bottom image; RolledUp is the
    /// reverse, for the scroll.
    /// </summary>
    private static readonly Vector2 Flat = new(1, 0);
    private static readonly Vector2 RolledUp = new(0, 1);

    public GameObject scroll { get; set; } = null!;

    public GameObject ball { get; set; } = null!;

    public GameObject title { get; set; } = null!;

    public GameObject bottom_image { get; set; } = null!;

    /// <param name="targetPostion">Where the badge's ball is in the world.</param>
    public void Init(Vector2 targetPostion, string color)
    {
        (ball.Scale, ball.Position) = (Vector2.Zero, new Vector2(0, -230));
        (scroll.Scale, title.Scale, bottom_image.Scale) = (RolledUp, Flat, Flat);
        title.Get<Image>()?.OverrideSprite = GetSprite("title", color);
        ball.Get<Image>()?.OverrideSprite = GetSprite("ball", color);
        StartRoutine(Play(targetPostion));
    }

    /// <summary>
    /// Places 1 to 4 have their own sound. Place 0, places from 5 up and -1 for an unlisted bet
    /// play "bet_up_1".
    /// </summary>
    public virtual void PlaySecondSound() =>
        RovavSoundPlayer.Instance?.Play(MultiManager.BetIndex is >= 1 and <= 4
            and var index ? $"bet_up_{index}" : "bet_up_1");

    private static Sprite? GetSprite(string part, string color) =>
        RovavResourcesLoader.GetSprite(RaviduDudi.Instance!.Key($"base__multipopup__{part}_{color}"));

    private IEnumerator Play(Vector2 target)
    {
        RovavSoundPlayer.Instance?.Play("bet_up");
        ball.MoveTo(Vector2.Zero, 1, Ease.OutBack);
        ball.ScaleTo(1, 1, Ease.OutBack);
        ball.ScaleTo(1, .1f, Ease.OutBack).SetDelay(.3f);
        scroll.ScaleTo(1, .5f).SetDelay(.4f);
        Painter.FadeIn(scroll, 1, .3f);
        title.ScaleTo(1, 1, Ease.OutElastic).SetDelay(1);
        bottom_image.ScaleTo(1, 1, Ease.OutElastic).SetDelay(1);
        yield return Wait.Seconds(2);

        PlaySecondSound();
        var space = ball.Parent!;
        // The path is given in the space of the ball's parent, so both world points are converted:
        // one offset by (300, 50) from the ball, then the target. A longer flight would be cut off
        // by MultiManager's three-second wait.
        ball.MoveAlong([space.ToLocal(ball.WorldPosition + new Vector2(300, 50)), space.ToLocal(target)], 1,
            Ease.OutExpo);
        ball.ScaleTo(.3f, .7f);
        title.ScaleTo(Flat, .5f, Ease.OutExpo);
        bottom_image.ScaleTo(Flat, .5f, Ease.OutExpo);
        scroll.ScaleTo(RolledUp, .5f, Ease.OutExpo);
        Painter.FadeOut(scroll, .3f);
    }
}
