using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Collection;

// This part holds the wild card's page.
internal sealed partial class CollectionScreen
{
    private void BuildWildCardParts() => Prefab(PopupRoot("confirm_popup").With(
        Sign("You choose", 480, "you").At(0, 260),
        Node("place").At(0, 10).Scaled(1.4f).With(Node("card_parent")),
        Key("btn_cancel", "CANCEL", CollectionStyle.Wine, 250, 78).At(-150, -246).LeadingBack(),
        Key("btn_confirm", "CONFIRM", Material.Emerald, 250, 78).At(150, -246)));

    private GameObject WildCardPage() => Cover("Wild_Cards", PageOrder).With(
        Room("bg", "wild", (canvas, box) => StudyArt.DrawCounter(canvas, box, CollectionStyle.Plum, 96)),
        Sign("Wild Card", 440).At(0, 318),
        Picture("wild", WildCard(190)).At(-470, -40).Turned(5).Untouchable(),
        Caption("PICK ANY CARD", 260, 28).At(-466, -212),
        Node("albums_view", 1000, 124).At(0, 204)
            .Has<HorizontalLayout>(row => (row.Spacing, row.ChildAlignment) = (new Vector2(14), TextAlignment.Center))
            .With([.. Enumerable.Range(0, AlbumLook.All.Count).Select(AlbumTab)]),
        Label("nothing_missing", "You have every card.\nSwitch the filter off to take a spare one.", 700, 100,
            TextStyle.Body.At(32)).At(130, -40),
        Node("cards_view", 860, 392).At(130, -58)
            .Has<GridLayout>(grid => (grid.CellSize, grid.Columns) = (new Vector2(172, 196), 5))
            .With([.. Enumerable.Range(0, 10).Select(index => Node($"card_{index}", 150, 190)
                .Has<Image>(touches => touches.Color = Color.Clear).Has<Engine.Button>()
                .With(Node("select").Has<Image>().Has<Engine.Button>().Hidden()))]),
        Switch("only_show_dont_have", 116).At(-540, -314),
        Caption("ONLY CARDS I DON'T HAVE", 340, 26).At(-294, -314),
        Key("btn_add_to", "ADD TO ALBUM", Material.Emerald, 330, 72).At(420, -314),
        CloseButton("btn_close").At(588, 318)).Hidden();

    /// <summary>The album on show doesn't respond, so that state is the lit one.</summary>
    private GameObject AlbumTab(int index)
    {
        return Picture($"album_{index}", Tile(CollectionStyle.Plum.Darker(.25f)))
            .Has<Engine.Button>(button => button.DisabledSprite = Tile(Material.Gold.Darker(-.15f)))
            .With(Node("icon", 76, 98).Has<Image>().Untouchable());

        Sprite Tile(Material face) =>
            Art($"tab_{face.Name}", 96, 116, (canvas, box) => Piece.Draw(canvas, box, face, 6, 12));
    }
}
