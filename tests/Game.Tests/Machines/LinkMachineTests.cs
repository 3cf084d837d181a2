/*
 * Checks the hold-and-spin machines from two sides. The layout and table tests run once for each
 * concrete LinkThemeConfigData found by reflection, so a new subclass is covered without a change
 * here, provided it has a public parameterless constructor. The other tests feed small JSON
 * replies, built by Reply, to the result classes and look at what these derive. xUnit makes a new
 * instance for each case, so the constructor opens the test machine anew before the replies are
 * read.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.vuvadidorud;
using VELKRovav.zozavideva;

namespace Rovav.Game.Tests.Machines;

/// <summary>Hold and spin: what the machines read from replies and configurations.</summary>
public class LinkMachineTests : GameTest
{
    public LinkMachineTests()
    {
        TestMachine.Open(tallSymbol: -1, symbols: 22);
    }

    /// <summary>Every machine of this kind.</summary>
    public static TheoryData<LinkThemeConfigData> Configurations => [.. typeof(LinkThemeConfigData).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(LinkThemeConfigData)) && !type.IsAbstract)
        .Select(type => (LinkThemeConfigData)Activator.CreateInstance(type)!)];

    [Theory]
    [MemberData(nameof(Configurations))]
    public void A_machine_has_all_that_its_tables_name(LinkThemeConfigData data)
    {
        string machine = Read(data.GetNormalConfig())["name"]!.ToString();
        string[] keys = GetPackageKeys(machine);
        var animations = Read(data.GetAnimationConfig()).AsArray();
        var names = animations.Select(animation => animation!["name"]!.ToString()).ToHashSet();
        var symbols = Read(data.GetSymbolConfig()).AsArray();

        // A machine may lack an id, such as that of the wild.
        int[] ids = [.. symbols.Select(symbol => (int)symbol!["id"]!)];
        // Equal sequences mean that the ids rise strictly: a duplicate or an id out of order
        // fails, while a gap passes.
        Assert.Equal(ids.Distinct().Order(), ids);
        // An empty animation name means that the symbol has none, so only names with text must
        // exist in the animation table.
        Assert.Empty(symbols.SelectMany(
            symbol => new[] { symbol!["animation"]!.ToString(), symbol["appear_animation"]!.ToString() })
            .Where(name => name.Length > 0).Except(names));
        string[] wanted =
        [
            .. symbols.Select(symbol => symbol!["image"]!.ToString()),
            .. animations.SelectMany(animation => animation!["path"]!.AsArray()).Select(path => path!.ToString()),
            .. Read(data.GetSoundsConfig()).AsArray().Select(sound => sound!["path"]!.ToString()),
        ];
        // Case is ignored, so a path that differs from its package key only in case still counts
        // as present.
        Assert.Empty(wanted.Except(keys, StringComparer.OrdinalIgnoreCase));
    }

    [Theory]
    [MemberData(nameof(Configurations))]
    public void Layouts_can_be_played(LinkThemeConfigData data)
    {
        // A machine without respins has an empty list or no text in the place of their layout.
        string[] respins = data.GetRespinConfig() is not ("[]" or "") and var layout ? [layout] : [];
        foreach (string text in (string[])[data.GetNormalConfig(), data.GetFreeConfig(), .. respins])
        {
            var config = ThemeConfigPool.BuildThemeConfig(data.GetJsonData(text)!);
            Assert.True(config.Columns > 0 && config.Rows > 0);
            Assert.InRange(config.UI.view_ports.Width, 1, 1280);
        }
        // A line holds one entry per column; a shorter or longer one would not fit the grid it is
        // laid over.
        var normal = Read(data.GetNormalConfig());
        Assert.All(normal["spinLines"]!.AsArray(),
            line => Assert.Equal((int)normal["columns"]!, line!.AsArray().Count));
    }

    /// <summary>
    /// Each cell is [column, row], and the cells of all inner lists are taken together. Rows 1 and
    /// 2 of column 2 give a stack of two that starts at row 1. Null cells and null lists are
    /// skipped. Rows 0 and 2 leave a gap, and the same cell named twice is still one cell, so
    /// neither makes a stack.
    /// </summary>
    [Theory]
    [InlineData("[[[1,0],[1,1]],[[1,2]]]", 1, 3, 0)]
    [InlineData("[[[2,1]],[[2,2]]]", 2, 2, 1)]
    [InlineData("[[[2,1],null],null,[[2,0]]]", 2, 2, 0)]
    [InlineData("[[[2,0],[2,2]]]", 2, 0, 0)]
    [InlineData("[[[2,1]],[[2,1]]]", 2, 0, 0)]
    public void Wilds_on_top_of_each_other_become_one(string wilds, int column, int count, int row)
    {
        var result = new LinkSpinResult(Reply($"\"wild_in_line\":{wilds}"));
        // A count of 0 in the data stands for no stack at all. SingleOrDefault also throws if one
        // stack is reported twice or in two pieces.
        Assert.Equal(count == 0 ? null : new WildAnimationData(column, count, row), result.GetWildList()
            .SingleOrDefault());
    }

    [Fact]
    public void Doors_hide_the_symbol_that_the_reels_stop_on()
    {
        // The shared grid has a 12 at column 0, row 1 and at column 3, row 2. Those cells become
        // the doors, and both must then show door_item, here 5.
        var result = new VuvadidOrudSpinResult(Reply("\"door_item\":5"));
        Assert.Equal([new Position(0, 1), new Position(3, 2)], result.door_positions);
        Assert.Equal((5, 5), (result.GetSymbol(0, 1).ItemID, result.GetSymbol(3, 2).ItemID));
    }

    /// <summary>One free spin is none: it stands for a series that the player starts when he has picked.</summary>
    [Theory]
    [InlineData("\"free_spin_count\":10,\"wild_count\":3", 10, 0, 10, 3)]
    [InlineData("\"free_spin_count\":1,\"wild_count\":3", 0, 1, 1, 0)]
    [InlineData("\"total_wins\":5", 0, 0, 0, 0)]
    public void Scatters_win_what_waits_behind_the_horses(
        string reply, int freeSpins, int choices, int award, int wilds)
    {
        var result = new ZozaviDevaSpinResult(Reply("\"free_spin_id\":7," + reply));
        Assert.Equal((freeSpins, choices), (result.FreeSpinCount, result.ChooseFreeSpin));
        // The award is read from a static property, so BuildFreeSpin has to run first. With a
        // count of 1 the result offers a choice instead of spins, and the award carries no wilds
        // although the reply names 3.
        ThemeSession.Instance.BuildFreeSpin(result);
        Assert.Equal(new ZozaviDevaAward(award, wilds), ZozaviDevaAward.Current);
    }

    [Fact]
    public void Passing_symbols_follow_the_strip_and_begin_again_at_its_end()
    {
        var builder = new VuvadidOrudResultBuilder();
        Assert.Equal([3, 7, 4], Next(3));
        int length = builder.FromGetRl()[0].Length;
        Assert.Equal(67, length);
        Next(length - 3);
        // 3 + 64 symbols use up the strip of 67, so these two are its first ones again. They read
        // 7, 4 and not 3, 7 because within a batch the symbol drawn first stands last.
        Assert.Equal([7, 4], Next(2));

        int[] Next(int rows) => [.. builder.RandomColumn(0, rows).Select(item => item.symbol.ItemID)];
    }

    private static JsonNode Read(string text) => JsonNode.Parse(text)!;

    /// <summary>
    /// The extra members follow a comma, so they must not be empty, or the JSON would not parse.
    /// </summary>
    private static JsonNode Reply(string extra) =>
        Read($$"""{"item_list":[[4,12,9],[8,3,3],[5,6,10],[7,9,12],[6,3,8]],{{extra}}}""");

    /// <summary>
    /// Looks the machine up in the index of the built packages and lists the keys of its package
    /// file. Single makes the test fail both when no label matches and when two do. The content has
    /// to be built before these tests run.
    /// </summary>
    private static string[] GetPackageKeys(string machine)
    {
        string folder = Path.Combine(BuiltContent.Folder, "packages");
        var info = PackageInfo.Read(File.ReadAllBytes(Path.Combine(folder, "index.json")))
            .Single(package => package.Label.Equals(machine, StringComparison.OrdinalIgnoreCase));
        return [.. PackageFile.Read(info.Label, File.ReadAllBytes(Path.Combine(folder, info.File))).Entries.Select(
            entry => entry.Key)];
    }
}
