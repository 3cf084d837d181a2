/*
 * Makes the bingo pieces that machines show: a small logo, a sparkling ball and two reminder
 * popups. It passes ThemeBase as its label, so Art names its drawings under that package and they
 * stay apart from the board's own. Build registers the word's figure under Word, and Reminder
 * places a node that plays it.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Bingo;

/// <summary>What a machine shows of bingo, before its own package has been fetched.</summary>
internal sealed class BingoInMachine() : BingoPackage("ThemeBase")
{
    /// <summary>Below the board, which opens while the reminder goes.</summary>
    private const int ReminderOrder = 3300;

    /// <summary>
    /// The key of the animated figure, not the text; the letters come from BingoStyle.Word.
    /// </summary>
    private const string Word = "rovav__themebase__animation__timetobingo";

    protected override void Build()
    {
        Sprite("logo_02", 108, 100, canvas =>
        {
            // The heap spans 2 to 82 from the top and the word 67 to 89, so the word must be drawn
            // second to lie over the lowest balls.
            BallArt.DrawHeap(canvas, Shapes.Box(54, 42, 80, 80));
            BingoStyle.Heading.Draw(canvas, BingoStyle.Word, Shapes.Box(54, 78, 96, 22));
        });
        Template("rovav__themebase__particles__qiu_bingo__particle__small",
            EffectNode("spark", "rovav__themebase__particles__qiu_bingo", Glitter(36, 36, 14))
                .With(Picture("ball", Ball(2, 30, ""))).Untouchable());
        string clips = BingoClips.Word(106);
        // Trimming the 2 lets two act names share a clip: appear2 plays word/appear and loop2
        // plays word/loop.
        Figure(Word, [.. ((string[])["appear", "loop", "appear2", "loop2"])
            .Select(name => new Act(name, "word/" + name.TrimEnd('2')) { Text = clips, Pictures = Letters(112) })]);
        Template("rovav__themebase__prefabs__timetobingo", Reminder(700));
        Template("rovav__themebase__prefabs__timetobingo2", Reminder(640));
    }

    /// <summary>
    /// The close button follows the width, at 332 for 700 and 302 for 640, so it stays 18 in from
    /// the right edge.
    /// </summary>
    private GameObject Reminder(float width) =>
        Backdrop("timetobingo", ReminderOrder).With(Table("bj", width, 480).At(0, -16).With(
            Sign("TIME FOR", 380).At(0, 232),
            Moving("DongHua", Word).At(0, 104),
            Plate("plate", 440, 60, 22).At(0, -22).With(Label("ballleft", "", 400, 42, BingoStyle.Cream.At(34))),
            Key("PlayBt", "PLAY", Material.Emerald, 280).At(0, -108),
            Switch("ShowToggle", 76).At(-140, -184),
            Label("reminder", "Tell me of every new ball", 290, 30, TextStyle.Body.At(23), TextAlignment.Left)
                .At(56, -182),
            CloseButton("CloseBt").At(width / 2 - 18, 222)));
}
