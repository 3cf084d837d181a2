using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>A tag that slides in with the look of the old bet, and leaves with that of the new one.</summary>
public class MultiTypeImage : Component
{
    private static readonly Vector2 Outside = new(2000, 0);
    private static readonly Vector2 Inside = new(500, 0);

    /// <summary>One child for each look, named by its colour word.</summary>
    public List<GameObject> list_type => [.. GameObject.Children];

    public void Init(string color, string targetColor) => StartRoutine(Slide(color, targetColor));

    private IEnumerator Slide(string color, string targetColor)
    {
        GameObject.Position = Outside;
        Show(color);
        GameObject.MoveWorldTo(Inside, 1, Ease.OutExpo);
        yield return Wait.Seconds(1.5f);
        Show(targetColor);
        yield return Wait.Seconds(1.5f);
        GameObject.MoveWorldTo(Outside, .5f, Ease.OutExpo);
    }

    private void Show(string color) => list_type.ForEach(look => look.Active = look.Name == color);
}
