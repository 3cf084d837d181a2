using System.Text.Json.Nodes;

namespace VELKPS.dailytasks;

/// <summary>Coins outgrow an integer setting, so they are stored as a text.</summary>
public abstract class CoinsTask(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    protected override long Load() => Settings.GetLong(GetSaveKey());

    protected override void Store(long progress) => Settings.SetLong(GetSaveKey(), progress);

    protected override string Format(long amount) => TaskScreens.Brief(amount);
}
