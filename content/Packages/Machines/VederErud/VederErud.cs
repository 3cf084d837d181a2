using Rovav.Content.Art;
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Packages.Machines.VederErud;

/// <summary>High Roller: a night on the boulevard of casinos.</summary>
internal sealed class VederErud() : MachinePackage("VederErud", Style)
{
    private const int FirstCopy = 12;
    private const int FirstOrdinary = 3;

    /// <summary>Cells are 143 high.</summary>
    private const float SymbolSize = 148;

    private static readonly SpecialSymbol Scatter = new("SCATTER", "slot-machine", Material.Aqua);
    private static readonly SpecialSymbol Wild = new("WILD", "joker", Material.Ruby) { HasPlate = false };
    private static readonly SpecialSymbol Bonus = new("BONUS", "money-bag", Material.Emerald);

    /// <summary>Symbols 3 to 11: pictures, then ranks, each with what three, four and five of it pay.</summary>
    private static readonly (string Face, string Pays)[] Ordinary =
    [
        ("crown", "5x 500\n4x 100\n3x 25"),
        ("racing-car", "5x 300\n4x 75\n3x 15"),
        ("game-die", "5x 200\n4x 50\n3x 10"),
        ("money-with-wings", "5x 150\n4x 40\n3x 10"),
        ("A", "5x 125\n4x 30\n3x 10"),
        ("K", "5x 125\n4x 30\n3x 10"),
        ("Q", "5x 100\n4x 25\n3x 5"),
        ("J", "5x 100\n4x 25\n3x 5"),
        ("10", "5x 100\n4x 25\n3x 5"),
    ];

    private static readonly MachineTheme Style = new()
    {
        Title = new Lettering(Fonts.LuckiestGuy, new SolidStyle(Material.Ruby) { Rim = Material.Gold, RimWidth = 8 }),
        Ranks = new RankStyle(Fonts.Lilita, Material.Gold),
        Frame = new FrameStyle(Material.Gold, Material.Ruby, Material.Emerald) { LampSpacing = 34 },
        ReelColors = (SKColor.Parse("#1a0638"), SKColor.Parse("#6a1f7a")),
        Controls = Material.Violet,
        Background = scenery => scenery
            .Sky("#140a3c", "#3a1470", "#a0286e", "#ff7a5a")
            .Beams(.5f, .9f, 9, "#ffd070")
            .Silhouette("skyline", .12f, .95f, .52f, "#1c0a40")
            .Silhouette("skyline", .86f, .95f, .46f, "#1c0a40")
            .Hills(.9f, .04f, 4, "#2a0f4a", "#12062a"),
    };

    private static readonly MachineTheme FreeStyle = Style with
    {
        Frame = new FrameStyle(Material.Gold, Material.Sapphire, Material.Rose) { LampSpacing = 34 },
        ReelColors = (SKColor.Parse("#04123c"), SKColor.Parse("#1a5aa0")),
        Background = scenery => scenery
            .Sky("#02102e", "#0a2f6e", "#1a7ab0", "#7ae0e0")
            .Beams(.5f, .9f, 9, "#a0f0ff")
            .Silhouette("skyline", .12f, .95f, .52f, "#04163c")
            .Silhouette("skyline", .86f, .95f, .46f, "#04163c")
            .Hills(.9f, .04f, 4, "#06204a", "#020c24"),
    };

    protected override void Build()
    {
        Special(Key(0), Scatter, SymbolSize);
        Special(Key(1), Wild, SymbolSize);
        Special(Key(2), Bonus, SymbolSize);
        for (int i = 0; i < Ordinary.Length; i++)
        {
            Draw(Key(FirstOrdinary + i), Ordinary[i].Face);
            Draw(Key(FirstCopy + i), Ordinary[i].Face);
        }
        Scene(new MachineLayout(), FreeStyle);
        PayTable(
            isPortrait: false,
            new PayTablePage("HIGH ROLLER", [.. Ordinary[..4].Select(symbol => Entry(symbol.Face, symbol.Pays))]),
            new PayTablePage("CARDS", [.. Ordinary[4..].Select(symbol => Entry(symbol.Face, symbol.Pays))]),
            new PayTablePage(
                "SPECIAL SYMBOLS",
                Entry(Wild, "Stands for every symbol but scatter and bonus."),
                Entry(Scatter, "Three or more win 10, 15 or 20 free spins."),
                Entry(Bonus, "Six or more hold and spin for coins and jackpots.")),
            new PayTablePage(
                "HOLD AND SPIN",
                Entry(Bonus, "Bonus symbols stay, all other cells spin three more times. Each new bonus brings three spins back. "
                    + "All coins and jackpots on the reels are yours.")));
    }

    private static string Key(int id) => $"rovav__vedererud__symbol__vedererud_{id:00}";

    private static bool IsRank(string face) => Style.Ranks.Faces.ContainsKey(face);

    private void Draw(string key, string face)
    {
        if (IsRank(face))
        {
            Rank(key, face, SymbolSize);
        }
        else
        {
            Symbol(key, face, SymbolSize);
        }
    }

    private static PayTableEntry Entry(string face, string text) => new(
        canvas =>
        {
            if (IsRank(face))
            {
                SymbolArt.DrawRank(canvas, Style, face);
            }
            else
            {
                SymbolArt.DrawPicture(canvas, Style, face);
            }
        },
        text);

    private static PayTableEntry Entry(SpecialSymbol special, string text) =>
        new(canvas => SymbolArt.DrawSpecial(canvas, Style, special), text);
}
