/*
 * Plays the winning cells together and gives the middle cell its own animations, named after its
 * multiplier. ShowHitLinesForever may first spend a second on turning the wild, and raises a flag
 * that makes ZevovuDadurAnimationChain delay the win by the same time. Play then treats the middle
 * cell apart from the others, and both paths build the wild through PlayWild.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.zevovudadur;

/// <summary>
/// Shows all winning cells at once. In a free spin the wild in the middle first turns into its multiplier.
/// </summary>
public class ZevovuDadurLineAnimationPlayer : FramedLinePlayerV1
{
    public const float WildSeconds = 1;

    private static readonly Position Centre = ZevovuDadurData.GetPosition(ZevovuDadurData.Centre);

    protected override GameObject? FrameParent => PlayBarUIController.Instance?.basePanel;

    protected override int TogetherLoops => int.MaxValue;

    /// <summary>
    /// The middle symbol of the result decides: item 15 gives 5, so the looping animation is
    /// maxituan_wild_loop_5. Any other item than these four gives 1.
    /// </summary>
    private int Multiplier =>
        spinResult!.GetSymbol(Centre).ItemID switch { 13 => 2, 14 => 3, 15 => 5, 16 => 10, _ => 1 };

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        CreateHitLineFrameParent();
        // A winning cell in the middle's row or column is enough; the middle itself needn't be
        // among them.
        if (Session.IsFreeSpin()
            && GetAllItemPosition().Exists(cell => cell.Column == Centre.Column || cell.Row == Centre.Row))
        {
            // Set before the wait below, so that the chain can see it while the wild is still
            // turning.
            ZevovuDadurHelper.Shared.free_spin_wild_hit_line = true;
            PlayWild("maxituan_wild_appear_", WildSeconds, loops: 1);
            ZevovuDadurAssets.PlaySound("wild_to_multi");
            yield return Wait.Seconds(WildSeconds);
        }
        yield return ShowAllHitLine(spinResult);
        // The routine stays alive until forever is switched off.
        yield return Wait.While(() => forever);
    }

    protected override HitFrames CreateFrames(GameObject parent) => new(parent, layer =>
    {
        var frame = ZevovuDadurAssets.Create("hit_line_frame", layer);
        SpineAnimation.CreateSpineItem("hit_line_frame", frame, loop: true);
        return frame;
    });

    protected override void Play(ItemImage? symbol)
    {
        // A null symbol fails this test and goes to the base.
        if (symbol?.Column == Centre.Column && symbol.Row == Centre.Row)
        {
            PlayWild("maxituan_wild_loop_", Constants.HIT_LINE_PLAYING_TIME, TogetherLoops);
            // The base isn't called for the middle cell, so its frame has to be shown here.
            ShowFrame(symbol);
        }
        else
        {
            base.Play(symbol);
        }
    }

    private void PlayWild(string animation, float seconds, int loops)
    {
        // Without reels, an image or a built animation, nothing is played.
        if (SymbolAnimationBuilder.BuildSymbolAnimation(Reels?.GetItemImage(Centre)?.Image, animation
            + Multiplier, removeMask: true) is { } wild)
        {
            wild.Play(seconds, 0, loops);
            symbolAnimations.Add(wild);
        }
    }
}
