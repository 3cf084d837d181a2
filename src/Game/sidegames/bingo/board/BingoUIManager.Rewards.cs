/*
 * Shows what can follow a marked cell: a chest that opens, or completed lines. OpenBox plays the
 * chest, then a popup if there is a reward, and raises event_OpenBox. StarHitLineAnimation pulses
 * the lines, celebrates, and ends in the win panel or in the board panel with
 * event_BingoAnimationFinished. StarFlyBallLeft and StarExtraCoin only return routines, which
 * their caller has to run, and update the display once the token has landed.
 */
using System.Collections;
using System.Numerics;

namespace VELKPS.bingogame;

// This part shows chests and bingos.
public sealed partial class BingoUIManager
{
    /// <summary>
    /// Both the wait before the popup and the life of the chest's effect, so one follows the other
    /// without a gap.
    /// </summary>
    private const float ChestSeconds = 1.7f;
    private const int CountUpFrames = 20;

    public void OnOpenChestEvent(BingoChest chest) => StartRoutine(OpenBox(chest));

    public void OnBingoHitEvent(IReadOnlySet<int> positions) => StartRoutine(StarHitLineAnimation(positions));

    /// <summary>A routine that lets a chest's balls fly to the counter.</summary>
    public IEnumerator StarFlyBallLeft(int position)
    {
        yield return Fly(BingoGame.Create(BingoGame.WuPinShouJi, CloneParent), position, "BallLeft");
        RefreshBallCount();
    }

    /// <summary>A routine that lets a chest's percent fly to the prize, which then counts up.</summary>
    public IEnumerator StarExtraCoin(int position, int percent)
    {
        var token = BingoGame.Create(BingoGame.ExtraCoins, CloneParent);
        token.SetText("extracoin", $"{percent}%");
        yield return Fly(token, position, "extraCoinBj");
        ShowExtraBadge();
        // Started on its own, so the caller's routine ends while the prize is still counting up.
        StartRoutine(AddExtraCoins(percent));
    }

    private IEnumerator Fly(GameObject token, int position, string target)
    {
        token.WorldPosition = _card.ContentOf(position).WorldPosition;
        token.MoveWorldTo(GameObject.Part(target).WorldPosition, Beat, Ease.OutQuad);
        yield return Wait.Seconds(Beat);
        token.Destroy();
        BingoSounds.Play("gain", CloneParent);
    }

    private IEnumerator AddExtraCoins(int percent)
    {
        // The chest may have completed the level, whose prize stays on the title during the celebration.
        var state = Data;
        // The total already includes the new percent, so the count starts below it. With a total
        // of 30 and a percent of 10, the first frame shows 30 - 10 * 19 / 20 = 20.5 and the
        // twentieth exactly 30.
        for (int left = CountUpFrames - 1; left >= 0; left--)
        {
            ShowTitleAward(state, state.extra_coins - percent * left / (float)CountUpFrames);
            yield return null;
        }
    }

    private IEnumerator OpenBox(BingoChest chest)
    {
        HideParticleMiddle();
        PlayBoxCellAni(chest);
        yield return Wait.Seconds(ChestSeconds);
        if (!chest.IsNoReward())
        {
            var popup = ShowPopup<OpenBoxPanel>("OpenBoxPanel");
            yield return popup.Collect(chest);
            // Only switched off, since ShowPopup finds the same panel again for the next chest.
            popup.GameObject.Active = false;
        }
        ShowParticleMiddle();
        // Raised for a chest without a reward too.
        event_OpenBox?.Invoke();
    }

    private void PlayBoxCellAni(BingoChest chest)
    {
        _card.RemoveChest(chest.id);
        // It is larger than its cell, and the cells after that one would cover it.
        var effect = BingoGame.Create(BingoGame.BaoXiang, CloneParent);
        effect.WorldPosition = _card.ContentOf(chest.id).WorldPosition;
        effect.Part("ExtraText").Active = chest.extra_coins > 0;
        effect.SetText("ExtraText", $"{chest.extra_coins}%");
        // Balls come before percent: a chest with 1 ball and 10 percent plays baoxiang_bingo,
        // though its text still shows 10%. A chest with neither plays baoxiang_jinbi.
        string animation = chest.bingo_balls >= 1
            ? "baoxiang_bingo"
            : chest.extra_coins >= 1 ? "baoxiang_moer" : "baoxiang_jinbi";
        effect.Part<Figure>("Graphic").SetAnimation(0, animation, loop: false);
        effect.Destroy(ChestSeconds);
        BingoSounds.Play("chest", effect);
    }

    private IEnumerator StarHitLineAnimation(IReadOnlySet<int> positions)
    {
        // A pulse lasts .5 up and .5 down, so the first is over before the second starts 1.2
        // seconds later, and the wait of 1 after the loop lets the second finish.
        foreach (float pause in (float[])[.5f, 1.2f])
        {
            yield return Wait.Seconds(pause);
            _card.Pulse(positions);
            BingoSounds.Play("line", CloneParent);
        }
        yield return Wait.Seconds(1);
        HideParticleMiddle();
        // The level panel can be opened during a second ball, and would show the old level afterwards.
        GameObject.Part("BingoVelkPanel").Active = false;
        yield return PlayBingoAnimation();
        // The manager must be done dealing before isFinshLevel is read.
        while (Manager.IsDealing)
        {
            yield return null;
        }
        if (Manager.isFinshLevel)
        {
            Manager.isbingo = true;
            ShowPopup<WinPanel>("WinPanel");
            // A finished level raises no event_BingoAnimationFinished, as the win panel takes
            // over.
            yield break;
        }
        ShowPopup<BoardPanel>("BoardPanel");
        yield return Wait.Seconds(Beat);
        event_BingoAnimationFinished?.Invoke();
    }

    private IEnumerator PlayBingoAnimation()
    {
        BaseSoundPlayer.Instance?.PlayHitBingo(GameObject.Part("Middle"));
        var mask = GameObject.Part<Image>("MiddleMask");
        (mask.GameObject.Active, mask.Color) = (true, mask.Color with { A = 0 });
        mask.FadeTo(.8f, Beat);
        yield return Wait.Seconds(Beat);
        BingoGame.Create(BingoGame.Texiao1, CloneParent);
        yield return Wait.Seconds(Beat);
        BingoGame.Create(BingoGame.rawimage, CloneParent);
        BingoGame.Create(BingoGame.xingxing, CloneParent).Position = new Vector2(0, 50);
        yield return Wait.Seconds(1);
        BingoGame.Create(BingoGame.Texiao3, CloneParent);
        yield return Wait.Seconds(4);
        mask.GameObject.Active = false;
        // The effects above have no end time of their own here, so they are cleared together, .5 +
        // .5 + 1 + 4 = 6 seconds after the start, with whatever else is under CloneParent.
        CloneParent.DestroyChildrenNow();
    }
}
