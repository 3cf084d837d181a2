/*
 * Registers the pieces that are put on the board while it runs, as sprites, templates, effects and
 * figures that are found by their keys. Build draws the column balls, then calls one method for
 * each group: cells, chest, boosters and celebration, and ends with the padlock. A moving piece
 * takes two steps: Figure registers the acts under a key, and a template holds a node that refers
 * to that key. The keys are the contract with whatever loads these pieces, so renaming one breaks
 * the lookup.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Bingo;

/// <summary>What code puts on the board: balls, marks, chests, boosters and the celebration.</summary>
internal sealed class BingoEffects : BingoPackage
{
    /// <summary>
    /// Prefix of most figure keys here; the figure and the node that plays it must add the same
    /// ending.
    /// </summary>
    private const string Figures = "rovav__bingogame__animation__";

    /// <summary>The numbers in the keys of the columns' balls.</summary>
    private static readonly int[] BallKeys = [2, 1, 4, 3, 5];

    protected override void Build()
    {
        foreach (var (column, key) in BallKeys.Index())
        {
            // The key's number isn't the column: column 0 is drawn as ball_02, column 1 as ball_01
            // and column 4 as ball_05. Reordering BallKeys would give balls the wrong column's
            // color.
            Sprite($"rovav__bingogame__image__qiu__ball_{key:00}", BallSize, BallSize, canvas =>
                BallArt.Draw(canvas, new SKPoint(BallSize / 2, BallSize / 2), BallSize * .46f,
                    BingoStyle.Columns[column]));
        }
        BuildCells();
        BuildChest();
        BuildBoosters();
        BuildCelebration();
        Figure(Figures + "suo", new Act("suo", "padlock/open")
        {
            Pictures = new()
            {
                ["shut"] = Icon("rovav__bingogame__image__suo", "locked", 56),
                ["open"] = Icon("rovav__bingogame__image__suo_open", "unlocked", 56),
            },
        });
        var padlock = Moving("suo_open", Figures + "suo", "suo");
        // Moving makes figures loop, but a padlock should open once. The figure can't be null
        // here, because Moving has just added it.
        padlock.Get<Figure>()!.StartsLooping = false;
        Template(Particles + "suo__prefad__bingo_suo",
            padlock.With(EffectNode("sparks", Particles + "suo", Trail(90))));
    }

    /// <summary>
    /// Mark and gilding, 78 and 86 wide, are sized to stay inside a board cell of 96.
    /// </summary>
    private void BuildCells()
    {
        var mark = Art("mark", 78, 78, (canvas, box) => BallArt.DrawMark(canvas, box.Center(), 39));
        var gilding = Art("gilding", 86, 86, (canvas, box) =>
        {
            // The box's corners lie about 61 from its center, so a radius of 60 spreads the fade
            // over the whole gilding.
            using var shine = Paints.RadialGradient(box.Center(), 60, SKColor.Parse("#60fff0a0"),
                SKColor.Parse("#ffffc020"));
            canvas.DrawRoundRect(box, 10, 10, shine);
        });
        Template(Prefabs + "signimage", Picture("signimage", mark).Untouchable());
        Template(Prefabs + "power_mask", Picture("power_mask", PowerBall).Untouchable());
        Template(Prefabs + "boximage", Picture("boximage", gilding).With(Picture("chest", Chest(38)).At(28, -30))
            .Untouchable());
        Effect(Particles + "binggoyemian2__prefad__xiaofengkuai_jiesuan", Ring(14, 210));
        // Raised by 146, the height of the globe's center on the board, so the stars fly out from
        // the globe.
        Template(Particles + "binggoyemian__prefad__qiu_jieguo_zhadian",
            EffectNode("burst", Particles + "ball", Ring(28, 520)).At(0, 146));
        Effect(Particles + "binggoyemian1__prefad__rili_loop_lizi", Glitter(540, 620, 3));
    }

    private void BuildChest()
    {
        // Three acts play the same clip and differ in the prize picture, so the act's name decides
        // what comes out of the chest. The node below names no starting act, which leaves that
        // choice to the code that opens it.
        Figure(Figures + "chest", Open("baoxiang_jinbi", Coins(96)), Open("baoxiang_bingo", Balls(96)),
            Open("baoxiang_moer", Rosette(84)));
        Template(Particles + "play_bingo__particle__prefad__baoxiang_kai", Node("baoxiang_kai").With(
            Moving("Graphic", Figures + "chest"),
            Label("ExtraText", "", 90, 36, TextStyle.Gold.At(32)).At(0, -72)));
        Template(Particles + "wupin_shouji__play_bingo__particle__prefad__wupin_shouji",
            EffectNode("wupin_shouji", Particles + "balls", Trail(90)).With(Picture("balls", Balls(96))).Untouchable());
        Template(Prefabs + "extracoin", Picture("token", Rosette(84))
            .With(Label("extracoin", "", 56, 30, BingoStyle.Cream.At(27))).Untouchable());

        // The picture keys are the names of the clip's parts, so they have to stay as they are.
        Act Open(string name, Sprite prize) => new(name, "bingo/open")
        {
            Pictures = new() { ["shut"] = Chest(120), ["open"] = Chest(120, isOpen: true), ["prize"] = prize },
        };
    }

    private void BuildBoosters()
    {
        // PowerBall is 90 wide and scaled by .7 to 63, close to the 58 of the chest and the x2
        // ball, so the pictures look alike in size.
        Booster("power_ball", Picture("picture", PowerBall).Scaled(.7f), "POWER BALLS", "0");
        Booster("power_chest", Picture("picture", Chest(58)), "CHEST RUSH", "");
        Booster("power_x2Ball", Picture("picture", Ball(4, 58, "x2")), "DOUBLE BALL", "");
        Booster("bingo_booster", Picture("picture", PowerBall).Scaled(.7f), "WIN FASTER WITH", "BOOSTERS");
        // At 20 a second and a life of .4, about 8 glows overlap at a time. The random rotation
        // keeps their rays from lining up.
        Template("bingogame__particles__power_particle__prefab__guangqiu", Node("guangqiu").With(EffectNode(
            "light", Particles + "glow", Trail(50), new ParticleData("glow")
            {
                Sprite = Light(130),
                Rate = 20,
                Duration = .5f,
                Life = new(.4f, .4f),
                Rotation = new(0, 360),
            })));

        // The picture is centered at -64 and the words start at 32 - 61 = -29, so a picture up to
        // about 70 wide stays clear of them.
        void Booster(string name, GameObject picture, string caption, string text) =>
            Template(Prefabs + name, Node(name).With(
                picture.At(-64, 0),
                Label("caption", caption, 122, 20, BingoStyle.Cream.At(16)).At(32, 16),
                Label("label", text, 122, 32, TextStyle.Gold.At(27)).At(32, -11)).Untouchable());
    }

    private void BuildCelebration()
    {
        // The part named in the clip's text, light, is the one drawn by the sprite passed to the
        // act. It swells early on and turns at an even pace.
        Figure(Figures + "light", new Act("xingxing_loop", "light/turn", Light(760))
        {
            Text = """
                part light symbol
                anim turn 6
                  light.scale 0:0 .08:1.3~out
                  light.rotate 0:0 1:150~linear
                """,
        });
        Template(Particles + "binggoyemian4__prefad__xingxing_tanchuang_loop",
            Moving("light", Figures + "light", "xingxing_loop"));
        // Four bursts give 30 + 20 + 30 + 24 = 104 stars. Duration has to outlast the last burst
        // at 2.6, or that burst would be lost. The stars stay opaque for most of their life and
        // fade at its end.
        Effect(Particles + "binggoyemian3__prefad__binggou_xingxing", Burst("#ffd060", 50), new ParticleData("stars")
        {
            Sprite = Star,
            AddsLight = false,
            Bursts = [new(0, 30), new(.5f, 20), new(1.4f, 30), new(2.6f, 24)],
            Duration = 2.7f,
            Life = new(1.2f, 2),
            Speed = new(300, 900),
            Gravity = new(0, -600),
            Drag = .8f,
            Scale = new(.5f, 1.5f),
            ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
            Spin = new(-240, 240),
        });
        // One confetti emitter for each column color, all from a point high above the center. It
        // needs the color's Name to be hex digits, as a # is put before it.
        Template(Particles + "RawImage", EffectNode(
            "shower", Particles
                + "shower", [.. BingoStyle.Columns.Select(color => Confetti(1500, "#" + color.Name, 8))]).At(0, 370));
        // Letters names its pictures letter0, letter1 and so on, and the clip must use the same
        // names for its parts.
        Figure(Prefabs + "bingoxingxing",
            new Act("bingo_cheer", "word/cheer") { Text = BingoClips.Word(186), Pictures = Letters(196) });
    }

    /// <summary>Stars that fly apart and are gone within half a second.</summary>
    private ParticleData Ring(int count, float speed) => new("ring")
    {
        Sprite = Star,
        AddsLight = false,
        Bursts = [new(0, count)],
        Duration = .1f,
        Life = new(.35f, .48f),
        Speed = new(speed * .75f, speed),
        Scale = new(.3f, .6f),
        ScaleOverLife = [0, 0, 1.2f, 1, 0],
        ColorOverLife = [Color.White, Color.White],
        Spin = new(-300, 300),
    };
}
