using System.Collections.Concurrent;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Rovav.Server.Commands;
using Rovav.Server.Machines;
using Rovav.Server.SideGames;
using Rovav.Server.Tests.Machines;

namespace Rovav.Server.Tests;

/// <summary>
/// Every command and every machine's action, with members missing, of another type, negative, huge or out of turn.
/// Their names are read from the server's program, so that a new one is tried too.
/// </summary>
public partial class NonsenseTests
{
    private const string Machine = "VederErud";

    private static readonly string[] Values =
    [
        "0", "1", "-1", "2147483647", "-9223372036854775808", "1e40", "0.5", "true", "\"x\"", "\"-7\"", "[[]]",
        "[-1,[1e40,null],{}]", """{"coins":[],"id":-1}""", "\"\\ud800\"", """{"coins":1,"coins":2,"\ud800":[]}""",
    ];

    private static readonly string[] Parameters =
    [
        "null", "[-1,1e40]", """{"coins":9223372036854775807,"index":-1,"bet":"x"}""",
        """{"coins":"\ud800","index":{"a":1,"a":2},"index":[],"bet":"\ud800"}""",
    ];

    /// <summary>All texts in the server's code that could be a member's or an action's name.</summary>
    private static readonly string[] Words = [.. ReadTexts().Where(text => Word().IsMatch(text)).Distinct()];

    public static TheoryData<string> Machines => TestMachines.All;

    [Fact]
    public async Task No_command_gains_anything_by_nonsense()
    {
        var log = new ConcurrentQueue<string>();
        await using var server = await TestServer.StartAsync(options => options with
        {
            SideGames = SideGameSet.All,
            Clock = () => new(2026, 3, 1, 8, 0, 0, TimeSpan.Zero),
            Log = log.Enqueue,
        });
        using var client = await TestClient.SignInAsync(server);
        server.SetLevel(60);
        var coins = server.GetCoins();
        var known = new JsonObject { ["theme_name"] = Machine };

        // Whatever can be had without a bet is taken first, with all that the replies tell. What a command goes on
        // paying then, such as a video's coins, an honest player gets too.
        var honest = new Dictionary<string, long>();
        for (var round = 0; round < 15; round++)
        {
            foreach (var command in CommandTable.All.Keys)
            {
                honest[command] = await GainAsync(command, known.ToJsonString());
            }
        }

        // Of each pair, one has nonsense in all members but the machine, the other in those that no reply has told.
        string[] nonsense = ["null", .. Values.SelectMany(value =>
        {
            var all = Words.ToDictionary(word => word, _ => value);
            all["theme_name"] = $"\"{Machine}\"";
            var some = new Dictionary<string, string>(all);
            foreach (var (name, told) in known)
            {
                some[name] = told?.ToJsonString() ?? "null";
            }

            return new[] { all, some };
        }).Select(members => $"{{{string.Join(',', members.Select(member => $"\"{member.Key}\":{member.Value}"))}}}")];
        foreach (var command in CommandTable.All.Keys)
        {
            foreach (var data in nonsense)
            {
                var gain = await GainAsync(command, data);
                Assert.True(gain <= honest[command], $"{command} gains {gain} by {data}");
            }
        }

        // What fails is undone, but it should have been refused.
        var failures = log.Where(line => line.Contains(" failed: ", StringComparison.Ordinal));
        Assert.Empty(failures.DistinctBy(line => line.Split(' ')[0]));

        // The account is whole: it can be signed in to and played with.
        using var again = await TestClient.SignInAsync(server);
        var profile = (await again.GetAsync("all_config"))["get_profile"]!["personal_info"]!;
        Assert.Equal((60, coins), ((int)profile["level"]!, (long)profile["coins"]!));
        Assert.Equal(1, (int)(await again.GetAsync("rovav_spin", TestServer.Spin(again, 0)))["spintimes"]!);

        async Task<long> GainAsync(string command, string data)
        {
            var envelope = client.Envelope(command, null, $"{Guid.NewGuid()}")
                .Replace("\"data\":\"\"", $"\"data\":{data}", StringComparison.Ordinal);
            await client.Stream.WriteAsync(TestClient.Frame(envelope));
            var reply = await client.ReadAsync();
            Assert.Equal(command, (string?)reply["cmd"]);
            Learn(reply["data"], known);
            var before = coins;
            return (coins = server.GetCoins()) - before;
        }
    }

    [Theory]
    [MemberData(nameof(Machines))]
    public void No_action_pays_out_of_turn(string name)
    {
        var machine = TestMachines.Find(name);
        var level = machine.LevelFor(machine.Data.Expected.Bets[^1]);
        var entered = machine.Enter(MachineState.Empty, level).State;
        var losing = new SpinRequest(machine.BetsAt(level)[0]) { Level = level, Outcome = "none" };
        var lost = machine.Spin(entered, losing, new Random(1)).State;
        foreach (var state in (MachineState[])[MachineState.Empty, entered, lost])
        {
            foreach (var action in Words)
            {
                foreach (var value in Parameters)
                {
                    var reply = machine.Act(state, new(action, TestMachines.Claims(value)) { Level = level }, new Random(1));
                    Assert.True((reply.Credit, reply.State.Owed) == (0, state.Owed), $"{action} pays for {value}.");
                }
            }
        }
    }

    /// <summary>Keeps the last plain value of each member, but stays with one machine.</summary>
    private static void Learn(JsonNode? reply, JsonObject known)
    {
        foreach (var (name, value) in reply as JsonObject ?? [])
        {
            if (value is JsonValue)
            {
                known[name] = name == "theme_name" ? Machine : value.DeepClone();
            }

            Learn(value, known);
        }
    }

    private static IEnumerable<string> ReadTexts()
    {
        using var program = new PEReader(File.OpenRead(typeof(GameServer).Assembly.Location));
        var reader = program.GetMetadataReader();
        for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = reader.GetNextHandle(text))
        {
            yield return reader.GetUserString(text);
        }
    }

    [GeneratedRegex("^[A-Za-z][A-Za-z0-9_]{1,40}$")]
    private static partial Regex Word();
}
