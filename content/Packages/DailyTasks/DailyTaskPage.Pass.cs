/*
 * Builds the tab of the season pass: a star meter, the unlock button, and a strip of reward cells
 * that scrolls sideways, with the paid row above the free one. LandscapePass and PortraitPass
 * arrange the same builders differently, and Build calls both once for their pages. Track leaves
 * its row "reward_parent" empty, and Cell is published as a template of its own rather than placed
 * in it. RowDistance and TrackHeight are shared by the cells and the scenery around them, so a
 * change to either moves several parts at once.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.DailyTasks;

// The tab of the season pass.
internal sealed partial class DailyTaskPage
{
    /// <summary>
    /// Wider than the 140 of a reward's area, which leaves 27 between neighbouring rewards.
    /// </summary>
    private const float CellWidth = 167;
    /// <summary>
    /// Each area is 146 high and lies 118 from the middle, so it reaches 191 of the 210 available
    /// on its side.
    /// </summary>
    private const float TrackHeight = 420;

    /// <summary>How far the two rows of rewards lie from the track between them.</summary>
    private const float RowDistance = 118;

    /// <summary>
    /// The view lies at -122, and the two boxes add the same -122 to RowDistance, which puts them
    /// at -4 and -240, level with their rows. The track spans -438 to 434 within the view, and the
    /// posts at -440 and 436 stand on its ends. They come after the track so that they cover the
    /// cells.
    /// </summary>
    private GameObject LandscapePass() => Node("spin_pass").With(
        Meter(920, 36).At(-156, 172),
        UnlockButton(290).At(470, 170),
        Node("pass_view").At(0, -122)
            .With(Lanes(1240), Track(872).At(-2, 0), Post().At(-440, 0), Post().At(436, 0), SeasonChest().At(526, 0)),
        PaidBox().At(-526, RowDistance - 122),
        FreeBox().At(-526, -RowDistance - 122));

    /// <summary>
    /// There is no room beside the narrower track, so the paid box stands above the paid row and
    /// the free box below the free row.
    /// </summary>
    private GameObject PortraitPass() => Node("spin_pass").With(
        Meter(690, 36).At(0, 238),
        Node("pass_view").At(0, -202).With(Lanes(704), Track(684), SeasonChest().At(210, -324)),
        PaidBox().At(-240, 104),
        UnlockButton(340).At(110, 104),
        FreeBox().At(-240, -516));

    /// <summary>The sign behind the button shows when the pass is bought.</summary>
    private GameObject UnlockButton(float width) => Node("offer").With(
        Sign("PASS UNLOCKED", width - 10, DailyTaskStyle.Berry, 58),
        Key("unlock_btn", "UNLOCK PASS", Material.Emerald, width, 76));

    /// <summary>The cells scroll away behind it.</summary>
    private GameObject Post() =>
        Drawn("post", "post", 12, TrackHeight + 8, (canvas, box) => Piece.Draw(canvas, box, Material.Gold, 5));

    /// <summary>
    /// The colours split at the middle of the box, as the rows do at the middle of the track. A
    /// canvas counts downwards, so the half that ends at MidY is the upper one, behind the paid
    /// rewards.
    /// </summary>
    private GameObject Lanes(float width) => Drawn("lanes", $"lanes_{width}", width, TrackHeight + 20, (canvas, box) =>
        Plaque.Draw(canvas, box, Cuts.Round(24), Material.Gold, 8, () =>
        {
            DailyTaskStyle.FillWithStars(canvas, box with { Bottom = box.MidY }, DailyTaskStyle.Berry);
            DailyTaskStyle.FillWithStars(canvas, box with { Top = box.MidY }, DailyTaskStyle.Midnight);
        }));

    /// <summary>
    /// A Patch, so it takes presses, whereas the free box is a plain Node without a button.
    /// </summary>
    private GameObject PaidBox() => Patch("paid_box_btn", 160, 170).With(
        Chest("box", PaidChest, 130).At(0, 20),
        Sign("PASS", 140, DailyTaskStyle.Berry, 44).At(0, -54),
        Padlock("lock", 52).At(52, 50));

    private GameObject FreeBox() => Node("free_box").With(
        Chest("box", FreeChest, 130).At(0, 20), Sign("FREE", 140, Material.Sapphire, 44).At(0, -54));

    private GameObject SeasonChest() => Patch("dabaoxiang", 170, 200).With(
        Actor("chest", FigureKey("chest"), "beckon").Scaled(.92f).At(0, 20),
        Sign("SEASON CHEST", 152, Material.Amber, 40).At(0, -72));

    /// <summary>The game gives the groove its length, so that it ends in the middle of the last cell.</summary>
    private GameObject Track(float width)
    {
        // The row starts with no width and fits itself to the cells it is given.
        var row = Node("reward_parent", 0, TrackHeight).Has<HorizontalLayout>(layout => layout.FitsContent = true);
        var bar = Groove(100, 18, Material.Amber);
        var content = Node("cells", width, TrackHeight).With(bar, row);
        foreach (var part in (GameObject[])[row, bar, content])
        {
            // With anchor and pivot at the left middle, the parts grow to the right when their
            // width changes, and the first cell stays in place.
            part.From(-1, 0).Pivot = new Vector2(0, .5f);
        }
        bar.At(-13.5f, 0);
        // The clear image gives the whole viewport a surface for touches, even between the cells.
        // The mask cuts off what scrolls out, and the view moves sideways only.
        return Node("viewport", width, TrackHeight).With(content)
            .Has<Image>(touches => touches.Color = Color.Clear)
            .Has<RectMask>()
            .Has<ScrollView>(view => (view.Content, view.IsVertical) = (content, false));
    }

    /// <summary>
    /// Both milestones lie on the same spot and neither is hidden here, so the template itself
    /// doesn't decide between reached and not reached. The lock belongs to the paid area alone.
    /// </summary>
    private GameObject Cell() => Node("pass_reward", CellWidth, TrackHeight).With(
        Area("paid", DailyTaskStyle.Berry, Material.Gold).At(0, RowDistance)
            .With(Node("lock").At(54, 58).With(Padlock("lock_spine", 46))),
        Area("free", Material.Sapphire, Material.Silver).At(0, -RowDistance),
        Milestone("achieve", Material.Amber, Material.Gold),
        Milestone("not_achieve", DailyTaskStyle.Midnight, Material.Silver));

    /// <summary>
    /// Order matters among the children: "dark" covers the reward's picture with a shade and a
    /// tick, and the button comes after it and stays bright. The picture has no sprite yet.
    /// </summary>
    private GameObject Area(string name, Material color, Material rim) =>
        Picture(name, Art("area_" + name, 140, 146, (canvas, box) =>
            Plaque.Draw(canvas, box, Cuts.Round(20), rim, 5, () => Plaque.FillWithRays(canvas, box, color))))
        .Has<Engine.Button>(area => area.ShrinksWhenPressed = false).With(
            Picture("reward_image", null).At(0, 6).Untouchable(),
            Drawn("dark", "area_dark", 140, 146, (canvas, box) =>
            {
                using var shade = Paints.Fill(DailyTaskStyle.Midnight.Darkest.Fade(.62f));
                // The radius of 20 repeats the rounding of the plaque below, so the shade doesn't
                // stick out at the corners.
                canvas.DrawRoundRect(box, 20, 20, shade);
                DailyTaskStyle.DrawTick(canvas, Shapes.Box(box.MidX, box.MidY, 80, 70));
            }),
            Key("collect_btn", "COLLECT", Material.Emerald, 128, 42).At(0, -72));

    /// <summary>
    /// The pill begins 8 from the left edge, and the star is centred 16 from it, so it sits on the
    /// pill's rounded end. The label moves 17 to the right to clear it.
    /// </summary>
    private GameObject Milestone(string name, Material color, Material metal) =>
        Drawn(name, "milestone_" + name, 104, 40, (canvas, box) =>
        {
            Plaque.DrawGlossy(canvas, box with { Left = box.Left + 8 }, Cuts.Pill, metal, 3, color);
            DailyTaskStyle.DrawStar(canvas, Shapes.Square(new SKPoint(box.Left + 16, box.MidY - 1), 23), metal);
        }).With(Label("starscount", "", 58, 28, TextStyle.Button.At(24)).At(17, 0));
}
