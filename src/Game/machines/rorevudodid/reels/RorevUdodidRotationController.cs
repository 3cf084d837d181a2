/*
 * Sets up the reels for the present game: Initialize loads the layout of a super game,
 * DrawPanelContainers builds the columns and the jackpot reel beside them, and Grouping puts that
 * reel into the order of rotation. The field _jackpotReel links the last two, so the panels must
 * be drawn before the groups are made. It is null in a super game, and Grouping then adds nothing.
 */
using System.Numerics;
using static VELKRovav.rorevudodid.JackpotRotationConfig;

namespace VELKRovav.rorevudodid;

/// <summary>
/// The main reels in the layout of the present game, and the jackpot reel, which super games don't have.
/// </summary>
public class RorevUdodidRotationController : ClassicRotationController
{
    public const string JackpotPanel = "RorevUdodid_Jackpot_rotation_panel";

    private RorevUdodidJackpotRotationUnit? _jackpotReel;

    /// <summary>The lamps around the jackpot reel.</summary>
    public Figure? skeletonGraphic { get; private set; }

    public override void Initialize()
    {
        // Comes before the base method, so that the set-up there already finds the right layout.
        ThemeConfigPool.Instance.LoadThemeConfig(null, GetFreeSpinConfig());
        base.Initialize();
    }

    public override void DrawPanelContainers(int colNum, int rows)
    {
        base.DrawPanelContainers(colNum, rows);
        // The panel hangs on the parent and is found by name, so drawing again would otherwise
        // leave the old one beside the new one.
        GameObject.Parent!.Find(JackpotPanel)?.DestroyNow();
        _jackpotReel = RorevUdodidHelper.Instance is { isSuperFreeSpin: true } ? null : CreateJackpotReel();
    }

    /// <summary>The jackpot reel starts and stops last.</summary>
    public override void Grouping()
    {
        base.Grouping();
        if (_jackpotReel is { } reel)
        {
            // The group takes col as its id, the same number that the reel has as its column.
            reel.current_group =
                new RotationGroup { group_id = col, current_controller = this, RotationUnits = { reel } };
            rotationGroupList.Add(reel.current_group);
        }
    }

    /// <summary>None for the ordinary free game.</summary>
    private static string? GetFreeSpinConfig()
    {
        // A missing helper counts as an ordinary game too.
        if (RorevUdodidHelper.Instance is not { isSuperFreeSpin: true } helper)
        {
            return null;
        }
        int rows = helper.IsBoostedBy(MapPoints.MoreRows) ? 4 : 3;
        int columns = helper.IsBoostedBy(MapPoints.MoreColumns) ? 6 : 5;
        // With both boosters the name ends in super_free_4_6, with none in super_free_3_5.
        return $"{Props.Prefix}rorevudodid_super_free_{rows}_{columns}";
    }

    private RorevUdodidJackpotRotationUnit CreateJackpotReel()
    {
        var panel = Props.Create("jackpot_rotation_unit", GameObject.Parent);
        (panel.Name, panel.Position) = (JackpotPanel, new Vector2(offset_x, offset_y));
        var view = panel.Part("fast_money_view");
        view.Size = new Vector2(view_weight, view_height);
        // The container is three views high: a view of 100 gives a height of 300, placed at y 100.
        var container = BasePrefabs.New(BasePrefabs.ColumnContainer, view, "col_" + col);
        (container.Size, container.Position) = (new Vector2(view_weight, 3 * view_height), new Vector2(0, view_height));
        var reel = container.Add<RorevUdodidJackpotRotationUnit>();
        // Set before Init, so that Init runs with the column known.
        reel.current_column = col;
        reel.Init();
        skeletonGraphic = SpineAnimation.CreateSpineItem("fastmoney2", panel.Part("fast_money"), loop: true);
        return reel;
    }
}
