/*
 * Builds the menu that lies over the shelf, with its panel of three keys and the pages for
 * history, rules and prizes. Menu nests the pages inside itself, each hidden until it is shown.
 * The rules go through Booklet, which names and numbers their pages, while the other two are
 * single sheets. The pictures and the prize grid take their albums from AlbumLook.All by index, so
 * its order and length matter here.
 */
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Collection;

// This part holds the menu and its three pages.
internal sealed partial class CollectionScreen
{
    /// <summary>
    /// Each entry is at once a node's name, the key's caption in capitals and the target of a
    /// closing move. The pages are named apart from it, with "_bg" added.
    /// </summary>
    private static readonly string[] MenuEntries = ["history", "rules", "prizes"];

    /// <summary>
    /// The panel rests out of sight: 278 wide at -930, it ends at x -791, while a screen of 1280
    /// begins at -640. Something has to slide it in after the menu is shown. On closing, the keys
    /// shrink one after another, each taking .6 of the time and starting .2 after the last. The
    /// third runs from .4 to 1, so a fourth entry would overrun the state.
    /// </summary>
    private GameObject Menu() => Overlay("Menu", .55f, PageOrder).With(
        Case("setting_bg", 278, 720, CollectionStyle.Peacock).At(-930, 0).With(
            [
                Words("heading", "Menu", CollectionStyle.Script, 150, 48).At(0, 200),
                .. MenuEntries.Select((name, index) =>
                    Key(name, name.ToUpperInvariant(), CollectionStyle.Wine, 212, 76).At(0, 90 - index * 110)),
                CloseButton("btn_close").At(0, -270),
            ]),
        History(),
        Rules(),
        Prizes())
        .Has<Animator>(animator => animator.Data = Animator(new AnimatorData("collection__animator__menu")
        {
            States =
            [
                new AnimatorState("open", 0),
                new AnimatorState("close", .37f, [.. MenuEntries.Select((name, index) =>
                    new AnimatorMove(name, AnimatedProperty.Scale, (index * .2f, 1), (.6f + index * .2f, 0)))])
                {
                    // The closing state plays when the integer "close" is 1. The "open" state has
                    // no length and no moves, and just leaves the keys as they are.
                    Integer = "close",
                    Value = 1,
                },
            ],
        })).Hidden();

    /// <summary>
    /// A single Leaf without a page number, so it is visible as soon as the sheet is. Its four
    /// covers are centred at -345, -115, 115 and 345, and the highest index, 7, needs at least
    /// eight albums.
    /// </summary>
    private GameObject History() => Backdrop("history_bg", .3f).With(Sheet("History").With(
        Leaf("The first season: Round the World.\nAn old traveller left eight albums on this shelf, one for each of "
            + "her journeys. "
            + "Her cards were scattered all over the house, and now it is up to you to bring them home.", Binding(0),
            Binding(3), Binding(5), Binding(7)),
        CloseButton("btn_close").At(486, 276))).Hidden();

    /// <summary>
    /// Booklet names the pages "rule_0" to "rule_5" in this order and hides them all, the first
    /// included, so one has to be shown when the booklet opens. The figures in the texts are
    /// written by hand. The values 1 to 25 repeat the stars * stars of the exchange page's help and
    /// have to change with it.
    /// </summary>
    private GameObject Rules() => Booklet("rules_bg", "Rules", "rule_",
        Leaf("Cards come from spins, new levels, purchases and the daily check-in. The higher your bet, the more "
            + "often they drop.",
            Curio("spin", "slot-machine", 180), Picture("pack", Pack(150)), Curio("gift", "wrapped-gift", 180)),
        Leaf("Ten cards fill an album, and each full album pays its prize once. The last of the eight brings the "
            + "grand prize with it.",
            Binding(1), Curio("prize", "trophy", 180), Binding(6)),
        Leaf("There are normal cards, gold cards and top cards. The more stars a card has, the rarer it is.",
            [.. CardArt.Kinds.Select((kind, index) => Sample(kind.Name, index))]),
        Leaf("Trade spare cards for a turn of the wheel. A card counts its stars times its stars: 1, 4, 9, 16 or 25.",
            Sample("normal", 3), Curio("wheel", "ferris-wheel", 180)),
        Leaf("A wild card becomes any card you choose. If you put it aside, it is offered again when you next open "
            + "the shelf.",
            Picture("wild", WildCard(150))),
        Leaf("Every twentieth level brings a top pack, and so does a lucky spin. It holds a top card and three spins "
            + "of the top machine.",
            Picture("pack", Pack(150, isTop: true)), Curio("machine", "slot-machine", 180)));

    /// <summary>
    /// Puts a framed example card together from an album's picture and the frame of its kind. The
    /// frame's key names just the kind, because the album does not affect how it is drawn.
    /// </summary>
    private GameObject Sample(string kind, int album)
    {
        // First throws if no kind has this name, so a name passed in by hand, such as "normal",
        // must match CardArt.Kinds.
        var (_, metal, cloth) = CardArt.Kinds.First(other => other.Name == kind);
        // Every album has a card of the kind in this place.
        int place = kind switch { "gold" => 7, "top" => 5, _ => 1 };
        // For "gold", the key ends in "__card_7", and it must belong to a picture registered
        // elsewhere.
        return Node("sample").With(
            Picture("picture", Engine.Sprite.Reference($"collection__card__{AlbumLook.All[album].Key}__card_{place}"))
                .Sized(156, 176).At(0, 18),
            Drawn("frame", $"sample_{kind}", CardArt.Width, CardArt.Height, (canvas, box) =>
                CardArt.DrawFrame(canvas, box, metal, cloth)),
            Caption(kind.ToUpperInvariant(), 138, 21).At(0, -89));
    }

    /// <summary>
    /// The grid has room for two rows of four: index 5 lands at x (1 - 1.5) * 226 = -113 and y
    /// -128. A ninth album would cover the fifth, and the heading's "eight" is fixed text. The
    /// icons and amounts start empty and are reached through "album_0", "album_1" and so on.
    /// </summary>
    private GameObject Prizes() => Backdrop("prizes_bg", .3f).With(Sheet("Prizes").With(
        Reading("All eight albums:", 280, 40).At(-190, 204),
        Amount("total_rewards", 380).At(140, 204),
        Node("album_parent").With([.. Enumerable.Range(0, AlbumLook.All.Count).Select(index =>
            Node($"album_{index}").At((index % 4 - 1.5f) * 226, index < 4 ? 84 : -128).With(
                Node("icon").Has<Image>().Scaled(.58f), Amount("reward", 200, 40).At(0, -100)))]).Untouchable(),
        CloseButton("btn_close").At(486, 276))).Hidden();
}
