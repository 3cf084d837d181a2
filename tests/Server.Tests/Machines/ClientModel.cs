using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

/// <summary>
/// Keeps its coins as the client does, only from what replies say: another way to the same sum. The balance beside it
/// is the server's.
/// </summary>
internal sealed class ClientModel(Machine machine, long bet, Random random)
{
    private readonly List<FreeSeries> freeSeries = [];

    public long Coins { get; private set; } = 1_000_000_000_000;

    public long Balance { get; private set; } = 1_000_000_000_000;

    public MachineState State { get; private set; } = MachineState.Empty;

    private bool IsV1 => machine.Data.Framework == Framework.V1;

    private FreeSeries? Current => freeSeries.Find(series => series.Left > 0 || series.IsChoice);

    /// <summary>Plays a paid spin and all that comes of it, until the machine rests.</summary>
    public void PlayRound(string? outcome = null)
    {
        Spin(outcome);
        while (Current is { } series)
        {
            if (series.IsChoice)
            {
                var count = Ask(machine.Choose(State, series.Id, machine.Data.FreeSpinChoices[^1])).Count("free_spin_count");
                series.IsChoice = false;
                series.Left = count;
            }

            Spin(null);
        }

        freeSeries.Clear();
    }

    private void Spin(string? outcome)
    {
        // One free spin stands for a series to be started; see the machine with awards.
        var series = Current;
        var startsSeries = series?.IsSeries == true;
        var isFree = series is not null && !startsSeries;
        var request = new SpinRequest(bet) { IsFreeSpin = isFree, FreeSpinId = series?.Id ?? 0, Outcome = outcome };
        var reply = machine.Spin(State, request, random);
        var data = Ask(reply);
        if (series is null)
        {
            Coins -= bet;
        }
        else
        {
            series.Left--;
        }

        foreach (var result in reply.Results())
        {
            var winsFreeSpins = result.Count("free_spin_count") + result.Count("choose_free_spin") > 0;
            if (!isFree && !winsFreeSpins)
            {
                Coins += result.Coins();
            }

            if (IsV1)
            {
                Coins += (result["jackpot_list"] as JsonArray ?? []).Sum(win => win!.Coins("jackpot_coins"));
            }

            if (winsFreeSpins)
            {
                freeSeries.Add(new(result));
            }
        }

        // Outside free spins nothing may be waiting but a series, or the client's next check of the balance finds fault.
        Assert.Equal(Balance, Coins);

        if (data.ContainsKey("spin_list") && !IsV1 && !isFree)
        {
            Collect("respin", data.Count("respin_id"));
        }

        if (isFree && freeSeries.TrueForAll(each => each.Left == 0))
        {
            Collect("freespin", (Current ?? freeSeries[^1]).Id);
        }
    }

    private void Collect(string type, int id) => Coins += Ask(machine.Collect(State, type, id)).Coins("coins");

    private JsonObject Ask(MachineReply reply)
    {
        Assert.Equal(0, reply.Code);
        Balance += reply.Credit - reply.Charge;

        // Through the text, as the server keeps it.
        State = MachineState.Parse(reply.State.ToJson());
        return reply.Data;
    }

    private sealed class FreeSeries(JsonNode result)
    {
        public int Id { get; } = result.Count("free_spin_id");

        public bool IsSeries { get; } = result.Count("free_spin_count") == 1;

        public int Left { get; set; } = result.Count("free_spin_count");

        public bool IsChoice { get; set; } = result.Count("choose_free_spin") > 0;
    }
}
