using VELKFunction.FlyCoins;
using VELKNet;
using VELKRovav;

namespace VELKAdv;

/// <summary>
/// The coins for one video. Our server pays once it hears that the video was watched to its end; another may have paid
/// when it was asked for.
/// </summary>
internal sealed class VideoReward
{
    private readonly long _coins;

    /// <summary>None while the server owes the coins.</summary>
    private readonly Prize? _prize;

    /// <param name="reply">The one that let the video begin.</param>
    public VideoReward(ReceiveMessage reply, long coins) =>
        (_coins, _prize) = (coins, IsOwed(reply) ? null : Prize.Give(coins, UserCoinsLabel.Instance));

    public static bool IsOwed(ReceiveMessage reply) => JsonUtil.GetInt(reply.Data, "pays_when_watched") == 1;

    /// <summary>
    /// The reply has come when the player was elsewhere, such as in a machine, where no video may interrupt him.
    /// </summary>
    public static void Decline(ReceiveMessage reply, long coins)
    {
        if (reply.IsSucceed())
        {
            new VideoReward(reply, coins).End(isWatched: false, _ => { });
        }
    }

    /// <param name="show">Gets the prize, if there is one to show, and gives it a screen.</param>
    public void End(bool isWatched, Action<Prize?> show)
    {
        if (isWatched && _prize is null)
        {
            MessageSender.Instance.AdvertiseWatched(reply =>
                show(reply.IsSucceed() ? Prize.Give(JsonUtil.GetLong(reply.Data, "coins", _coins)) : null));
            return;
        }
        _prize?.Screen = null;
        show(isWatched ? _prize : null);
    }
}
