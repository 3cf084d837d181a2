/*
 * Builds the machine's pick bonus: the grill with eight chilli buttons, its heading, the display
 * of free spins and win factor, and the pans that show an award. BuildPick makes the prefabs and
 * calls BuildAwards, which turns the Awards table into a dark and a light picture for each form.
 * Award supplies the drawing of a pan, and StartPanel uses it too, finding the index by the
 * award's name. Node positions count upwards from a panel's middle, while drawing coordinates
 * count downwards from a picture's top left corner.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZividazArezez.ZividazArezezLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

// The pick: eight chillies on an open grill, and the pans that they turn into.
internal sealed partial class ZividazArezez
{
    /// <summary>
    /// The names are keys: BuildAwards makes texture and prefab names from them, such as
    /// retrigger_dark_collect, and StartPanel searches here for all_win_2 and retrigger. An empty
    /// Number makes Award draw two moons in its place.
    /// </summary>
    private static readonly (string Name, string Number, string Words, Material Color)[] Awards =
    [
        ("free_games_2", "+2", "FREE SPINS", Material.Emerald),
        ("free_games_3", "+3", "FREE SPINS", Material.Sapphire),
        ("free_games_5", "+5", "FREE SPINS", Material.Violet),
        ("all_win_2", "x2", "ALL WINS", Material.Ruby),
        ("retrigger", "", "RETRIGGER", Material.Aqua),
    ];

    /// <summary>An award in its pan.</summary>
    /// <param name="isLast">It also ends the pick.</param>
    private static Motif Award(int index, bool isLast = false) => new((canvas, box) =>
    {
        // The table is read when the pan is drawn, not when the Motif is made, so a wrong index
        // fails only here.
        var (_, number, words, color) = Awards[index];
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(box.MidX, box.MidY);
        // The pan is laid out around its middle in a space of 200 by 170. A box of 230 by 190
        // gives the smaller of 1.15 and 1.118, so the height decides; one of 190 by 162 gives .95
        // by its width.
        canvas.Scale(Math.Min(box.Width / 200, box.Height / 170));
        Base.Cabinet.DrawMedallion(canvas, default, 80, color);
        if (number == "")
        {
            Moon.AsMotif(Base).Draw(canvas, Shapes.Box(-29, -24, 64, 64));
            Moon.AsMotif(Base).Draw(canvas, Shapes.Box(29, -24, 64, 64));
        }
        else
        {
            Base.Letters.DrawByInk(canvas, number, Shapes.Box(0, -24, 104, 58));
        }
        Base.PlainWords.Draw(canvas, words, Shapes.Box(0, 27, 128, 20));
        if (isLast)
        {
            // The band covers y from 45 to 79, below the words and within the 85 units that the
            // layout has under its middle.
            var band = Shapes.Box(0, 62, 150, 34);
            Plaque.DrawGlossy(canvas, band, Cuts.Pointed(12), Material.Gold, 3, Material.Lacquer);
            Base.PlainWords.Draw(canvas, "LAST PICK", SKRect.Inflate(band, -20, -9));
        }
    });

    private void BuildPick()
    {
        Material[] skins = [Chillies.Red, Chillies.Green, Chillies.Yellow];
        // Three sprites serve all eight buttons. (index + index / 4) % 3 colours the upper row
        // red, green, yellow, red and the lower one yellow, red, green, yellow.
        var chillies = Array.ConvertAll(skins, skin => Sprite(Texture("pick_" + skin.Name), 220, 172, canvas =>
            Layers.Shadowed(
                canvas, 8, () => Chillies.Of(skin).Turned(42).Draw(canvas, Shapes.Box(116, 82, 200, 196)))));

        // The game puts the panel 24 units above the middle of the screen. The grill appears slowly, and until then the night hides the reels, which the flames would uncover.
        Prefab(Node("free_select_panel").With(
            Node("night", 1700, 900).Has<Image>(image => image.Color = Color.Parse("#180602")),
            Picture("bg_img", Sprite(Texture("pick_ground"), 1600, 720, DrawOpenGrill)).At(0, -24),
            Node("bg").With([.. Enumerable.Range(0, 8).Select(index => Node($"chili_{index}")
                .At(index % 4 * 220 - 330, index < 4 ? 24 : -150)
                .With(Picture("icon_btn", chillies[(index + index / 4) % skins.Length]).Has<Engine.Button>()))])));
        Prefab(Heading("choose_free_title", "PICK A CHILLI", 520, 76));
        Prefab(Node("free_select_free_games_at").With(
            Prop("pick_display", 660, 100, (canvas, box) =>
            {
                Plaque.DrawDark(canvas, box.Shrink(12), Cuts.Pointed(24), Material.Copper, 6, Material.Ebony);
                Theme.PlainWords.Draw(canvas, "FREE SPINS, WINS x", Shapes.Box(box.MidX + 16, box.MidY, 400, 36));
            }),
            Label("free_count", "5", 90, 66, TextStyle.Gold.At(62)).At(-240, 0),
            Label("multi", "1", 60, 66, TextStyle.Gold.At(62)).At(250, 0)).Untouchable());
        Frames("choose_free_title", Figures + "choose_free_title__choose_free_title_{0}", 8, 400, 56, (canvas, share) =>
        {
            // The two flames are half a cycle apart, so that the sides do not flicker in step.
            Flames.Draw(canvas, SKRect.Create(4, 4, 38, 44), Material.Fire, 3, share);
            Flames.Draw(canvas, SKRect.Create(358, 4, 38, 44), Material.Fire, 3, share + .5f);
        });
        Prefab(Node("2_scatter_retrigger").With(Prop("pick_note", 500, 56, (canvas, box) =>
        {
            Plaque.DrawDark(canvas, box.Shrink(9), Cuts.Pointed(14), Material.Copper, 3, Material.Aqua);
            Theme.PlainWords.Draw(canvas, "2 SCATTERS WIN MORE SPINS", SKRect.Inflate(box, -44, -18));
        })));
        BuildAwards();
        Effect(Effects + "lajiao_xuanze_dianji", Burst("#ff9020", 26));

        // The game shows these twice: as they are on the grill, and at double size in the hearths beside it.
        Figure(Figures + "pick_fires", Acts(
            Flicker("burn", 4, 9),
            Phases("pick_fires", 660, 240, (canvas, box, phase) =>
            {
                // At double size the 286 units become 572, which is how far DrawOpenGrill puts its
                // hearths from the middle: 800 - 572 = 228 and 800 + 572 = 1372. Move both
                // together.
                Flames.Draw(canvas, Shapes.Box(box.MidX - 286, box.MidY + 66, 64, 80), Material.Fire, 3, phase);
                Flames.Draw(canvas, Shapes.Box(box.MidX + 286, box.MidY + 66, 64, 80), Material.Fire, 3, phase + .5f);
            }),
            "lajiao_xiaoyouxi_beijing:burn"));
    }

    private void BuildAwards()
    {
        foreach (var (index, award) in Awards.Index())
        {
            foreach (string form in (string[])["normal", "collect"])
            {
                // One sprite serves both pictures, and only the colour of the dark one's Image
                // dims it, so a change to the drawing reaches both.
                var pan = Sprite(Texture($"{award.Name}_{form}"), 230, 190, Award(index, isLast: form == "collect"));
                var dark = Picture($"{award.Name}_dark_{form}", pan).Untouchable();
                dark.Get<Image>()!.Color = new Color(.42f, .4f, .46f);
                Prefab(dark);
                Prefab(Picture($"{award.Name}_light_{form}", pan).Untouchable());
            }
        }
    }

    private static void DrawOpenGrill(SKCanvas canvas)
    {
        // The grate has to lie under BuildPick's buttons. The picture's middle (800, 360) sits at
        // -24 in the panel, so the rows at 24 and -150 land at y 312 and 486, and four columns of
        // 220 fill 880 of the 920 units of width.
        var grate = new SKRect(340, 226, 1260, 584);
        Base.Background(new Scenery(canvas, new SKSize(1600, 720)));
        Rays.DrawGlow(canvas, grate.Center(), 700, SKColor.Parse("#80ff6010"));
        foreach (float x in (float[])[228, 1372])
        {
            Rays.DrawGlow(canvas, new SKPoint(x, 530), 170, SKColor.Parse("#a0ff7010"));
            // The stones form a shallow bowl: the middle one lies at y 584, its neighbours at 581
            // and the outer ones at 572. They are 38 wide but 30 apart, so they overlap.
            for (int stone = -2; stone <= 2; stone++)
            {
                Piece.Draw(
                    canvas, Shapes.Box(x + stone * 30, 584 - stone * stone * 3, 38, 28), Material.Granite, 10, 13);
            }
        }
        Plaque.Draw(canvas, grate.Shrink(-20), Cuts.Round(46), Material.Copper, 18, () =>
        {
            using var ash = Paints.Fill(SKColor.Parse("#40140408"));
            Flames.DrawCoals(canvas, grate.Shrink(-10), Material.Fire, 44);
            // DrawPaint has no bounds of its own and fills the whole clip that is in force inside
            // this callback.
            canvas.DrawPaint(ash);
            // Nine rows of 42 units carry a bar each. They come after the ash, so that it dims the
            // coals and not the steel.
            foreach (var bay in grate.Shrink(-10).Split(1, 9))
            {
                Piece.Draw(canvas, Shapes.Box(bay.MidX, bay.MidY, bay.Width, 10), Smoker.Steel, 5);
            }
        });
    }
}
