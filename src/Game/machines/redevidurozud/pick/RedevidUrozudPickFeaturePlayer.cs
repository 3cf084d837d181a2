/*
 * Runs when a spin result carries a positive pick count. IsReady casts the result and keeps it,
 * and the coroutine reads it later without another check, so IsReady has to have returned true
 * first. The coroutine stops the music, plays the coins for two seconds, swaps them for the pick
 * board behind a transition, and waits until that board is gone.
 */
using System.Collections;

namespace VELKRovav.redevidurozud;

/// <summary>Coins on three reels: they play, and lead to the board where the player picks bubbles.</summary>
public class RedevidUrozudPickFeaturePlayer : BaseFeaturePlayer
{
    private readonly List<ISymbolAnimation> symbolPlayerList = [];
    private RedevidUrozudSpinResult? bubbleSpinResult;

    private static RedevidUrozudHelper Helper => RedevidUrozudHelper.Instance!;

    public override bool IsReady()
    {
        bubbleSpinResult = spinResult as RedevidUrozudSpinResult;
        return bubbleSpinResult?.pick_count > 0;
    }

    public override AnimationState GetAnimationState() => AnimationState.SpecialFeature;

    public override string GetSoundName() => "";

    /// <summary>Does nothing here, since the routine shows it all.</summary>
    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        ThemeControllerV2.Instance!.ResetWaitSpinState();
        RovavMusicPlayer.Instance?.Stop();

        var dark_obj = Helper.CreateDarkPanel();
        PlayCoins();
        RedevidUrozudBubbleFeatureController.Instance?.BubbleFadeOut();
        yield return Wait.Seconds(2);

        PlaySystemThemeSiderBar.Current?.Hide();
        yield return Helper.TransitionIn();
        // PlayCoins starts the coins with int.MaxValue loops, so they don't end by themselves in
        // any useful time. They are stopped here, once the transition is in.
        symbolPlayerList.ForEach(animation => animation.Stop());
        dark_obj.Destroy();
        RedevidUrozudBubbleFeatureController.Instance?.BubbleFadeIn();

        var board = CreatePickBubblePanel();
        // The variable is not assigned again, so the wait ends only when the board's object
        // compares equal to null, as it does once destroyed. A board that stays alive holds up the
        // whole routine.
        yield return Wait.While(() => board != null);
        // During free spins the side bar stays hidden after the picks.
        if (!Session.IsFreeSpin())
        {
            PlaySystemThemeSiderBar.Current?.Show(.2f);
        }
        yield return Wait.Seconds(1);
    }

    private void PlayCoins()
    {
        var playBar = PlayBarUIControllerV2.Instance!;
        var coins =
            ThemeControllerV2.Instance!.rotationController!.FindItemImageList(RedevidUrozudThemeConfigData.Coin);
        SymbolAnimationBuilder.PlayAll(coins, symbolPlayerList, loops: int.MaxValue);
        coins.ForEach(playBar.SetItemImageOrder);
        RovavSoundPlayer.Instance?.Play("respin_hit", playBar.GameObject);
    }

    private GameObject CreatePickBubblePanel()
    {
        var board = Helper.Copy("pick_bubble_panel", Helper.GameObject.Find("Base_Plane"));
        board.Add<RedevidUrozudPickBubbleController>()
            .Init(bubbleSpinResult!.pick_wins, bubbleSpinResult.pick_list, bubbleSpinResult.pick_count);
        return board;
    }
}
