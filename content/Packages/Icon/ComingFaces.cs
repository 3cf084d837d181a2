/*
 * Gives machines without art of their own a lobby card and a loading screen, put together from
 * emoji-like icons, a title and one colour. The table in All is turned into faces by Sketch,
 * filtered by HasItsOwn while the constructor runs, and handed to FacePackage, whose Build
 * registers the pictures. Nothing is painted by Sketch itself: the theme holds a lettering, a
 * cabinet and a callback that FaceArt uses when a picture is drawn.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines;

namespace Rovav.Content.Packages.Icon;

/// <summary>
/// The cards of machines that the lobby announces as coming. A machine that has a <see cref="FacePackage"/> of its own is
/// passed over, so adding one needs no change here.
/// </summary>
internal sealed class ComingFaces() : FacePackage([.. All.Where(face => !HasItsOwn(face.Name))])
{
    /// <summary>
    /// Static because it is read in the argument to the base constructor, before instance members
    /// may be used. The first string must equal the last part of the namespace that a machine's own
    /// FacePackage would have, including case: a class in a namespace ending in ".GoldFish" drops
    /// REEF PARTY from here. Its lower-case form also goes into the picture keys, as in
    /// symbol__goldfish_small.
    /// </summary>
    private static MachineFace[] All =>
    [
        Sketch("RararIduv", "CANDY WOODS", "lollipop", ("bear", "hedgehog"),
            Material.Rose, new(Ground.Hills, "evergreen-tree"), isPortrait: true),
        Sketch("ZazodezuViduvoz", "STAR LINK", "glowing-star", ("shooting-star", "ringed-planet"),
            Material.Sapphire, new(Ground.Space, "satellite")),
        Sketch("ZovarededUruzeruri", "GRAND EXPRESS", "locomotive", ("money-bag", "station"),
            Material.Ruby, new(Ground.Mesas, "evergreen-tree")),
        Sketch("VazovevuDizur", "GOLDEN PALACE", "castle", ("crown", "coin"),
            Material.Sapphire, new(Ground.Hills, "mosque")),
        Sketch("DizeDerur", "BOOM MINE", "bomb", ("firecracker", "gem-stone"),
            Material.Amber, new(Ground.Mesas, "factory")),
        Sketch("DuvidazOdor", "LION DANCE", "lion", ("drum", "red-envelope"),
            Material.Ruby, new(Ground.City, "shinto-shrine")),
        Sketch("ZarudArevov2", "PHARAOH'S MOON", "black-cat", ("full-moon", "scorpion"),
            Material.Sapphire, new(Ground.Mesas, "classical-building"), isPortrait: true),
        Sketch("ZorerAvarAdaru", "LUCKY POT", "pot-of-food", ("coin", "four-leaf-clover"),
            Material.Emerald, new(Ground.Hills, "deciduous-tree"), isPortrait: true),
        Sketch("ZedaZazovar", "DIAMOND LADY", "gem-stone", ("ring", "lipstick"),
            Material.Rose, new(Ground.City, "tokyo-tower")),
        Sketch("ZividazArezez", "FIRE VAULT", "fire", ("locked-with-key", "money-bag"),
            Material.Ruby, new(Ground.City, "bank")),
        Sketch("RudedazOvezovure", "SPOOKY LAB", "jack-o-lantern", ("wolf", "zombie"),
            Material.Violet, new(Ground.Hills, "derelict-house"), isPortrait: true),
        Sketch("RedevidUrozud", "BUBBLE ACES", "bubbles", ("heart-suit", "spade-suit"),
            Material.Aqua, new(Ground.Sea, "coral"), isPortrait: true),
        Sketch("ZerorIzide", "WITCH BREW", "mage", ("crystal-ball", "black-cat"),
            Material.Violet, new(Ground.Hills, "leafless-tree"), isPortrait: true),
        Sketch("RevoRarEve", "FLAME & FROST", "snowflake", ("fire", "ice"),
            Material.Sapphire, new(Ground.Mesas, "evergreen-tree")),
        Sketch("ZirorIvuza", "PANDA PATH", "panda", ("pine-decoration", "snake"),
            Material.Emerald, new(Ground.Hills, "tanabata-tree")),
        Sketch("PuppyGrand", "PUPPY GRAND", "dog-face", ("bone", "paw-prints"),
            Material.Sapphire, new(Ground.Hills, "house-with-garden"), isPortrait: true),
        Sketch("GoldFish", "REEF PARTY", "tropical-fish", ("coral", "spiral-shell"),
            Material.Aqua, new(Ground.Sea, "coral")),
    ];

    /// <summary>Goes by names, since code that names the type would be drawn again whenever any face changes.</summary>
    private static bool HasItsOwn(string machine) => typeof(ComingFaces).Assembly.GetTypes().Any(type =>
        type.BaseType?.Name == nameof(FacePackage) && type.Namespace!.EndsWith("." + machine, StringComparison.Ordinal));

    /// <summary>
    /// Turns a row of the table into a face. The first friend stands on the left, the second on the
    /// right. HasPoster stays false, so FacePackage makes no big card or logo for these machines;
    /// isPortrait picks a loading screen of 720 by 1600 instead of 1600 by 720.
    /// </summary>
    private static MachineFace Sketch(
        string name, string title, string hero, (string, string) friends, Material color, MachinePlace place, bool isPortrait = false)
    {
        // The machine's colour only rims the gold letters, so titles share one look and differ by
        // their edge.
        var letters = new SolidStyle(Material.Gold) { Rim = color, RimWidth = 9, Bevel = 12, OutlineWidth = 7, Gloss = .25f };
        // Background keeps place and color and paints anew at each call, since the card and the
        // loading screen each bring a scenery of their own size.
        var theme = new MachineTheme
        {
            Title = title,
            Letters = new Lettering(Fonts.LuckiestGuy, letters) { Spacing = .1f },
            Ranks = new RankStyle(Fonts.Lilita, Material.Gold),
            Cabinet = new PlainCabinet(color) { Reels = ("#000000", "#000000") },
            Background = scenery => place.Paint(scenery, color),
        };
        return new MachineFace(name, theme, hero, friends.Item1, friends.Item2) { IsPortrait = isPortrait };
    }

    /// <summary>
    /// Gold trim around a field in the machine's colour. Outside the machine, FaceArt frames the
    /// card with Trim, and FacePackage draws the ground of the progress bar with both.
    /// </summary>
    private sealed record PlainCabinet(Material Field) : Cabinet(Material.Gold, Field)
    {
        /// <summary>
        /// Shrinking by -30 grows the rectangle by 30 on each side, so the frame lies around the
        /// window and not over it.
        /// </summary>
        public override void DrawFrame(SKCanvas canvas, SKRect window) =>
            Frame.Draw(canvas, window.Shrink(-30), new FrameStyle(Trim, Field, Field));
    }
}
