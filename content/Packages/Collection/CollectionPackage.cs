using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Collection;

/// <summary>The parts that the collection's screens share.</summary>
internal abstract class CollectionPackage() : ScreenPackage("Collection", "collection__")
{
    protected const int ShelfOrder = 3500;
    protected const int PageOrder = 3510;

    /// <summary>Above the popups of a purchase, below the coins that fly to the top bar.</summary>
    protected const int PopupOrder = 3700;

    protected Sprite Pack(float width, bool isTop = false) =>
        Art($"pack_{width}_{isTop}", width, width * 1.33f, (canvas, box) => CardArt.DrawClosedPack(canvas, box, isTop));

    protected Sprite WildCard(float width) => Art($"wild_{width}", width, width * 1.33f, CardArt.DrawWildCard);

    protected GameObject Curio(string name, string icon, float size) =>
        Drawn(name, $"{icon}_{size}", size, size, Motif.Icon(icon).Draw);

    /// <summary>A picture that fills the screen. In a long window, panelling stands on either side of it.</summary>
    protected GameObject Room(string name, string art, Action<SKCanvas, SKRect> draw)
    {
        return Picture(name, Sprite($"collection__texture__room_{art}", 1280, 720, canvas =>
            draw(canvas, SKRect.Create(1280, 720)))).With(Panelling(-1), Panelling(1));

        // Its outline begins where a screen of 16:9 ends.
        GameObject Panelling(int side) =>
            Drawn("panelling", "panelling", 160, 720, StudyArt.DrawPanelling).At(side * 723, 0);
    }

    protected GameObject Case(string name, float width, float height, Material cloth) =>
        Picture(name, Art($"case_{cloth.Name}_{width}x{height}", width, height, (canvas, box) =>
            CollectionStyle.DrawCase(canvas, box, cloth)));

    protected GameObject Sign(string heading, float width, string name = "sign") =>
        Drawn(name, $"sign_{heading}", width, 74, (canvas, box) => CollectionStyle.DrawSign(canvas, box, heading));

    /// <summary>An amount on a plate.</summary>
    protected GameObject Amount(string name, float width, float height = 54) =>
        Plate("plate", width, height, CollectionStyle.Peacock)
            .With(Label(name, "", width - 30, height * .76f, TextStyle.Gold.At(height * .64f)));

    protected static GameObject Binding(int album) =>
        Picture("cover", Engine.Sprite.Reference("collection__icon__" + AlbumLook.All[album].Key)).Sized(173, 224);

    protected static GameObject Caption(string text, float width, float size = 22, string name = "caption") =>
        Label(name, text, width, size * 1.3f, CollectionStyle.Ivory.At(size));

    /// <summary>A framed sheet of parchment with a heading, to read.</summary>
    protected GameObject Sheet(string heading) =>
        Picture("bg", Art("sheet", 1000, 580, CollectionStyle.DrawSheet)).At(0, -20)
            .With(Sign(heading, 480).At(0, 284));

    /// <summary>The same with numbered pages and the buttons to leaf through them.</summary>
    protected GameObject Booklet(string name, string heading, string prefix, params GameObject[] pages)
    {
        foreach (var (index, page) in pages.Index())
        {
            page.Name = prefix + index;
            page.With(Reading($"{index + 1} / {pages.Length}", 100, 26, 20).At(0, -250)).Hidden();
        }
        return Overlay(name, .75f, PageOrder + 1).With(Sheet(heading).With(pages).With(
            ArrowButton("btn_left", isLeft: true, color: CollectionStyle.Peacock).At(-500, 0),
            ArrowButton("btn_right", isLeft: false, color: CollectionStyle.Peacock).At(500, 0),
            CloseButton("btn_close").At(486, 276))).Hidden();
    }

    protected static GameObject Reading(string text, float width, float height, float size = 30) =>
        Label("text", text, width, height, CollectionStyle.Ink.At(size));

    /// <summary>A page of a booklet: pictures in a row above a text.</summary>
    protected static GameObject Leaf(string text, params GameObject[] pictures) => Node("page").With(
        [.. pictures.Select((picture, index) => picture.At((index - (pictures.Length - 1) / 2f) * 230, 90)),
            Reading(text, 820, 170).At(0, -140)])
        .Untouchable();

    /// <summary>
    /// A popup's root. Its backdrop is large enough to fill an upright window when it is scaled down.
    /// </summary>
    protected static GameObject PopupRoot(string name) => Overlay(name, .8f, PopupOrder).From(0, 0).Sized(3600, 2800);

    /// <summary>Rays that turn behind a prize.</summary>
    protected static GameObject Glory() => Actor("light", "collection__animation__glory", "glory");

    /// <summary>Lets the child "group" spring open, and shrink away when a flag is set.</summary>
    /// <param name="opening">More states that open it, each with the integer that asks for it.</param>
    protected GameObject Springing(
        GameObject root, string flag, float closing, params (string Integer, int Value)[] opening)
    {
        var open = new AnimatorState(
            "open", .45f, new AnimatorMove("group", AnimatedProperty.Scale, (0, .3f), (.6f, 1.07f), (1, 1)));
        var close = new AnimatorState(
            "close", closing, new AnimatorMove("group", AnimatedProperty.Scale, (0, 1), (.3f, 1.08f), (1, 0)));
        return root.Has<Animator>(animator =>
            animator.Data = Animator(new AnimatorData($"collection__animator__{root.Name}")
        {
            States =
            [
                open, .. opening.Select(asked => open with { Integer = asked.Integer, Value = asked.Value }),
                close with { Integer = flag, Value = 1 },
            ],
        }));
    }

    /// <summary>A prize's board, under a heading and above the button that takes it.</summary>
    protected GameObject PrizeBoard(string heading, string headingName, params GameObject[] panels) =>
        Node("group").With(
            Glory(),
            Case("case", 680, 440, CollectionStyle.Wine),
            Sign(heading, 560, headingName).At(0, 216))
            .With(panels)
            .With(Key("btn_collect", "COLLECT", Material.Emerald, 280, 80).At(0, -214),
                Sparks("sparks", Burst("#ffd060"), Glitter(700, 460)));

    protected GameObject CoinHeap() => Drawn("heap", "coin_heap", 400, 156, (canvas, box) =>
    {
        canvas.Translate(box.Left, box.Top);
        InterfaceArt.DrawCoinHeap(canvas, box.Size);
    });
}
