/*
 * Builds the strip of prizes: its cards, the lion that points at it and the panel that holds both
 * the strip and its button. BuildWheel runs BuildPrizes for the sprites, registers the pointer
 * with PointerActs, and then stacks back, masked window and gate into one tower. The node
 * "content" in the window and the node "arrow" are left empty here. PrizeWidth sets the cards, the
 * window and the gate alike, so they keep fitting each other.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

// The strip of prizes in a tall gate, with the lion beside it.
internal sealed partial class DuvidazOdor
{
    /// <summary>Above the bars and below the other panels.</summary>
    private const int WheelOrder = 150;

    /// <summary>
    /// Width of a card and also of the window, so a card fills the window from side to side.
    /// </summary>
    private const float PrizeWidth = 240;
    /// <summary>
    /// The window is 372 high, so about two and a half cards show at once.
    /// </summary>
    private const float PrizeHeight = 145;

    /// <summary>From the middle of the reels to that of the room between the bars.</summary>
    private const float Rise = 70;

    /// <summary>
    /// Each line moves one limb by name, so the names must match those given in BuildWheel. Keys
    /// count in shares of an act's length: the act of .7 ends at key 1. That act leaves the head at
    /// a scale of 1.08 and the jaw at 0,14; the looping act after it holds 1.08 and swings the jaw
    /// between 6 and 22, around 14, so the change from one to the other doesn't jar.
    /// </summary>
    private const string PointerActs = """
        anim wushi_zhuanpan_anniu 2.4 loop
          head.rotate    wave -4 4 1
          head.scale     wave 1 1.03 2
          lids.scale     .5:1 .54:1,2.9 .58:1
          ear_l.rotate   wave 6 -10 3
          ear_r.rotate   wave -6 10 3
          pointer.move   wave 0,0 12,0 2
        anim wushi_zhuanpan_zhuan .7
          head.scale     0:1 .3:1.2~out .7:1.08 1:1.08
          head.rotate    0:0 .25:-14 .5:12 .75:-8 1:0
          jaw.move       0:0,0 .3:0,26 1:0,14
          ear_l.rotate   wave 6 -24 3
          ear_r.rotate   wave -6 24 3
        anim wushi_zhuanpan_loop .5 loop
          head.scale     0:1.08 1:1.08
          head.move      wave 0,5 0,-5 2
          head.rotate    wave -4 4 1
          jaw.move       wave 0,6 0,22 2
          ear_l.rotate   wave 6 -24 2
          ear_r.rotate   wave -6 24 2
          balls.rotate   wave -12 12 2
          pointer.rotate wave -5 5 2
        """;

    /// <summary>
    /// Called once from Build, like the other steps; the order of siblings below decides what
    /// covers what.
    /// </summary>
    private void BuildWheel()
    {
        BuildPrizes();
        // The lion's head is borrowed from the golden lion, made smaller and moved. Limbs that
        // hung from "body" lose their parent, because this figure has a head and a pointer but no
        // body to hang them from.
        Character(Figures + "pointer", PointerActs,
        [
            new Limb("pointer", Shapes.Box(112, 6, 96, 74), canvas =>
                Piece.Draw(canvas, "M0 0L100 50L0 100L22 50Z", Shapes.Box(112, 6, 88, 66), Material.PolishedGold, 8))
                .On(null, 60, 6),
            .. Lion.Golden.Head.Select(limb => limb.Placed(.74f, 0, 66))
                .Select(limb => limb.Parent == "body" ? limb with { Parent = null } : limb),
        ]);

        // The window is set in by the frame's own reach, so adding the same margin on the far side
        // gives the size of the gate, and the window lies in its exact middle. A change of the
        // cabinet's frame is thus followed without new numbers.
        var window = SKRect.Create(Theme.Cabinet.Reach.Width, Theme.Cabinet.Reach.Height, PrizeWidth, 372);
        var (width, height) = (window.Right + window.Left, window.Bottom + window.Top);
        var back = Sprite(Texture("wheel_back"), PrizeWidth, window.Height,
            canvas => Theme.Cabinet.DrawField(canvas, SKRect.Create(PrizeWidth, window.Height)));
        var gate = Sprite(Texture("wheel_gate"), width, height, canvas =>
        {
            // Dark at both ends and clear between, so the cards seem to come out of shadow and
            // roll back into it.
            using var shade = Paints.VerticalGradient(
                window.Top, window.Bottom, SKColors.Black.Fade(.75f), SKColors.Black.Fade(0), SKColors.Black.Fade(0),
                SKColors.Black.Fade(0), SKColors.Black.Fade(.75f));
            canvas.DrawRect(window, shade);
            Theme.Cabinet.DrawFrame(canvas, window);
        });
        var drum = Sprite(Texture("wheel_start"), 196, 196, canvas =>
        {
            Props.DrawDrumShell(canvas, new SKPoint(98, 98), 86);
            Props.DrawDrumSkin(canvas, new SKPoint(98, 98), 68);
            Theme.LoudWords(Glaze.Vermilion).DrawByInk(canvas, "START", Shapes.Box(98, 98, 128, 46));
        });
        // The gate lies over the window to shade the cards and hide their cut edges, and it lets
        // touches pass. The mask cuts off the cards above and below, which "content" would
        // otherwise show. The shade is far larger than the panel, to cover the screen around it.
        Prefab(Shade("wheel_panel").Sized(2600, 1500).StillingLayer(WheelOrder).With(
            Node("bg").With(Node("tower").At(0, Rise).With(
                Picture("back", back),
                Node("window", PrizeWidth, window.Height).Has<RectMask>().With(Node("content")),
                Picture("gate", gate).Untouchable(),
                Heading("heading", "FULL NETS", 300, 56).At(0, window.Height / 2 + 56),
                Node("arrow").At(-262, 0),
                Node("rules").At(290, 96).With(
                    Picture("fish", Sprite(Texture("wheel_fish"), 120, 120, Koi.Pair)).At(0, 64),
                    Line("line1", "THE STRIP RAISES", 270, 22).At(0, -20),
                    Line("line2", "YOUR WIN", 270, 30).At(0, -52)),
                Picture("start", drum).At(290, -92).Has<Engine.Button>()))));
    }

    /// <summary>What the strip can stop on. A multiplier is for the fish alone, so a jackpot names it apart.</summary>
    private void BuildPrizes()
    {
        // The names put together below are the keys of the cards: all_wins_x2, jackpot_maxi,
        // maxi_x2 and so on, 2 for the fish and 3 for each of the tiers, 11 in all.
        const string pictures = Prefix + "base__wheel__";
        foreach (int times in (int[])[2, 3])
        {
            // On a card of 230, the fish take 12 to 96 from its left edge and the number starts at
            // 103, so the two don't touch.
            Prize($"all_wins_x{times}", Glaze.Vermilion, (canvas, box) =>
            {
                Koi.Pair.Draw(canvas, Shapes.Box(box.Left + 54, box.MidY, 84, 84));
                Theme.LoudWords(Glaze.Vermilion)
                    .DrawByInk(canvas, $"{times}x", Shapes.Box(box.Left + 150, box.MidY - 12, 94, 58));
                Theme.PlainWords.Draw(canvas, "ALL FISH", Shapes.Box(box.Left + 150, box.MidY + 36, 98, 20));
            });
        }
        foreach (string tier in (string[])["maxi", "major", "grand"])
        {
            var color = JackpotPlate.ColorOf(tier);
            Prize("jackpot_" + tier, color, (canvas, box) => DrawTier(canvas, box, tier, "JACKPOT"));
            // These cards give the jackpot and a multiplier at once, hence the plus before the
            // multiplier in the lower line.
            foreach (int times in (int[])[2, 3])
            {
                Prize($"{tier}_x{times}", color, (canvas, box) => DrawTier(canvas, box, tier, $"+ {times}x ALL FISH"));
            }
        }

        // The sprite has the full size, but the tile is set in by 5 on each side, so stacked cards
        // show a gap of 10. What draw receives is the smaller tile, and its places count from
        // there.
        void Prize(string name, Material color, Action<SKCanvas, SKRect> draw) =>
            Sprite(pictures + name, PrizeWidth, PrizeHeight, canvas =>
            {
                var card = SKRect.Create(PrizeWidth, PrizeHeight).Shrink(5);
                Theme.Cabinet.DrawTile(canvas, card, color, () => { });
                draw(canvas, card);
            });

        void DrawTier(SKCanvas canvas, SKRect box, string tier, string below)
        {
            Theme.LoudWords(JackpotPlate.ColorOf(tier))
                .DrawByInk(canvas, tier.ToUpperInvariant(), Shapes.Box(box.MidX, box.MidY - 14, 178, 58));
            Theme.PlainWords.Draw(canvas, below, Shapes.Box(box.MidX, box.MidY + 38, 180, 22));
        }
    }
}
