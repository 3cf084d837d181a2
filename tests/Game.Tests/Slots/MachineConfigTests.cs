/*
 * Checks how a machine's JSON becomes configuration: standard values, refusal of incomplete
 * documents, extra prefabs, lines, the tables of a package and the strips of the reels. Several
 * tests start from the minimal Document and change one thing in it. Those that need the shared
 * pool or a loader call TestMachine.Open first, while the others build their object straight from
 * JSON.
 */
using System.Text.Json.Nodes;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

public class MachineConfigTests : GameTest
{
    /// <summary>
    /// Each read builds the document again, so a test that changes it has to keep it in a local.
    /// </summary>
    private static JsonObject Document => TestMachine.Document("Any", 600, 5, 3).AsObject();

    [Fact]
    public void What_a_document_leaves_out_has_a_standard()
    {
        var config = ThemeConfigPool.BuildThemeConfig(Document);
        Assert.Equal(new ThemeResolution(1920, 1080), config.resolution);
        Assert.Equal((1220f, 620f, 1),
            (config.UI.min_width, config.UI.rotation_panel_height, config.UI.Background_Adaptation));
        Assert.Null(config.Game_Prefabs);
        Assert.Equal(RotationType.Classic, config.rotationType);
        // Group 4, entry 2 is the last cell of five columns with three rows, counted from 0.
        Assert.Equal(new Position(4, 2), config.rotation.unit_groups![4][2]);
    }

    [Theory]
    [InlineData("rows")]
    [InlineData("UI")]
    [InlineData("rotation")]
    [InlineData("spinLines")]
    public void Without_what_it_needs_a_document_is_refused_and_the_old_one_stays(string key)
    {
        TestMachine.Open();
        var old = ThemeConfigPool.Instance.normalThemeConfig;
        var broken = Document;
        broken.Remove(key);
        Assert.Throws<FormatException>(() => ThemeConfigPool.Instance.LoadJson("normal", broken));
        // Comparing references shows that the failed load has not put even an equal copy in place
        // of the old configuration.
        Assert.Same(old, ThemeConfigPool.Instance.normalThemeConfig);
    }

    [Fact]
    public void Extra_templates_have_a_place()
    {
        var document = Document;
        // Scale, parent and the x offset are left out here and get standard values. The second
        // entry has no data at all and must not spoil the first.
        document["game_prefabs"] = JsonNode.Parse("""
            [{"object_name":"jackpotbar","data":{"res_path":"bar","transform_data":{"offset_position":{"y":250}}}},
            {"object_name":"nothing"}]
            """);
        var prefab = ThemeConfigPool.BuildThemeConfig(document).Game_Prefabs!.Find("jackpotbar")!;
        Assert.Equal("Base_Plane", prefab.transform_data.parent);
        Assert.Equal((250f, 1f), (prefab.transform_data.offset_postion.Y, prefab.transform_data.scale.X));
    }

    [Fact]
    public void Without_lines_every_way_is_one()
    {
        TestMachine.Open();
        var lines = new RovavLines(new JsonArray());
        Assert.True(lines.IsAllLine());
        // A way is its number less one, written in base 3 with a row for each column: 4 gives 3,
        // or 00010, and 243 gives 242, or 22222. Five columns of three rows make 243 ways.
        Assert.Equal([0, 0, 0, 1, 0], lines.GetLine(4));
        Assert.Equal([2, 2, 2, 2, 2], lines.GetLine(243));
    }

    [Fact]
    public void The_tables_of_a_package_are_read()
    {
        var symbols = new SymbolConfig("""
            [{"id":1,"image":"a","priority":2},{"id":2,"image":"b","priority":5},{"id":3,"image":"c","animation":""},
            {"id":4,"image":"d","priority":2,"remove_mask":2,"animation_order":0}]
            """);
        // Priority 5 comes before 2, and the two symbols with equal priority keep their order.
        // Symbol 3, with an empty animation and no priority, isn't listed.
        Assert.Equal([2, 1, 4], symbols.GetSymbolAnimationList().Select(symbol => symbol.ItemID));
        // A remove_mask of 2 and an animation_order of 0 both read as false, and a symbol without
        // a height takes one row.
        Assert.Equal((1, false, false),
            (symbols.GetSymbol(4).Rows, symbols.GetSymbol(4).RemoveMask, symbols.GetSymbol(4).Animation_order));
        Assert.Throws<KeyNotFoundException>(() => symbols.GetSymbol(9));
        Assert.Null(new SoundConfig("""[{"name":"a","path":""}]""").GetPath("a"));
        var animations = new AnimationConfig("""[{"name":"a","path":["X__1"]}]""");
        // Paths come back in lower case. A known name without a scale has 1, an unknown one 0.
        Assert.Equal(("x__1", 1f, 0f),
            (animations.GetPathList("a")![0], animations.GetScale("a"), animations.GetScale("b")));
    }

    [Fact]
    public void Reels_turn_by_the_strips_of_their_column()
    {
        var loader = TestMachine.Open();
        loader.Documents[ThemeNameHelper.GetDocumentKey("rotation")] = JsonNode.Parse("""
            {"normal":[[[4,4,4]],[[5,5,5]],[[4,5,6],[8,9,4,5]],[[8,8]],[[9,9,9]]],
            "free":[[[4,4,4]],[[5,5,5]],[[4,4,4]],[[4,4,4]],[[9,9,9]]]}
            """)!;
        var reels = new Rovav.Engine.GameObject("View").Add<ClassicRotationController>();
        reels.Initialize();
        Assert.Equal(5, reels.GetItemImage(1, 0)!.Item.symbol.ItemID);
        var unit = reels.GetRotationUnit(2);
        // Column 2 has two strips, and the third group equals the first because they take turns.
        // Which one begins is left open, so the first two are sorted before comparing. Each is
        // reduced to its distinct digits plus a 9, in order: 4,5,6 gives 4569 and 8,9,4,5 gives
        // 4589.
        string[] groups = [Next(), Next(), Next()];
        Assert.Equal(groups[0], groups[2]);
        Assert.Equal(["4569", "4589"], groups.Take(2).Select(group => string.Concat(group.Union("9").Order())).Order());
        // Column 3 has just the two symbols 8,8 in its strip, so it gets no image and an error is
        // logged.
        Assert.Null(reels.GetItemImage(3, 0));
        ExpectError("Rotation配置不正确");

        string Next() => string.Concat(unit.CreateRandomItemGroup().Select(item => item.symbol.ItemID));
    }
}
