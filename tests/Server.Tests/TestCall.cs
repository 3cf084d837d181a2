/*
 * Builds a Call for a player and hands it to the command's entry in CommandTable, so that a test
 * needs no server or socket.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Net;

namespace Rovav.Server.Tests;

/// <summary>Puts commands to the server's code without a connection, on a day that doesn't end.</summary>
internal sealed record TestCall(Player Player, ServerOptions Options, Random Random, AccountStore Accounts)
{
    public Call Of(string command, JsonObject data)
    {
        var request = new Request(command, JsonSerializer.SerializeToElement(data), null, "", "");
        // Set anew for each call, so every command starts at the same moment, one day after the
        // Unix epoch.
        Player.Time = new() { Now = DateTimeOffset.UnixEpoch.AddDays(1) };
        return new(request, Player, Accounts)
        {
            Options = Options,
            Random = Random,
            Log = _ => { },
            LogFault = _ => { },
        };
    }

    public JsonObject Ask(string command, JsonObject data)
    {
        var reply = CommandTable.All[command].Answer(Of(command, data));
        Assert.True(reply.Code == ReplyCode.Success, $"{command}: {reply.Message}");
        // Data that isn't an object becomes an empty one.
        return reply.Data as JsonObject ?? [];
    }
}
