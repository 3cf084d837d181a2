using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>Shows copies of the labels, effects and popups that a machine's scene keeps hidden.</summary>
public class CopyingThemeHelper : ThemeHelper
{
    private readonly Dictionary<string, (Template Template, GameObject? Parent)> _originals = [];

    /// <summary>A hidden popup or effect of the top view.</summary>
    public GameObject? GetPopupPrefab(string name) => GetTopViewPrefab(name);

    /// <summary>An object to be copied, wherever the machine keeps it.</summary>
    public GameObject? GetTargetObject(string name) => GetPoolObject(name) ?? GetPopupPrefab(name);

    /// <summary>A shown copy of such an object. Passing symbols need many, so the original is read only once.</summary>
    /// <param name="parent">Null puts it beside the original.</param>
    public GameObject Copy(string name, GameObject? parent)
    {
        if (!_originals.TryGetValue(name, out var original))
        {
            var found = GetTargetObject(name) ?? throw new InvalidOperationException($"The machine has no {name}.");
            _originals[name] = original = (Template.Capture(found), found.Parent);
        }
        var copy = original.Template.Instantiate(parent ?? original.Parent);
        (copy.Active, copy.Position) = (true, Vector2.Zero);
        return copy;
    }

    /// <summary>
    /// Shows a copy of one of the popups that wait, hidden, in the top view, and ends when it has gone.
    /// </summary>
    /// <param name="type">The component that runs it.</param>
    /// <param name="begin">Gets that component.</param>
    public IEnumerator ShowPopup(string name, Type type, Action<Component>? begin = null)
    {
        if (GetPopupPrefab(name) is not { } prefab)
        {
            LumexDebug.LogError("The machine has no popup " + name);
            yield break;
        }
        var popup = prefab.Clone(TopView);
        (popup.Name, popup.Active) = (name + "_shown", true);
        // The transition may still be going on.
        popup.SetAsFirstSibling();
        var component = popup.Add(type);
        begin?.Invoke(component);
        yield return Wait.While(() => popup != null);
    }

    /// <summary>A copy of a hidden object with an effect; none if the machine hasn't got it.</summary>
    /// <param name="seconds">After which it is taken away.</param>
    public GameObject? ShowEffect(string name, GameObject? parent, float seconds = float.PositiveInfinity)
    {
        if (GetTargetObject(name) is not { } prefab)
        {
            return null;
        }
        var effect = prefab.Clone(parent);
        (effect.Active, effect.Position) = (true, Vector2.Zero);
        if (float.IsFinite(seconds))
        {
            effect.Destroy(seconds);
        }
        return effect;
    }
}
