using System.Numerics;

namespace VELKRovav.vuvadidorud;

/// <summary>What the first and the last panel of the free game have in common.</summary>
internal static class VuvadidOrudPanel
{
    private const float Height = 34;
    private const float Seconds = 1;

    /// <summary>The panel stands above the middle of the screen.</summary>
    public static void Raise(PopupBody panel) => panel.Root.Position = new Vector2(0, Height);

    public static void Grow(PopupBody panel, string number)
    {
        if (panel.Root.Find(number) is { } label)
        {
            label.Scale = Vector2.Zero;
            label.ScaleTo(1, Seconds, Ease.OutBack);
        }
    }

    public static void FadeIn(PopupBody panel, string number)
    {
        if (panel.Root.Find(number) is { } label)
        {
            Painter.FadeInSelf(label, 1, Seconds);
        }
    }
}
