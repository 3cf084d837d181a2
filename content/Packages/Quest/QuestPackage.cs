using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Quest;

/// <summary>The parts that the screens of the machine quest, Fogbank Isles, share.</summary>
internal abstract class QuestPackage() : ScreenPackage("ZevurOvoda", "quest__")
{
    protected const string Prefabs = "quest__prefabs__";
    protected const string TickOutline = "M0 54L17 36L38 60L83 0L100 17L39 100Z";

    /// <summary>Above the bars of a machine, below the spinner and the popups of a purchase or a card pack.</summary>
    private const int PopupOrder = 3300;

    protected Sprite Star =>
        Art("star", 48, 48, (canvas, box) => Piece.Draw(canvas, Shapes.Star, box, Material.Gold, 10));

    protected Sprite Tick => Art("tick", 64, 54, (canvas, box) =>
        Piece.Draw(canvas, TickOutline, box, Material.Emerald, 7));

    protected Sprite Logo => Art("logo", 420, 210, IsleStyle.DrawLogo);

    protected Sprite Thing(string icon, float size) => Icon($"quest__texture__{icon}_{size}", icon, size, "#f0ffffff");

    /// <summary>A swim ring around deep water, on which a number or a picture can stand.</summary>
    protected Sprite Ring(float size) => Art($"ring_{size}", size, size, (canvas, box) =>
    {
        Piece.DrawBall(canvas, box.Center(), size * .4f, IsleStyle.Deep);
        IsleStyle.DrawRing(canvas, box, size * .16f);
    });

    protected Sprite Box(float size, bool isOpen = false) =>
        Art($"box_{size}_{isOpen}", size, size, (canvas, box) => SeaArt.DrawBox(canvas, box, isOpen));

    protected Sprite Light(float size) => Art($"light_{size}", size, size, (canvas, box) =>
    {
        Rays.Draw(canvas, box.Center(), size / 2, 16, SKColor.Parse("#c0d8fcff"), softness: 2);
        Rays.DrawGlow(canvas, box.Center(), size * .34f, SKColor.Parse("#fff4c8"));
    });

    /// <summary>Dark water in a border of rope's colour, for amounts and words.</summary>
    protected GameObject Plate(string name, float width, float height) =>
        Picture(name, Art($"plate_{width}x{height}", width, height, (canvas, box) =>
            Plaque.DrawDark(canvas, box, Cuts.Round(Math.Min(22, height / 2)), IsleStyle.Rope, 4, IsleStyle.Deep)));

    protected GameObject Amount(string label, Sprite unit, float width = 230) => Plate("amount", width, 56).With(
        Picture("unit", unit).At(30 - width / 2, 0),
        Label(label, "", width - 80, 44, TextStyle.Gold.At(38)).At(20, 0));

    protected GameObject Sign(string heading, float width) =>
        Picture("sign", Art("sign_" + heading, width, 88, (canvas, box) => IsleStyle.DrawSign(canvas, box, heading)))
            .Untouchable();

    /// <summary>A framed panel with a sign on its upper edge.</summary>
    protected GameObject Deck(string name, string heading, float width, float height) =>
        Picture(name, Art($"deck_{width}x{height}", width, height, (canvas, box) =>
            IsleStyle.DrawPanel(canvas, box))).With(
            Sign(heading, Math.Min(width - 130, 520)).At(0, height / 2 - 4),
            Picture("ring", Ring(92)).At(26 - width / 2, 26 - height / 2).With(Picture("anchor", Thing("anchor", 50))),
            Picture("shell", Thing("spiral-shell", 76)).At(width / 2 - 24, 24 - height / 2));

    /// <summary>The game writes a machine's card into it, which is 212 by 240.</summary>
    protected static GameObject MachineCard(string name, float scale) =>
        Node(name, 212, 240).Has<Image>().Scaled(scale);

    protected static GameObject Dusk(string name) =>
        Node(name).Stretch().Has<Shade>(shade => shade.Color = new Color(0, .05f, .12f, .78f))
            .StillingLayer(PopupOrder);

    /// <summary>What opens by itself, and closes when the game sets "popup" to 1.</summary>
    protected GameObject Popping(params GameObject[] parts) =>
        Node("ani_main").Has<Animator>(animator => animator.Data = PopupAnimator()).With(parts);

    /// <summary>Lets a part rock gently, as on a swell.</summary>
    protected GameObject Bobbing(GameObject part) => Looping(part, "bob", 3.2f,
        new AnimatorMove("", AnimatedProperty.Y, (0, 0), (.5f, 7), (1, 0)),
        new AnimatorMove("", AnimatedProperty.Rotation, (0, -2), (.5f, 2), (1, -2)));

    protected GameObject Looping(GameObject part, string name, float seconds, params AnimatorMove[] moves) =>
        Animated(part, name, new AnimatorState(name, seconds, moves) { Loops = true });

    protected GameObject Animated(GameObject part, string name, params AnimatorState[] states) => part.Has<Animator>(
        animator => animator.Data = Animator(new AnimatorData("quest__animators__" + name) { States = states }));
}
