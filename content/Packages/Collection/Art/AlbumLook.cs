/*
 * Describes the eight albums of the collection as data: a leather, a landscape and ten pictures
 * each. Nothing is painted when the list is built; Land and the motifs hold drawing code that
 * CardArt runs later, once for each card or cover. CollectionCards walks All and names its sprites
 * after Key and a card's place in Cards. The private methods at the end make the pictures that
 * need more than one icon or emblem.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Zevi;

namespace Rovav.Content.Packages.Collection;

/// <summary>How an album and its cards look. Its name and the order of its cards are the server's.</summary>
/// <param name="Hero">The card whose picture is on the cover.</param>
/// <param name="Land">Paints what lies behind a card's picture; the number varies it.</param>
internal sealed record AlbumLook(string Name, Material Leather, int Hero, Action<Scenery, int> Land, Motif[] Cards)
{
    /// <summary>
    /// Has to stand above All. Static initialisers run from top to bottom, and All reads this field
    /// while it is being built, so below it the emblems would get the field's default value instead
    /// of gold.
    /// </summary>
    private static readonly Material Gold = Material.PolishedGold;

    /// <summary>
    /// A card's number is its place in the list, counted from 0, and it goes into the sprite's
    /// name, so a card moved within its album changes which picture each number shows. Hero counts
    /// the same way: Egypt's 8 is "pharoah", Japan's 6 is "ogre". After a reorder, Hero has to be
    /// set again. The seed that reaches Land is the card's number plus one, so card 0 has seed 1
    /// and, in Egypt, its pyramids at .8, while card 1 has them at .2.
    /// </summary>
    public static IReadOnlyList<AlbumLook> All { get; } =
    [
        new("Egypt", Material.Of("#1c3c9c"), 8,
            (land, seed) => land.Sky("#141c5c", "#5c3c8c", "#f08c48").Stars(14, seed)
                .Outline("egyptian-pyramids", seed % 2 == 0 ? .2f : .8f, .84f, .3f, "#6c3450")
                .Hills(.8f, .08f, seed, "#c87c3c", "#6c3414"),
            [
                Motif.Emblem("great-pyramid", Gold), Motif.Emblem("crook-flail", Gold),
                Motif.Emblem("ankh", Material.Aqua),
                Motif.Emblem("crescent-staff", Gold), Signet(), Motif.Emblem("egyptian-bird", Gold),
                Motif.Emblem("gold-scarab", Material.Emerald), Motif.Emblem("anubis", Gold),
                Motif.Emblem("pharoah", Gold),
                Motif.Emblem("nefertiti", Gold),
            ]),
        new("Safari", Material.Of("#b4641c"), 9,
            (land, seed) => land.Sky("#d8501c", "#f89c30", "#ffe08c").Glow(.5f, .6f, .6f, "#80fff0b0")
                .Outline("baobab", seed % 2 == 0 ? .15f : .85f, .8f, .36f, "#8c3c14")
                .Hills(.76f, .05f, seed, "#b8902c", "#5c4410"),
            [
                "zebra", "deer", "water-buffalo", Motif.Emblem("hyena-head", Material.Bronze), "crocodile", "leopard",
                "rhinoceros",
                "elephant", Motif.Emblem("africa", Material.Emerald), "lion",
            ]),
        new("Luxury", Material.Of("#30283c"), 5,
            (land, seed) => land.Sky("#18082c", "#5c1c6c", "#c84888").Beams(.5f, 1.1f, 12, "#24ffffff")
                .Bokeh(9, seed, "#ffc870", "#ff80c0").Hills(.86f, 0, seed, "#8c1030", "#3c0414"),
            [
                "game-die", "wine-glass", "high-heeled-shoe", "handbag", "watch", "ring", "racing-car",
                "small-airplane",
                "passenger-ship", "woman-dancing",
            ]),
        new("Ocean", Material.Of("#10849c"), 9,
            (land, seed) => land.Sky("#48d0e4", "#1484bc", "#083c7c").Shafts(.3f, -.1f, "#40ffffff")
                .Outline("coral", seed % 2 == 0 ? .15f : .85f, .94f, .36f, "#0c3468")
                .Hills(.88f, .06f, seed, "#d8c088", "#8c7848"),
            [
                "spiral-shell", "octopus", "tropical-fish", "blowfish", ClownFish(), "treasure-chest",
                "lionfish", Motif.Icon("spiral-shell").Zoomed(.8f, -.16f).With("crab", .5f, .7f, .74f),
                "shark", "mermaid",
            ]),
        new("Wild America", Material.Of("#2c6c30"), 9,
            (land, seed) => land.Sky("#3c84d8", "#a4d4f0", "#f0f0d8").Mountains(.76f, .4f, seed, "#a4acd0", "#68749c")
                .Hills(.78f, .08f, seed, "#5c9c3c", "#1c4c1c"),
            [
                Motif.Emblem("armadillo", Material.Bronze), "lynx", "ram", "horse",
                "fox", "wolf",
                "bison", "mountain-lion", "bear", "eagle",
            ]),
        new("Japan", Material.Of("#c8507c"), 6,
            (land, seed) => land.Sky("#f08cac", "#ffd4d8", "#fff0e0").Mountains(.84f, .34f, seed, "#b4a4d8", "#8478b4")
                .Hills(.84f, .04f, seed, "#54488c", "#2c2458").Paint(DrawBlossoms),
            [
                "sushi", "shaved-ice", "folding-hand-fan", Clogs(), "purse", "red-paper-lantern", "ogre",
                Charm(), "kimono",
                Motif.Icon("cat-face").Zoomed(.95f, -.08f).With("coin", .5f, .86f, .42f),
            ]),
        new("China", Material.Of("#b41c18"), 9,
            (land, seed) => land.Sky("#700c0c", "#c83418", "#f8a840").Beams(.5f, .5f, 16, "#20ffe080")
                .Outline("pagoda", seed % 2 == 0 ? .14f : .86f, .88f, .44f, "#781410")
                .Hills(.86f, .08f, seed, "#681010", "#300404"),
            [
                "peach", "scroll", Motif.Emblem("asian-lantern", Gold), Motif.Emblem("handheld-fan", Material.Jade),
                "long-drum",
                "red-envelope", Motif.Emblem("circling-fish", Gold), Motif.Emblem("bamboo", Material.Emerald), "canoe",
                "panda",
            ]),
        new("Greece", Material.Of("#5c44a8"), 4,
            (land, seed) => land.Sky("#1450b4", "#58a4e8", "#d8f0ff")
                .Cloud(seed % 2 == 0 ? .2f : .8f, .2f, .6f, "#ffffff", "#a8c8f0")
                .Water(.68f, "#2484c8", "#0c4c94", "#80ffffff").Hills(.88f, 0, seed, "#f4f0e8", "#b0a8a0"),
            [
                "coin", Motif.Emblem("swap-bag", Material.Copper), Motif.Emblem("round-shield", Material.Bronze),
                "amphora", "classical-building",
                Motif.Emblem("spartan-helmet", Material.Bronze), "high-voltage", Motif.Emblem("cornucopia", Gold),
                Motif.Emblem("chariot", Gold), Thunderer(),
            ]),
    ];

    /// <summary>
    /// Goes into sprite names, so a new Name renames the album's sprites too: "Wild America" gives
    /// "wild_america". The invariant lowering keeps the key the same under any system language.
    /// </summary>
    public string Key => Name.Replace(' ', '_').ToLowerInvariant();

    /// <summary>
    /// Handed to Land's Paint as a method, and so painted last, over the sky, the mountains and the
    /// hills.
    /// </summary>
    private static void DrawBlossoms(SKCanvas canvas, SKRect box)
    {
        // Places are shares of the box's size, counted from the canvas's origin, while radii are
        // plain units that don't scale. In a box of 156 by 176 the first blossom sits at about (9,
        // 28).
        foreach (var (x, y, radius) in ((float, float, float)[])[(.06f, .16f, 13), (.18f, .07f, 9), (.93f, .12f, 12),
            (.97f, .28f, 8)])
        {
            Garland.DrawBlossom(canvas, new SKPoint(box.Width * x, box.Height * y), radius, Material.Pearl);
        }
    }

    /// <summary>
    /// The stone's plaque is drawn after the band and covers its top: the band reaches from .23 to
    /// .97 of the box's height, the plaque from .04 to .48. The eye takes the same .26 as the
    /// plaque's centre, so the two have to be moved together.
    /// </summary>
    private static Motif Signet() => new Motif((canvas, box) =>
    {
        using var band = Shapes.Ring(
            new SKPoint(box.MidX, box.MidY + box.Height * .1f), box.Height * .37f, box.Height * .26f);
        Piece.Draw(canvas, band, Gold, 7);
        Plaque.DrawGlossy(
            canvas, Shapes.Box(box.MidX, box.Top + box.Height * .26f, box.Width * .6f, box.Height * .44f), Cuts.Oval,
            Gold, 6, Material.Aqua);
    }).With(Motif.Emblem("eye-of-horus", Gold), .5f, .26f, .36f);

    /// <summary>The emblem leaves the stripes open, so a white body lies below it.</summary>
    private static Motif ClownFish() => new Motif((canvas, box) =>
    {
        using var stripes = Emblems.Shape("clownfish", box.Shrink(6));
        // The body is the emblem's own outline swollen by 7, so it follows the fish without a path
        // of its own. The emblem is added afterwards and lies on top.
        using var body = Shapes.Grow(stripes, 7);
        Piece.Draw(canvas, body, Material.Pearl);
    }).With(Motif.Emblem("clownfish", Material.Amber), size: .96f);

    /// <summary>
    /// Borrows the portrait from the Zevi machine, so a change to it there shows on this card as
    /// well.
    /// </summary>
    private static Motif Thunderer() => ThunderGod.Portrait.With("high-voltage", .86f, .76f, .46f);

    /// <summary>
    /// Draws one clog and places it twice, so both shoes stay alike.
    /// </summary>
    private static Motif Clogs()
    {
        // The sole comes last because it hides the joints: it starts at 50 in the path's units,
        // above the strap's ends at 52 and the teeth's tops at 60.
        var clog = new Motif((canvas, box) =>
        {
            using var strap = Shapes.Stretch("M14 52Q30 0 68 52", box);
            Piece.Draw(canvas, "M20 60H32V92H20ZM62 60H74V92H62Z", box, Material.DarkWood, 3);
            Tubes.Draw(canvas, strap, 8, Material.Ruby);
            Piece.Draw(canvas, "M4 50H96Q102 58 96 68H4Q-2 58 4 50Z", box, Material.Wood, 4);
        });
        // The empty motif is only a carrier for the two copies. The second is larger and lower,
        // and it is added last so that it overlaps the first as the nearer shoe.
        return new Motif((_, _) => { }).With(clog, .6f, .3f, .74f).With(clog, .42f, .62f, .8f);
    }

    /// <summary>
    /// The cord is drawn before the pouch, which covers the knot where the loop starts and ends.
    /// </summary>
    private static Motif Charm() => new((canvas, box) =>
    {
        // The centre at .62 and the height of .76 put the pouch between .24 and 1 of the box's
        // height, so it ends exactly at the bottom. The cord is laid out in the whole box and
        // meets at .32, just below the pouch's top; if the pouch is moved down, the cord's end
        // comes into view.
        var pouch = Shapes.Box(box.MidX, box.MidY + box.Height * .12f, box.Width * .56f, box.Height * .76f);
        using var cord = Shapes.Stretch("M50 32C20 -6 80 -6 50 32", box);
        Tubes.Draw(canvas, cord, 5, Material.Pearl);
        Piece.Draw(canvas, "M26 0H74L100 18V100H0V18Z", pouch, Material.Ruby, 7);
        Piece.DrawBall(canvas, new SKPoint(pouch.MidX, pouch.Top + 10), 6, Material.Pearl);
        Garland.DrawBlossom(canvas, new SKPoint(pouch.MidX, pouch.MidY + 8), pouch.Width * .36f, Gold);
    });
}
