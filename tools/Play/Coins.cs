using System.Globalization;
using System.Text.RegularExpressions;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// The player's coins on the screen, in the client's model and on the server. The screen may leave out those that an open
/// popup has still to show.
/// </summary>
internal static partial class Coins
{
    private const double LongestCounting = 15;

    /// <summary>What the top bar shows.</summary>
    public static string? Shown => UserCoinsLabel.Instance is { } label ? ObjectTree.TextOf(label.GameObject) : null;

    /// <summary>Reads an amount such as "$9,000,000" or "22.5M"; null when a text is none.</summary>
    public static long? Read(string text) => Amount().Match(text) is { Success: true } amount
        ? (long)(decimal.Parse(amount.Groups[1].Value, CultureInfo.InvariantCulture) * amount.Groups[2].Value switch
        {
            "K" => 1_000,
            "M" => 1_000_000,
            "B" => 1_000_000_000,
            _ => 1,
        })
        : null;

    /// <summary>Waits while coins fly and count, and fails unless all three agree then.</summary>
    public static long Check(Session session)
    {
        for (double waited = 0; ; waited += .25)
        {
            session.WaitForAnswers();
            long server = session.LocalServer.GetCoins();
            long model = UserData.user.Coins;
            long visible = server - Prize.Waiting;
            if (model == server && Shown == visible.ToString("N0", CultureInfo.InvariantCulture))
            {
                return server;
            }
            if (waited >= LongestCounting)
            {
                throw new StepFailed(
                    $"the coins differ: {Shown ?? "none"} on the screen, {model:N0} in the model, "
                        + $"{server:N0} on the server");
            }
            session.Run(.25);
        }
    }

    [GeneratedRegex(@"^\+?\$?([\d,]+(?:\.\d+)?)([KMB]?)$")]
    private static partial Regex Amount();
}
