/*
 * Builds the pictures, prefabs and clips that surround the two special games. BuildRespins makes
 * the ground, the change of scene and the counter of the series, with BuildLight adding one
 * numbered heart for each count. BuildFreeGame first makes the closing lid and the extra hearts,
 * then the start window, the two panels and the stars of the ending. Clip texts and nodes measure
 * height in opposite ways: in a clip a negative y lies higher, while a node placed with At goes up
 * with a positive one.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VazovevuDizur.VazovevuDizurLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VazovevuDizur;

// The series and the free game: what leads into them, counts them and ends them.
internal sealed partial class VazovevuDizur
{
    /// <summary>
    /// Bounds both the numbered lights and the counters, so a longer series needs only this number
    /// raised, as long as the sign still has room for its hearts.
    /// </summary>
    private const int MostRespins = 5;

    /// <summary>How far the title lies above the place that the client gives the counter.</summary>
    private const float CounterRise = 32;

    private void BuildRespins()
    {
        // This is a copy of the normal look with darker reels. Base itself stays as it is, so the
        // normal game does not darken with it.
        var series = Base with { Cabinet = Base.Cabinet with { Reels = ("#14040a", "#2c0a16") } };
        ReelGround(Prefix + "base__respin_reels", new MachineGame("respin", series, Layout) { IsGrid = true });
        // The order matters: glow, bokeh and vignette are laid over the drapes and would vanish
        // beneath them.
        Sprite(Prefix + "base__respin_bg", Layout.Screen.Width, Layout.Screen.Height, canvas =>
        {
            var screen = SKRect.Create(Layout.Screen);
            Drapes.Draw(canvas, screen, Material.Ruby.Darker(.1f), 70);
            new Scenery(canvas, Layout.Screen).Glow(.5f, .4f, .9f, "#60ff6070").Bokeh(18, 9, "#ff8090", "#ffd890")
                .Vignette("#c0100004");
        });
        Sprite(Prefix + "base__respin__respin_dark", 172, 152, canvas =>
        {
            // The radius of 120 reaches just past the corners, which lie about 115 from the
            // middle, so the shade changes over the whole cell. Its alpha grows from d0 in the
            // middle to f0 outside, about 82% to 94%.
            using var shade = Paints.RadialGradient(new SKPoint(86, 76), 120, SKColor.Parse("#d0380818"),
                SKColor.Parse("#f0140208"));
            canvas.DrawRect(0, 0, 172, 152, shade);
        });
        Prefab(Node("respin_change").With(Picture("red", Sprite(Texture("velvet"), 1640, 760, canvas =>
        {
            Walls.DrawQuilt(canvas, SKRect.Create(1640, 760), 150, Material.Ruby.Darker(.04f), Material.Gold);
            new Scenery(canvas, new SKSize(1640, 760)).Vignette("#b0200004");
        }))));
        // Lock and shine share their scale keys and have to be changed together, or the light
        // slides off the padlock. All parts end at scale or alpha 0, so the clip leaves nothing on
        // the screen.
        Figure(Prefix + "animation__respin_zc", Acts(
            """
            part rays  rays add
            part lock  lock
            part shine lock add
            part star1 sparkle add @-130,-90
            part star2 sparkle add @140,40
            anim beat 2
              rays.scale  0:0 .3:1.8~out .8:2 1:2.2
              rays.alpha  0:0 .2:.9 .8:.9 1:0
              rays.rotate 0:0 1:80~linear
              lock.scale  0:0 .25:1.15~out .32:1 .42:1.2~out .5:1.02 .57:1.14~out .66:1 .86:1 1:0~in
              shine.scale 0:0 .25:1.15~out .32:1 .42:1.2~out .5:1.02 .57:1.14~out .66:1 .86:1 1:0~in
              shine.alpha .32:0 .42:.6 .5:0 .57:.4 .66:0
              star1.scale .3:0 .4:2.4 .54:0
              star2.scale .46:0 .56:2.4 .7:0
            """,
            [("lock", Sprite(Texture("large_lock"), 300, 380, Padlock))],
            "respin_zc:beat"));

        // The empty action leaves the sign blank, as word and hearts are separate nodes above it.
        // One picture serves all the counters.
        var sign = Sign(Texture("counter"), series, 400, 68, (_, _) => { });
        for (int count = 1; count <= MostRespins; count++)
        {
            BuildLight(count);
        }
        // Counters exist for 3, 4 and 5 respins only, while the lights start from 1, because a
        // counter of three still needs hearts 1 and 2.
        for (int count = 3; count <= MostRespins; count++)
        {
            const float step = 48;
            float middle = 76;
            // The hearts' places are centred on 76, to the right of the word. For a count of 3
            // they lie at 28, 76 and 124; for 4 at 4, 52, 100 and 148. Dividing by 2f keeps the
            // half step that an even count needs. The count_ nodes are left empty here and only
            // mark the places.
            Prefab(Node($"respinleft_{count}").With(
                Picture("bg", sign).At(0, CounterRise),
                Picture("word", Words(Texture("respins"), "Respins", 170, 52)).At(-108, CounterRise)).With(
                [.. Enumerable.Range(1, count)
                    .Select(place => Node("count_" + place)
                        .At(middle + (place - (count + 1) / 2f) * step, CounterRise))])
                .Untouchable());
        }
    }

    /// <summary>One of the counter's hearts with its number.</summary>
    private void BuildLight(int number)
    {
        // Name and number are both part of the texture's key, so the dim and lit hearts of each
        // number stay apart. The heart is smaller than its 58 by 56 picture, which leaves room for
        // its shadow.
        Sprite Draw(string name, Material stone, Material setting) =>
            Sprite(Texture($"light_{name}_{number}"), 58, 56, canvas =>
            {
                Jewels.DrawHeart(canvas, Shapes.Box(29, 29, 46, 43), stone, setting);
                // The number sits 3 units above the heart's middle, since the wide part of a heart
                // lies high.
                Theme.PlainWords.Draw(canvas, $"{number}", Shapes.Box(29, 26, 20, 20));
            });
        // No clip touches the dim heart, so it stays in place and shows wherever the lit one is
        // gone. Black hides the lit heart by scale, down lets it swell and fade, and up brings it
        // back. Each state name carries the number, so every light answers only to its own.
        Figure($"{Prefix}animation__light_{number}", Acts(
            """
            part dim   dim
            part lit   lit
            part shine lit add
            anim black 1 loop
              lit.scale   0:0 1:0
            anim down .3
              lit.scale   0:1 1:1.4~out
              lit.alpha   0:1 1:0
            anim up .3
              lit.scale   0:.4 .6:1.25~out 1:1
              lit.alpha   0:0 .3:1
            anim reset .8
              lit.scale   0:1 .25:1.6~out .5:.95 .7:1.15~out 1:1
              shine.scale 0:1 .25:1.6~out .5:.95 .7:1.15~out 1:1
              shine.alpha 0:0 .25:1 .6:0
            anim normal 1.1 loop
              lit.scale   0:1 .1:1.14~out .24:1 .36:1.08~out .56:1 1:1
            """,
            [("dim", Draw("dim", Material.Ebony, Material.Iron)), ("lit", Draw("lit", Material.Ruby, Material.Gold))],
            $"respin_{number}_black:black", $"respin_{number}_down:down", $"respin_{number}_up:up",
            $"respin_{number}_reset:reset", $"respin_{number}_normal:normal"));
    }

    private void BuildFreeGame()
    {
        BuildLid();
        BuildExtraHearts();
        // Open ends with the beams at 2.2 and the board at 1, which is where wait begins and ends.
        // Keep these values equal, or the window jumps when one clip follows the other or the loop
        // restarts.
        Figure(Prefix + "animation__window", Acts(
            """
            part beams rays add
            part board board
            anim open .4
              beams.scale  0:0 1:2.2~out
              board.scale  0:.8 .6:1.05~out 1:1
              board.alpha  0:0 .3:1
            anim wait 8 loop
              beams.scale  0:2.2 .5:2.5 1:2.2
              beams.rotate 0:0 1:120~linear
              board.scale  0:1 1:1
            """,
            [("board", DrawBoard(560, 360))],
            "fg_window_start:open",
            "fg_window_loop:wait"));
        // A press anywhere on the window starts the game, so the button itself is only a picture.
        var startButton = CabinetButton("start", "START").Get<Image>()!.Sprite!;
        // The clear area comes last and covers the window. Because nothing of it can be seen, it
        // does not shrink when pressed.
        Prefab(Shade("trigger_free").With(Node("bg").With(
            Heading("heading", "Free Spins").At(0, 200),
            Label("times", "10", 400, 140, TextStyle.Gold.At(140)).At(0, 76),
            Line("line", "EXTRA HEARTS ON THE REELS", 500).At(0, -30),
            Picture("touch_to_start", startButton).At(0, -112),
            Node("start", 1280, 560).Has<Image>(area => area.Color = Color.Clear)
                .Has<Engine.Button>(button => button.ShrinksWhenPressed = false))));
        Prefab(WithBeams(WinPanel("statement_free", Heading("title", "You Have Won"), "label_win")));
        Prefab(MoreFreeSpins("extra_trigger_free"));

        // The stars flash one after another, and each is back at 0 before its clip ends, so both
        // loops restart unnoticed. The two clips drive different stars and so do not disturb each
        // other.
        Figure(Prefix + "animation__fg_end", Acts(
            """
            part star1 sparkle add @-240,-90
            part star2 sparkle add @250,-50
            part star3 sparkle add @-200,110
            part star4 sparkle add @210,120
            part star5 sparkle add @-150,0
            part star6 sparkle add @150,-4
            anim around 2.4 loop
              star1.scale 0:0 .08:2 .2:0
              star2.scale .25:0 .33:2 .45:0
              star3.scale .5:0 .58:1.8 .7:0
              star4.scale .72:0 .8:2 .92:0
            anim title 1.8 loop
              star5.scale .1:0 .2:1.5 .36:0
              star6.scale .5:0 .62:1.5 .78:0
            """,
            [],
            "fg_end_tc:around",
            "end_title:title"));
    }

    /// <summary>What tells that the free game has more hearts: a large one that beats, and small ones that fall.</summary>
    private void BuildExtraHearts()
    {
        // The heart is given once and drawn twice, as body and as added light, with the same scale
        // keys for both. It grows from nothing and returns to nothing.
        Figure(Prefix + "animation__large_heart", Acts(
            """
            part rays  rays add
            part large heart
            part shine heart add
            anim beat 3.5
              rays.scale  0:0 .2:2~out .85:2.2 1:0
              rays.alpha  0:0 .1:.8 .85:.8 1:0
              rays.rotate 0:0 1:120~linear
              large.scale 0:0 .1:1.1~out .16:1 .26:1.2~out .32:1.02 .37:1.12~out .44:1 .54:1.2~out .6:1.02 .65:1.12~out .72:1 .9:1 1:0
              shine.scale 0:0 .1:1.1~out .16:1 .26:1.2~out .32:1.02 .37:1.12~out .44:1 .54:1.2~out .6:1.02 .65:1.12~out .72:1 .9:1 1:0
              shine.alpha .16:0 .26:.5 .34:0 .46:0 .54:.5 .62:0
            """,
            [("heart", Sprite(Texture("huge_heart"), 300, 280, RedHeart))],
            "add_coins_2:beat"));
        // Moves are offsets from the place after the @, so 0,0 is where a heart comes to rest. The
        // hearts land in turn at .2, .28, .34 and .4 of the clip, hop up by 20 and settle. A late
        // heart repeats its first position until its fall begins; without that second key it would
        // start to sink at once. All four fade together from .9.
        Figure(Prefix + "animation__small_hearts", Acts(
            """
            part one   small @-320,-100
            part two   small @320,-100
            part three small @-200,90
            part four  small @200,90
            anim fall 3.5
              one.move    0:0,-420 .2:0,0~in .26:0,-20~out .3:0,0~in 1:0,0
              two.move    0:0,-420 .08:0,-420 .28:0,0~in .34:0,-20~out .38:0,0~in 1:0,0
              three.move  0:0,-560 .14:0,-560 .34:0,0~in .4:0,-20~out .44:0,0~in 1:0,0
              four.move   0:0,-560 .2:0,-560 .4:0,0~in .46:0,-20~out .5:0,0~in 1:0,0
              one.alpha   .9:1 1:0
              two.alpha   .9:1 1:0
              three.alpha .9:1 1:0
              four.alpha  .9:1 1:0
            """,
            [("small", Sprite(Texture("middle_heart"), 130, 122, RedHeart))],
            "add_coins_1:fall"));
        Prefab(Node("extra_diamonds_added").With(Node("bg").With(
            CabinetBoard("board", 620, 150),
            Picture("words", Words(Texture("extra_hearts"), "Extra Hearts Added", 590, 110)).At(0, -4))).Untouchable());
    }

    /// <summary>
    /// The case shuts over the screen and opens on the other game. The client changes them after half of the time.
    /// </summary>
    private void BuildLid()
    {
        // Each half is 420 high and is placed 209 from the centre, so the upper one ends at 1 and
        // the lower one begins at -1. This overlap of 2 keeps a line of light from showing between
        // them.
        var half = SKRect.Create(1680, 420);
        Sprite Draw(string name, bool isUpper) => Sprite(Texture("lid_" + name), half.Width, half.Height, canvas =>
        {
            // The gold strip, 26 high, lies on the side where the halves meet: at the bottom of
            // the upper one and the top of the lower one.
            var edge = isUpper ? half with { Top = half.Bottom - 26 } : half with { Bottom = half.Top + 26 };
            Walls.DrawQuilt(canvas, half, 130, Black, Material.Gold);
            Piece.Draw(canvas, edge, Material.Gold, 8, 2);
        });
        // The halves meet at .36, spring apart by 9 each, and are fully shut from .45 to .58. The
        // change of games at half time, .5, has to stay inside that span, or it will be seen. The
        // padlock shrinks away while the halves begin to part.
        Figure(Prefix + "animation__fg_zc", Acts(
            """
            part upper upper @0,-209
            part lower lower @0,209
            part lock  lock
            part shine lock add
            part star1 sparkle add @-120,-60
            part star2 sparkle add @130,50
            anim shut 2
              upper.move  0:0,-440 .36:0,0~in .41:0,-9~out .45:0,0~in .58:0,0 .96:0,-440~in 1:0,-440
              lower.move  0:0,440 .36:0,0~in .41:0,9~out .45:0,0~in .58:0,0 .96:0,440~in 1:0,440
              lock.scale  .3:0 .42:1.2~out .48:1 .56:1 .64:0~in
              shine.scale .3:0 .42:1.2~out .48:1 .56:1 .64:0~in
              shine.alpha .36:0 .44:.8 .54:0
              star1.scale .4:0 .46:2.4 .56:0
              star2.scale .44:0 .52:2.4 .62:0
            """,
            [("upper", Draw("upper", true)), ("lower", Draw("lower", false)),
                ("lock", Sprite(Texture("large_lock"), 300, 380, Padlock))],
            "fg_zc:shut"));
    }

    /// <summary>
    /// Builds a whole board node only to take its picture, for use as a part in a clip. It relies
    /// on that node having an image and would throw without one.
    /// </summary>
    private Sprite DrawBoard(float width, float height) => CabinetBoard("board", width, height).Get<Image>()!.Sprite!;
}
