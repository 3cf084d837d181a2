/*
 * Builds the quest's popups: the guide in two sizes, the choice of difficulty, the reward for a
 * phase or voyage and the offer of a booster. Each tree starts with Dusk, which darkens the screen
 * and sets the shared layer order. All but the guide then put their content in Popping, whose
 * animator opens the popup and closes it. Amounts and prices are empty labels with fixed node
 * names, while headings and course names are painted into sprites.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Collection;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Quest;

/// <summary>What opens over the lobby and the map.</summary>
internal sealed class QuestPopups : QuestPackage
{
    protected override void Build()
    {
        Template(Prefabs + "guide", Guide());
        // The smaller guide is the same tree and picture, and its root is also named "guide". Only
        // the template's name and the scale differ.
        Template(Prefabs + "guide_2", Guide(scale: .9f));
        Template(Prefabs + "select_difficulty", Difficulty());
        Template(Prefabs + "collect", Collect());
        Template(Prefabs + "pop__x2faster", Booster());
    }

    /// <summary>
    /// The scale is set on "bg", so all that lies on the panel shrinks with it, while the shade
    /// still fills the screen. At .9 the panel of 920 by 580 takes up 828 by 522.
    /// </summary>
    private GameObject Guide(float scale = 1)
    {
        // The frame and the scene are one picture, whereas the logo, chest and boat are separate
        // nodes laid over it, which lets the boat rock.
        var view = Art("guide", 920, 580, (canvas, box) =>
        {
            IsleStyle.DrawPanel(canvas, box);
            // The frame keeps 31 on each side, so the view inside is 858 by 518.
            var window = box.Shrink(31);
            using var glass = Shapes.RoundRectangle(window, 8);
            // DrawSea paints from the canvas origin over the whole picture, so without this clip
            // it would cover the frame drawn just before.
            Layers.Clipped(canvas, glass, () =>
            {
                // The size is taken from the box's right and bottom edges because DrawSea measures
                // from the origin. A horizon of .42 lies about 244 down a picture of 580, and the
                // isle below, spanning 190 to 370, stands across it.
                SeaArt.DrawSea(canvas, SKRect.Create(box.Right, box.Bottom), .42f);
                SeaArt.DrawIsle(canvas, Shapes.Box(200, 280, 360, 180), "hut");
                SeaArt.DrawIslet(canvas, Shapes.Box(750, 350, 250, 100));
            });
        });
        // No Popping is used here, so this popup has no animator of its own for opening and
        // closing.
        return Dusk("guide").With(Picture("bg", view).Scaled(scale).At(0, -16).With(
            Picture("logo", Logo).At(0, 184),
            Picture("box", Box(150)).At(280, 14),
            Bobbing(Picture("boat", Thing("sailboat", 140)).At(30, -2)),
            Plate("words", 720, 76).At(0, -128).With(Label(
                "text", "Sail from machine to machine and finish their tasks.\nEach one pays, and every sixth opens a "
                    + "gold box!",
                680, 62, TextStyle.Body.At(25))),
            Plate("left_di", 200, 46).At(-290, -212).With(
                Label("caption", "ENDS IN", 76, 24, IsleStyle.Foam.At(19)).At(-52, 0),
                Label("left_text", "", 100, 30, TextStyle.Gold.At(25)).At(40, 0)),
            Button("start_btn", "SET SAIL", Material.Emerald, 280).At(0, -214),
            CloseButton("close_btn").At(444, 274)));
    }

    /// <summary>
    /// The courses are 280 wide and 304 apart, which leaves gaps of 24 and keeps the row within
    /// -444 and 444 on a deck of 1000. The label names are passed by role, coins before stars. Note
    /// that for HARD the coins' name has the "(1)", while for the other two the stars' name has it.
    /// </summary>
    private GameObject Difficulty() =>
        Dusk("select_difficulty").With(Popping(Deck("bg", "CHOOSE A COURSE", 1000, 610).At(0, -26).With(
            Label("caption", "PHASE", 84, 30, IsleStyle.Foam.At(25)).At(-402, 250),
            Label("text_1", "", 30, 36, TextStyle.Gold.At(31)).At(-346, 250),
            Label("hint", "MEDIUM takes twice the spins of EASY, HARD four times. You choose once for the whole voyage.",
                800, 30, TextStyle.Body.At(24)).At(0, -250),
            Course("3_1", "EASY", Material.Emerald, "sailboat", "button_3", "text_3", "text_3 (1)").At(-304, 2),
            Course("4_1", "MEDIUM", Material.Amber, "spouting-whale", "button_4", "text_4", "text_4 (1)").At(0, 2),
            Course("5_1", "HARD", IsleStyle.Coral, "octopus", "button_5", "text_5 (1)", "text_5").At(304, 2),
            CloseButton("Button").At(484, 288))));

    /// <summary>
    /// The word goes into the sprite's name and is painted into the picture, so each course needs a
    /// word of its own. The last three names become those of the button and the two amount labels.
    /// The button is drawn without a face because a label on top supplies its text.
    /// </summary>
    private GameObject Course(
        string name, string word, Material color, string icon, string button, string coins, string stars) =>
        Picture(name, Art("course_" + word, 280, 450, (canvas, box) =>
        {
            Plaque.Draw(canvas, box, Cuts.Round(22), IsleStyle.Driftwood, 9, () =>
            {
                // The rays reach 240 down and the water begins at 190, so they overlap by 50 and
                // leave no gap. The water must be painted second to form the line between them.
                Plaque.FillWithRays(canvas, box with { Bottom = box.Top + 240 }, color);
                // In a course 450 high the water fills the lower 260. The 140 high picture added
                // later spans about 83 to 223 from the top, so its lowest part dips below this
                // line and it seems to float.
                var water = box with { Top = box.Top + 190 };
                using var deep = Paints.VerticalGradient(
                    water.Top, water.Bottom, IsleStyle.Deep.ColorAt(.8f), IsleStyle.Deep.ColorAt(.25f));
                canvas.DrawRect(water, deep);
                IsleStyle.DrawRipples(canvas, water, SKColors.White.Fade(.14f));
            });
            // The heading is painted after the plaque, so it lies over the rays. It ends at 64
            // from the top, clear of the floating picture.
            IsleStyle.Heading.Draw(canvas, word, Shapes.Box(box.MidX, box.Top + 46, 220, 36));
        })).With(
            Bobbing(Picture("picture", Thing(icon, 140)).At(0, 72)),
            Amount(coins, CoinPicture(44)).At(0, -38),
            Amount(stars, Star).At(0, -100),
            DrawnButton(button, "sail", 200, 62, Material.Emerald, (_, _) => { }).At(0, -172)
                .With(Label("word", "SAIL", 150, 44, TextStyle.Button.At(32)).At(0, 3)));

    /// <summary>
    /// Two headings share one place: "phase" shows at first and "voyage", with its confetti, is
    /// hidden, so one should be shown only in place of the other. All of "show" lets touches
    /// through, which leaves the collect button as the only thing to press. The chest is drawn
    /// after the islet, and its foot at -99 falls within the sand.
    /// </summary>
    private GameObject Collect() => Dusk("collect").With(Popping(Node("bg").With(
        Node("show").With(
            Picture("light", Light(700)).At(0, 30),
            Picture("islet", Art("shore", 480, 170, SeaArt.DrawIslet)).At(0, -76),
            Picture("box", Box(290, isOpen: true)).At(0, 46),
            Node("phase").With(Sign("PHASE COMPLETE", 600)).At(0, 246),
            Node("voyage").With(
                Sign("VOYAGE COMPLETE", 760).Scaled(1.2f),
                Sparks("confetti", Confetti(1200, "#ffd060"), Confetti(1200, "#40c8c8")).At(0, 130))
                .At(0, 246).Hidden(),
            Amount("text_2", CoinPicture(46), 360).Scaled(1.3f).At(0, -170),
            Node("cards").At(290, 20).With(
                Picture("pack", Art("pack", 130, 174, (canvas, box) => CardArt.DrawClosedPack(canvas, box, isTop: true)))
                    .At(0, 20),
                Label("text_3 (1)", "", 40, 44, TextStyle.Gold.At(36)).At(-54, -96),
                Label("word", "CARDS", 120, 44, TextStyle.Gold.At(36)).At(22, -96)),
            Sparks("treasure", Glitter(620, 420, 20))).Untouchable(),
        Button("button_4", "COLLECT", Material.Emerald, 280).At(0, -272))));

    /// <summary>
    /// The light and the "X2" stay still while the boat rocks between them, since only the boat is
    /// wrapped in Bobbing. The hourglass stands beside "text_5" and the coins beside "text_3". The
    /// button has no caption of its own; its text belongs in the child "text_6".
    /// </summary>
    private GameObject Booster() => Dusk("x2faster").With(Popping(Deck("bg", "FAIR WINDS", 760, 520).At(0, -20).With(
        Picture("light", Light(340)).At(-190, 50),
        Bobbing(Picture("boat", Thing("sailboat", 220)).At(-200, 60)),
        Picture("twice", Art("twice", 130, 90, (canvas, box) => IsleStyle.Golden.Draw(canvas, "X2", box.Shrink(10))))
            .At(-110, -40),
        Label("hint", "Every spin counts twice\ntowards your tasks!", 340, 80, IsleStyle.Foam.At(31)).At(150, 130),
        Amount("text_5", Thing("hourglass-not-done", 46), 290).At(150, 36),
        Amount("text_3", CoinPicture(44), 290).At(150, -36),
        Button("Button", "", Material.Emerald, 260).At(0, -160)
            .With(Label("text_6", "", 200, 54, TextStyle.Button.At(42)).At(0, 3)),
        CloseButton("button_1").At(364, 244))));
}
