using Rovav.Engine;
using VELKRovav;
using VELKRovav.zerorizide;

namespace Rovav.Play;

/// <summary>What the bubbles of Hex Fizz do has to be seen on the reels.</summary>
public sealed class ZerorIzideTour : MachineTour
{
    /// <summary>Bubbles that are left over can make the next spins win, whatever the reels show.</summary>
    public override string? QuietOutcome => null;

    /// <summary>The bubbles that are there by then may leave no room for a big one.</summary>
    public override bool ComesTwice => Outcome != "bigbubble";

    public override bool IsShowing => Outcome switch
    {
        "bubble" => Scenes.FindComponent<ZerorIzideBubbleSwing>() is not null,
        "bigbubble" => Scenes.FindComponents<ZerorIzideBubbleSwing>().Any(bubble => bubble.GameObject.Scale.X > 1),
        "burst" => ZerorIzidePlayBarUIController.Instance?.bubbleappear.Children.Count > 0,
        "jackpot" or "mini" or "minor" or "major" or "grand" =>
            Scenes.FindComponent<WitchMajicCollectjackpotPopup>() is not null,
        "retrigger" => ThemeSession.Instance.IsFreeSpin()
            && Scenes.FindComponent<ZerorIzideFreeStartPopup>() is not null,
        _ => base.IsShowing,
    };
}
