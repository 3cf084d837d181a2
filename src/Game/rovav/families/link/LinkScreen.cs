namespace VELKRovav;

/// <summary>What the screens of a machine's three games have in common: effects that move in the background.</summary>
internal sealed class LinkScreen(GameObject screen)
{
    private readonly List<GameObject> _effects = [];

    /// <summary>The counter takes the place of the side games.</summary>
    public static void HideSideGames() => PlaySystemThemeSiderBar.Current?.Hide();

    public void ShowEffects(IEnumerable<LinkEffect> effects)
    {
        if (screen.Find("background") is not { } background)
        {
            return;
        }
        foreach (var effect in effects)
        {
            if (LinkHelper.Instance?.ShowEffect(effect.Name, background) is { } created)
            {
                created.Position = effect.Place;
                created.SetAsFirstSibling();
                _effects.Add(created);
            }
        }
    }

    public void Clear()
    {
        foreach (var effect in _effects)
        {
            effect.OrNull()?.Destroy();
        }
        _effects.Clear();
    }
}
