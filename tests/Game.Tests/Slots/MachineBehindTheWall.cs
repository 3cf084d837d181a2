/*
 * Answers spins and collects from a real machine definition, in process. Spin builds its request
 * from the client's ThemeSession, and both Spin and Collect pass the reply through Play, which
 * moves the state and the balance on. Each call therefore builds on the ones before it.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using VELKNet;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>
/// One of the server's machines, asked without a network. It keeps the balance that the client must agree with.
/// </summary>
internal sealed class MachineBehindTheWall(string name, long coins)
{
    private readonly Machine _machine = new MachineCatalogue().Add(
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Machines", name + ".json")));

    /// <summary>
    /// The fixed seed makes the same order of calls draw the same results.
    /// </summary>
    private readonly Random _random = new(5);
    private MachineState _state = MachineState.Empty;
    private int _spins;

    public long Balance { get; private set; } = coins;

    public ReceiveMessage Spin(string? outcome = null)
    {
        var session = ThemeSession.Instance;
        var reply = Play(_machine.Spin(
            _state,
            new SpinRequest(session.TotalBets)
            {
                IsFreeSpin = session.IsFreeSpin(),
                FreeSpinId = session._FreeSpinInfo.GetCurFreeSpinId(),
                Outcome = outcome,
            },
            _random));
        if (reply.Data is JsonObject data)
        {
            // Play has already booked the spin, so this is the balance after it.
            data["backend_coins"] = Balance;
            data["spintimes"] = ++_spins;
        }
        return reply;
    }

    public ReceiveMessage Collect(int id, string spinType) => Play(_machine.Collect(_state, spinType, id));

    private ReceiveMessage Play(MachineReply reply)
    {
        // A refused request leaves state and balance untouched.
        if (reply.Code == 0)
        {
            _state = reply.State;
            Balance += reply.Credit - reply.Charge;
        }
        // Parsing the text again gives a separate tree, so Spin can add fields without changing
        // the reply's own data.
        return new ReceiveMessage(reply.Code, reply.Message, "rovav_spin", JsonNode.Parse(reply.Data.ToJsonString()));
    }
}
