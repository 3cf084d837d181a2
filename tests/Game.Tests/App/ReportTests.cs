/*
 * Checks, by counting log lines, that purchases and milestones are told once and that repeated
 * errors are held back.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;

namespace Rovav.Game.Tests.App;

/// <summary>What others are told about the player's milestones and the game's errors.</summary>
public class ReportTests : GameTest
{
    /// <summary>
    /// The counts rely on logged lines, so logging must be on. Forget clears what earlier tests
    /// have told, which would otherwise not be told again.
    /// </summary>
    public ReportTests()
    {
        LumexDebug.SetLogEnable(true);
        LumexDebug.SetLogWarningEnable(true);
        EventLogger.Forget();
    }

    /// <summary>
    /// A bound belongs to the larger size: 5 is already middle and 20 big.
    /// </summary>
    [Theory]
    [InlineData(4.99, "purchase_small")]
    [InlineData(5, "purchase_middle")]
    [InlineData(20, "purchase_big")]
    public void A_purchase_is_told_once_with_its_size(double price, string size)
    {
        EventLogger.LogPurchaseEvent("A1", price);
        EventLogger.LogPurchaseEvent("A1", price);
        Assert.Equal(1, Count(size));
        Assert.Equal(1, Count("attribution: purchase A1"));
    }

    [Fact]
    public void Milestones_are_told_once()
    {
        // Only reaching 1500 counts, not 1499 or 1501, and the repeated 1500 adds nothing.
        foreach (int spins in (int[])[1499, 1500, 1500, 1501])
        {
            EventLogger.LogSpinEvent(spins);
        }
        foreach (int level in (int[])[6, 10, 10])
        {
            EventLogger.LogLevelupEvent(level);
        }
        Assert.Equal((1, 1, 2), (Count("analytics spin_"), Count("analytics user_lev_"), Count("attribution: level")));
    }

    [Fact]
    public void An_error_of_every_frame_is_told_as_often_as_the_server_allows()
    {
        GameConfig.Init(JsonNode.Parse(
            """{"remote_host":"a","remote_port":1,"resource_path":"r/","log_server":"http://127.0.0.1:1"}""")!);
        StackTraceConfine.BuildStackTraceConfine(JsonNode.Parse("""{"max_request_count":2,"min_time":60}"""));
        new GameObject().Add<ExceptionHandler>();
        int[] sent = new int[200];
        for (int second = 0; second < sent.Length; second++)
        {
            LumexDebug.LogError("broken");
            LumexDebug.LogError("broken");
            Loop.Frame(1);
            sent[second] = Count("OpenSend------");
        }
        // Two reports are allowed, more than 60 seconds apart: the second goes out at 61, and none
        // follows up to 199.
        Assert.Equal((1, 1, 2, 2), (sent[0], sent[60], sent[61], sent[^1]));
        // The same error twice within a frame counts once, hence 200 rather than 400.
        Assert.Equal(sent.Length, Count("OpenSend++++"));
        // The limits are static and would also hold for later tests.
        StackTraceConfine.BuildStackTraceConfine(new JsonObject());
        ForgetLines();
    }

    private int Count(string text) => Lines.Count(line => line.Contains(text, StringComparison.Ordinal));
}
