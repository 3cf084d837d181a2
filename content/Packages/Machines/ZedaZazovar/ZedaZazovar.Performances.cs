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

    private const float ReelsX = 140;
    private const float ReelsY = -32;

    private static readonly MachineLayout Stage = Window with { Y = ReelsY };

    private void BuildPerformances()
    {
        Configure(new MachineGame("feature", Base, Cells with { CellHeight = CellHeight }), alsoFree: false);
        Prefab(Performance("angel", Heaven, (Angel.Key, -80), "ANGEL", "A WIN HOLDS THE MIDDLE REEL FOR ONE MORE TIME",
            Announcement("one_more_time", Heaven, "ONE MORE TIME!")));
        Prefab(Performance("cc", Airport, (Hostess.Key, -44), "AIR HOSTESS", "TALL WILDS ON ALL REELS"));
        Prefab(Performance("teacher", School, (Teacher.Key, -44), "TEACHER", "WILDS GROW WHEN THE REELS STAND"));
        Prefab(Performance("conjuror", Magic, (Conjuror.Key, -50), "CONJUROR", "ONE MULTIPLIER FOR ALL WINS"));
    }

    private GameObject Performance(
        string name, MachineTheme look, (string Key, float Y) performer, string title, string line, GameObject? more = null)
    {
        var game = new MachineGame("stage_" + name, look, Stage);
        bool multiplies = name == "conjuror";
        var sign = Node("title_2").With(
            Picture("sign", Sign(Texture(name + "_sign"), look, 470, 56, (canvas, box) =>
                look.Letters.DrawByInk(canvas, title, multiplies ? box with { Right = box.MidX + 76 } : box))),
            multiplies ? Label("mult_count", "", 110, 50, TextStyle.Gold.At(46)).At(152, 0) : null);
        var announcement = Announcement("title_center", look, title, line);
        if (multiplies)
        {
            announcement.With(Label("mult_count", "", 300, 120, TextStyle.Gold.At(116)).At(0, -14));
        }
        return Node("feature_" + name).With(
            Picture("stage", Background(Texture($"{name}_stage"), game)),
            EffectNode("ptc_appear", $"{Prefix}particles__{name}", Burst("#fff0b0", 50)).At(-390, 0),
            Node("icon_animation").At(-390, performer.Y).With(Actor("figure", performer.Key, "waiting").Scaled(1.16f)),
            Node("reels").At(ReelsX, ReelsY).With(
                Picture("ground", ReelGround(Texture($"{name}_reels"), game)),
                Node("View_Mask", Stage.Width, Stage.Height).Has<RectMask>(),
                Picture("shadow_edge", Engine.Sprite.Reference(Prefix + "base__item_shadow")).Sized(Stage.Width, Stage.Height + 10),
                Node("View_Mask_2", Stage.Width, Stage.Height),
                Picture("frame", ReelFrame(Texture($"{name}_frame"), game))),
            Node("lianzi").With(Actor("curtain", Curtain(name, look), "open")),
            Node("feature_icon").At(ReelsX, ReelsY + Stage.Height / 2 + 36).With(sign),
            Node("shadow", 4000, 4000).Has<Image>(shade => shade.Color = new Engine.Color(.05f, 0, .08f, .66f)),
            announcement,
            more).Untouchable();
    }

    /// <summary>A sign in the middle of the stage, with a line below it if there is more to say.</summary>
    private GameObject Announcement(string name, MachineTheme look, string title, string? line = null)
    {
        float height = line is null ? 120 : 250;
        return Picture(name, Sprite(Texture($"{name}_{title}"), 760, height + 60, canvas =>
        {
            var box = SKRect.Create(30, 30, 700, height);
            look.Cabinet.DrawSign(canvas, box);
            look.Letters.DrawByInk(canvas, title, Shapes.Box(box.MidX, line is null ? box.MidY : box.Top + 62, 560, 64));
            if (line is not null)
            {
                look.PlainWords.Draw(canvas, line, Shapes.Box(box.MidX, box.Bottom - 34, 610, 25));
            }
        }));
    }

    /// <summary>Two halves that are gathered at the sides and then meet.</summary>
    private string Curtain(string name, MachineTheme look)
    {
        string key = $"{Prefix}animation__curtain_{name}";
        var velvet = ((Proscenium)look.Cabinet).Velvet;
        var half = new SKRect(-820, -300, 4, 330);
        var left = new Limb("left", half, canvas =>
        {
            Drapes.Draw(canvas, half, velvet.Darker(.04f), 44);
            Drapes.DrawSwags(canvas, new SKRect(half.Left, half.Bottom - 34, half.Right, half.Bottom - 4), 14, Material.Gold, Material.Gold);
        }).On(null, -820, 0);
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
