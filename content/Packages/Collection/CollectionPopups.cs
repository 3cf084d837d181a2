/*
 * Builds two prefabs that show over the screens, one for opening a card pack and one for a
 * completed album, along with the animated figures they play. Build registers the pack, flourish
 * and glory figures. The popups then refer to these by key and animation name, so a renamed
 * animation has to change in both places. Many nodes start hidden, and several labels and images
 * start empty, so whatever shows a popup has to fill and reveal them.
 */
using System.Numerics;
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Collection;

/// <summary>The two popups that show over any screen, in either shape of the window.</summary>
internal sealed class CollectionPopups : CollectionPackage
{
    /// <summary>
    /// Shared by the landing places and by "card_parent", so that a card keeps its size when it
    /// passes from one to the other.
    /// </summary>
    private const float CardScale = 1.3f;
    private const int Places = 5;

    /// <summary>
    /// Centred on the origin, so it runs from -166 to 166 in height. The flap's box and its hinge
    /// are both derived from it.
    /// </summary>
    private static readonly SKRect PackBox = Shapes.Box(0, 0, 250, 332);

    protected override void Build()
    {
        BuildPack();
        BuildFlourish();
        // The act has to be called "glory", because the shared Glory() node asks for it by that
        // name.
        Figure(FigureKey("glory"), new Act("glory", "turning/slow", Art("glory", 760, 760, (canvas, box) =>
            Rays.Draw(canvas, box.Center(), 380, 16, SKColor.Parse("#d0ffd070"), softness: 2))));
        Prefab(CardPopup());
        // Springing scales a child called "group", which AlbumFull provides. Setting "completed"
        // to 1 plays the closing state, which has a length of 1.
        Prefab(Springing(AlbumFull(), "completed", 1));
    }

    /// <summary>
    /// Writes three animations for one kind of pack. Key times are fractions of the length: in
    /// "_kai", 1.1 long, the flap starts to turn at .2, which is .22 in. Its vertical scale runs
    /// from 1 to -1, so it folds over its hinge, and the pack drops away from .55 on. The blank
    /// last line ends the text with a line break. Without it, the second pack's first "anim" would
    /// run into the first pack's last key.
    /// </summary>
    private static string PackActs(string name) => $"""
        anim {name}_appear .7
          {name}.alpha 0:0 .2:1 1:1
          {name}_flap.alpha 0:0 .2:1 1:1
          {name}.move 0:0,-300 .6:0,14~out 1:0,0
          {name}.rotate 0:-24 .6:5 1:0
        anim {name}_loop 1.6 loop
          {name}.alpha 0:1 1:1
          {name}_flap.alpha 0:1 1:1
          {name}.scale wave 1 1.05
          {name}.rotate wave -2 2 1 .25
        anim {name}_kai 1.1
          {name}.alpha 0:1 .65:1 1:0
          {name}_flap.alpha 0:1 .65:1 1:0
          {name}.rotate 0:0 .06:-5 .12:5 .18:-4 .24:0
          {name}_flap.scale 0:1,1 .2:1,1 .5:1,-1
          {name}.move 0:0,0 .55:0,0 1:0,260~in
          flash.alpha .3:0 .55:1 1:0
          flash.scale .3:.4 1:1.6

        """;

    /// <summary>
    /// The flap hangs on the pack at its top edge, y -166, so it follows the pack's moves and
    /// turns, and its own scaling folds it about that edge. Both limbs start hidden and get
    /// separate alpha keys.
    /// </summary>
    private static IEnumerable<Limb> PackLimbs(string name, bool isTop) =>
    [
        new Limb(name, PackBox, canvas => CardArt.DrawPack(canvas, PackBox, isTop)).Hidden(),
        new Limb(name + "_flap", PackBox with { Bottom = -40 }, canvas => CardArt.DrawFlap(canvas, PackBox, isTop))
            .On(name, 0, PackBox.Top).Hidden(),
    ];

    /// <summary>
    /// Both kinds of pack live in one figure and share its shadow and flash. The prefixes "putong"
    /// and "top" must be the same for the animations and the limbs.
    /// </summary>
    private void BuildPack() => Character(FigureKey("pack"), PackActs("putong") + PackActs("top"),
    [
        new Limb("shadow", Shapes.Box(0, 0, 420, 420), canvas =>
            Rays.DrawGlow(canvas, default, 210, SKColor.Parse("#40ffd070"))),
        .. PackLimbs("putong", isTop: false),
        .. PackLimbs("top", isTop: true),
        new Limb("flash", Shapes.Box(0, -130, 360, 360), canvas =>
            Rays.DrawGlow(canvas, new SKPoint(0, -130), 180, SKColors.White))
        {
            AddsLight = true,
            IsHidden = true,
        },
    ]);

    /// <summary>Two sprigs of laurel that unfold above the title.</summary>
    private void BuildFlourish()
    {
        // The box ends at x 0 and the limb is pinned at the origin, so scaling makes the sprig
        // grow outwards from the middle.
        var left = new Limb("left", new SKRect(-230, -44, 0, 30), canvas =>
        {
            using var stem = Shapes.Sag(new SKPoint(-20, 6), new SKPoint(-200, 0), -16);
            Garland.DrawLeaves(canvas, stem, 32, Material.Gold);
        }).On(null, 0, 0);
        // The right sprig is a mirror image, so its sway has the opposite sign. The gem starts to
        // grow at .5, just before the leaves at .6.
        Character(FigureKey("flourish"), """
            anim kabao_biaoti 1.5
              left.scale 0:0 .6:0 1:1~back
              right.scale 0:0 .6:0 1:1~back
              gem.scale 0:0 .5:0 .8:1~back
            anim kabao_loop 2 loop
              left.rotate wave 0 3
              right.rotate wave 0 -3
              gem.scale wave 1 1.12
            """,
            left, left.Mirror("right"),
            new Limb("gem", Shapes.Box(0, 0, 56, 56), canvas => Gem.Draw(canvas, default, 26, 8, Material.Aqua)));
    }

    private GameObject CardPopup()
    {
        // The borders keep 220 at each end unstretched, which leaves 40 of the 480 in the middle
        // to stretch with the title.
        var banner = Sprite("collection__texture__banner", 480, 117, canvas =>
            Plaque.DrawDark(canvas, SKRect.Create(130, 16, 220, 82), Cuts.Pointed(40), Material.Gold, 7,
                CollectionStyle.Wine),
            new Vector4(220, 0, 220, 0));
        var title = Picture("title_di", banner).With(Label("text", "", 900, 56, CollectionStyle.Ivory.At(44)).At(0, 2));
        title.Get<Image>()!.Kind = ImageKind.Sliced;
        var pack = Node("pack").With(
            Node("light_loop").With(Glory(), Sparks("glitter", Glitter(460, 460, 18))).At(0, -46).Hidden(),
            Actor("kabao_spine", FigureKey("pack"), "putong_loop").At(0, -46).Hidden());

        // The game spreads the landing places by the number of cards.
        var places = Node("places").At(0, -30).With([.. Enumerable.Range(0, Places).Select(index =>
            Node($"point_{index}").Scaled(CardScale)
                .With(Node("lucky_card").With(Node("top_kapai_1").Has<Image>()).Untouchable().Hidden()))]);
        // The buttons, the flourish and the burst of sparks start hidden, because each belongs to
        // a later step than the opening view.
        return PopupRoot("card_popup").With(
            Node("stage").With(
                pack,
                places,
                Node("card_parent").At(0, -10).Scaled(CardScale),
                Sparks("card_appear", Halo(520, "#ffd070"), Burst("#ffd060", 50)).Hidden(),
                Key("btn_open", "OPEN", Material.Emerald, 280, 86).At(0, -284).Hidden()),
            Node("heading").At(0, 250).With(
                title.Untouchable(), Actor("title_spine", FigureKey("flourish"), "kabao_loop").At(0, 56).Hidden()),
            CloseButton("btn_close", 76).At(570, 290).Hidden());
    }

    /// <summary>
    /// "one" is visible and "all" is hidden at first, and they cover the same area, so showing one
    /// means hiding the other. The covers stand in two rows of four: index 5 gets x (1 - 1.5) * 142
    /// = -71 and y -44. A ninth album would land on the fifth.
    /// </summary>
    private GameObject AlbumFull() => PopupRoot("album_full").With(Node("group").With(
        Glory().At(0, 30),
        Sign("Well done", 480, "well_done").At(0, 286),
        Node("one").With(
            Caption("THE ALBUM IS COMPLETE", 560, 32).At(0, 220),
            Node("icon", 216, 280).Has<Image>().At(0, 36).Scaled(1.1f).Untouchable()),
        // In two rows they also fit an upright window.
        Node("all").With(Caption("ALL ALBUMS ARE COMPLETE", 700, 44).At(0, 216)).With([.. AlbumLook.All.Select(
            (_, index) => Binding(index).Scaled(.66f).At((index % 4 - 1.5f) * 142, index < 4 ? 108 : -44)
                .Untouchable())]).Hidden(),
        Amount("coin_label", 500, 80).At(0, -170),
        Key("btn_collect", "COLLECT", Material.Emerald, 280, 80).At(0, -272),
        Sparks("confetti", Confetti(1200, "#ffd060"), Confetti(1200, "#40c8c8")).At(0, 380)));
}
