/*
 * Moves one bubble's game object after a record that holds its cell, size and jackpot. SetData has
 * to come first, since the other methods read the record and the figure that it stores. Move
 * changes the record at once and lets tweens catch up with it, so Place is where the bubble
 * belongs even while it is still rising, and FastStop can jump there. The spin result then decides
 * through IsReached whether the bubble sounds and bursts, and JackPotToTb plays the jackpot's
 * flight as a routine.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zerorizide;

/// <summary>
/// One bubble on the screen: it rises, sways, bursts and gives its jackpot away when the manager says so.
/// </summary>
public sealed class ZerorIzideBubbleSwing : Component
{
    private const string JackpotIcon = "jackpottype";
    private const float RiseSeconds = 1.9f;
    private const float LeaveSeconds = .5f;
    private const float BurstSeconds = 2.833f;
    private const int Sway = 10;

    /// <summary>
    /// Move and JackPotToTb put a changed copy here, so the record given to SetData stays as it
    /// was.
    /// </summary>
    private ZerorIzideBubble _bubble = null!;
    private Figure spin = null!;
    /// <summary>
    /// Set once the bubble goes out at the top. FastStop then leaves it alone, as killing its
    /// tweens would stop the fade.
    /// </summary>
    private bool _isLeaving;

    /// <summary>Its place over the cells that it covers, from the middle of the reels.</summary>
    private Vector2 Place => new(
        (_bubble.X + (_bubble.Size - 5) / 2f) * ZerorIzideThemeConfigData.ColumnWidth,
        (_bubble.Y + (_bubble.Size - ZerorIzideThemeConfigData.AllRows) / 2f) * ZerorIzideThemeConfigData.RowHeight);

    /// <summary>
    /// Null for a bubble without a jackpot, so callers have to allow for that.
    /// </summary>
    private GameObject? Icon => GameObject.Find(JackpotIcon);

    public void SetData(ZerorIzideBubble bubble)
    {
        _bubble = bubble;
        spin = Get<Figure>()!;
        GameObject.Name = $"Bubble_{bubble.X}";
        GameObject.Scale = new Vector2(bubble.Size);
        // Place is the centre of the covered cells. Size 1 in column 2 gives 2 + (1 - 5) / 2 = 0,
        // the middle reel; size 2 in column 0 gives -1.5 column widths, halfway between the first
        // two reels.
        GameObject.Position = Place;
        if (bubble.HasJackpot)
        {
            var icon = RovavPrefabs.NewImage(GameObject);
            icon.GameObject.Name = JackpotIcon;
            icon.Sprite = icon.OverrideSprite =
                RovavResourcesLoader.GetSprite("rovav__zerorizide__symbol__" + bubble.TypeName);
            icon.SetNativeSize();
        }
    }

    /// <summary>
    /// Compares with the current row, so a hit matches only after the bubble has made the moves
    /// that lead to it.
    /// </summary>
    public bool IsAt(JackPotHitData hit) =>
        (_bubble.TypeName, _bubble.X, _bubble.Y, _bubble.Size) == (hit.strtype, hit.posx, hit.posy, hit.size);

    public void FirstMove() => GameObject.MoveTo(Place, .3f, Ease.OutBack);

    /// <summary>Rises by a row, or out of sight from the top one.</summary>
    public void Move()
    {
        if (_bubble.IsInTopRow)
        {
            _isLeaving = true;
            GameObject.MoveYTo(GameObject.Position.Y + 100, LeaveSeconds);
            Painter.FadeOut(GameObject, LeaveSeconds);
            GameObject.Destroy(LeaveSeconds);
            return;
        }
        // The row has to change before Place is read below, or the bubble would rise to where it
        // already is.
        _bubble = _bubble with { Y = _bubble.Y + 1 };
        GameObject.MoveYTo(Place.Y, RiseSeconds);
        BubbleRockMove();
    }

    /// <summary>Ends the rise at once.</summary>
    public void FastStop()
    {
        if (!_isLeaving)
        {
            GameObject.KillTweens();
            GameObject.Position = Place;
        }
    }

    /// <summary>
    /// Showing always works, but hiding is skipped while the bubble is wholly below row 0. With
    /// size 2, Y = -1 still reaches row 0 and can be hidden, while Y = -2 can't.
    /// </summary>
    public void ActiviteSpin(bool isactivity)
    {
        if (isactivity || _bubble.Y >= 1 - _bubble.Size)
        {
            spin.Enabled = isactivity;
            Icon?.Active = isactivity;
        }
    }

    public void PlatDropSound(ZerorIzideSpinResult? result)
    {
        if (!_bubble.IsReached(result))
        {
            return;
        }
        if (_bubble.HasJackpot)
        {
            // Not on the bubble itself, where the next sound of the jackpot would soon cut it off.
            RovavSoundPlayer.Instance?.Play("jackfallbonus", GameObject.Parent);
        }
        else
        {
            RovavSoundPlayer.Instance?.Play("bubblefallbonus", GameObject);
        }
    }

    /// <summary>Bursts if a bonus symbol has reached it.</summary>
    public void Diffusion(ZerorIzideSpinResult? result)
    {
        if (!_bubble.IsReached(result))
        {
            return;
        }
        ActiviteSpin(false);
        // The burst is an object of its own, because the bubble's figure may just have been
        // switched off.
        var burst = new GameObject("burst",
            ZerorIzidePlayBarUIController.Instance!.bubbleappear) { Position = GameObject.Position };
        SpineAnimation.CreateSpineItem(_bubble.Size == 1 ? "qiu" : "qiu2", burst, false);
        RovavSoundPlayer.Instance?.Play("bubblediffusion", burst);
        burst.Destroy(BurstSeconds);
    }

    /// <summary>The jackpot swells and flies to its plate.</summary>
    public IEnumerator JackPotToTb()
    {
        string tier = _bubble.TypeName;
        // Marked before the icon is looked for, so a bubble without one counts as used too.
        _bubble = _bubble with { UseState = 1 };
        if (Icon is not { } icon)
        {
            yield break;
        }
        RovavSoundPlayer.Instance?.Play("jackpothit", GameObject);
        spin.PlayThenLoop("bonus_paopao_win", "bonus_paopao");
        icon.ScaleTo(1.2f, .5f);
        yield return Wait.Seconds(.5f);
        icon.ScaleTo(0, .5f);
        Painter.FadeOutSelf(icon, .5f);
        yield return Wait.Seconds(.5f);
        icon.Destroy();

        if (ZerorIzideHelper.Instance!.ShowEffect("jackpot_shouji", GameObject, 1) is { } light)
        {
            // Without a frame for the tier, the light stays where it is. The wait below lasts as
            // long as the flight.
            light.MoveWorldTo(ZerorIzideJackPotUIController.FindFrame(tier)?.WorldPosition
                ?? light.WorldPosition, .8f, Ease.OutQuad);
            RovavSoundPlayer.Instance?.Play("jackpoyfly", light);
        }
        yield return Wait.Seconds(.8f);
    }

    /// <summary>
    /// Sways to one side, to the other and back to the column's centre. The three steps take .55 +
    /// .55 + .8 = 1.9 seconds, as long as the rise, so both end together.
    /// </summary>
    private void BubbleRockMove()
    {
        float x = Place.X;
        int offset = Chance.Next(100) < 51 ? Sway : -Sway;
        GameObject.MoveXTo(x + offset, .55f, Ease.InOutSine).OnDone(() =>
            GameObject.MoveXTo(x - offset, .55f, Ease.InOutSine).OnDone(() =>
                GameObject.MoveXTo(x, .8f, Ease.InOutSine)));
    }
}
