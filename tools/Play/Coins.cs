using System.Globalization;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// The player's coins on the screen, in the client's model and on the server. The screen may leave out those that an open
/// popup has still to show.
/// </summary>
internal static class Coins
{
    private const double LongestCounting = 15;

    /// <summary>Waits while coins fly and count, and fails unless all three agree then.</summary>
    public static long Check(Session session)
    {
        for (double waited = 0; ; waited += .25)
        {
            session.WaitForAnswers();
            long server = session.LocalServer.GetCoins();
            long model = UserData.user.Coins;
            string? shown = UserCoinsLabel.Instance is { } label ? ObjectTree.TextOf(label.GameObject) : null;
            long visible = server - Prize.Waiting;
            if (model == server && shown == visible.ToString("N0", CultureInfo.InvariantCulture))
            {
                return server;
            }
            if (waited >= LongestCounting)
            {
                throw new StepFailed(
                    $"the coins differ: {shown ?? "none"} on the screen, {model:N0} in the model, "
                        + $"{server:N0} on the server");
            }
            session.Run(.25);
        }
    }
}
