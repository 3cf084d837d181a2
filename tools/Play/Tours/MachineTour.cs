using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// What a tour needs to know about one machine. Most need nothing; for the others, a subclass named after the machine,
/// such as "FiestaTour", is found by itself. Each play of an outcome gets a new one.
/// </summary>
public class MachineTour
{
    /// <summary>The outcome that is being toured; empty outside a tour.</summary>
    public string Outcome { get; private set; } = "";

    /// <summary>
    /// The outcome of the quiet spins before and after the toured one; null lets them fall as they may.
    /// </summary>
    public virtual string? QuietOutcome => "none";

    /// <summary>Whether the client is showing the outcome now. A tour fails if that never holds.</summary>
    public virtual bool IsShowing => Outcome switch
    {
        "freespin" or "superfree" or "retrigger" => ThemeSession.Instance.IsFreeSpin(),
        "respin" => ThemeSession.Instance.IsInRespin(),
        "highest" => JackpotMoment.Shown is not null,
        _ => true,
    };

    public static MachineTour For(string machine, string outcome)
    {
        var type = typeof(MachineTour).Assembly.GetTypes().FirstOrDefault(
            type => type.IsSubclassOf(typeof(MachineTour)) && type.Name == machine + "Tour");
        var guide = (MachineTour)Activator.CreateInstance(type ?? typeof(MachineTour))!;
        guide.Outcome = outcome;
        return guide;
    }

    /// <summary>Whether the outcome can always come again right after itself.</summary>
    public virtual bool ComesTwice => true;

    /// <summary>Whether the outcome ends a run of auto spins; others only pause it.</summary>
    public virtual bool EndsAutoRun => false;

    /// <summary>What to press while the machine waits for the player; null waits on.</summary>
    /// <param name="offers">All that can be pressed, the least tried first; never empty.</param>
    public virtual GameObject? Choose(IReadOnlyList<GameObject> offers) => offers[0];

    /// <summary>Something to press although the machine doesn't wait for it; asked twice a second.</summary>
    public virtual GameObject? Interject() => null;

    /// <summary>The plate of a jackpot that doesn't stand on the machine's jackpot bar.</summary>
    public virtual Text? FindPlate(string tier) => null;

    /// <summary>What the player was shown for a jackpot when he spun; null for one that no plate promises.</summary>
    /// <param name="offered">As it went to the server.</param>
    public virtual JsonNode? FindOffer(JsonObject offered, string tier) => offered[tier];

    /// <summary>Whether the panel that collects the outcome's win names another sum than the total at rest.</summary>
    public virtual bool CollectsAnotherSum => false;

    /// <summary>Whether an object that a feature has left behind is meant to stay, with all below it.</summary>
    public virtual bool Keeps(GameObject leftover) => false;

    /// <summary>The offer of that name if there is one, else the first.</summary>
    protected static GameObject Prefer(IReadOnlyList<GameObject> offers, string name) =>
        offers.FirstOrDefault(offer => offer.Name == name) ?? offers[0];
}
