using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>What a machine throws about when it pays a jackpot.</summary>
/// <param name="Piece">Something that its world is made of: a lantern, an ingot, a shard of ice.</param>
/// <param name="Light">Of the beams and sparks, as #rrggbb.</param>
/// <param name="Flow">How the pieces move.</param>
public sealed record JackpotMatter(Motif Piece, string Light, JackpotFlow Flow = JackpotFlow.Fountain)
{
    /// <summary>Tells the pictures apart where a machine has two matters.</summary>
    public string Name { get; init; } = "";

    /// <summary>Whether the pieces are light themselves, such as sparks.</summary>
    public bool Glows { get; init; }

    /// <summary>
    /// What flares up behind the word, with rays unless told otherwise. It is light, and drawn in a box twice as wide
    /// as high.
    /// </summary>
    public Motif? Flare { get; init; }

    /// <summary>
    /// How far above the middle of the screen the plate of a small jackpot stands, where it would cover something that
    /// the player watches.
    /// </summary>
    public float PlateY { get; init; }

    /// <summary>What an upright machine shows large above its greatest jackpot, if not one of the pieces.</summary>
    public Motif? Emblem { get; init; }

    /// <summary>Who looks out on both sides of "JACKPOT" on a wide screen, at its greatest jackpot.</summary>
    public (Motif Left, Motif Right)? Guests { get; init; }
}

public enum JackpotFlow
{
    /// <summary>Thrown up and falling again: whatever is heavy.</summary>
    Fountain,

    /// <summary>Floating upwards: lanterns, bubbles, balloons.</summary>
    Rising,

    /// <summary>Flying apart on all sides: sparks, splinters.</summary>
    Flying,

    /// <summary>Sailing down: petals, notes, snow.</summary>
    Falling,
}
