/*
 * Turns a scheme into a simulated player's bets and delays, resting on a count of paid spins that
 * NextBet raises before it chooses, so each player needs an instance of his own from Begin.
 */
namespace Rovav.Server.Machines;

/// <summary>A client that plays by a scheme, and is honest in all else.</summary>
public sealed class Schemer(Habits honest, Scheme scheme) : Imitator(honest)
{
    private const int Pause = 20;

    private int _spins;

    public override Habits Begin() => new Schemer(Other, scheme);

    public override long NextBet(MachineState state, long usual, Random random)
    {
        _spins++;
        var isHigh = scheme.Raise switch
        {
            Raise.Seldom => _spins % Pause == 0,
            Raise.InMoment => IsMoment(state),
            Raise.OutsideMoment => !IsMoment(state),
            _ => false,
        };
        return isHigh ? scheme.HighBet : scheme.LowBet;
    }

    public override long FeatureBet(long bet) =>
        !scheme.SwitchesForFeatures ? bet : bet == scheme.LowBet ? scheme.HighBet : scheme.LowBet;

    public override bool PutsBy(MachineState state) => scheme.PutsBy && !IsMoment(state);

    /// <summary>
    /// The gauge is read at the low bet, also while the player bets high. With no moment, spins 20,
    /// 40 and so on qualify.
    /// </summary>
    private bool IsMoment(MachineState state) => scheme.Moment?.IsNow(state, scheme.LowBet) ?? _spins % Pause == 0;
}
