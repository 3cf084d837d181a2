/*
 * Moves one mini game's label through its three displays: stars awarded, spins played, and game
 * completed. PlayAwardedAnimation is a routine that the caller has to run and can wait for, while
 * PlayPlayingAnimation and PlayCompletedAnimation start their own routines and return at once.
 * They share label_bar, its tweens and state, which is written only when a routine has got through
 * its steps. StopAnimation puts everything back to the start, so that the place can be used for
 * the next round.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.zaradevavivere;

public enum ZaraDeVavivereStarState
{
    IDLE = 0,
    AWARDED = 1,
    PLAYING = 2,
    COMPLETED = 3,
}

/// <summary>
/// A mini game's place on the bar. A label slides out from behind it to count the stars that it gets, and then its
/// spins. Its state changes at the end of each animation.
/// </summary>
public class ZaraDeVavivereStar : Component
{
    /// <summary>
    /// A slide takes .5 seconds and the wait after it .7, so the label rests for .2 seconds before
    /// the next step.
    /// </summary>
    private const float MOVE_TIME = .5f;
    private const float WAIT_TIME = .7f;
    /// <summary>
    /// One way only: a shake out to Shaken and back to Out takes twice this.
    /// </summary>
    private const float SHAKE_TIME = .3f;
    private const float FlightSeconds = .85f;
    /// <summary>
    /// Heights of label_bar: 0 is behind the place, Out is where it can be read, and Shaken is 10
    /// beyond that.
    /// </summary>
    private const float Out = -67;
    private const float Shaken = -77;

    /// <summary>
    /// These are also the names of the label's parts, which Show looks up, so the two have to
    /// match.
    /// </summary>
    private static readonly string[] Groups = ["awarded", "playing", "completed"];

    private GameObject label_bar = null!;

    /// <summary>The spins that were left when it last counted.</summary>
    private int? left_time;

    public ZaraDeVavivereStarState state { get; private set; }

    protected override void OnCreate() => label_bar = GameObject.Part("label_bar");

    public void RefreshStarCoins(string amount) => GameObject.Part("label").Get<Text>()!.Value = amount;

    public void UpdataLockState(bool flag) => GameObject.Part("lock").Active = flag;

    /// <summary>The stars of a reel fly up, one after another.</summary>
    public IEnumerator PlayAwardedAnimation(int column)
    {
        // Starts at 0 before the label comes out, so that numbers of an earlier round aren't seen.
        int count = 0;
        Show("awarded", count);
        LabelBarPop();
        yield return Wait.RealSeconds(WAIT_TIME);
        // Stars are the symbols with ids 4 to 8. A reel without one still shows its 0 and ends as
        // AWARDED.
        foreach (var symbol in RotationController.Instance!.GetItemImageList(column)
            .Where(symbol => ZaraDeVavivereRotationUnit.IsStar(symbol.Item)))
        {
            var star = Fly(symbol);
            // The shake starts .55 seconds into the flight of .85, so the label is farthest out
            // just when the star arrives and the count goes up.
            yield return Wait.RealSeconds(FlightSeconds - SHAKE_TIME);
            LabelBarShake();
            yield return Wait.RealSeconds(SHAKE_TIME);
            star.Destroy();
            Show("awarded", ++count);
        }
        LabelBarBack();
        state = ZaraDeVavivereStarState.AWARDED;
    }

    public void PlayPlayingAnimation(int awarded_count, int left_count)
    {
        // A repeated call with the same number does nothing. The first call after a stop always
        // counts, since left_time is null then.
        if (left_count != left_time)
        {
            left_time = left_count;
            // With 5 awarded and 3 left, the label shows 2 and 5.
            StartRoutine(CountSpins(awarded_count - left_count, awarded_count));
        }
    }

    /// <summary>A game without stars has nothing to put away.</summary>
    public void PlayCompletedAnimation(int awarded_count)
    {
        if (awarded_count != 0)
        {
            StartRoutine(Complete(awarded_count));
        }
    }

    public void StopAnimation()
    {
        // Routines go first, since one still running could move the label or show a group again
        // after the reset.
        StopAllRoutines();
        label_bar.KillTweens();
        label_bar.Position = Vector2.Zero;
        Show("");
        (state, left_time) = (ZaraDeVavivereStarState.IDLE, null);
    }

    private GameObject Fly(ItemImage symbol)
    {
        var image = RovavPrefabs.NewImage(GameObject);
        var star = image.GameObject;
        image.Sprite = RovavResourcesLoader.GetSprite(ZaraDeVavivereHelper.Keys + "animation__star__star_00");
        image.SetNativeSize();
        (star.Scale, star.WorldPosition) = (new Vector2(.4f), symbol.Image.GameObject.WorldPosition);
        // Without frames the still picture makes the flight alone.
        if (SymbolAnimationBuilder.BuildFrameAnimation(image, "star") is { } frames)
        {
            frames.isOriginScale = false;
            frames.Play(FlightSeconds, 0, 1);
        }
        RovavSoundPlayer.Instance?.Play("star_fly");
        star.ScaleTo(.7f, FlightSeconds);
        star.MoveWorldTo(label_bar.WorldPosition, FlightSeconds);
        // The star isn't removed at the end of its flight; the caller has to destroy it.
        return star;
    }

    private IEnumerator CountSpins(int played, int all)
    {
        // The label is out already, so it is only shaken, and its numbers change at the far end of
        // the shake.
        if (state == ZaraDeVavivereStarState.PLAYING)
        {
            LabelBarShake();
            yield return Wait.RealSeconds(SHAKE_TIME);
            Show("playing", played, all);
            yield break;
        }
        // The first count swaps the group while the label is hidden behind the place, then brings
        // it out again.
        LabelBarBack();
        yield return Wait.RealSeconds(WAIT_TIME);
        Show("playing", played, all);
        LabelBarPop();
        yield return Wait.RealSeconds(WAIT_TIME);
        state = ZaraDeVavivereStarState.PLAYING;
    }

    private IEnumerator Complete(int all)
    {
        LabelBarBack();
        yield return Wait.RealSeconds(WAIT_TIME);
        // Both numbers are the total, as in 3 of 3, since no spin is left.
        Show("completed", all, all);
        state = ZaraDeVavivereStarState.COMPLETED;
    }

    /// <summary>Shows one group of the label with its numbers, and hides the others.</summary>
    private void Show(string shown, params int[] values)
    {
        Array.ForEach(Groups, group => label_bar.Part(group).Active = group == shown);
        foreach (var (index, value) in values.Index())
        {
            label_bar.Part(shown).Part($"value_{index + 1}").Get<Text>()!.Value =
                value.ToString(CultureInfo.InvariantCulture);
        }
    }

    private void LabelBarPop() => Slide(Out, MOVE_TIME);

    private void LabelBarBack() => Slide(0, MOVE_TIME);

    private void LabelBarShake() => Slide(Shaken, SHAKE_TIME).OnDone(() => Slide(Out, SHAKE_TIME));

    private Tween Slide(float y, float seconds)
    {
        // Ends a slide still under way, so that two tweens don't pull the label to different
        // heights.
        label_bar.KillTweens();
        return label_bar.MoveYTo(y, seconds);
    }
}
