using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;
using VELKCollection;
using VELKCom;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKNet;

/// <summary>
/// A phase's box on the map. It claims its coins, which are credited even when the map has gone by the reply.
/// </summary>
public sealed class ZevurQuesBoxButton : Component
{
    private const string ClaimAction = "COLLECT_QUEST_BONUS";

    /// <summary>The server wants a new timestamp and signature.</summary>
    private const int SignAgain = 100020;

    private const int FlyingCoins = 20;
    private const float FlightSeconds = 3;

    private long reward_coins;
    private Vector2 _start;

    /// <summary>
    /// The sixteen characters that a signed text begins with. A server that checks signatures has its own.
    /// </summary>
    public static string SignaturePrefix { get; set; } = "FogbankIslesBox1";

    /// <param name="start">The place in the world from which the coins fly.</param>
    public void InitBox(long coins, Vector2 start)
    {
        (reward_coins, _start) = (coins, start);
        SendCollectMsg();
    }

    private void SendCollectMsg()
    {
        long now = TimeUtils.GetCurrentTimeUnix();
        var data = new JsonObject
        {
            ["coins"] = reward_coins,
            ["timestamp"] = now,
            ["action"] = ClaimAction,
            ["md5"] = GetAdMD5(now),
        };
        MessageSender.Instance.FrontCoinCollect(data, OnCollectResponse);
    }

    private string GetAdMD5(long now) => Constants.GetMD5(
        string.Create(CultureInfo.InvariantCulture,
            $"{SignaturePrefix}{UserData.user.GetUserID()}{now}{reward_coins}{ClaimAction}"));

    private void OnCollectResponse(ReceiveMessage msg)
    {
        if (msg.Code == SignAgain)
        {
            SendCollectMsg();
        }
        else if (!msg.IsSucceed())
        {
            LumexDebug.LogError("Collect Quest Box Reward Msg Error !");
        }
        else
        {
            reward_coins = JsonUtil.GetLong(msg.Data, "coins");
            UserData.user.AddCoins(reward_coins);
            ProductCoins.FlyCoins(_start, FlyingCoins, FlightSeconds, reward_coins, true);
            CollectionManager.CollectCard(JsonUtil.GetJsonData(msg.Data, "cards"));
        }
    }
}
