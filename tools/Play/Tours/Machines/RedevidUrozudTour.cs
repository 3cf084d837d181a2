/*
 * Judges by what is in the scene whether the outcome is showing, and lets bubbles outlast a
 * feature.
 */
using Rovav.Engine;
using VELKRovav.redevidurozud;

namespace Rovav.Play;

public sealed class RedevidUrozudTour : MachineTour
{
    /// <summary>
    /// Six outcomes share "bonus_win", so it can't tell a "mini" from a "grand"; "freespin" isn't
    /// listed and falls to the base class.
    /// </summary>
    public override bool IsShowing => Outcome switch
    {
        "pick" or "freepick" => Scenes.FindComponent<RedevidUrozudPickBubbleController>() is not null,
        "shell" => Scenes.Find("jinbi_end_1") is not null,
        "superfree" => Scenes.FindComponent<RedevidUrozudSuperFreeStart>() is not null,
        "bubble" or "jackpot" or "mini" or "minor" or "major" or "grand" => Scenes.Find("bonus_win") is not null,
        _ => base.IsShowing,
    };

    /// <summary>The bubbles of a game go on rising from spin to spin.</summary>
    public override bool Keeps(GameObject leftover) => leftover.Get<BubbleItem>() is not null;
}
