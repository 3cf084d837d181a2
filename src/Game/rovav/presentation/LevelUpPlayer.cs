using System.Collections;
using System.Text.Json.Nodes;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>Shows a new level and its reward.</summary>
public class LevelUpPlayer : Component
{
    public void SetLevelupRsult(JsonNode jsonData)
    {
    }

    public IEnumerator Play()
    {
        yield break;
    }
}
