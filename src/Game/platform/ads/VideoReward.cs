using VELKNet;
using VELKPS;

namespace VELKAdv;

/// <summary>
/// The coins for one video. Our server pays once it hears that the video was watched to its end; another may have paid
/// when it was asked for.
/// </summary>
internal sealed class VideoReward
{
    private readonly long _coins;
    private readonly bool _isPaid;

    /// <param name="reply">The one that let the video begin.</param>
    public VideoReward(ReceiveMessage reply, long coins)
    {
        (_coins, _isPaid) = (coins, !IsOwed(reply));
        if (_isPaid)
        {
            HeldCoins.Credit(coins);
        }
    }

    public static bool IsOwed(ReceiveMessage reply) => JsonUtil.GetInt(reply.Data, "pays_when_watched") == 1;

    /// <param name="show">
    /// Is told the coins that there are to show, or 0. They are the player's then, and held back from the top bar.
    /// </param>
    public void End(bool isWatched, Action<long> show)
    {
        if (isWatched && !_isPaid)
        {
            MessageSender.Instance.AdvertiseWatched(reply =>
            {
                long paid = reply.IsSucceed() ? JsonUtil.GetLong(reply.Data, "coins", _coins) : 0;
                HeldCoins.Credit(paid);
                show(paid);
            });
            return;
        }
        if (!isWatched && _isPaid)
        {
            HeldCoins.Land(_coins);
        }
        show(isWatched ? _coins : 0);
    }
}
