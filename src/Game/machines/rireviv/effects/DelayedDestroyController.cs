namespace VELKRovav.rireviv;

/// <summary>Removes an effect some seconds after it has appeared.</summary>
public class DelayedDestroyController : Component
{
    public float destroyDelay { get; set; } = 2.5f;

    protected override void OnEnable() => GameObject.Destroy(destroyDelay);
}
