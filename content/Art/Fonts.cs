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

    /// <summary>Wide and technical.</summary>
    public static readonly SKTypeface Audiowide = Load("audiowide", "Audiowide");

    /// <summary>Narrow, slanted capitals as in comics.</summary>
    public static readonly SKTypeface Bangers = Load("bangers", "Bangers");

    /// <summary>Calligraphy with swashes; words read best in mixed case.</summary>
    public static readonly SKTypeface BerkshireSwash = Load("berkshire-swash", "BerkshireSwash");

    /// <summary>Soft and playful.</summary>
    public static readonly SKTypeface BubblegumSans = Load("bubblegum-sans", "BubblegumSans");

    /// <summary>Square capitals as on shop signs.</summary>
    public static readonly SKTypeface Bungee = Load("bungee", "Bungee");

    /// <summary>Angular capitals, as if cut into stone.</summary>
    public static readonly SKTypeface CaesarDressing = Load("caesar-dressing", "CaesarDressing");

    /// <summary>Plump and hand-drawn.</summary>
    public static readonly SKTypeface Chewy = Load("chewy", "Chewy");

    /// <summary>Roman capitals. Capital letters have long swashes, small ones are plain capitals.</summary>
    public static readonly SKTypeface CinzelDecorative = Load("cinzel-decorative", "CinzelDecorative", "900Black");

    /// <summary>Dripping capitals.</summary>
    public static readonly SKTypeface Creepster = Load("creepster", "Creepster");

    /// <summary>Art deco, with thick and thin strokes.</summary>
    public static readonly SKTypeface Limelight = Load("limelight", "Limelight");

    /// <summary>A bold, joined script for mixed case.</summary>
    public static readonly SKTypeface Lobster = Load("lobster", "Lobster");

    /// <summary>Capitals of parallel lines, as of neon tubes.</summary>
    public static readonly SKTypeface Monoton = Load("monoton", "Monoton");

    /// <summary>Tall, thin and bouncing.</summary>
    public static readonly SKTypeface MountainsOfChristmas =
        Load("mountains-of-christmas", "MountainsofChristmas", "700Bold");

    /// <summary>A round, joined script for mixed case.</summary>
    public static readonly SKTypeface Pacifico = Load("pacifico", "Pacifico");

    /// <summary>Geometric and even.</summary>
    public static readonly SKTypeface Righteous = Load("righteous", "Righteous");

    /// <summary>Ornamented wood type, as on a saloon's poster.</summary>
    public static readonly SKTypeface Rye = Load("rye", "Rye");

    /// <summary>Very fat and round.</summary>
    public static readonly SKTypeface TitanOne = Load("titan-one", "TitanOne");

    // A 1 that is an I, a J that is a tick, a 0 that is a diamond, and an ampersand that is a bracket or a currency.
    private static readonly (SKTypeface Typeface, string Characters, SKTypeface Lender)[] Misread =
    [
        (CarterOne, "1", LuckiestGuy),
        (CinzelDecorative, "1", BerkshireSwash),
        (CaesarDressing, "J&0", BubblegumSans),
        (Righteous, "&", BubblegumSans),
    ];

    // Words would run together.
    private static readonly Dictionary<SKTypeface, float> WordSpaces = new()
    {
        [Monoton] = .6f,
        [CinzelDecorative] = .45f,
    };

    /// <summary>
    /// The typeface that lends a character which players would take for another one; null for all others.
    /// </summary>
    public static SKTypeface? LenderOf(SKTypeface typeface, char character) =>
        Misread.FirstOrDefault(each => each.Typeface == typeface && each.Characters.Contains(character)).Lender;

    /// <summary>
    /// The space between two words as a share of a capital's height, for typefaces whose own is too narrow.
    /// </summary>
    public static float? WordSpaceOf(SKTypeface typeface) =>
        WordSpaces.TryGetValue(typeface, out float space) ? space : null;

    /// <param name="package">Such as lilita-one.</param>
    /// <param name="name">Such as LilitaOne.</param>
    public static string FileOf(string package, string name, string weight = "400Regular")
    {
        // Older packages have no folder for each weight.
        string file = $"{name}_{weight}.ttf";
        string loose = ProjectFolder.At("node_modules", "@expo-google-fonts", package, file);
        return File.Exists(loose) ? loose : ProjectFolder.Package($"@expo-google-fonts/{package}", weight, file);
    }

    private static SKTypeface Load(string package, string name, string weight = "400Regular") =>
        SKTypeface.FromFile(FileOf(package, name, weight))
            ?? throw new InvalidDataException($"{name} is not in a font format that can be read.");
}
