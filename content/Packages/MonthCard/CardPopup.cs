/*
 * Builds the popup on which the day's coins are collected, with its crowing rooster and its music.
 * Build composes the card from drawn parts, labels and a button, then sets it before a painted
 * dawn inside the cover. Labels with empty text only fix a name, a place and a style here. The
 * card's actor finds the rooster by the key under which BuildRooster makes it, so both use the
 * same constant.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.MonthCard;

/// <summary>
/// The golden card on which the day's coins are collected. It is narrow enough for an upright window.
/// </summary>
internal sealed class CardPopup() : ScreenPackage("mothcard", "mothcard__")
{
    private const string Rooster = "mothcard__animation__rooster";

    protected override void Build()
    {
        var ink = new TextStyle(TextStyle.House, 96) { Color = "#8a1020" };
        // The heaps reach from 151 to 341 on either side, so they jut 31 over the card's edge at
        // 310 and still clear the button, which ends at 130.
        var card = Drawn("card", "card", 620, 590, DrawCard).Has<Engine.Animator>(pop => pop.Data = PopupAnimator())
            .With(
                Actor("rooster", Rooster, "crow").At(196, 112),
                Drawn("leaf", "leaf", 150, 150, (canvas, box) => Morning.DrawLeaf(canvas, box, "DAYS LEFT"))
                    .At(-190, 104).Turned(5)
                    .With(Label("label_left", "", 126, 92, ink).At(0, -22)),
                Label("today", "THIS MORNING BRINGS", 400, 28, TextStyle.Button.At(24)).At(0, -26),
                Label("label_coins", "", 500, 66, TextStyle.Gold.At(64)).At(0, -76),
                Label("label_vip_point", "", 400, 34, TextStyle.Button.At(30)).At(0, -126),
                Label("label_explain", "", 500, 30, TextStyle.Body.At(23)).At(0, -164),
                Heap().At(-246, -262),
                Heap().At(246, -262),
                Key("collect", "COLLECT", Material.Emerald, 260, 78).At(0, -246),
                Sparks("glitter", Glitter(640, 600, 8)));
        // Stretched twice across and 2.25 times upwards, so shapes come out an eighth taller than
        // DrawDawn paints them.
        var dawn = Sprite("mothcard__texture__dawn", 640, 640, DrawDawn);
        Template(
            "mothcard__fab_yueka", Cover("fab_yueka", 2500).Script("VELKFunction.MothCard.MothCardController").With(
                Picture("dawn", dawn).Sized(1280, 1440), Node("body").At(0, -4).With(card)));
        BuildRooster();
        Clips(("bgm", "morning"));
    }

    /// <summary>It is shown higher than wide, so that it fills a window of either shape.</summary>
    private static void DrawDawn(SKCanvas canvas) => new Scenery(canvas, new SKSize(640, 640))
        .Sky("#0c0a34", "#2a1a68", "#7a2a78", "#d8605a", "#3a1440")
        .Stars(70, 3, .45f)
        .Beams(.5f, .68f, 26, "#22ffe0a0")
        .Cloud(.1f, .44f, .22f, "#f0a0a8", "#5a2a78")
        .Cloud(.9f, .52f, .22f, "#f0a0a8", "#5a2a78")
        .Hills(.68f, .07f, 2, "#5a1c50", "#2a0c34")
        .Hills(.75f, .05f, 7, "#2a0c34", "#12061c");

    private static void DrawCard(SKCanvas canvas, SKRect box)
    {
        Piece.Draw(canvas, box, Material.Gold.WithGrain(Grain.Brushed), 10, 38);
        // On the 590 high card the view runs from 22 to 288 and the dark plaque from 298 to 484,
        // behind the labels from today to label_explain. The last 106 stay gold for the button, so
        // moving a label in Build may mean moving these edges.
        var view = new SKRect(box.Left + 22, box.Top + 22, box.Right - 22, box.Top + 288);
        Plaque.Draw(canvas, view, Cuts.Round(22), Material.Bronze, 4, () => Morning.DrawSunrise(canvas, view));
        Morning.Title.DrawByInk(canvas, "THIRTY MORNINGS", Shapes.Box(box.MidX, box.Top + 68, 500, 74));
        Plaque.DrawDark(canvas, view with { Top = view.Bottom + 10, Bottom = box.Bottom - 106 }, Cuts.Round(22),
            Material.Bronze, 4, Material.Rose);
    }

    /// <summary>
    /// Five rows of one to five coins, 15 in all.
    /// </summary>
    private GameObject Heap() => Drawn("heap", "heap", 190, 130, (canvas, box) => Morning.DrawHeap(canvas, box, 5));

    /// <summary>
    /// Key times are shares of the 3.2 long loop: the bird rests until 1.6, ducks, then stretches
    /// and holds the crow up to about 2.75. First and last keys are equal, so the loop has no jump.
    /// </summary>
    private void BuildRooster()
    {
        var box = Shapes.Box(0, 0, 160, 160);
        Character(
            Rooster,
            """
            anim crow 3.2 loop
              bird.rotate 0:0 .5:0 .58:-7 .68:11 .86:11 1:0
              bird.scale  0:1 .5:1 .58:1.03,.95 .68:.98,1.08 .86:.98,1.08 1:1
            """,
            new Limb("bird", box, canvas => Sticker.DrawIcon(canvas, "rooster", box, SKColor.Parse("#ffcf5a")))
                .On(null, 0, 74));
    }
}
