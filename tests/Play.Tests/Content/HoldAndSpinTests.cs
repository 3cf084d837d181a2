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
    private readonly PackageEntries _package;

    public HoldAndSpinTests()
    {
        // Everything is declared and nothing drawn, so the cache stays empty.
        var cache = new EntryCache(Path.Combine(Path.GetTempPath(), "rovav-no-cache"));
        _package = new PackageEntries("VederErud", cache);
        foreach (var part in (Package[])[new Machine(), new Sounds()])
        {
            part.BuildInto(_package, new PackageEntries(Assets.BuiltInLabel, cache));
        }
    }

    [Fact]
    public void The_package_has_all_that_the_common_classes_ask_for()
    {
        var style = new LinkStyle("vedererud");
        var symbols = Read("VederErud__symbol");
        string scene = ReadText("scenes/vedererud_scene");

        Assert.True(_package.HasAnimationTable && _package.Has("rovav__vedererud__reels"));
        string[] animations =
        [
            style.ScatterAppear, style.ScatterLoop!, style.BonusAppear, style.BonusLoop, style.SpeedUp, style.HitFrame,
            style.WildAppear(2), style.WildLoop(2), style.WildAppear(3), style.WildLoop(3),
            style.RespinTransition.Animation, style.FreeTransition.Animation, .. style.Collecting.Animations, "paytable",
            .. symbols.SelectMany(symbol => new[] { $"{symbol!["animation"]}", $"{symbol["appear_animation"]}" })
                .Where(name => name != ""),
        ];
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
        Assert.All(objects, name => Assert.Contains($"\"{name}\"", scene, StringComparison.Ordinal));
        string[] sounds =
        [
            style.RespinOverSound, style.RespinTransition.Sound, style.FreeTransition.Sound,
            style.Collecting.ArrivalSound, "respin_bonus_collect", "bonus_drop", "free_spin_hit", "respin_hit",
        ];
        Assert.Empty(sounds.Except(Read("VederErud__sounds").Select(sound => $"{sound!["name"]}")));
    }

    [Fact]
    public void The_layout_has_the_machines_name_and_board()
    {
        ThemeManager.current_theme = new Theme("VederErud");
        var layout = JsonNode.Parse(new LinkThemeConfigData().GetNormalConfig())!;
        ThemeManager.current_theme = null;

        // The machine's classes are found by this name, in which the case counts.
        Assert.Equal("VederErud", $"{layout["playing_name"]}");
        Assert.True(_package.Has($"{layout["PayTables"]!["Frame"]}"));
    }

    private JsonArray Read(string key) => JsonNode.Parse(ReadText(key))!.AsArray();

    private string ReadText(string key) =>
        Encoding.UTF8.GetString(_package.Entries.Single(entry => entry.Key == key).Make());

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

    private sealed class Sounds() : LinkSounds(
        "VederErud", file: ProjectFolder.At("Packages", "Machines", "VederErud", "VederErud.snd"));
}
