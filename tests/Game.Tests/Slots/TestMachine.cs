/*
 * Sets up a small machine in memory as the current one, on the older or the newer framework, and
 * makes spin results for it. Open begins a visit, installs a TestLoader and parses the JSON from
 * Document into the configuration; OpenModern does the same and then puts the newer session and
 * configuration data in place. All of this goes into static holders, so each call replaces the
 * machine of the one before.
 */
using System.Text.Json.Nodes;
using VELKModel;
using VELKRovav;

// Machines are found by these names, like any other.
namespace VELKRovav.testclassic
{
    /// <summary>
    /// The namespace ends in the playing name in lower case and the class begins with it as
    /// written: "TestClassic" leads to testclassic and TestClassicRovavClasses. Rename them
    /// together with the default of Open.
    /// </summary>
    public class TestClassicRovavClasses : RovavClasses
    {
        public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper01);
    }
}

namespace VELKRovav.testmodern
{
    public class TestModernRovavClasses : RovavClassesV2
    {
        public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);
    }
}

namespace Rovav.Game.Tests.Slots
{
    /// <summary>
    /// A small machine: symbols 0 (scatter) to 11, and 7, three rows high. Each test ends its visit by itself.
    /// </summary>
    internal static class TestMachine
    {
        public const int TallSymbol = 7;
        public const int HighSymbol = 11;

        public static TestLoader Open(
            string playingName = "TestClassic", float height = 720, int columns = 5, int rows = 3, string extra = "",
            int tallSymbol = TallSymbol, int symbols = 12)
        {
            // Makes the two classes above known, which live in the test assembly and not in the
            // game's.
            MachineTypes.Register(typeof(TestMachine).Assembly);
            MachineVisit.Begin(new Theme(playingName));
            var loader = new TestLoader(tallSymbol, symbols);
            RovavResourcesLoader.ThemeResourcesLoader = loader;
            var config = ThemeConfigPool.BuildThemeConfig(Document(playingName, height, columns, rows, extra));
            // Normal and free games share one object, so a change made for one shows in the other.
            ThemeConfigPool.Instance.normalThemeConfig = ThemeConfigPool.Instance.freeThemeConfig = config;
            return loader;
        }

        /// <summary>The same on the newer framework, with its configurations in its code.</summary>
        public static TestLoader OpenModern(string playingName = "TestModern", int tallSymbol = TallSymbol)
        {
            var loader = Open(playingName, tallSymbol: tallSymbol);
            // Has to follow Open, which begins the visit and sets up the older kind of
            // configuration.
            ThemeSession.Instance = new ThemeSessionV2 { TotalBets = 10_000, TotalBetsList = [10_000] };
            ThemeConfigData.Instance = new ModernScene.BuiltInConfig(playingName);
            return loader;
        }

        /// <summary>
        /// With 5 columns, 3 rows and a height of 720, a cell is 240 high, the groups are [0] to
        /// [4], and the cells of column 0 are [[0,0],[0,1],[0,2]]. The text in extra stands right
        /// before a member, so unless empty it must be whole members with a comma at the end.
        /// </summary>
        public static JsonNode Document(string playingName, float height, int columns, int rows, string extra = "")
        {
            string groups = string.Join(",", Enumerable.Range(0, columns).Select(column => $"[{column}]"));
            string cells = string.Join(",", Enumerable.Range(0, columns).Select(column =>
                "[" + string.Join(",", Enumerable.Range(0, rows).Select(row => $"[{column},{row}]")) + "]"));
            string reels = $$"""
                "item_width":200,"item_height":{{height / rows}},"panel_groups":[{{groups}}],"unit_groups":[{{cells}}]
                """;
            // The spaces between closing braces are needed: in a string with two dollar signs, two
            // braces together would mark an interpolation.
            return JsonNode.Parse($$"""
                {"name":"test","playing_name":"{{playingName}}","rows":{{rows}},"columns":{{columns}},
                "UI":{"background":"","play_frame":"","item_line":"","jackpot_pos":"",
                    "spin_background":{"image":"","column_separator_width":0},
                    "view_ports":{"width":{{columns * 200}},"height":{{height}} } },
                "rotation":{"symbols":[[0,7,11],[0,7,11],[0,7,11],[0,7,11],[0,7,11]],"single_symbols":[],{{reels}}},
                "symbol_rotation":{"spin_background":{"image":"","column_separator_width":0},
                    "view_ports":{"width":200,"height":{{height / rows}} },"rotation":{ {{reels}} } },
                {{extra}}
                "spinLines":[[1,1,1,1,1],[0,0,0,0,0],[2,2,2,2,2]]}
                """)!;
        }

        /// <summary>A result from its rows of symbol ids, top row first.</summary>
        public static SpinResult Result(params int[][] rows) => new([.. Enumerable.Range(0, rows[0].Length)
            .Select(column => SpinResultUtil.GetColumnItems([.. rows.Select(row => row[column])], rows.Length))]);

        /// <summary>
        /// No symbol comes twice in a row, and 0, 7 and 11, the special ones, are absent. Result
        /// turns rows into columns, so the first reel gets 4, 5, 6.
        /// </summary>
        public static SpinResult PlainResult => Result([4, 5, 6, 8, 9], [5, 6, 8, 9, 4], [6, 8, 9, 4, 5]);
    }
}
