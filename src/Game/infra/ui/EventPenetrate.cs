using System.Numerics;

/// <summary>Lets an overlay catch all touches but those on one object.</summary>
public sealed class EventPenetrate : Component, ITouchFilter
{
    private GameObject? target;

    public void SetTargetImage(GameObject? tg) => target = tg;

    public bool CatchesTouch(Vector2 position) => target == null || !target!.Contains(position);
}
