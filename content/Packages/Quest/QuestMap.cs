/*
 * Builds the quest's map and the pieces placed on it: a machine's islet, the drifting fog and the
 * tip about a gift. In the map the sea lies at the back, the scrolled groups above it and the
 * logo, title and errands on top, so only the groups move. Scroll makes one group for each entry
 * of Phases, and Group adds that phase's scenery and its box. The groups contain no machines;
 * Machine is registered as a template of its own.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Quest;

/// <summary>The map: a sea that stays, and six groups of islets that are scrolled across it.</summary>
internal sealed class QuestMap : QuestPackage
{
    /// <summary>
    /// It is both the width of a group and the step by which the scrolled content is measured, so a
    /// change moves all the later groups.
    /// </summary>
    private const float GroupWidth = 1700;
    /// <summary>
    /// The sea's picture, the groups and both content nodes share this height.
    /// </summary>
    private const float Height = 720;

    /// <summary>Each phase has a landmark on its isle and a creature in its water.</summary>
    private static readonly (string Landmark, string Creature)[] Phases =
    [
        ("hut", "dolphin"), ("tent", "turtle"), ("moai", "spouting-whale"),
        ("volcano", "octopus"), ("classical-building", "shark"), ("castle", "seal"),
    ];

    protected override void Build()
    {
        // The horizon lies at .37 of 720, about 266 from the top. The isles and boats in Group are
        // placed by hand to suit it, so they need moving if it changes.
        var sea = Sprite("quest__texture__sea", 1600, Height,
            canvas => SeaArt.DrawSea(canvas, SKRect.Create(1600, Height), .37f));
        // Children are drawn in order, so the scroll must come after the sea and before the logo,
        // the title and the errands. The logo and title are untouchable, which keeps them from
        // catching a drag meant for the map.
        Template(Prefabs + "quest", Node("quest").Stretch().With(
            Picture("sea", sea).Stretch(),
            Scroll(),
            Node("quest_image").At(-452, 214).With(
                Picture("logo", Logo).Scaled(.62f).At(0, 6),
                Plate("clock", 268, 40).At(0, -74).With(
                    Label("phase", "PHASE", 66, 26, IsleStyle.Foam.At(21)).At(-88, 0),
                    Label("Text_number", "", 26, 32, TextStyle.Gold.At(27)).At(-42, 0),
                    Label("day_left", "", 134, 26, IsleStyle.Foam.At(21)).At(52, 0))).Untouchable(),
            Title(),
            Errand("legends", "trophy", "LEGENDS").At(-190, 218),
            Errand("booster", "high-voltage", "BOOSTER").At(-72, 218)));
        Template(Prefabs + "theme_item", Machine());
        var fog = Picture("clouds", Art("fog", 1720, 560, SeaArt.DrawFog)).At(470, -110);
        // The first and last keys are both -18, so the loop of nine seconds has no jump. The
        // animator sits on the picture, which leaves the "miwu" node free to be placed.
        Template("quest__miwu", Node("miwu").With(
            Looping(fog, "drift", 9, new AnimatorMove("", AnimatedProperty.X, (0, -18), (.5f, 18), (1, -18))))
            .Untouchable());
        // A clear button fills the screen behind the tip. The node "bg" has no height, so offsets
        // count upwards from the bubble's point: the bubble is 200 high and centred at 124, and
        // spans 24 to 224.
        Template(Prefabs + "gift_tip", GiftTip());
    }

    private static GameObject Leftmost(GameObject node)
    {
        // With anchors and pivot at the left middle, a node's x is its left edge and added width
        // grows to the right. The node itself is changed and returned, so calls can be nested.
        node.AnchorMin = node.AnchorMax = node.Pivot = new Vector2(0, .5f);
        return node;
    }

    /// <summary>
    /// The content is a group longer than the map, since the last group can be scrolled as far as the others.
    /// </summary>
    private GameObject Scroll()
    {
        // The width starts at 0 and the layout fits it to the groups, six of 1700 or 10200 in all.
        var groups = Leftmost(Node("Content", 0, Height)).Has<HorizontalLayout>(layout => layout.FitsContent = true)
            .With([.. Enumerable.Range(0, Phases.Length).Select(Group)]);
        // Two names differ only in case: "content" is the node that scrolls, and "Content", deeper
        // inside, holds the groups. The outer width is fixed at 7 * 1700 = 11900, which leaves
        // 1700 empty after the last group.
        var content = Leftmost(Node("content", (Phases.Length + 1) * GroupWidth, Height)).With(
            Leftmost(Node("quest_bg")).With(Node("ScrollViewItems").With(Node("Viewport").With(groups))));
        // The clear image gives the scroll a surface to touch, so a drag can also begin on open
        // sea. Movement is sideways only and stops dead at both ends.
        return Node("scroll").Stretch().With(Leftmost(Node("viewport")).With(content))
            .Has<Image>(touches => touches.Color = Color.Clear)
            .Has<ScrollView>(view => (view.Content, view.IsVertical, view.IsElastic) = (content, false, false));
    }

    /// <summary>
    /// The phase counts from 0, while the node's name counts from 1: phase 0 becomes "GameObject1".
    /// A number outside Phases throws.
    /// </summary>
    private GameObject Group(int phase)
    {
        var (landmark, creature) = Phases[phase];
        // Places are measured from the group's centre, so x runs from -850 to 850. The box node at
        // 724 ends at 824, just inside the right edge, where the phase ends. The scenery comes
        // first and stays behind whatever is put into the empty "bg".
        return Node($"GameObject{phase + 1}", GroupWidth, Height).With(
            Node("scenery").With(
                Picture("isle", Isle(landmark)).Scaled(.85f).At(70, 56),
                Picture("far_isle", Isle("palm-tree")).Scaled(.6f).At(700, 76),
                Bobbing(Picture("boat", Thing("sailboat", 104)).At(-400, 52)),
                Bobbing(Picture("creature", Thing(creature, 70)).At(-226, 62)),
                Bobbing(Picture("crab", Thing("crab", 60)).At(760, -312))).Untouchable(),
            Node("bg").At(0, 16),
            Node("box_Au", 200, 200).At(724, -140).With(
                Picture("islet", Islet).At(0, -66),
                Picture("box", Box(150)),
                Sparks("glitter", Glitter(150, 130, 3))).Untouchable());
    }

    /// <summary>
    /// The landmark is part of the sprite's name, so isles that look different don't share one.
    /// Given "palm-tree" as landmark, the isle has three palms, which serves as the distant isle of
    /// each group.
    /// </summary>
    private Sprite Isle(string landmark) =>
        Art("isle_" + landmark, 400, 190, (canvas, box) => SeaArt.DrawIsle(canvas, box, landmark));

    private Sprite Islet => Art("islet", 236, 104, SeaArt.DrawIslet);

    private GameObject Title() => Picture("wood",
        Art("title", 420, 116, (canvas, box) => IsleStyle.DrawPlanks(canvas, box, 2)))
        .At(0, 194).With(
            Label("caption", "THE WHOLE VOYAGE PAYS", 320, 30, IsleStyle.Foam.At(24)).At(0, 35),
            Amount("total_reward", CoinPicture(46), 336).At(0, -16)).Untouchable();

    /// <summary>
    /// The two errands stand 118 apart and each ring is 92 wide, so 26 remain between them. The
    /// ring is the button; the picture and the word on it let touches through.
    /// </summary>
    private GameObject Errand(string name, string icon, string word) =>
        Picture(name, Ring(92)).From(1, 0).Has<Engine.Button>().With(
            Picture("picture", Thing(icon, 58)),
            Label("word", word, 110, 28, IsleStyle.Foam.At(23)).At(0, -50)).Untouchable(exceptItself: true);

    private GameObject Machine()
    {
        // Both cards in this method use this scale, which makes them about 170 by 192.
        const float card = .8f;
        var dark = MachineCard("dark", card).At(0, 14);
        // This card has the place and scale of "icon" and is drawn right after it, so its dark
        // blue tint at .55 dims that card exactly to the edge.
        dark.Get<Image>()!.Color = new Color(0, .06f, .16f, .55f);
        // It is much wider than it is high, so the ring seems to lie flat on the water beneath the
        // card.
        var ring = Art("lying_ring", 232, 96, (canvas, box) => IsleStyle.DrawRing(canvas, box, 24));
        // The parts for every state, such as the lock, the tick and both dotted ways, are built
        // together, and none is hidden here. "parts" takes no touches, so the gift and the play
        // button are kept outside it.
        return Node("theme_item", 220, 260).With(
            Node("parts").With(
                Picture("islet", Islet).At(0, -84),
                Picture("not_h2l", Art("dots_down", 150, 62, (canvas, box) => SeaArt.DrawDots(canvas, box, false)))
                    .At(84, -156),
                Picture("not_l2h", Art("dots_up", 150, 62, (canvas, box) => SeaArt.DrawDots(canvas, box, true)))
                    .At(66, -150),
                Node("swimming_laps").With(
                    Picture("light", Light(330)).At(0, 20),
                    Bobbing(Picture("ring", ring).At(0, -86))),
                MachineCard("icon", card).At(0, 14),
                dark,
                Picture("lock", Thing("locked", 72)).At(0, 24),
                Node("done").At(66, 96).With(Picture("ring", Ring(74)), Picture("tick", Tick).Scaled(.9f).At(4, 4)))
                .Untouchable(),
            Picture("gift", Thing("wrapped-gift", 66)).Has<Engine.Button>().At(70, 102),
            Button("play_btn", "PLAY", Material.Emerald, 160, 60).At(0, -132));
    }

    /// <summary>The bubble grows from its point, which the game puts on the gift.</summary>
    private GameObject GiftTip() => Node("gift_tip").Stretch()
        .Has<Image>(touches => touches.Color = Color.Clear)
        .Has<Engine.Button>(button => button.ShrinksWhenPressed = false)
        .With(
            Node("bg", 270, 0).With(
                Picture("bubble", Art("bubble", 260, 200, (canvas, box) => Piece.Draw(
                    canvas,
                    "M8 0H92Q100 0 100 10V78Q100 88 92 88H52L44 100L36 88H8Q0 88 0 78V10Q0 0 8 0Z",
                    box,
                    Material.Cream))).At(0, 124),
                Label("caption", "FINISH TO WIN", 220, 30, IsleStyle.Foam.At(25)).At(0, 198),
                Amount("coins_number", CoinPicture(44)).At(0, 148),
                Amount("star_number", Star).At(0, 86)).Untouchable());
}
