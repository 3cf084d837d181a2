using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Collection;

/// <summary>The shelf and an album's page. The other pages are hidden parts of the same template.</summary>
internal sealed partial class CollectionScreen : CollectionPackage
{
    private const float BookHeight = 280;

    protected override void Build()
    {
        // The screen shrinks in a narrow window, which its backdrop must still fill.
        Prefab(Cover("collection", ShelfOrder).From(0, 0).Sized(3600, 2400)
            .With(Shelf(), AlbumPage(), ExchangePage(), WildCardPage(), MachinePage(), Menu()));
        Prefab(Book());
        Animator(new AnimatorData("album_ani")
        {
            States =
            [
                new AnimatorState(
                    "open", 1.2f,
                    new AnimatorMove("slots", AnimatedProperty.ScaleX, (0, 0), (.3f, 1)),
                    new AnimatorMove("icon", AnimatedProperty.Scale, (0, 0), (.25f, 1.2f), (.4f, 1)),
                    new AnimatorMove("logo_1", AnimatedProperty.Scale, (.1f, 1), (.7f, 1.5f), (.75f, 1)),
                    new AnimatorMove("logo_1", AnimatedProperty.Alpha, (.1f, 1), (.7f, 0), (.8f, 0), (1, 1))),
            ],
        });
        BuildExchangeParts();
        BuildWildCardParts();
        BuildMachineParts();
    }

    private GameObject Shelf()
    {
        var books = List("middle", "album_container", 1280, 570, spacing: 14, isVertical: false).At(0, 18);
        var row = books.FindChild("album_container")!.Get<HorizontalLayout>()!;
        (row.Padding, row.ChildAlignment) = (new Vector4(50, 0, 50, 0), TextAlignment.Left);
        return Node("Main").Stretch().With(
            Room("bg", "shelf", StudyArt.DrawShelf),
            Sparks("dust", Glitter(1200, 300, 3)).At(0, 90),
            books,
            Node("top").At(0, 314).With(
                DrawnButton("btn_menu", "menu", 66, 66, CollectionStyle.Peacock, DrawMenuBars).At(-588, 0),
                Caption("COMPLETE ALL ALBUMS TO WIN", 290, 18, "to_win").At(-390, 28),
                Caption("ALL ALBUMS ARE COMPLETE", 290, 18, "complete").At(-390, 28).Hidden(),
                Amount("total_rewards", 290, 48).At(-390, -10),
                Sign("Curio Shelf", 440).At(0, -4).Scaled(1.04f),
                Caption("CARDS COLLECTED", 290, 18).At(390, 28),
                Amount("cards_count", 290, 48).At(390, -10),
                CloseButton("btn_close").At(588, 0)),
            Drawer("btn_exchange", "EXCHANGE", Picture("cards", Pack(66)).Turned(10)).At(-206, -286),
            Drawer("btn_machine", "TOP MACHINE", Curio("machine", "slot-machine", 88)).At(206, -286));
    }

    private static void DrawMenuBars(SKCanvas canvas, SKRect box)
    {
        for (int bar = -1; bar <= 1; bar++)
        {
            Piece.Draw(canvas, Shapes.Box(box.MidX, box.MidY + bar * 11, 30, 6), Material.Cream, 2, 3);
        }
    }

    /// <summary>A drawer of the cabinet, which is a button.</summary>
    private GameObject Drawer(string name, string word, GameObject picture) =>
        Case(name, 380, 116, CollectionStyle.Peacock).Has<Engine.Button>()
            .With(picture.At(-110, 4).Untouchable(), Caption(word, 196, 32).At(46, 0));

    private GameObject Book() => Node("album", 224, 480).With(
        Node("book", 216, BookHeight).Has<Image>(touches => touches.Color = Color.Clear).Has<Engine.Button>().With(
            Node("icon", 216, BookHeight).Has<Image>().Untouchable(),
            Drawn("new", "bookmark", 22, 40, (canvas, box) =>
                Piece.Draw(canvas, "M0 100V0L50 28L100 0V100Z", box, Material.Ruby, 3))
                .At(56, BookHeight / 2 + 12),
            Amount("cards_text", 116, 38).At(0, -BookHeight / 2 - 35)));

    private GameObject AlbumPage() => Cover("Album", PageOrder).With(
        Room("bg", "spread", StudyArt.DrawSpread),
        Node("album").With(
            Node("icon").Has<Image>().At(-470, 308).Untouchable(),
            Node("logo_1").Has<Image>().At(-210, 312).Untouchable(),
            Node("logo").Has<Image>().At(-210, 312).Untouchable(),
            Caption("COMPLETE\nTO WIN", 130, 22, "to_win").Sized(130, 58).At(100, 314),
            Caption("ALBUM\nCOMPLETE", 130, 22, "complete").Sized(130, 58).At(100, 314).Hidden(),
            Amount("total_reward", 340, 60).At(346, 314),
            Node("slots").At(0, -20).With([.. Enumerable.Range(0, 10).Select(Slot)])),
        Node("page_hint").At(0, -334).With([.. Enumerable.Range(0, AlbumLook.All.Count).Select(index =>
            Bead($"page_{index}", CollectionStyle.Peacock).With(Bead("light", Material.PolishedGold).Hidden())
                .At((index - 3.5f) * 32, 0))]),
        ArrowButton("btn_left", isLeft: true, color: CollectionStyle.Peacock).At(-592, -20),
        ArrowButton("btn_right", isLeft: false, color: CollectionStyle.Peacock).At(592, -20),
        CloseButton("btn_close").At(588, 314),
        Description()).Hidden();

    private GameObject Slot(int index) => Node($"card_{index}", CardArt.Width, CardArt.Height)
        .Has<Image>(touches => touches.Color = Color.Clear).Has<Engine.Button>()
        .At((index % 5 - 2) * 198, index < 5 ? 126 : -124);

    private GameObject Bead(string name, Material material) =>
        Drawn(name, $"bead_{material.Name}", 18, 18,
            (canvas, box) => Piece.DrawBall(canvas, box.Center(), 9, material));

    private GameObject Description() => Overlay("card_describe", .7f, PageOrder + 1).With(
        Case("case", 900, 460, CollectionStyle.Peacock),
        Node("card_parent").At(-262, 0).Scaled(1.5f),
        Words("how", "How to get it", CollectionStyle.Script, 380, 56).At(150, 124),
        Label("describe", "", 500, 170, TextStyle.Body.At(32)),
        CloseButton("btn_close").At(436, 216)).Hidden();
}
