namespace VELKRovav.vazevurezoviri;

/// <summary>Where the parts of the screen stand. On a long screen they move apart.</summary>
internal sealed record ScreenBand(float ReelsY, float StacksY, float JackpotsY, float GateY)
{
    public static ScreenBand Current => (Screen.CanvasSize.Y / (double)Screen.CanvasSize.X) switch
    {
        < 1.95 => new(-274, -62, 394, 0),
        < 2 => new(-310, -62, 430, 80),
        < 2.03 => new(-310, -60, 430, 80),
        _ => new(-360, -60, 470, 80),
    };
}
