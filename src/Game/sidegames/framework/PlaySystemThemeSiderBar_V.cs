using Rovav.Engine;

/// <summary>The side games' bar in a portrait machine.</summary>
public class PlaySystemThemeSiderBar_V : Component
{
    private static PlaySystemThemeSiderBar_V? _instance;

    public static PlaySystemThemeSiderBar_V? Instance => _instance.OrNull();

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;

    public virtual void Show(float time)
    {
    }

    public virtual void Hide()
    {
    }

    /// <summary>Shows the entries of the side games that are open to the player.</summary>
    /// <param name="IsLevelUp">A new level has just opened one.</param>
    public virtual void InitEntrance(bool IsLevelUp)
    {
    }
}
