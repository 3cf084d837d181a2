/*
 * Plays a draw as a chain of routines. SpinRespond shows a chest booster if there is one, then a
 * power ball or a plain ball. A ball with a cell ends by raising event_PlayBallAnimationFinished,
 * and one without goes straight to OnPlayBallFinished. That starts EndDraw, which plays a second
 * ball through PlayBall or frees the Spin button. One object, Small, serves as every ball, so
 * RestSmallBall must put it back after each use.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKPS.bingogame;

// This part shows a ball, from the reply until the button can be pressed again.
public sealed partial class BingoUIManager
{
    /// <summary>Most moves of a draw take this long.</summary>
    private const float Beat = .5f;

    private static readonly Vector2 BallRest = new(2, -80);

    private GameObject Small => GameObject.Part("Small");

    public void ShowDraw(BingoSpinResult draw) => StartRoutine(SpinRespond(draw));

    /// <summary>The ball has led to no bingo.</summary>
    public void OnPlayBallFinished()
    {
        (Manager.IsFinshAnimation, playState) = (true, 0);
        GameObject.Part<BingoGameLeftRank>("ranking_panel").Refresh();
        // The flags set above already let the level panel open, but Spin stays blocked until
        // EndDraw finds no second ball.
        StartRoutine(EndDraw());
    }

    private IEnumerator SpinRespond(BingoSpinResult draw)
    {
        RefreshBallCount();
        if (draw.power_bingoChest is { } chest)
        {
            yield return ShowPowerChest(chest.id);
        }
        // An id below 0 means no cell on the card, so a power ball would have nowhere to land and
        // the plain ball is played.
        yield return draw.IsHavePowerBall()
            && draw.bingoCell.Id >= 0 ? ShowPowerBall(draw.bingoCell) : PlayBall(draw.bingoCell);
    }

    private IEnumerator EndDraw()
    {
        // An open shop holds back both the second ball and the next automatic press.
        while (BingoShopScript.Instance is not null)
        {
            yield return null;
        }
        if (Manager.bingoSpinResult is { } draw && draw.IsHaveX2Ball())
        {
            yield return StartX2Ball(draw);
            // The second ball's own end runs EndDraw again, and that run frees the button.
            yield break;
        }
        Spin.IsInteractable = true;
        if (Manager.isAuto)
        {
            // SpinClick cancels this call by its name, so a press during the half second doesn't
            // lead to a second one.
            CallLater(AutoClick, Beat);
        }
    }

    private void AutoClick()
    {
        // Automatic mode may have been ended during the wait.
        if (Manager.isAuto)
        {
            SpinClick();
        }
    }

    private IEnumerator PlayBall(BingoCell cell)
    {
        RefreshBallCount();
        yield return SmallBallPopup(cell, BingoGame.GetBallSprite(cell.Number), showsNumber: true);
        var burst = BingoGame.Create(BingoGame.Baozha, GameObject.Part("Right"));
        burst.Position = burst.Position with { X = Spin.GameObject.Position.X };
        burst.Destroy(Beat);
        yield return Wait.Seconds(Beat);
        RestSmallBall();
        if (cell.Id < 0)
        {
            // Nothing was marked, so no event is raised and the draw is ended from here.
            OnPlayBallFinished();
            yield break;
        }
        _card.SetBallText(cell.Id);
        event_PlayBallAnimationFinished?.Invoke(cell);
    }

    /// <summary>The ball drops through the tube behind the glass, then rises in front of it and grows.</summary>
    private IEnumerator SmallBallPopup(BingoCell cell, string sprite, bool showsNumber)
    {
        var ball = Small;
        ball.Active = true;
        // The number is passed on for a power ball too, although its face stays blank.
        BaseSoundPlayer.Instance?.PlayReadBalls(cell.Number, ball.Parent!);
        ball.Get<Image>()!.Sprite = Assets.Get<Sprite>(sprite);
        ball.Children[0].Get<Text>()!.Value = showsNumber ? cell.Number.ToString(CultureInfo.InvariantCulture) : "";
        ball.MoveYTo(-180, Beat, Ease.OutBounce);
        // A tenth longer than the fall, so the ball has settled before it comes to the front. The
        // whole popup takes .6 + .5 + .5 = 1.6 seconds.
        yield return Wait.Seconds(.6f);
        ball.SetAsLastSibling();
        ball.MoveYTo(0, Beat, Ease.OutQuad);
        yield return Wait.Seconds(Beat);
        ball.ScaleTo(1.7f, Beat, Ease.OutQuad);
        yield return Wait.Seconds(Beat);
    }

    private void RestSmallBall()
    {
        var ball = Small;
        // Init also comes here, perhaps after Restart has stopped a draw midway, and a running
        // tween would overwrite the values set below.
        ball.KillTweens();
        ball.SetAsFirstSibling();
        (ball.Active, ball.Position, ball.Scale) = (false, BallRest, new Vector2(.7f));
    }

    private IEnumerator ShowPowerBall(BingoCell cell)
    {
        yield return ShowBooster(PowerItemType.Power_ball, GameObject.Part("power_ball_position"));
        yield return SmallBallPopup(cell, BingoGame.powerMask, showsNumber: false);
        Small.MoveWorldTo(_card.ContentOf(cell.Id).WorldPosition, Beat, Ease.OutQuad);
        Small.ScaleTo(.5f, Beat);
        yield return Wait.Seconds(Beat);
        RestSmallBall();
        _card.LandPowerBall(cell.Id);
        // As long as the mask takes to grow in LandPowerBall.
        yield return Wait.Seconds(.2f);
        event_PlayBallAnimationFinished?.Invoke(cell);
    }

    private IEnumerator ShowPowerChest(int position)
    {
        yield return ShowBooster(PowerItemType.Power_chest, _card.ContentOf(position));
        yield return _card.GrowChest(position);
    }

    private IEnumerator StartX2Ball(BingoSpinResult draw)
    {
        yield return ShowBooster(PowerItemType.X2_ball, GameObject.Part("power_ball_position"));
        var cell = draw.Get2thBingoCell();
        // PlayBall leads back to EndDraw, which would start the second ball over and over if the
        // draw still reported it.
        draw.ClearX2Ball();
        yield return PlayBall(cell);
    }

    /// <summary>The booster's icon shows, and a light flies from it to where it acts.</summary>
    private IEnumerator ShowBooster(PowerItemType type, GameObject target)
    {
        var area = GameObject.Part("show_area");
        area.Get<BingoPowerIconManager>()!.ShowPowerItem(type);
        yield return Wait.Seconds(Beat);
        var glow = BingoGame.Create(BingoGame.Glow, CloneParent);
        glow.SetAsFirstSibling();
        glow.WorldPosition = area.Part("content").WorldPosition;
        // The routine goes on after the half-second flight, while the glow stays a little longer
        // at its target.
        glow.Destroy(2);
        glow.MoveWorldTo(target.WorldPosition, Beat);
        BingoSounds.Play("boost", glow);
        yield return Wait.Seconds(Beat);
    }
}
