namespace VELKRovav;

/// <summary>The weather of a series: a dark ground under the cells, and a stormy sky behind the cabinet.</summary>
public static class StormScenery
{
    private static readonly Color Violet = new(.17f, .13f, .235f);

    public static void Darken() => Show(Violet, ThunderStorm.Path_respin_bg, isStorm: true);

    public static void Clear() => Show(Color.White, ThemeConfigPool.GetCurrentConfig()!.UI.Background, isStorm: false);

    private static void Show(Color ground, string sky, bool isStorm)
    {
        PlayBarUIController.Instance?.basePanel?.Find("item_bg")?.Get<Image>()?.Color = ground;

        // A background that isn't stretched over the window has an image of its own.
        var background = Scenes.Find("BackGround");
        var picture = background?.Find("theme_bg") is { Active: true } inner ? inner : background;
        picture?.Get<Image>()?.OverrideSprite = RovavResourcesLoader.GetSprite(sky);

        // The tomb's torch hangs on a wall that the storm's picture doesn't have.
        picture?.Find("torch")?.Active = !isStorm;
    }
}
