using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>Counts the free games that lead up to the super game, and keeps the bubbles of each game.</summary>
public sealed class RedevidUrozudSpinRecord(string playingName, long leastBet) : SuperSpinRecord(playingName, leastBet)
{
    /// <summary>In the order of <see cref="BubbleGame"/>, as the server names its boards.</summary>
    private static readonly string[] Boards = ["base", "free", "super"];

    private readonly string[] _keys = ["Normal_Bubble_Key", "Free_Bubble_Key", "Super_Free_bubble_Key"];
    private readonly JsonArray[] _bubbles = [[], [], []];

    public JsonArray normal_bubble_data => _bubbles[(int)BubbleGame.Normal];

    public JsonArray free_bubble_data => _bubbles[(int)BubbleGame.Free];

    public JsonArray super_free_bubble_data => _bubbles[(int)BubbleGame.Super];

    public BubbleGame CurrentGame =>
        !ThemeSession.Instance.IsFreeSpin() ? BubbleGame.Normal : IsSuperFree() ? BubbleGame.Super : BubbleGame.Free;

    public override void InitKeyInfo(string playingName)
    {
        base.InitKeyInfo(playingName);
        for (int game = 0; game < _keys.Length; game++)
        {
            _keys[game] = $"{playingName}_{_keys[game]}";
        }
    }

    public override void ReadRecord()
    {
        base.ReadRecord();
        for (int game = 0; game < _keys.Length; game++)
        {
            _bubbles[game] = JsonUtil.ReadStored(_keys[game]) as JsonArray ?? [];
        }
    }

    /// <summary>Takes the bubbles of the present game from the screen.</summary>
    public void UpdataBubbleData(BubbleGame game) =>
        _bubbles[(int)game] = RedevidUrozudBubbleDataManager.Instance.ToJson(0);

    /// <summary>Free spins are passed over.</summary>
    public void Count(SpinResult result, JsonNode reply)
    {
        if (!ThemeSession.Instance.IsFreeSpin())
        {
            Count(result);
            TakeOver(reply);
        }
    }

    /// <summary>
    /// Follows the server, if its reply tells the count or the bubbles. Only the average bet says that the free game is
    /// super, since free games at lower bets don't count.
    /// </summary>
    public void TakeOver(JsonNode? reply)
    {
        TakeOverCount(reply, isInFreeGame: JsonUtil.Contains(reply, "avg_bet"));
        last_avg_bet = JsonUtil.GetLong(reply, "avg_bet", last_avg_bet);
        if (JsonUtil.GetJsonData(reply, "bubbles") is JsonObject told)
        {
            for (int game = 0; game < Boards.Length; game++)
            {
                _bubbles[game] = told[Boards[game]]?.DeepClone() as JsonArray ?? _bubbles[game];
            }
        }
    }

    public override void SaveDataOnExit()
    {
        base.SaveDataOnExit();
        for (int game = 0; game < _keys.Length; game++)
        {
            Settings.SetString(_keys[game], _bubbles[game].ToJsonString());
        }
    }
}
