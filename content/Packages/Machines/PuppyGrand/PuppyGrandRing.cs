/*
 * Makes the ribbons over the reels, with their fonts, fire, rail and pup. Build goes through the
 * colours in Satins, paints a ribbon sprite for each with DrawStripe, and turns all but the black
 * one into a prefab with either a word or a flame and a value. The fonts and the flame come first,
 * since the prefabs refer to them.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.PuppyGrand.PuppyGrandLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>The ring: its ribbons, the rail that they hang from and the puppy on that.</summary>
internal sealed class PuppyGrandRing() : PuppyGrandPackage()
{
    private const int Height = 372;
    /// <summary>
    /// Both number fonts are made from these characters. A sign that a value should show besides
    /// them, such as a comma, has to be added here.
    /// </summary>
    private const string Characters = "0123456789KMBT";

    /// <summary>
    /// The keys go into the names of sprites and prefabs and are what DrawStripe looks up; an
    /// unknown one throws. A new key gets a sprite and a numbered stripe from the loop in Build.
    /// </summary>
    private static readonly Dictionary<string, Material> Satins = new()
    {
        ["red"] = Material.Ruby,
        ["yellow"] = Yard.Yellow,
        ["green"] = Material.Emerald,
        ["blue"] = Material.Aqua,
        ["black"] = Material.Ebony,
        ["minor"] = JackpotPlate.ColorOf("minor"),
        ["major"] = JackpotPlate.ColorOf("major"),
    };

    public static void DrawStripe(SKCanvas canvas, SKRect box, string color) => Yard.DrawRibbon(
        canvas, box, Satins[color],
        color is "black" or "minor" or "major" ? Material.Gold : Satins[color].Darker(-.2f));

    protected override void Build()
    {
        var plain = NumberFont(Root + "font__stripe_font", Figures(Material.Pearl.Darker(-.25f)), 36, Characters);
        NumberFont(Root + "font__black_font", Figures(Material.Gold.Darker(-.1f)), 36, Characters);
        // Ten pictures at times 0, .1 and on to .9. DrawFire repeats after 1, so the last leads
        // back into the first.
        var flame = Cycle("stripe_black", 10, 60, 64, Yard.DrawFire);
        foreach (string color in Satins.Keys)
        {
            var ribbon = Sprite($"{Root}jackpotback__beijing_{color}", StripeWidth, Height, canvas =>
            {
                // The margin of 1 at the sides and 2 below keeps the outline, which is stroked
                // half outside the shape, from being cut off.
                DrawStripe(canvas, SKRect.Create(1, 0, StripeWidth - 2, Height - 2), color);
                if (color != "black")           // its fire burns there
                {
                    // The paw spans 294 to 326. The swallowtail's notch reaches up to about 342,
                    // so the paw stays on whole satin.
                    Yard.DrawPaw(canvas, Shapes.Box(StripeWidth / 2, Height - 62, 32, 32),
                        Satins[color].ColorAt(.85f).Fade(.7f));
                }
            });
            if (color != "black")
            {
                var stripe = Node("jackpot_tiao_" + color, StripeWidth, Height).With(Picture("bg", ribbon));
                // With changes the stripe itself, so its result can be dropped. A minor or major
                // ribbon spells its name where the others have the flame and a number.
                stripe.With(color is "minor" or "major"
                    ? [Letters(color)]
                    : [Picture("animation", flame).At(0, -96), Value(plain)]);
                Prefab(stripe.Untouchable());
            }
        }
        // back_tiao is left empty here. The rail and the pup come after it and so lie over what is
        // put into it.
        Prefab(Node("jackpot_back").With(
            Node("back_tiao"),
            Prop("rail", 1040, 44, DrawRail).At(0, Height / 2 + 2),
            Actor("pup", Pup.Key, "watch").Scaled(.76f).At(-246, Height / 2 + 120)));
    }

    private static Lettering Figures(Material face) =>
        new(Fonts.Lilita,
            new SolidStyle(face) { Bevel = 5, OutlineWidth = 10, OutlineColor = SKColor.Parse("#280c20") });

    private static GameObject Value(FontAsset font) =>
        Node("label_value", StripeWidth - 8, 226).At(0, 50).Has<Text>(label =>
            (label.Font, label.FontSize, label.BestFit, label.LineSpacing) = (font, 39, true, 1.05f));

    /// <summary>A studded leash.</summary>
    private static void DrawRail(SKCanvas canvas, SKRect box)
    {
        // The strap runs 10 past the box at both ends, so its rounded ends are cut off, and leaves
        // 9 above and below for the shadow.
        var strap = SKRect.Inflate(box, 10, -9);
        using var outline = Shapes.Rectangle(strap);
        Shadow.Draw(canvas, outline, 4);
        Piece.Draw(canvas, strap, Material.Leather.Darker(-.1f), 6);
        // Two studs to a stripe, 34 apart. In 1040 the first is at 10 and the last at 1030, so
        // both ends match.
        for (float x = 10; x < box.Right; x += StripeWidth / 2)
        {
            Piece.DrawBall(canvas, new(x, box.MidY), 6, Material.Gold);
        }
    }

    /// <summary>
    /// The letters go down from 140 in steps of 46, so five end at -44. M, O and R occur in both
    /// words under one prop name, so a letter must look the same in either.
    /// </summary>
    private GameObject Letters(string word) => Node("letters").With(
        [.. word.ToUpperInvariant().Select((letter, place) => Letter(letter).At(0, 140 - place * 46))]);

    /// <summary>It has room for its soft shadow.</summary>
    private GameObject Letter(char letter) => Prop($"letter_{letter}", 88, 88, (canvas, box) =>
        Figures(Material.PolishedGold).DrawByInk(canvas, $"{letter}", Shapes.Box(box.MidX, box.MidY, 42, 38)));
}
