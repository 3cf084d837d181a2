/*
 * Turns object trees into text for reading, one line per object and two spaces of indent per
 * level. Describe starts Write at each root, and Write calls itself for the children, all adding
 * to one StringBuilder. The numbers are formatted in the invariant culture, so the text doesn't
 * change with the computer's language.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using Rovav.Engine;

namespace Rovav.Play;

/// <summary>Objects as indented lines: name, place on the screen, size, what they show.</summary>
public static class ObjectTree
{
    /// <param name="includeHidden">Else a hidden object is one line, without what lies below it.</param>
    public static string Describe(IEnumerable<GameObject> roots, bool includeHidden)
    {
        var text = new StringBuilder();
        foreach (var root in roots)
        {
            Write(text, root, 0, includeHidden);
        }
        return text.ToString().TrimEnd();
    }

    /// <summary>What a text or a field shows; null for other objects.</summary>
    public static string? TextOf(GameObject target) => target.Get<Text>()?.Value ?? target.Get<InputField>()?.Value;

    private static void Write(StringBuilder text, GameObject target, int depth, bool includeHidden)
    {
        // The pivot is a share of the size and marks the local origin: at size 100x40 and pivot
        // (0, 0) the middle is (50, 20) from it, at pivot (.5, .5) it is (0, 0).
        var middle = target.ToWorld(target.Size * (new Vector2(.5f, .5f) - target.Pivot));
        text.Append(' ', depth * 2).Append(target.Name).Append("  ")
            .Append(Format(middle, ", ")).Append("  ").Append(Format(target.Size, "x"));
        // Only the object's own flag counts, so a child below a hidden parent isn't marked unless
        // it is switched off itself.
        if (!target.Active)
        {
            text.Append("  hidden");
        }
        foreach (var component in target.Components)
        {
            text.Append("  ").Append(Describe(component));
        }
        if (!target.Active && !includeHidden)
        {
            int below = target.Descendants().Count();
            text.AppendLine(below > 0 ? $"  ({below} below)" : "");
            return;
        }
        text.AppendLine();
        foreach (var child in target.Children)
        {
            Write(text, child, depth + 1, includeHidden);
        }
    }

    private static string Describe(Component component)
    {
        // An image without a sprite, a control that can be used and a group at full alpha fail
        // their patterns and fall through to the bare type name.
        string state = component switch
        {
            Text { Value: var value } => $"\"{value.ReplaceLineEndings("\\n")}\"",
            Image { ShownSprite.Name: var sprite } => $"Image({sprite})",
            Figure { Data.Name: var data } => $"Figure({data})",
            Control { IsInteractable: false } => $"{component.GetType().Name}(off)",
            CanvasGroup { Alpha: < 1 and var alpha } =>
                string.Create(CultureInfo.InvariantCulture, $"CanvasGroup({alpha:0.##})"),
            _ => component.GetType().Name,
        };
        // Brackets mark a component that is switched off, whereas "(off)" marks a control that
        // takes no input.
        return component.Enabled ? state : $"[{state}]";
    }

    private static string Format(Vector2 vector, string separator) =>
        string.Create(CultureInfo.InvariantCulture, $"{vector.X:0}{separator}{vector.Y:0}");
}
