namespace Rovav.Content.Art;

/// <summary>
/// The typefaces of the game, loaded once and kept. SkiaSharp reads .ttf and .woff files here, but no .woff2:
/// it returns no typeface for those instead of an error.
/// </summary>
public static class Fonts
{
    /// <summary>Round and heavy, the most legible one: numbers, buttons and card ranks.</summary>
    public static readonly SKTypeface Lilita = Load("lilita-one", "LilitaOne");

    /// <summary>Capitals only, uneven and loud: titles and words on symbols.</summary>
    public static readonly SKTypeface LuckiestGuy = Load("luckiest-guy", "LuckiestGuy");

    /// <summary>A fat brush script.</summary>
    public static readonly SKTypeface CarterOne = Load("carter-one", "CarterOne");

    /// <param name="package">Such as lilita-one.</param>
    /// <param name="name">Such as LilitaOne.</param>
    public static string FileOf(string package, string name) =>
        ProjectFolder.Package($"@expo-google-fonts/{package}", "400Regular", $"{name}_400Regular.ttf");

    private static SKTypeface Load(string package, string name) =>
        SKTypeface.FromFile(FileOf(package, name))
            ?? throw new InvalidDataException($"{name} is not in a font format that can be read.");
}
