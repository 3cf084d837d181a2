/*
 * Fades a panel in while its children start invisible and then grow to their own size in turn. Pop
 * hides them and Reveal brings them back.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zarudarevov2;

/// <summary>Lets the children of a panel pop up one after another.</summary>
public sealed class ZarudArevov2Pop : Component
{
    private const float FadeSeconds = .08f;
    private const float RevealSeconds = .62f;
    private const float PartSeconds = .08f;

    private readonly List<GameObject> objs = [];

    public void Pop()
    {
        Painter.FadeFrom(GameObject, 0, FadeSeconds, true);
        foreach (var child in GameObject.Children)
        {
            objs.Add(child);
            Painter.FadeOut(child, 0, true);
        }
        StartRoutine(Reveal());
    }

    private IEnumerator Reveal()
    {
        // Walks the stored list, not the panel's children, because SetAsLastSibling changes their
        // order during the loop.
        foreach (var part in objs)
        {
            var scale = part.Scale;
            part.Scale = Vector2.Zero;
            Painter.FadeIn(part, 1, RevealSeconds, true);
            part.ScaleTo(scale, RevealSeconds, Ease.OutBack);
            part.SetAsLastSibling();
            // Shorter than one part's growth, so neighbours overlap.
            yield return Wait.RealSeconds(PartSeconds);
        }
    }
}
