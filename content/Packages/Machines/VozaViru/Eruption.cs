namespace Rovav.Content.Packages.Machines.VozaViru;

/// <summary>How far the volcano has gone in one of the games.</summary>
/// <param name="Rivers">Of lava.</param>
/// <param name="Light">What falls on rock and town, as #rrggbb. The lava shines by itself.</param>
internal sealed record Eruption(int Rivers, string Light)
{
    public static readonly Eruption Slumber = new(3, "#ffffff");
    public static readonly Eruption Night = new(5, "#a87890");
    public static readonly Eruption Inferno = new(7, "#c06848");

    public void Illuminate(SKCanvas canvas, Action draw)
    {
        using var light = SKColorFilter.CreateBlendMode(SKColor.Parse(Light), SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = light };
        canvas.SaveLayer(paint);
        draw();
        canvas.Restore();
    }
}
