/*
 * Describes how the machine looks: its cells, a theme for the day, one for the free spins, the
 * reel symbols and the face. Backgrounds are held as functions, so the garden is painted only when
 * one is called with a scenery. ByDay and the function in Free both go through Garden, which lays
 * the scene from the sky forwards and calls DrawLawn for the fence, flowers and kennel. The
 * symbols receive the theme as they are drawn, so one set can follow either theme. The fields
 * build on each other in their textual order.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>Ribbon Pup: a garden under a rainbow, where prize ribbons pass over a puppy's kennel.</summary>
internal static class PuppyGrandLook
{
    /// <summary>Ten stripes are as wide as the reels.</summary>
    public const int StripeWidth = 68;

    /// <summary>
    /// A cell is as wide as two stripes: five reels of 136 make 680, and so do ten stripes of 68.
    /// Change CellWidth and StripeWidth together, or the ribbons no longer line up with the reels.
    /// </summary>
    public static readonly MachineLayout Cells =
        new() { IsPortrait = true, CellWidth = 136, CellHeight = 124, Gap = 0, Y = -250 };

    /// <summary>
    /// It must stand above Free and Face, which copy it while the class is being initialised. ByDay
    /// reads Base too, but only once the background is painted, when the field is set.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "RIBBON PUP",
        Letters = new Lettering(Fonts.BubblegumSans, new SolidStyle(Yard.Yellow.Darker(-.06f))
        {
            Rim = Material.Ruby.Darker(.12f),
            RimWidth = 7,
            Bevel = 3,
            OutlineWidth = 3,
            Depth = 5,
        })
        {
            Spacing = .12f,
        },
        WordFont = Fonts.Lilita,
        Ranks = new(Fonts.BubblegumSans, Material.Cream.Darker(-.12f)),
        Cabinet = new Kennel(Material.Of("#28a0dc"), Material.Ruby) { Reels = ("#2c1206", "#74401a") },
        Background = scenery => ByDay(scenery, hasFriends: true),
    };

    /// <summary>
    /// Only the cabinet and the background differ from Base. The function names Free while Free is
    /// still being made; that works because it reads the field when called, so it must not be
    /// called during initialisation.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Kennel(Material.Violet, Material.Rose) { Reels = ("#0c0630", "#342080") },
        Background = scenery => Garden(
            scenery.Sky("#060428", "#1c1460", "#58289c", "#e868a0").Stars(200, 6, .6f),
            .4f, ("#28487c", "#081830"), Material.Violet.Darker(-.1f), "#ff9078d8", Free!, hasFriends: true)
            .Bokeh(26, 5, "#ffe070", "#90ffb0"),
    };

    /// <summary>
    /// The word is a second layer over the motif, and DrawWord takes the plate's trim from the
    /// theme it is given. Only the colour of each word is fixed here.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "PuppyGrand",
        Plain(new Motif(DrawPrize)).With((canvas, look, cell) => DrawWord(canvas, look, cell, "FREE", Material.Violet))
            with { Text = new MachineFacts("PuppyGrand").FreeSpins + " They can be won again." },
        Portrait(Pup.Face.Zoomed(1.04f, -.1f), Material.Sapphire.Darker(-.15f))
            .With((canvas, look, cell) => DrawWord(canvas, look, cell, "WILD", Material.Ruby))
            with { Text = "On reels 2 to 5. Stands for all but FREE and BONUS." },
        Portrait(new Motif(DrawBonus), Material.Ruby.Darker(.3f))
            .With((canvas, look, cell) => DrawWord(canvas, look, cell, "BONUS", Material.Amber)),
        Portrait(Pup.Dalmatian.Zoomed(1.08f, -.04f), Material.Rose),
        Portrait(Pup.Husky.Zoomed(1.12f, -.02f), Material.Aqua),
        Portrait(Motif.Icon("chipmunk").Zoomed(1.1f, .06f), Material.Emerald),
        Plain(new Motif(Yard.DrawBowl).Zoomed(1.08f)),
        Plain(new Motif(Yard.DrawBall).Zoomed(.94f)),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"));

    /// <summary>The pup is alone on it: of his friends only an ear would show.</summary>
    public static readonly MachineFace Face =
        new("PuppyGrand", Base with { Background = scenery => ByDay(scenery, hasFriends: false) },
            Pup.Whole.Zoomed(1.2f), new Motif(DrawPrize).Zoomed(.7f, .6f), new Motif(Yard.DrawBall).Zoomed(.55f, .65f))
        {
            IsPortrait = true,
        };

    private static void DrawPrize(SKCanvas canvas, SKRect box)
    {
        // The centre sits a tenth of the height above the middle, to leave room for the tails.
        // Each tail is 1.5 radii long and starts at that centre, turned 44 degrees to its side.
        // The rosette comes last and hides where they meet.
        var center = new SKPoint(box.MidX, box.MidY - box.Height * .1f);
        float radius = Math.Min(box.Width, box.Height) * .49f;
        foreach (int side in (int[])[-1, 1])
        {
            Layers.Turned(canvas, center, side * 44, () => Yard.DrawRibbon(
                canvas, Shapes.Box(center.X, center.Y + radius * .75f, radius * .5f, radius * 1.5f), Material.Sapphire,
                Material.Gold));
        }
        Yard.DrawRosette(canvas, center, radius, Yard.Rainbow);
    }

    private static void DrawBonus(SKCanvas canvas, SKRect box)
    {
        // The dark ground reaches 10 beyond the box and must come first, as the flames and then
        // the dollar lie on it. The dollar is raised by 16, which leaves more of the fire in sight
        // below it.
        using var dark = Paints.Fill(SKColor.Parse("#c0280404"));
        canvas.DrawRect(box.Shrink(-10), dark);
        Vapour.DrawFlames(canvas, SKRect.Inflate(box, 8, 14), Material.Fire);
        Yard.DrawDollar(canvas, Shapes.Box(box.MidX, box.MidY - 16, 110, 116));
    }

    private static void DrawWord(SKCanvas canvas, MachineTheme look, SKRect cell, string word, Material color)
    {
        // The plate's height in the cell is fixed: centred on 151 and 54 high, it runs from 124 to
        // 178, whatever the cell's own height. The inset leaves the word 132 by 28, which fits in
        // the bone's shaft of about 45.
        var plate = Shapes.Box(cell.MidX, 151, 176, 54);
        Plaque.DrawGlossy(canvas, plate, Yard.Bone, look.Cabinet.Trim, 4, color);
        look.PlainWords.Draw(canvas, word, SKRect.Inflate(plate, -22, -13));
    }

    private static Scenery ByDay(Scenery scenery, bool hasFriends) => Garden(
        scenery.Sky("#1878e0", "#48b0f8", "#a8e4ff", "#f0fcff").Clouds(.02f, .5f, "#90ffffff", seed: 3),
        .85f, ("#78cc50", "#1c7828"), Material.Pearl.Darker(-.15f), "#fff4f8ff", Base, hasFriends);

    /// <summary>
    /// The steps run from back to front, so a later one covers an earlier one: rainbow, clouds,
    /// blurred hills with trees, near hills, lawn. The theme is passed for its cabinet alone, which
    /// must be a Kennel, or the cast throws.
    /// </summary>
    private static Scenery Garden(Scenery sky, float rainbow, (string Far, string Near) lawn, Material fence,
        string clouds, MachineTheme look, bool hasFriends) => sky
        .Paint((canvas, screen) => Layers.Blurred(canvas, 2, () => Yard.DrawRainbow(
            canvas, new(screen.Width * .56f, screen.Height * .5f), screen.Height * .35f, screen.Height * .016f,
            rainbow)))
        .Cloud(.08f, .2f, .36f, clouds, "#ff88a8e0")
        .Cloud(.94f, .27f, .32f, clouds, "#ff88a8e0")
        .Blurred(2, far =>
            far.Hills(.47f, .04f, 5, lawn.Far, lawn.Near).Row(.53f, .1f, lawn.Near, "oak", "beech", "fruit-tree"))
        .Hills(.55f, .012f, 2, lawn.Far, lawn.Near)
        .Paint((canvas, screen) => DrawLawn(canvas, screen, fence, (Kennel)look.Cabinet, hasFriends))
        .Vignette("#38000020");

    /// <summary>
    /// The reels cover most of it. Only while the fires shoot is it seen whole, with friends who look over the fence.
    /// </summary>
    private static void DrawLawn(SKCanvas canvas, SKRect screen, Material fence, Kennel home, bool hasFriends)
    {
        // Heights are given for a screen of 1600 and scaled by this unit, while places across are
        // shares of the width. The garden therefore keeps its heights on a wider or narrower
        // screen.
        float unit = screen.Height / 1600;
        if (hasFriends)
        {
            // The friends go before the fence, so that it hides their lower edge. On a screen of
            // 1600 the husky spans 650 to 826 and the fence begins at 800.
            Pup.Husky.Draw(canvas, Shapes.Box(screen.Width * .2f, 738 * unit, 176 * unit, 176 * unit));
            Pup.Dalmatian.Draw(canvas, Shapes.Box(screen.Width * .73f, 746 * unit, 176 * unit, 176 * unit));
        }
        Yard.DrawFence(canvas, screen with { Top = screen.Height * .5f, Bottom = screen.Height * .575f }, fence);
        // The fixed seed puts the flowers in the same places at each painting. Another call to
        // random inside the loop would move the flowers after it.
        var random = new Random(8);
        for (int flower = 0; flower < 60; flower++)
        {
            // One number sets both height and size, so that a lower flower is nearer and larger.
            // On a screen of 1600, 0 gives a size of 6.4 at 960, and close to 1 gives almost 17.6
            // at 1568.
            float near = random.NextSingle();
            var place = new SKPoint(random.NextSingle() * screen.Width, screen.Height * (.6f + .38f * near));
            Garland.DrawBlossom(canvas, place, screen.Height * (.004f + .007f * near),
                flower % 3 == 0 ? Material.Rose : fence, 7);
        }
        Yard.DrawBowl(canvas, Shapes.Square(new(screen.Width * .19f, 984 * unit), 52 * unit));
        Yard.DrawBall(canvas, Shapes.Square(new(screen.Width * .82f, 1004 * unit), 34 * unit));
        using var shadow = Paints.Soft(SKColors.Black.Fade(.4f), 9 * unit);
        canvas.DrawOval(screen.MidX, 1044 * unit, 136 * unit, 13 * unit, shadow);
        // The kennel is drawn around 0, 0 at 300 by 190, then moved and scaled to 186 by about 118
        // units. Its shadow is already down, so it stands on it. Restore keeps the scale from
        // later drawing.
        canvas.Save();
        canvas.Translate(screen.MidX, 960 * unit);
        canvas.Scale(.62f * unit);
        home.DrawWhole(canvas, Shapes.Box(0, 0, 300, 190));
        canvas.Restore();
    }
}
