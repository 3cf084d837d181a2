namespace VELKRovav.zarudarevov2;

/// <summary>Lets a template of particles remove itself.</summary>
public sealed class ZarudArevov2DestroyParticalSystem : Component
{
    protected override void OnStart() => GameObject.Destroy(2);
}
