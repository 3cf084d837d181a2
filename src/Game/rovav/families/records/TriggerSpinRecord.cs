using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>Also counts every free game that was ever won. A super game doesn't clear this count.</summary>
/// <param name="keyWord">Ends the count's stored key.</param>
public class TriggerSpinRecord(string playingName, long leastBet, string keyWord, int cycle = 10)
    : SuperSpinRecord(playingName, leastBet, cycle)
{
    protected int free_triggers { get; set; }

    protected string Free_Triggers_Key { get; private set; } = keyWord;

    public int GetFreeTriggersCount() => free_triggers;

    /// <summary>This holds for a new player too, and after a super game until the next free game is won.</summary>
    public bool IsSuperFreeSpin() => free_triggers % Cycle == 0;

    public override void InitKeyInfo(string playingName)
    {
        base.InitKeyInfo(playingName);
        Free_Triggers_Key = $"{playingName}_{Free_Triggers_Key}";
    }

    public override void ReadRecord()
    {
        base.ReadRecord();
        free_triggers = Settings.GetInt(Free_Triggers_Key);
    }

    public override void FeatureHit()
    {
        base.FeatureHit();
        Settings.SetInt(Free_Triggers_Key, ++free_triggers);
    }

    public override void TakeOverCount(JsonNode? reply, bool isInFreeGame)
    {
        free_triggers = JsonUtil.GetInt(reply, "free_triggers", free_triggers);
        base.TakeOverCount(reply, isInFreeGame);
    }

    public override void SaveDataOnExit()
    {
        base.SaveDataOnExit();
        Settings.SetInt(Free_Triggers_Key, free_triggers);
    }
}
