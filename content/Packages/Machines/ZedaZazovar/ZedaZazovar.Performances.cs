/*
 * Builds one stage for each of the four performers. BuildPerformances sets up the game "feature"
 * with taller cells and calls Performance four times with a look, a figure, texts and a drawing.
 * Performance stacks backdrop, figure, reels, sign, curtain, shade and announcement from back to
 * front. Announcement paints the large sign, and Curtain defines an animated character whose key
 * the stage then plays. The names "angel" and "conjuror" also switch on special parts, so they
 * can't be renamed in one place alone.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZedaZazovar.ZedaZazovarLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

// The performers' stages, with larger symbols, and the curtains that fall on them.
internal sealed partial class ZedaZazovar
{
    /// <summary>Two whole symbols stand 100.5 units above and below the middle.</summary>
    private const float CellHeight = 201;

    private const float ReelsX = 150;
    private const float ReelsY = -32;

    /// <summary>
    /// The same window as in the base game at another height. Grounds, masks and frames take their
    /// size from it, so they stay in line with each other.
    /// </summary>
    private static readonly MachineLayout Stage = Window with { Y = ReelsY };

    private void BuildPerformances()
    {
        // The left CellHeight is the layout's own and the right one is the constant 201 above.
        Configure(new MachineGame("feature", Base, Cells with { CellHeight = CellHeight }), alsoFree: false);
        var flowers = Ordinary[5].Symbol;
        var wild = Ordinary[0].Symbol;
        Prefab(Performance("angel", Heaven, (Angel.Key, -80), "ANGEL", "A WIN HOLDS THE MIDDLE REEL FOR ONE MORE TIME",
            (canvas, cell, place) =>
            {
                SymbolArt.Draw(canvas, flowers, Theme, cell.Shrink(8));
                // Place 1 is the middle of three cells, framed because that reel is the one that
                // gets held.
                if (place == 1)
                {
                    FeatureArt.DrawHitFrame(canvas, new SKSize(cell.Width, cell.Height), Material.Gold, .3f);
                }
            },
            Announcement("one_more_time", Heaven, "ONE MORE TIME!")));
        Prefab(Performance(
            "cc", Airport, (Hostess.Key, -38), "AIR HOSTESS", "TALL WILDS ON ALL REELS", (canvas, cell, _) =>
            {
                canvas.Translate(cell.MidX, cell.MidY);
                // Moves to the middle of the cell, shrinks two cells to its height and steps back
                // by half the drawing, so the wild ends up centred. In a cell 110 high the scale
                // is 110 / (2 x cell height).
                canvas.Scale(cell.Height / (2 * Cells.CellHeight));
                canvas.Translate(-Cells.CellWidth / 2, -Cells.CellHeight);
                FeatureArt.DrawTallWild(canvas, Theme, Wild, new SKSize(Cells.CellWidth, 2 * Cells.CellHeight));
            }));
        // The margins 26, 13 and 0 make the wild grow from left to right: 58, 84 and 110 units in
        // cells of 110.
        Prefab(Performance("teacher", School, (Teacher.Key, -38), "TEACHER", "WILDS GROW WHEN THE REELS STAND", (canvas,
            cell, place) =>
            SymbolArt.Draw(canvas, wild, Theme, cell.Shrink(26 - 13 * place))));
        // No drawing here, since the multiplier fills the room between title and line.
        Prefab(Performance("conjuror", Magic, (Conjuror.Key, -38), "CONJUROR", "ONE MULTIPLIER FOR ALL WINS", null));
    }

    private GameObject Performance(
        string name,
        MachineTheme look,
        (string Key, float Y) performer,
        string title,
        string line,
        Action<SKCanvas, SKRect, int>? picture,
        GameObject? more = null)
    {
        var game = new MachineGame("stage_" + name, look, Stage);
        bool multiplies = name == "conjuror";
        // For the conjuror the title ends 76 right of the middle, and the number takes the space
        // from 97 to 207. Null stands for no further part.
        var sign = Node("title_2").With(
            Picture("sign", Sign(Texture(name + "_sign"), look, 470, 56, (canvas, box) =>
                look.Letters.DrawByInk(canvas, title, multiplies ? box with { Right = box.MidX + 76 } : box))),
            multiplies ? Label("mult_count", "", 110, 50, TextStyle.Gold.At(46)).At(152, 0) : null);
        var announcement = Announcement("title_center", look, title, line, picture);
        if (multiplies)
        {
            // The cells of other announcements are centred 23 below the middle of the sign, so at
            // -20 the number stands in their place.
            announcement.With(Label("mult_count", "", 300, 120, TextStyle.Gold.At(112)).At(0, -20));
        }
        // Order matters: the curtain falls over figure and reels, but the shade and the
        // announcement stay in front of it. Within "reels" the held light comes before the frame,
        // which therefore covers its outer edge. The shadow on the reels refers to the base game's
        // picture by key instead of drawing another.
        return Node("feature_" + name).With(
            Picture("stage", Background(Texture($"{name}_stage"), game)),
            EffectNode("ptc_appear", $"{Prefix}particles__{name}", Burst("#fff0b0", 50)).At(-410, 0),
            Node("icon_animation").At(-410, performer.Y).With(Actor("figure", performer.Key, "waiting").Scaled(1.1f)),
            Node("reels").At(ReelsX, ReelsY).With(
                Picture("ground", ReelGround(Texture($"{name}_reels"), game)),
                Node("View_Mask", Stage.Width, Stage.Height).Has<RectMask>(),
                Picture("shadow_edge", Engine.Sprite.Reference(Prefix + "base__item_shadow"))
                    .Sized(Stage.Width, Stage.Height + 10),
                Node("View_Mask_2", Stage.Width, Stage.Height),
                name == "angel" ? HeldReel() : null,
                Picture("frame", ReelFrame(Texture($"{name}_frame"), game))),
            Node("feature_icon").At(ReelsX, ReelsY + Stage.Height / 2 + 36).With(sign),
            Node("lianzi").With(Actor("curtain", Curtain(name, look), "open")),
            Node("shadow", 4000, 4000).Has<Shade>(shade => shade.Color = new Engine.Color(.05f, 0, .08f, .66f)),
            announcement,
            more).Untouchable();
    }

    /// <summary>Golden light around the middle reel, for as long as that stands still.</summary>
    private GameObject HeldReel() => Prop("held", Stage.CellWidth + 10, Stage.Height, (canvas, box) =>
    {
        // The prop is 10 wider than the reel, so the glow stands out by 5 on both sides. It has no
        // offset, which puts it on the middle reel.
        FeatureArt.DrawGlowingEdge(canvas, box.Size, SKColor.Parse("#ffc030"));
        var plate = Shapes.Box(box.MidX, box.Bottom - 24, 92, 32);
        Plaque.DrawDark(canvas, plate, Cuts.Pill, Material.Gold, 4, Material.Amber);
        Theme.PlainWords.Draw(canvas, "HELD", Shapes.Box(plate.MidX, plate.MidY, 60, 16));
    });

    /// <summary>A sign in the middle of the stage, with a line below it if there is more to say.</summary>
    /// <param name="picture">Draws each of three cells between the two.</param>
    private GameObject Announcement(
        string name, MachineTheme look, string title, string? line = null,
        Action<SKCanvas, SKRect, int>? picture = null)
    {
        // A picture calls for a line too: the cells lie 103 to 213 below the top of the sign,
        // within 270 but outside 120.
        float height = line is null ? 120 : 270;
        // The title is part of the texture's name because all four stages use "title_center";
        // without it their signs would share one name.
        return Picture(name, Sprite(Texture($"{name}_{title}"), 760, height + 60, canvas =>
        {
            // The 30 units left free on every side leave room for what the sign's drawing throws
            // beyond its box.
            var box = SKRect.Create(30, 30, 700, height);
            look.Cabinet.DrawSign(canvas, box);
            look.Letters.DrawByInk(canvas, title,
                Shapes.Box(box.MidX, line is null ? box.MidY : box.Top + 62, 560, 64));
            if (line is not null)
            {
                look.PlainWords.Draw(canvas, line, Shapes.Box(box.MidX, box.Bottom - 36, 610, 24));
            }
            foreach (var (place, cell) in Shapes.Box(box.MidX, box.Top + 158, 330, 110).Split(3).Index())
            {
                // A drawing may move or scale the canvas, as the air hostess's does. Going back to
                // the saved depth keeps that out of the next cell, even if it left further saves
                // open.
                int depth = canvas.Save();
                // The origin moves to the cell's corner, so the drawing gets a rectangle that
                // starts at 0, 0.
                canvas.Translate(cell.Left, cell.Top);
                picture?.Invoke(canvas, SKRect.Create(cell.Width, cell.Height), place);
                canvas.RestoreToCount(depth);
            }
        }));
    }

    /// <summary>Two halves that are gathered at the sides and then meet.</summary>
    private string Curtain(string name, MachineTheme look)
    {
        string key = $"{Prefix}animation__curtain_{name}";
        // The cast fails for a look with another kind of cabinet, so a performer's theme needs a
        // Proscenium.
        var velvet = ((Proscenium)look.Cabinet).Velvet;
        // Reaches 4 units past the middle, and so does its mirror image, so the closed halves
        // overlap by 8 and leave no slit.
        var half = new SKRect(-820, -300, 4, 330);
        // The joint is at the outer edge, x -820. Scaling therefore pulls the cloth towards the
        // side and moves the inner edge, not the outer one.
        var left = new Limb("left", half, canvas =>
        {
            Drapes.Draw(canvas, half, velvet.Darker(.04f), 44);
            // The gold hem spans -12 to 0, so it meets the mirrored hem exactly in the middle.
            Piece.Draw(canvas, new SKRect(half.Right - 16, half.Top, half.Right - 4, half.Bottom),
                Material.Gold.WithGrain(Grain.Cloth), 5);
        }).On(null, -820, 0);
        // "open" holds the halves 560 units out, with the left inner edge at -556, and lets them
        // sway a little. "lianzi" starts there and closes at .8. At .88 the width drops to .985,
        // which draws each edge back by about 12 units, and by 1 it has settled. The start must
        // match "open", or the cloth would jump.
        Character(key, """
            anim open 2 loop
              left.move    0:-560,0
              right.move   0:560,0
              left.scale   wave 1 1.006,1
              right.scale  wave 1 1.006,1
            anim lianzi 1
              left.move    0:-560,0 .8:0,0~smooth
              right.move   0:560,0 .8:0,0~smooth
              left.scale   0:1 .8:1 .88:.985,1 1:1
              right.scale  0:1 .8:1 .88:.985,1 1:1
            """, left, left.Mirror("right"));
        return key;
    }
}
