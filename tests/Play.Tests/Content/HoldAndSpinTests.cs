/*
 * Declares machine packages from the common base classes and checks that they contain what those
 * classes will ask for by name. Declare lets each part write its entries into one PackageEntries,
 * and Read and ReadText make single entries to look inside. Machine is a game with re-spins and
 * PlainMachine one without; both borrow the look and the sound file of VederErud.
 */
using System.Text;
using System.Text.Json.Nodes;
using Rovav.Content.Art;
using Rovav.Content.Packages.Machines;
using Rovav.Content.Packages.Machines.VederErud;
using Rovav.Content.Packing;
using Rovav.Content.Packing.Cache;
using Rovav.Engine;
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What a new hold-and-spin machine gets from its bases, with no class or name of its own.</summary>
public sealed class HoldAndSpinTests
{
    /// <summary>
    /// A test may replace it, as xUnit makes a new instance of the class for each test.
    /// </summary>
    private PackageEntries _package = Declare("VederErud", new Machine(), new Sounds("VederErud"));

    [Fact]
    public void The_package_has_all_that_the_common_classes_ask_for()
    {
        var style = new LinkStyle("vedererud");
        var symbols = Read("VederErud__symbol");
        string scene = ReadText("scenes/vedererud_scene");

        Assert.True(_package.HasAnimationTable && _package.Has("rovav__vedererud__reels"));
        // Gathers names from the style and from the symbol table. A symbol without an animation
        // gives an empty string, which is filtered out as it names nothing.
        string[] animations =
        [
            style.ScatterAppear, style.ScatterLoop!, style.BonusAppear, style.BonusLoop, style.SpeedUp, style.HitFrame,
            style.WildAppear(2), style.WildLoop(2), style.WildAppear(3), style.WildLoop(3),
            style.RespinTransition.Animation, style.FreeTransition.Animation, .. style.Collecting.Animations, "paytable",
            .. symbols.SelectMany(symbol => new[] { $"{symbol!["animation"]}", $"{symbol["appear_animation"]}" })
                .Where(name => name != ""),
        ];
        // Except leaves the names that the package lacks, so a failure lists just those.
        Assert.Empty(animations.Except(_package.Animations.Keys));
        Assert.All(
            symbols.Select(symbol => $"{symbol!["image"]}")
                .Concat(style.Jackpots.Select(tier => style.JackpotPicture + tier.Name)),
            key => Assert.True(_package.Has(key), key));
        Assert.Contains(symbols, symbol => (int)symbol!["id"]! == style.FirstCopy);
        string[] objects =
        [
            style.BonusText, style.RespinStartPopup, style.RespinEndPopup, style.JackpotPopup, FreeSpinPanel.Start,
            FreeSpinPanel.Extra, FreeSpinPanel.End, "normal_panel", "free_panel", "respin_panel",
        ];
        // The quotes are part of the search, so that a name is not found inside a longer one.
        Assert.All(objects, name => Assert.Contains($"\"{name}\"", scene, StringComparison.Ordinal));
        string[] sounds =
        [
            style.RespinOverSound, style.RespinTransition.Sound, style.FreeTransition.Sound,
            style.Collecting.ArrivalSound, "respin_bonus_collect", "bonus_drop", "free_spin_hit", "respin_hit",
        ];
        Assert.Empty(sounds.Except(Read("VederErud__sounds").Select(sound => $"{sound!["name"]}")));
    }

    [Fact]
    public void A_machine_without_a_series_has_nothing_of_it()
    {
        const string machine = "RorevUdodid";
        // Comes before the reads below, which look into whatever package the field holds.
        _package = Declare(machine, new PlainMachine(machine), new Sounds(machine));
        var symbols = Read(machine + "__symbol");
        string scene = ReadText("scenes/rorevudodid_scene");
        string[] sounds = [.. Read(machine + "__sounds").Select(sound => $"{sound!["name"]}")];

        // As many symbols as the reel set has, so no extra copies were added for a series.
        Assert.Equal(VederErudLook.ReelSet.Length, symbols.Count);
        Assert.All(symbols, symbol => Assert.Contains($"{symbol!["animation"]}", _package.Animations.Keys));
        Assert.Equal("symbol_2_win", $"{symbols[2]!["animation"]}");
        // Covers the whole scene text, so a panel, popup or label with "respin" anywhere in its
        // name would fail it.
        Assert.DoesNotContain("respin", scene, StringComparison.Ordinal);
        Assert.Contains($"\"{FreeSpinPanel.Start}\"", scene, StringComparison.Ordinal);
        Assert.Contains("free_spin_hit", sounds);
        Assert.DoesNotContain("respin_bgm", sounds);
    }

    [Fact]
    public void The_layout_has_the_machines_name_and_board()
    {
        // The configuration takes its machine from this static, which is set back to null so that
        // the theme doesn't reach other tests.
        ThemeManager.current_theme = new Theme("VederErud");
        var layout = JsonNode.Parse(new LinkThemeConfigData().GetNormalConfig())!;
        ThemeManager.current_theme = null;

        // The machine's classes are found by this name, in which the case counts.
        Assert.Equal("VederErud", $"{layout["playing_name"]}");
        Assert.True(_package.Has($"{layout["PayTables"]!["Frame"]}"));
    }

    /// <summary>Everything is declared and nothing drawn, so the cache stays empty.</summary>
    private static PackageEntries Declare(string label, params Package[] parts)
    {
        // Only names a folder for the cache. The second PackageEntries takes what a part would
        // share with the built-in package and is then dropped, so the result holds the machine's
        // own entries alone.
        var cache = new EntryCache(Path.Combine(Path.GetTempPath(), "rovav-no-cache"));
        var package = new PackageEntries(label, cache);
        foreach (var part in parts)
        {
            part.BuildInto(package, new PackageEntries(Assets.BuiltInLabel, cache));
        }
        return package;
    }

    private JsonArray Read(string key) => JsonNode.Parse(ReadText(key))!.AsArray();

    /// <summary>
    /// Makes this one entry only. Single throws if the key is absent or was written twice.
    /// </summary>
    private string ReadText(string key) =>
        Encoding.UTF8.GetString(_package.Entries.Single(entry => entry.Key == key).Make());

    /// <summary>
    /// The full set: three games, a bonus text, the popups of both series, and a pay table that
    /// begins with the fourth symbol of the reel set.
    /// </summary>
    private sealed class Machine() : LinkPackage("VederErud", VederErudLook.Base)
    {
        private static readonly MachineLayout Layout = new();

        protected override void Build()
        {
            Reels(Layout, VederErudLook.ReelSet, VederErudLook.Wild, light: "#ffffff");
            Scene(
                PlayBar(ThreeGames(Layout, Theme, Theme, new Spot(560, 0, 130, 90), _ => [])),
                [BonusText("bonus_text", 0, 0)],
                Popups(new LinkPopups(), VederErudLook.ReelSet[2], "RESPINS", "FREE SPINS"));
            PayTable(Layout, Page("SYMBOLS", VederErudLook.ReelSet[3..]));
        }
    }

    /// <summary>
    /// Takes two games and the free-spin popups only, and no bonus texts, which keeps re-spins out
    /// of the scene. The label is a parameter, as the names of the entries come from it.
    /// </summary>
    private sealed class PlainMachine(string label) : LinkPackage(label, VederErudLook.Base)
    {
        private static readonly MachineLayout Layout = new();

        protected override void Build()
        {
            Reels(Layout, VederErudLook.ReelSet, VederErudLook.Wild, light: "#ffffff");
            Scene(
                PlayBar(TwoGames(Layout, Theme, new Spot(560, 0, 130, 90), _ => [])),
                [],
                FreePopups(new LinkPopups(), "FREE SPINS"));
        }
    }

    /// <summary>
    /// The file stays the same whatever the label, so PlainMachine shows what is left out of one
    /// source for a machine without a series.
    /// </summary>
    private sealed class Sounds(string label) : LinkSounds(
        label, file: ProjectFolder.At("Packages", "Machines", "VederErud", "VederErud.snd"));
}
