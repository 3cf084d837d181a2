using VELKModel;
using VELKNet;

namespace VELKRovav;

/// <summary>
/// Coins that have moved while nobody was there to show it, such as the win of a spin whose player has left the machine.
/// </summary>
internal static class UnseenCoins
{
    private const float PauseSeconds = 5;

    /// <summary>Brings the top bar up to the server's balance.</summary>
    public static void Fetch()
    {
        UserData.user.HasUnseenSpin = true;
        Ask();
    }

    private static void Ask() => MessageSender.Instance.Profile(reply =>
    {
        UserData.UpdateData(reply.Data);
        if (UserData.user.HasUnseenSpin)
        {
            // Another reply is still missing, which would count twice.
            NetworkingManager.Instance?.CallLater(Ask, PauseSeconds);
        }
    });
}
