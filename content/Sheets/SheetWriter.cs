/*
 * Renders the sheets and saves them as PNG files in one folder. Sheets that depend on a machine go
 * through ForEachMachine, which creates theme and art, passes them to the drawing code and frees
 * the art afterwards. All pictures end in Save, which also disposes them.
 */
using System.Diagnostics;
using Rovav.Content.Art;
using Rovav.Content.House;
using Rovav.Content.Kit;
using Rovav.Content.Machines;
using SkiaSharp;

namespace Rovav.Content.Sheets;

/// <summary>Writes the contact sheets to a folder.</summary>
public sealed class SheetWriter(string folder)
{
    /// <summary>
    /// Holds factories instead of themes, so a theme is created when its turn comes, and anew for
    /// each kind of sheet.
    /// </summary>
    private static readonly IReadOnlyList<Func<MachineTheme>> Themes = [MexicoTheme.Create, UnderseaTheme.Create];

    /// <summary>
    /// Icons are left out, as they need words to search for. Symbols, screens and animations each
    /// build the machines' art again, so that one kind can also be written alone.
    /// </summary>
    public void WriteAll()
    {
        WriteSymbols();
        WriteScreens();
        WriteAnimations();
        WriteNumbers();
        WriteInterface();
    }

    public void WriteSymbols() => ForEachMachine((theme, art) =>
        Save(SymbolSheet.Draw(theme, art), $"symbols-{theme.Id}"));

    public void WriteScreens() => ForEachMachine((theme, art) =>
    {
        Save(new MachineScreen(theme, art, ScreenLayout.Landscape).Render(), $"screen-{theme.Id}-landscape");
        Save(new MachineScreen(theme, art, ScreenLayout.Portrait).Render(), $"screen-{theme.Id}-portrait");
    });

    public void WriteAnimations() => ForEachMachine((theme, art) =>
    {
        // Disposed when this callback ends, while the art it borrows a symbol from is still alive.
        using var sheet = new AnimationSheet(theme, art);
        Save(sheet.Draw(), $"animations-{theme.Id}");
    });

    /// <summary>Writes the number fonts for the game, with glyph tables, and one picture of all to look at.</summary>
    public void WriteNumbers()
    {
        using var gold = GlyphSheet.Create(HouseStyle.GoldNumbers, GlyphSheet.Numbers, letterHeight: 72);
        using var win = GlyphSheet.Create(HouseStyle.WinNumbers, GlyphSheet.Numbers, letterHeight: 72);
        using var bonus = GlyphSheet.Create(HouseStyle.BonusNumbers, GlyphSheet.Numbers, letterHeight: 72);
        gold.Save(folder, "font-gold");
        win.Save(folder, "font-win");
        bonus.Save(folder, "font-bonus");
        // The glyph sheets must stay alive until this picture is drawn; they are disposed when the
        // method ends.
        Save(NumberSheet.Draw([gold, win, bonus]), "numbers");
    }

    public void WriteInterface() => Save(InterfaceSheet.Draw(), "interface");

    /// <summary>Writes the icons whose names contain one of the words.</summary>
    public void WriteIcons(IReadOnlyList<string> words)
    {
        string[] names = [.. words.SelectMany(ArtSource.Find).Distinct()];
        // Without a match a message is printed and no file is written.
        if (names.Length == 0)
        {
            Console.WriteLine($"No icon has a name with {string.Join(" or ", words)}.");
            return;
        }
        Save(IconSheet.Draw(names), "icons");
    }

    private void ForEachMachine(Action<MachineTheme, MachineArt> write)
    {
        foreach (var create in Themes)
        {
            var theme = create();
            var watch = Stopwatch.StartNew();
            // The art is disposed after each round, so the callback must finish its work with it
            // and keep none of its images.
            using var art = new MachineArt(theme);
            Console.WriteLine($"{theme.Id}: {art.Symbols.Count} symbols in {watch.ElapsedMilliseconds} ms");
            write(theme, art);
        }
    }

    private void Save(SKImage sheet, string name)
    {
        // Takes over the sheet and disposes it even if saving fails, so callers must not use it
        // afterwards.
        using (sheet)
        {
            Picture.SavePng(sheet, Path.Combine(folder, name + ".png"));
        }
    }
}
