using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// What a machine brings in its code for the case that its package lacks it: its configurations and tables, as JSON.
/// </summary>
public class ThemeConfigData
{
    /// <summary>The data of the open machine.</summary>
    public static ThemeConfigData? Instance
    {
        get => MachineVisit.Current.BuiltInData;
        set => MachineVisit.Current.BuiltInData = value;
    }

    public virtual string GetNormalConfig() => "";

    public virtual string GetFreeConfig() => "";

    public virtual string GetRespinConfig() => "";

    public virtual string GetSoundsConfig() => "";

    public virtual string GetAnimationConfig() => "";

    public virtual string GetSymbolConfig() => "";

    public virtual JsonNode? GetJsonData(string text) => JsonNode.Parse(text);

    // The game doesn't use what follows; the names are given.

    /// <summary>Takes every space out, those inside values too.</summary>
    public virtual string GetClearString(string text) => text.Replace("\r\n", "").Replace(" ", "");

    public virtual void ClearData() => Instance = null;
}
