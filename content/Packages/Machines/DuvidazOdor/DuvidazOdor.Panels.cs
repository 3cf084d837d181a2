/*
 * Registers the prefabs for the respins, the free spins and the prizes. BuildPanels is the entry:
 * most panels go through Scroll, which hangs the picture from DrawScroll and a group of parts on a
 * shaded node, and WithRays then puts beams behind the two that show a win. BuildPick adds the
 * envelopes and their cards, and BuildCounter makes the small sign that replaces the title, the
 * one prefab here that is no scroll. The node names are how the parts are found at run time, so
 * they must stay as they are. DrawEnvelope also serves the pay table.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Celebrations;
using static Rovav.Content.Packages.Machines.DuvidazOdor.DuvidazOdorLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

// The panels, which unroll like scrolls. The game moves "bg", stretches "curtain" and lets the parts of "group" pop up.
internal sealed partial class DuvidazOdor
{
    /// <summary>
    /// Sets how many pairs of cards BuildPick draws, +1 to +4, and is quoted in the pay table, so
    /// both change together.
    /// </summary>
    private const int MostExtraRespins = 4;
    /// <summary>
    /// Higher than WheelOrder, so a scroll lies over the strip of prizes.
    /// </summary>
    private const int PanelOrder = 250;
    /// <summary>
    /// Room above and below the silk for the rollers. The gilded balls reach 14 from a roller's
    /// middle line, so 26 leaves 12 for soft edges.
    /// </summary>
    private const float Roller = 26;

    private void BuildPanels()
    {
        // The number stands at the same spot as the node of the fish, midway between the two at
        // -180 and 180.
        Prefab(Scroll("respin_start", 560, 380, "TWIN FISH",
            Node("fish").At(0, 62).With(
                Actor("pair_l", Figures + "twin_fish", "duvidazodor_item_shuangyu_loop").At(-180, 0),
                Actor("pair_r", Figures + "twin_fish", "duvidazodor_item_shuangyu_loop").At(180, 0)),
            Label("respin_count", "6", 240, 150, TextStyle.Gold.At(150)).At(0, 62),
            Line("line", "RESPINS, ONE FOR EVERY FISH", 440).At(0, -44),
            CabinetButton("start", "START").At(0, -120)));
        Prefab(Scroll("trigger_free", 560, 380, "FREE SPINS",
            Label("free_count", "10", 300, 150, TextStyle.Gold.At(150)).At(0, 62),
            Line("line", "MORE LIONS, AND NO TANGERINES", 440).At(0, -44),
            CabinetButton("start", "START").At(0, -120),
            Lions("leap")));
        Prefab(Scroll("extra_trigger_free", 540, 290, "ENCORE",
            Label("free_count", "8", 300, 140, TextStyle.Gold.At(140)).At(0, 34),
            Picture("words", Words(Texture("more_free_spins"), "More Free Spins", 460, 78)).At(0, -80)));
        Prefab(WithRays(Scroll("statement_free", 580, 330, "YOU HAVE WON",
            Node("amount").At(0, 28).With(Amount("plate", "coins_text", 0)),
            CabinetButton("collect", "COLLECT").At(0, -94),
            Lions("leap"))));
        // The three names lie on one spot and start hidden, so that a single one can be shown.
        // They are the tiers that the strip of prizes can add; mini and minor have no name here.
        Prefab(WithRays(Scroll("jackpot_collect_panel", 580, 400, "JACKPOT",
        [
            .. ((string[])["maxi", "major", "grand"]).Select(tier =>
                Picture("jackpot_" + tier, Sprite(Texture("name_" + tier), 460, 124, canvas =>
                    Theme.LoudWords(JackpotPlate.ColorOf(tier))
                        .DrawByInk(canvas, tier.ToUpperInvariant(), new SKRect(18, 18, 442, 100))))
                    .At(0, 92).Hidden()),
            Node("amount").At(0, -24).With(Amount("plate", "coins_text", 0)),
            CabinetButton("collect", "COLLECT").At(0, -130),
        ])));
        BuildPick();
        BuildCounter();
    }

    /// <summary>A scroll of silk between two rollers, under a sign with a heading.</summary>
    private GameObject Scroll(
        string name, float width, float height, string heading, params ReadOnlySpan<GameObject> parts)
    {
        // The picture depends on the size alone, so the size is its name, and two panels of 560 by
        // 380 ask for the same one. The extra 100 of width is 50 at each side for the ends of the
        // rollers: 560 by 380 gives a picture of 660 by 432.
        var picture = Sprite(Texture($"scroll_{width}x{height}"), width + 100, height + 2 * Roller,
            canvas => DrawScroll(canvas, width, height));
        var curtain = Picture("curtain", picture);
        // The pivot is the middle of the upper edge, so stretching the curtain lets it grow
        // downwards from the top roller. With a pivot in the centre it would open both ways.
        curtain.Pivot = new System.Numerics.Vector2(.5f, 1);
        // The heading belongs to the group and not to the curtain, so it isn't squeezed with the
        // silk. For a height of 380 the upper roller lies at 190 and the heading at 198, just over
        // it.
        return Shade(name).StillingLayer(PanelOrder).With(Node("bg").With(
            curtain.At(0, height / 2 + Roller),
            Node("group").With(Heading("heading", heading, 420, 78).At(0, height / 2 + 8)).With(parts)));
    }

    private static void DrawScroll(SKCanvas canvas, float width, float height)
    {
        // Starts at 50 and Roller, the margins that Scroll adds around the silk. Change them in
        // both places or the drawing slips out of its sprite.
        var sheet = SKRect.Create(50, Roller, width, height);
        var field = SKRect.Inflate(sheet, -34, -24);
        using var silk = Paints.VerticalGradient(sheet.Top, sheet.Bottom, Glaze.Vermilion.ColorAt(.34f),
            Glaze.Vermilion.ColorAt(.46f), Glaze.Vermilion.ColorAt(.3f));
        using var shape = Shapes.Rectangle(sheet);
        // Shrinking by -5 widens the field by 5, so the golden hem runs around it and not over it.
        using var hem = Shapes.Border(field.Shrink(-5), 2, 5);
        Shadow.Draw(canvas, shape, 6);
        canvas.DrawRect(sheet, silk);
        // Clipped, since the repeated emblems would otherwise run over the edges of the sheet.
        Layers.Clipped(canvas, shape,
            () => Ornament.Repeat(canvas, "flower-emblem", sheet, 30, Material.Gold.ColorAt(.6f).Fade(.4f)));
        Base.Cabinet.DrawField(canvas, field);
        Piece.Draw(canvas, hem, Material.Gold, 2);
        // The rollers come last because they hide the cut upper and lower edges of the silk. Each
        // reaches 24 past the sheet, and its balls reach 44, within the margin of 50.
        foreach (float y in (float[])[Roller, Roller + height])
        {
            Posts.DrawBanded(canvas, Shapes.Box(width / 2 + 50, y, width + 48, 22), Material.DarkWood,
                Material.Gold, .05f, .95f);
            foreach (int side in (int[])[-1, 1])
            {
                Piece.DrawBall(canvas, new SKPoint(width / 2 + 50 + side * (width / 2 + 30), y), 14, Material.Gold);
            }
        }
    }

    /// <summary>Two lions dance at the ends of the rollers.</summary>
    private static GameObject Lions(string act) => Node("lions").With(
        Actor("lion_l", LionKey, act).Scaled(.74f).At(-418, -50), Actor("lion_r", RedLionKey, act).Scaled(.74f)
            .At(418, -50));

    /// <summary>Beams turn behind the scroll.</summary>
    private static GameObject WithRays(GameObject panel)
    {
        var beams = Celebration.PrizeBeams(.9f);
        panel.Part("bg").With(beams);
        // A child added last is drawn on top, so the beams must be moved in front of the curtain
        // in the order of siblings to appear behind it. They stay inside "bg" to move along with
        // the scroll.
        beams.SetAsFirstSibling();
        return panel;
    }

    /// <summary>Three red envelopes. The game shows this panel at seven tenths of its size.</summary>
    private void BuildPick()
    {
        const string pictures = Prefix + "base__respin__";
        var envelope = Sprite(Texture("envelope"), 210, 270, canvas => DrawEnvelope(canvas, Glaze.Vermilion));
        var mark = Sprite(Texture("envelope_mark"), 130, 150, canvas =>
            Theme.LoudWords(Glaze.Vermilion.Darker(.2f)).DrawByInk(canvas, "?", SKRect.Create(130, 150).Shrink(14)));
        // Makes a light and a dark card for each number. The text is a local of the loop body, so
        // each drawing keeps its own, even if it runs after the loop has ended.
        for (int number = 1; number <= MostExtraRespins; number++)
        {
            string count = $"+{number}";
            Sprite(pictures + $"light_{number}", 250, 300,
                canvas => DrawCard(canvas, count, Material.Gold, Theme.LoudWords(Glaze.Vermilion)));
            Sprite(pictures + $"dark_{number}", 250, 300,
                canvas => DrawCard(canvas, count, Material.Iron, Theme.PlainWords));
        }
        // The envelopes stand at -262, 0 and 262; being 210 wide, they leave 52 between them. The
        // envelope itself is the button, and its children let touches through, so a tap on the
        // question mark still counts. "count" starts hidden and without a picture.
        Prefab(Scroll("select_add_respin", 860, 520, "MORE RESPINS",
        [
            Line("line", "PICK AN ENVELOPE", 560, 34).At(0, 170),
            .. ((string[])["left", "middle", "right"]).Select((name, index) => Picture("envelope_" + name, envelope)
                .At((index - 1) * 262, -40)
                .Has<Engine.Button>().With(
                    Picture("sign", mark).At(0, -16),
                    Picture("count", null).Hidden()).Untouchable(exceptItself: true)),
        ]));
    }

    /// <summary>
    /// Draws in a space of 210 by 270, whatever the canvas; a caller that needs another size must
    /// scale the canvas first, as the pay table does.
    /// </summary>
    private static void DrawEnvelope(SKCanvas canvas, Material paper)
    {
        var box = SKRect.Create(14, 12, 182, 244);
        Piece.Draw(canvas, box, paper.WithGrain(Grain.Plaster), 6, 12);
        // The flap is given in hundredths of its box. Its tip ends 96 below the top of the
        // envelope, where the seal covers it.
        Piece.Draw(canvas, "M0 0H100V30L50 100L0 30Z",
            new SKRect(box.Left + 4, box.Top + 4, box.Right - 4, box.Top + 96), paper.Darker(-.06f), 5);
        using var edge = Shapes.Border(box.Shrink(9), 8, 3);
        Piece.Draw(canvas, edge, Material.Gold, 1.5f);
        Piece.DrawBall(canvas, new SKPoint(box.MidX, box.Top + 92), 13, Material.Gold);
    }

    /// <summary>A card that comes out of an opened envelope.</summary>
    private static void DrawCard(SKCanvas canvas, string count, Material trim, Lettering letters)
    {
        // The trim alone tells the two kinds apart: gold gives the glow and the bright colours,
        // any other material the dull iron card.
        bool isWon = trim == Material.Gold;
        if (isWon)
        {
            Rays.DrawGlow(canvas, new SKPoint(125, 140), 125, SKColor.Parse("#ffe070"));
        }
        // Back, card and front are drawn in this order to put the card into the envelope. The card
        // spans 24 to 194 and the back starts at 60, so 36 of the card stands out at the top,
        // while the front, from 186 on, overlaps its lower corners.
        DrawEnvelopeBack(canvas, isWon ? Glaze.Vermilion : Material.Iron);
        Plaque.DrawDark(canvas, SKRect.Create(42, 24, 166, 170), Cuts.Round(12), trim, 7,
            isWon ? Glaze.Peacock : Material.Ebony);
        letters.DrawByInk(canvas, count, Shapes.Box(125, 88, 124, 74));
        Base.PlainWords.Draw(canvas, "RESPINS", Shapes.Box(125, 160, 118, 26));
        Piece.Draw(canvas, "M0 0L50 42L100 0V100H0Z", new SKRect(34, 186, 216, 272),
            (isWon ? Glaze.Vermilion : Material.Iron).Darker(-.04f), 6);
    }

    private static void DrawEnvelopeBack(SKCanvas canvas, Material paper) =>
        Piece.Draw(canvas, SKRect.Create(34, 60, 182, 212), paper.Darker(.16f), 6, 12);

    /// <summary>It covers the title. The game places it near the upper edge of the reels.</summary>
    private void BuildCounter()
    {
        // The words leave gaps for the two numbers. Measured from the middle, RESPIN ends at -20
        // and OF spans 50 to 84, so the labels at 18 and 116, each 56 wide, fit between and after
        // them.
        var words = Sprite(Texture("counter_words"), 300, 40, canvas =>
        {
            Theme.PlainWords.Draw(canvas, "RESPIN", SKRect.Create(6, 7, 124, 26));
            Theme.PlainWords.Draw(canvas, "OF", SKRect.Create(200, 11, 34, 18));
        });
        // Lifts the sign from where the node is put, 14.5 below the upper edge of the reels, to
        // the title. With TitleSpot at 62 + 50 above that edge, this is 126.5.
        float rise = TitleSpot.Y - (Cells.Height / 2 - 14.5f);
        Prefab(Node("respin_remaining").With(
            Picture("bg", Sign(Texture("counter"), Theme, TitleSpot.Width, TitleSpot.Height, (_, _) => { })).At(0, rise)
                .With(
                    Picture("words", words),
                    Label("left", "0", 56, 46, TextStyle.Gold.At(42)).At(18, 0),
                    Label("all", "6", 56, 46, TextStyle.Gold.At(42)).At(116, 0))).Untouchable());
    }
}
