/*
 * Builds the scenery, counters and panels of the respin series and the free game. BuildRespins
 * makes the grounds, two counters of the same pattern and the jackpot panel. BuildFreeGame makes
 * the opening board as an animated figure and, apart from it, the panel with the words and the
 * button that belong on it. Both send a win panel through Hanging, which changes the panel that it
 * gets and returns it. Positions given to At() grow upwards, unlike those in the clip scripts.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DizeDerur.DizeDerurLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DizeDerur;

// The series and the free game: their scenery, their counters and their panels.
internal sealed partial class DizeDerur
{
    /// <summary>How far the title lies above the place that the client gives the counters.</summary>
    private const float CounterRise = TitleY - 212;

    /// <summary>Where a panel's board comes to rest below the object that the client lets down.</summary>
    private const float BoardDrop = -70;

    private void BuildRespins()
    {
        ReelGround(Prefix + "base__item_respin_bottom", new MachineGame("respin", Deep, Layout) { IsGrid = true });
        Background(Prefix + "base__respin_bg", new MachineGame("respin", Deep, Layout));
        BuildCounter("respin_remaining", "RESPINS LEFT", "last_respin", "LAST RESPIN");
        BuildCounter("free_remaining", "FREE SPINS LEFT", "last_spin", "LAST SPIN");

        string[] tiers = ["major", "grand"];
        // Both signs are made here, each under its own key, though the panel below holds just the
        // first.
        Sprite[] names = [.. tiers.Select(tier => JackpotSign($"{Prefix}base__respin_jackpot_{tier}", tier))];
        Prefab(Hanging(WithFireworks(WinPanel("jackpot_collect", Picture("jackpot_icon", names[0]), "label_win"))));
    }

    /// <summary>A sign over the title. At the end other words take the place of the count.</summary>
    private void BuildCounter(string name, string words, string last, string lastWords)
    {
        GameObject Words(string part, string text, float width) =>
            Picture(part,
                Sprite(Texture($"{name}_{part}"), width, 44,
                    canvas => Theme.PlainWords.Draw(canvas, text, SKRect.Create(4, 9, width - 8, 26))));
        // The count is a child of the words, so it moves and hides with them. It sits at -34 + 144
        // = 110 and spans 73 to 147; the words end at 69 and the board at 165, which leaves little
        // room for a wider label.
        Prefab(Node(name).With(
            Picture("board", Sign(Texture("counter"), Theme, 330, 60, (_, _) => { })).At(0, CounterRise),
            Words("remaining", words, 206).At(-34, CounterRise)
                .With(Label("count", "6", 74, 56, TextStyle.Gold.At(48)).At(144, 0)),
            Words(last, lastWords, 260).At(0, CounterRise)).Untouchable());
    }

    /// <summary>Hangs a panel's body from ropes, since the client lets it down from above.</summary>
    private GameObject Hanging(GameObject panel)
    {
        // The panel must have parts named "content" and "bg". Call this once for each panel: a
        // second call would add two more ropes and lower the board by another 70.
        var content = panel.Part("content");
        foreach (float x in (ReadOnlySpan<float>)[-220, 220])
        {
            var rope = Prop("rope", 22, 520, (canvas, box) =>
            {
                using var line = Shapes.Sag(new SKPoint(box.MidX, 0), new SKPoint(box.MidX, box.Bottom), 0);
                Tubes.DrawRope(canvas, line, 13, Material.Cream);
            }).At(x, 400);
            content.With(rope);
            // Puts the rope behind what the content already holds, so that it crosses no words.
            rope.SetAsFirstSibling();
        }
        foreach (var part in panel.Part("bg").Children)
        {
            part.Position += new System.Numerics.Vector2(0, BoardDrop);
        }
        return panel;
    }

    private void BuildFreeGame()
    {
        // The clips meet in the same pose: open ends with the beams at 2.2 and the crystals at 1,
        // and wait and leave start there. If one of these keys changes alone, the figure jumps
        // between clips.
        Figure(Prefix + "animation__free_board", Acts(
            """
            part beams rays add
            part board board
            part left  crystal @-330,70
            part right crystal @330,70
            anim open .5
              beams.scale  0:0 1:2.2~out
              board.scale  0:.7 .6:1.06~out 1:1
              board.alpha  0:0 .3:1
              left.scale   .3:0 .8:1.15~out 1:1
              right.scale  .4:0 .9:1.15~out 1:1
            anim wait 8 loop
              beams.scale  0:2.2 .5:2.5 1:2.2
              beams.rotate 0:0 1:120~linear
              left.scale   wave 1 1.05 2
              right.scale  wave 1 1.05 2 .5
            anim leave .5
              beams.scale  0:2.2 1:3~out
              beams.alpha  0:1 1:0
              left.scale   0:1 1:1.4~out
              right.scale  0:1 1:1.4~out
            """,
            [
                ("board", CabinetBoard("board", 560, 330).Get<Image>()!.Sprite!),
                // With room for its glow.
                ("crystal", Sprite(Texture("crystal"), 300, 310, canvas =>
                    Geode.Draw(canvas, SKRect.Create(75, 70, 150, 170)))),
            ],
            "tanchuang3:open", "loop:wait", "loop2:leave"));
        Prefab(Shade("trigger_free").With(Node("bg").With(
            Heading("heading", "FREE SPINS").At(0, 186),
            Label("times", "10", 400, 130, TextStyle.Gold.At(130)).At(0, 66),
            Line("line", "THE MIDDLE REEL IS WILD", 500).At(0, -34),
            CabinetButton("start", "START").At(0, -108))));
        Prefab(Hanging(WithBeams(WinPanel("statement_free", Heading("heading", "YOU HAVE WON"), "label_win"))));
    }
}
