/*
 * Makes the most recently created component reachable through a static property until one is
 * destroyed.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>The player's level and its progress.</summary>
public class UserLevChange : Component
{
    private static UserLevChange? _instance;

    /// <summary>
    /// Null before OnCreate and after OnDestroy, so callers must check.
    /// </summary>
    public static UserLevChange? Instance => _instance.OrNull();

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;

    public void OnUserLevelUp(JsonNode? jsonData)
    {
    }
}
