/*
 * Keeps the trigger map in step with the trigger record. Init leaves the average bet, finds or
 * makes the map and loops the animation of the present count. MapAddOne plays the step to a new
 * count and then returns to that loop. Both read the record, so it must be up to date before they
 * run.
 */
using System.Numerics;

namespace VELKRovav.dederavere;

/// <summary>The base game, with the map that counts the triggers towards the super game.</summary>
public class DederaVereNormalUIController : NormalUIController
{
    private const string MapName = "mapspin";

    private Figure? collectbar;

    private static DederaVereSpinRecord spinRecord => DederaVereHelper.Instance!.spinRecord;

    /// <summary>
    /// A negative count is shown as "map_loop_0".
    /// </summary>
    private static string Loop =>
        spinRecord.IsSuperFree() ? "map_trigger_sp2" : $"map_loop_{Math.Max(0, spinRecord.GetFeatureCollectedCount())}";

    public override void Init()
    {
        base.Init();
        BottomBarUIControllerV2.Instance?.ExitAveragebet();
        // A map from an earlier Init is found by its name and used again, so they don't pile up.
        collectbar = GameObject.Find(MapName)?.Get<Figure>() ?? CreateMap();
        collectbar?.SetAnimation(0, Loop, true);
    }

    /// <summary>The record has counted the trigger already.</summary>
    public void MapAddOne()
    {
        int count = spinRecord.GetFeatureCollectedCount();
        LumexDebug.Log("MapAddOne    FreeSpin次数： " + count);
        if (spinRecord.IsSuperFree())
        {
            StartRoutine(DederaVereHelper.ChangeSpinAni(collectbar, "map_trigger_sp", .5f, Loop));
        }
        else if (count > 0)
        {
            // A count of 3 plays "map_trigger_3" and then "map_loop_3"; at 0 nothing changes.
            collectbar.PlayThenLoop($"map_trigger_{count}", Loop);
        }
    }

    private Figure? CreateMap()
    {
        var map = SpineAnimation.CreateSpineItem(Loop, GameObject.Part("collectbar_map"), loop: true);
        map?.GameObject.Name = MapName;
        map?.GameObject.Scale = new Vector2(.85f);
        return map;
    }
}
