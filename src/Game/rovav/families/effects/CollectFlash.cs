namespace VELKRovav;

/// <summary>The light around the total win when a feature's coins arrive there.</summary>
public static class CollectFlash
{
    private const string Template = "rovav__themebase__prefabs__respin_collect_feedback_";
    private const float Seconds = .167f;

    /// <param name="label">Of the total win. The light lies beside it.</param>
    public static void Play(GameObject label)
    {
        if (Create(label) is not { } flash)
        {
            return;
        }
        var group = flash.GetOrAdd<CanvasGroup>();
        group.Alpha = 0;
        group.FadeTo(1, Seconds).OnDone(() => group.FadeTo(0, 2 * Seconds).OnDone(flash.Destroy));
    }

    /// <summary>The light alone, for those that let it flash again and again.</summary>
    internal static GameObject? Create(GameObject label)
    {
        var flash = RovavResourcesLoader.GetGameObject(Template
            + (DynamicAdaptation.IsVertical() ? "v" : "h"))?.Instantiate(label);
        LayBehind(label, flash);
        return flash;
    }

    /// <summary>Takes a light from over an amount to behind its digits, which can be read on while it shines.</summary>
    public static void LayBehind(GameObject label, GameObject? light)
    {
        light?.SetParent(label.Parent, keepWorldPlace: true);
        light?.SetAsFirstSibling();
    }

    /// <summary>The same for an amount beside whose plate the light would be hidden: it lies between the two.</summary>
    public static void LayOnPlate(GameObject label, GameObject? light)
    {
        light?.SetParent(label.Parent, keepWorldPlace: true);
        light?.SiblingIndex = label.SiblingIndex;
    }
}
