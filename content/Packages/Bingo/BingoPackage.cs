/*
 * Gives bingo's packages their shared look: drawings, plates, keys, backdrops and nodes for
 * figures. Nearly every drawing goes through Art, which names the sprite after the package and
 * adds the same margin on all sides, so a picture's center stays put. The names carry sizes and
 * states, because the same name is asked for repeatedly and must stand for the same drawing.
 * Derived classes build their node trees from these helpers in Build.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Bingo;

/// <summary>The parts that bingo's screens share.</summary>
internal abstract class BingoPackage(string label = "Bingo") : Package(label)
{
    /// <summary>
    /// Prefix of the keys for templates on the board; the rest of the key is the node's or prefab's
    /// name.
    /// </summary>
    protected const string Prefabs = "rovav__bingogame__prefabs__";
    protected const string Particles = "rovav__bingogame__particles__";
    /// <summary>
    /// Side of the ball sprites and of the node that shows the drawn ball, so the two fit without
    /// stretching.
    /// </summary>
    protected const float BallSize = 90;

    /// <summary>Just above the board.</summary>
    protected const int PopupOrder = 3510;

    /// <summary>Room around a drawing for its shadow.</summary>
    private const float Margin = 8;

    /// <summary>
    /// Made with Sprite and not Art, so no margin is added. The radius of 90 * .46 = 41.4 leaves
    /// 3.6 free at each edge instead.
    /// </summary>
    protected Sprite PowerBall => Sprite("rovav__bingogame__image__yuan_2", BallSize, BallSize, canvas =>
        BallArt.DrawPower(canvas, new SKPoint(BallSize / 2, BallSize / 2), BallSize * .46f));

    protected Sprite Star =>
        Art("star", 40, 40, (canvas, box) => Piece.Draw(canvas, Shapes.Star, box, Material.Gold, 9));

    /// <summary>A drawing that fills a box, with room for its shadow around it.</summary>
    protected Sprite Art(string name, float width, float height, Action<SKCanvas, SKRect> draw) => Sprite(
        $"rovav__{PackageLabel.ToLowerInvariant()}__image__bingo_{name}",
        width + 2 * Margin,
        height + 2 * Margin,
        canvas => draw(canvas, SKRect.Create(Margin, Margin, width, height)));

    /// <summary>
    /// Size and state are both in the name, so an open and a shut chest of one size don't clash.
    /// </summary>
    protected Sprite Chest(float size, bool isOpen = false) =>
        Art($"chest_{size}_{isOpen}", size, size, (canvas, box) => ChestArt.Draw(canvas, box, isOpen));

    protected Sprite Coins(float size) => Art($"coins_{size}", size, size, ChestArt.DrawCoins);

    protected Sprite Balls(float size) => Art($"balls_{size}", size, size, BallArt.DrawHeap);

    protected Sprite Rosette(float size) => Art($"rosette_{size}", size, size, ChestArt.DrawRosette);

    /// <summary>
    /// The column picks the color and must be a valid index of BingoStyle.Columns. The text is part
    /// of the name, so balls with different numbers get sprites of their own.
    /// </summary>
    protected Sprite Ball(int column, float size, string text) =>
        Art($"ball_{column}_{size}_{text}", size, size, (canvas, box) =>
            BallArt.Draw(canvas, box.Center(), size / 2, BingoStyle.Columns[column], text));

    /// <summary>The pictures of <see cref="BingoClips.Word"/>.</summary>
    protected Dictionary<string, Sprite> Letters(float size) => BingoStyle.Word.Index()
        .ToDictionary(letter => $"letter{letter.Index}", letter => Ball(letter.Index, size, $"{letter.Item}"));

    protected Sprite Light(float size) => Art($"light_{size}", size, size, (canvas, box) =>
    {
        // The rays go first and the glow over them, which hides the point where the rays meet.
        Rays.Draw(canvas, box.Center(), size / 2, 14, SKColor.Parse("#e0ffd870"), softness: 2);
        Rays.DrawGlow(canvas, box.Center(), size * .36f, SKColor.Parse("#ffe8a0"));
    });

    /// <summary>A dark plate in a brass border, for amounts and words.</summary>
    protected GameObject Plate(string name, float width, float height, float corner = 14) =>
        Picture(name, Art($"plate_{width}x{height}", width, height, (canvas, box) =>
            Plaque.DrawDark(canvas, box, Cuts.Round(corner), Material.Gold, 4, BingoStyle.Cocoa)));

    /// <summary>
    /// The name holds the size but not the frame, so tables of one size must use one frame. The
    /// same goes for a plate's corner.
    /// </summary>
    protected GameObject Table(string name, float width, float height, float frame = 20) =>
        Picture(name,
            Art($"table_{width}x{height}", width, height, (canvas, box) => BingoStyle.DrawPanel(canvas, box, frame)));

    /// <summary>
    /// Named by its heading alone, so a heading has to keep one width within a package.
    /// </summary>
    protected GameObject Sign(string heading, float width) =>
        Picture("sign", Art($"sign_{heading}", width, 92, (canvas, box) => BingoStyle.DrawSign(canvas, box, heading)))
            .Untouchable();

    /// <summary>A glossy key with a word; grey while it doesn't respond.</summary>
    protected GameObject Key(string name, string word, Material color, float width = 240, float height = 76)
    {
        // Both sprites are made up front, and the button swaps to the grey one when disabled. The
        // word's room and letter size follow from the key's size: 240 by 76 gives a label of 202
        // by about 53.
        return Picture(name, Draw(isOff: false)).Has<Engine.Button>(button => button.DisabledSprite = Draw(isOff: true))
            .With(Label("word", word, width - height * .5f, height * .7f, BingoStyle.Cream.At(height * .46f)).At(0, 2));

        // The corner is a fixed share of the height, so color, size and state are enough to name
        // the drawing.
        Sprite Draw(bool isOff) => Art($"key_{color.Name}_{width}x{height}_{isOff}", width, height, (canvas, box) =>
            Dimmed.Draw(canvas, isOff, () => Kit.Button.Draw(canvas, box, height * .3f, color, Material.Gold)));
    }

    /// <summary>A popup's root: the backdrop, which code darkens.</summary>
    protected static GameObject Backdrop(string name, int order = PopupOrder) =>
        Node(name).Stretch().Has<Shade>(shade => shade.Color = new Color(.05f, .02f, 0, .8f)).StillingLayer(order);

    /// <summary>Shows a figure of this package.</summary>
    protected static GameObject Moving(string name, string key, string loop = "") => Node(name).Has<Figure>(figure =>
    {
        // Holds a reference by key, so a Figure call has to register the same key, and the
        // starting act must be one of its acts. Touches are turned off so that the animation
        // doesn't block what lies under it.
        figure.Data = FigureData.Reference(key);
        (figure.StartingAnimation, figure.StartsLooping, figure.IsTouchable) = (loop, true, false);
    });

    /// <summary>The light that something flying leaves behind.</summary>
    protected ParticleData Trail(float size) => Glitter(size, size, 50);
}
