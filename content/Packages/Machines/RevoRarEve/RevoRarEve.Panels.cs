/*
 * Builds the prefabs shown around the free game and a jackpot: the choice of a wheel, the start
 * and end of the free spins, and the jackpot win. BuildPanels first draws the frames of the
 * running lights, then puts each panel together from pictures, labels and buttons and lifts it
 * with Over. Digits, JackpotName and ButtonFaces make sprites under set keys, and some calls are
 * there for that alone and drop the result. ButtonBox and Card set the size of the pictures as
 * well as of the lights that run over them.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

// The choice of a wheel, and the panels of a jackpot and of the free game.
internal sealed partial class RevoRarEve
{
    /// <summary>
    /// Has to stay below PanelOrder, or a wheel's screen would cover the panels that open over it.
    /// </summary>
    private const int WheelOrder = 300;
    private const int PanelOrder = 310;

    /// <summary>
    /// The margin of 16 is on each side, so a button's picture is 292 by 106.
    /// </summary>
    private static readonly SKRect ButtonBox = SKRect.Create(16, 16, 260, 74);
    /// <summary>
    /// With 24 on each side the card's picture is 378 by 448. The frames of its light have the same
    /// size, so the sparks run along the card's edge without any offset.
    /// </summary>
    private static readonly SKRect Card = SKRect.Create(24, 24, 330, 400);

    private void BuildPanels()
    {
        Frames(
            "choose_frame_light", Prefix + "frames__choice_{0}", 12, Card.Right + 24, Card.Bottom + 24, DrawCardLight);
        foreach (string name in (string[])["start_button", "collect_button"])
        {
            Frames(name, $"{Prefix}frames__{name}_{{0}}", 16, ButtonBox.Width, ButtonBox.Height, DrawButtonLight);
        }
        Frames("congratulation_wd", Prefix + "frames__title_{0}", 20, 480, 100, (canvas, share) =>
        {
            // The two sparkles cross in opposite directions. The sine returns each to its smallest
            // size at both ends of the way: the first grows from 4 to 34 and shrinks to 4 again.
            Rays.DrawSparkle(canvas, new SKPoint(40 + 400 * share, 38), 4 + 30 * MathF.Sin(share * MathF.PI));
            Rays.DrawSparkle(canvas, new SKPoint(440 - 400 * share, 68), 2 + 18 * MathF.Sin(share * MathF.PI));
        });

        Prefab(Over(Shade("trigger_free").With(Node("bg").With(
            [.. Element.Both.Select(Choice),
                Heading("heading", "CHOOSE YOUR WHEEL", 620, 92).At(0, 262).Untouchable()]))));

        Prefab(Over(Panel("freespin_start", 560, 360,
            Congratulation().At(0, 200),
            Label("freespin_count", "10", 400, 140, TextStyle.Gold.At(140)).At(0, 66),
            Picture("word", Words(Texture("free_spins"), "FREE SPINS", 440, 84)).At(0, -34),
            LitButton("start_btn", ButtonFaces("freespin_start", "START")).At(0, -122))));

        // Made once and shared by the two panels below, under the keys of jackpot_win.
        var collect = ButtonFaces("jackpot_win", "COLLECT");
        Prefab(Over(WithBeams(Panel("freespin_end", 560, 380, [
            Congratulation().At(0, 210),
            Line("line", "YOU HAVE WON", 400).At(0, 126),
            .. Amount("plate", "win_coins", 46),
            InFreeSpins("freespin_count").At(0, -42),
            LitButton("collect_btn", collect).At(0, -126),
        ]))));

        // The panel is built with the fire pictures and a 3 in place; the number is the first that
        // Digits returns.
        Prefab(Over(WithFireworks(Panel("jackpot_win", 560, 380, [
            Congratulation().At(0, 210),
            Picture("jackpot_count", Digits(Element.Fire, "fire_wheel__font__")[0]).At(-210, 96),
            Picture("infor_3", JackpotName(Element.Fire, "infor_3")).At(44, 96),
            .. Amount("plate", "win_coins", -14),
            LitButton("collect_btn", collect).At(0, -126),
        ]))));
        // This call and the next are made for their sprites, which no node here refers to.
        Digits(Element.Ice, "ice_wheel__fonts__");
        JackpotName(Element.Ice, "infor_5");
    }

    /// <summary>Panels also open over a wheel.</summary>
    private static GameObject Over(GameObject panel) => panel.Layer(PanelOrder);

    private static void DrawCardLight(SKCanvas canvas, float share)
    {
        using var edge = Cuts.Chamfered(30)(Card.Shrink(4));
        using var way = new SKPathMeasure(edge);
        // Eight sparks share the edge evenly, and in a full pass each moves on by two places, to
        // where another one began, so the loop shows no jump. The remainder wraps those that pass
        // the end: spark 7 at .75 comes to 8.5 / 8, which is .0625 of the way.
        for (int spark = 0; spark < 8; spark++)
        {
            Rays.DrawSparkle(canvas, way.GetPosition((spark + share * 2) / 8 % 1 * way.Length), 22);
        }
    }

    private static void DrawButtonLight(SKCanvas canvas, float share)
    {
        // Starts at zero, unlike ButtonBox, because these frames are as large as the button
        // without its margin.
        var box = SKRect.Create(ButtonBox.Size);
        using var face = Cuts.Pointed(22)(box.Shrink(4));
        using var gleam = Paints.Soften(Paints.Stroke(SKColors.White.Fade(.55f), 30), 10);
        // Runs from 60 before the button to 60 behind it, -60 to 320 for a width of 260, so the
        // slanted gleam is off the face at both ends.
        float x = share * (box.Width + 120) - 60;
        Layers.Clipped(canvas, face, () => canvas.DrawLine(x + 20, 0, x - 20, box.Height, gleam));
    }

    private GameObject Congratulation() =>
        Heading("infor_1", "CONGRATULATIONS", 520, 92).With(LightSpot("infor_1_light"));

    /// <summary>
    /// Range takes a start and a count, so this makes 3 to 9, and index 0 holds the 3.
    /// </summary>
    private Sprite[] Digits(Element element, string folder) => [.. Enumerable.Range(3, 7).Select(count =>
        Sprite($"{Prefix}{folder}{count}", 90, 110, Motif.Word($"{count}", element.Letters)))];

    private Sprite JackpotName(Element element, string key) => Sprite($"{Prefix}jackpot_win__{key}", 430, 110, canvas =>
    {
        element.DrawOrb(canvas, new SKPoint(54, 55), 52);
        element.Letters.DrawByInk(canvas, "JACKPOT", new SKRect(120, 24, 416, 82));
    });

    private GameObject LitButton(string name, Sprite face) =>
        Picture(name, face).Has<Engine.Button>().With(LightSpot("light"));

    /// <summary>Puts a button's two pictures where the game looks for them, and returns the one at rest.</summary>
    private Sprite ButtonFaces(string folder, string word)
    {
        Sprite Face(string state, Material color) =>
            Sprite($"{Prefix}{folder}__{state}", ButtonBox.Right + 16, ButtonBox.Bottom + 16, canvas =>
            {
                Theme.Cabinet.DrawButton(canvas, ButtonBox, color);
                Theme.PlainWords.Draw(canvas, word, SKRect.Inflate(ButtonBox, -40, -22));
            });

        // Called for its sprite; the caller gets the picture at rest below.
        Face("btn_click", Material.Emerald.Darker(.16f));
        return Face("btn_normal", Material.Emerald);
    }

    private GameObject Choice(Element element)
    {
        var cut = Cuts.Chamfered(30);
        var size = new SKSize(Card.Right + 24, Card.Bottom + 24);
        var card = Sprite(Texture(element.Name + "_card"), size.Width, size.Height, canvas =>
        {
            Plaque.Draw(canvas, Card, cut, element.Metal, 10, () =>
                Plaque.FillWithRays(canvas, Card, element.Deep.Darker(.14f)));
            // The bird comes before the token, whose wheel covers its lower part.
            Bird.Whole(element).Draw(canvas, Shapes.Box(Card.MidX, Card.Top + 168, 310, 310));
            Wheels.DrawToken(canvas, element, new SKPoint(Card.MidX, Card.Top + 262), 92);
            element.Letters.DrawByInk(
                canvas, element.Word + " WHEEL", Shapes.Box(Card.MidX, Card.Bottom - 50, 270, 46));
        });
        // The children lie over the card: a shade of the same size and cut, which darkens the
        // plaque exactly, then the light, and the burst, which starts hidden.
        return Picture(element.Name + "_btn", card).Has<Engine.Button>().At(element.Side * 200, -30).With(
            Picture("gray", Sprite(Texture(element.Name + "_card_shade"), size.Width, size.Height, canvas =>
            {
                using var shape = cut(Card);
                using var shade = Paints.Fill(SKColors.Black.Fade(.4f));
                canvas.DrawPath(shape, shade);
            })),
            LightSpot("kuangAni"),
            EffectNode("choose_ani", $"{Prefix}particles__{element.Name}_chosen", Burst(element.Light, 70),
                Glitter(330, 400, 60)).Hidden())
            .Untouchable(exceptItself: true);
    }
}
