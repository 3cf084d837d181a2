/*
 * Pairs each outcome with the object that proves it, and takes the free spins or the respin side
 * of the choice to suit.
 */
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play;

public sealed class ZorerAvarAdaruTour : MachineTour
{
    /// <summary>
    /// A tier's name is part of its object's name, so "major" looks for "major_jp_window_appear",
    /// while "jackpot" needs its object during a respin.
    /// </summary>
    public override bool IsShowing => Outcome switch
    {
        "green" => Scenes.Find("green_juji") is not null,
        "extra" => Scenes.Find("add_spin") is not null,
        "jackpot" => ThemeSession.Instance.IsInRespin() && Scenes.Find("jackpot_win") is not null,
        "collect" => Scenes.Find("fg_cir") is not null,
        "pick" => Scenes.Find("wild_jackpot") is not null,
        "mini" or "minor" or "major" or "grand" => Scenes.Find(Outcome + "_jp_window_appear") is not null,
        _ => base.IsShowing,
    };

    /// <summary>Only free spins need the other side of the choice.</summary>
    public override GameObject? Choose(IReadOnlyList<GameObject> offers) =>
        Prefer(offers, Outcome is "freespin" or "retrigger" or "collect" ? "freespin" : "respin");
}
