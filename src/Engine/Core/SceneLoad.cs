namespace Rovav.Engine;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad(string name)
{
    public string Name { get; } = name;

    /// <summary>Ready to be shown; true before its activation.</summary>
    public bool IsPrepared => true;

    public bool IsDone { get; internal set; }

    internal bool IsActivated { get; set; }

    /// <summary>Shows the scene in the next frame.</summary>
    public void Activate() => IsActivated = true;
}
