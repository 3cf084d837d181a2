using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKPS.dailytasks;

/// <summary>Coins outgrow an integer setting, so they are stored as a text.</summary>
public abstract class CoinsTask(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    protected override long Load() =>
        long.TryParse(Settings.GetString(GetSaveKey()), CultureInfo.InvariantCulture, out long stored) ? stored : 0;

    protected override void Store(long progress) =>
        Settings.SetString(GetSaveKey(), progress.ToString(CultureInfo.InvariantCulture));

    protected override string Format(long amount) => TaskScreens.Brief(amount);
}
