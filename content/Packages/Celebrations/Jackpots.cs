/*
 * Builds what a jackpot win shows: a lettered sprite for each row of Names, the popup template,
 * and picture sequences of coins and fireworks. In the popup the jackpot_type image has no picture
 * and the amount's text is empty, so both must be filled in before it tells which jackpot was won
 * and how much. DrawCoins and DrawFirework keep no state: they work out a whole picture from
 * share, the progress through the sequence, and a fixed random seed, so pictures can be drawn in
 * any order.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>
/// The popup of a jackpot, the names of all jackpots, and the showers of coins and fireworks around them.
/// </summary>
internal sealed class Jackpots : Celebration
{
    /// <summary>Above the bars of a machine, whose buttons have orders up to 132.</summary>
    private const int PopupOrder = 190;

    /// <summary>
    /// Name only completes the sprite's name and Text is what gets drawn, so the two may differ:
    /// "expensive" yields a picture that reads TOP. Names must stay distinct, as nothing else tells
    /// the sprites apart; colors may repeat, as Violet does for major, mega and goldmajor.
    /// </summary>
    private static readonly (string Name, string Text, Material Color)[] Names =
    [
        ("mini", "MINI", Material.Emerald), ("minor", "MINOR", Material.Sapphire), ("major", "MAJOR", Material.Violet),
        ("grand", "GRAND", Material.Ruby), ("super", "SUPER", Material.Rose), ("big", "BIG", Material.Amber),
        ("maxi", "MAXI", Material.Aqua), ("mega", "MEGA", Material.Violet), ("goldmini", "GOLD MINI", Material.Emerald),
        ("goldminor", "GOLD MINOR", Material.Sapphire), ("goldmajor", "GOLD MAJOR", Material.Violet),
        ("expensive", "TOP", Material.Ruby),
    ];

    protected override void Build()
    {
        foreach (var (name, text, color) in Names)
        {
            var letters = new Lettering(
                Fonts.LuckiestGuy,
                new SolidStyle(color) { Rim = Material.Gold, RimWidth = 8, Bevel = 11, OutlineWidth = 4, Gloss = .35f })
            {
                Spacing = .12f,
            };
            // 620 by 150 is also the size of the popup's jackpot_type node, so a name fits it
            // undistorted. The text leaves 30 pixels at the sides, 26 above and 20 below for its
            // rim and outline.
            Sprite("rovav__themebase__slotsbase__" + name, 620, 150, canvas =>
                letters.Draw(canvas, text, new SKRect(30, 26, 590, 130), .1f));
        }
        Figure(Animations + PrizeBeamsName, TurnBeams(PrizeBeamsName, "#ffb050"));
        // Not "rovav__themebase": the game asks for it by a path of its own.
        Template("rovav__base__prefabs__jackpot_win", Node("jackpot_win", 4000, 4000).Layer(PopupOrder)
            .Has<Shade>(shade => shade.Color = new Color(.04f, 0, .1f, .72f))
            .With(
                PrizeBeams(.9f),
                EffectNode("fireworks", Prefabs + "jackpot_fireworks",
                    Firework("gold", "#ffd060", .2f, 1.9f), Firework("aqua", "#60e0ff", 1.1f, 1.9f),
                    Glitter(700, 420, 18)).At(0, 110),
                EffectNode("pop_coin", Prefabs + "jackpot_coins",
                    CoinStream("left", 900, .5f, .8f, 12), CoinStream("side", 900, .8f, .4f, 6)).At(0, -420),
                Picture("word", Ui("jackpot_word", 560, 116, canvas =>
                    HouseStyle.WinNumbers.Draw(canvas, "JACKPOT", new SKRect(30, 18, 530, 96)))).At(0, 72)
                    .Untouchable(),
                Node("jackpot_type", 620, 150).Has<Image>().Scaled(1.1f).At(0, 186).Untouchable(),
                Picture("big_win_coins_image", AmountBoard(WinTier.Big, 690, 190)).At(0, -84).Untouchable()
                    .With(Node("text", 580, 90).Has<Text>(text =>
                    {
                        (text.Value, text.Font, text.FontSize) = ("", FontAsset.Reference("base__font__big"), 84);
                        (text.BestFit, text.IsTouchable) = (true, false);
                    }).At(0, 5)),
                Picture("wall", CoinWall(540, 110)).At(0, -178).Untouchable()));

        Frames("jackpot_coins", "rovav__themebase__animation__jackpot_coins_{0}", 14, 240, 240, DrawCoins);
        foreach (var (name, color) in ((string, string)[])[("yellow", "#ffd040"), ("green", "#60ff70"),
            ("purple", "#d070ff")])
        {
            var light = SKColor.Parse(color);
            // The doubled braces leave a literal {0} in the pattern for the picture's number,
            // while {name} is filled in here.
            Frames(name + "_fireworks", $"rovav__themebase__animation__{name}_fireworks_{{0}}", 14, 240, 240,
                (canvas, share) =>
                    DrawFirework(canvas, light, share));
        }
    }

    /// <summary>Coins that fly apart and fall.</summary>
    private static void DrawCoins(SKCanvas canvas, float share)
    {
        // The same seed in each picture gives coin i the same angle and speed again, so it keeps
        // to one path. An added or reordered NextSingle call would send the coins elsewhere.
        var random = new Random(5);
        for (int i = 0; i < 16; i++)
        {
            // As y points down, 200 to 340 degrees all lead upward.
            float angle = (200 + 140 * random.NextSingle()) * MathF.PI / 180;
            float speed = 60 + 110 * random.NextSingle();
            float x = 120 + MathF.Cos(angle) * speed * share * 1.1f;
            // Speed lifts the coin and the square of share pulls it back. At 270 degrees and speed
            // 115 it starts at y 130, is at 74 for share .5 and at 113 for share 1.
            float y = 130 + MathF.Sin(angle) * speed * share * 1.8f + 190 * share * share;
            float turn = MathF.Abs(MathF.Cos(share * 7 + i));
            // Opaque up to share .75, then fading evenly to nothing at 1. The layer fades the
            // finished coin as one, so its overlapping parts don't show through each other.
            using var fade = Paints.Fill(SKColors.White.Fade(Math.Clamp((1 - share) * 4, 0, 1)));
            canvas.SaveLayer(fade);
            canvas.Translate(x, y);
            // The lower limit keeps a coin seen edge-on from vanishing.
            canvas.Scale(Math.Max(.15f, turn), 1);
            CoinArt.Draw(canvas, SKPoint.Empty, 13);
            canvas.Restore();
        }
    }

    private static void DrawFirework(SKCanvas canvas, SKColor color, float share)
    {
        var random = new Random(9);
        // Fast at first, then slowing: about 88 of the 108 pixels are covered at share .5.
        float reach = 108 * (1 - MathF.Pow(1 - share, 2.4f));
        float strength = share < .5f ? 1 : 2 * (1 - share);
        var center = new SKPoint(120, 120);
        Rays.DrawGlow(canvas, center, 30 + 80 * share, color.Fade(.7f * (1 - share)));
        for (int i = 0; i < 34; i++)
        {
            float angle = i * MathF.Tau / 34 + .1f * random.NextSingle();
            float distance = reach * (.62f + .38f * random.NextSingle());
            // The head sinks farther than the tail, 26 against 20 pixels by the end, so the
            // streaks tip downward as they fade.
            var head = center.Around(distance, angle) + new SKSize(0, 26 * share * share);
            var tail = center.Around(distance * .72f, angle) + new SKSize(0, 20 * share * share);
            using var streak = Paints.Stroke(color.Fade(.6f * strength), 2.4f);
            canvas.DrawLine(tail, head, streak);
            Rays.DrawGlow(canvas, head, 5, SKColors.White.Fade(strength));
        }
    }
}
