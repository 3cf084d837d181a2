namespace Rovav.Server.Machines;

/// <summary>When a client that plays by a <see cref="Scheme"/> bets high. At all other times it bets low.</summary>
public enum Raise
{
    Never,

    /// <summary>For one spin, and then not for a long time.</summary>
    Seldom,
    InMoment,
    OutsideMoment,
}
