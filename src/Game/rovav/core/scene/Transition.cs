namespace VELKRovav;

/// <summary>Marks what a machine shows between two of its games, for as long as that object can be seen.</summary>
public sealed class Transition : Component
{
    private static readonly List<Transition> Shown = [];

    public static bool IsAnyShown => Shown.Count > 0;

    protected override void OnEnable()
    {
        Shown.Add(this);
        Renderer.HasCurtain = true;
    }

    /// <summary>Most of it still lies beside the screen, and moves in at once.</summary>
    protected override void OnStart() => PanelHost.Hurry(GameObject);

    protected override void OnDisable()
    {
        Shown.Remove(this);
        Renderer.HasCurtain = IsAnyShown;
    }

    protected override void OnDestroy() => OnDisable();
}
