using System.Collections;

namespace VELKRovav.rorevudodid;

// Opening and closing the map.
public sealed partial class RorevUdodidHelper
{
    public const int NoPoint = -1;

    private RorevUdodidMapPanel? mapPanelController;

    /// <summary>The player has opened the map by its button, which closes it too.</summary>
    private bool isOpen
    {
        get;
        set
        {
            field = value;
            FindOnBar("i_btn")?.Get<Button>()?.LeadsBack = value;
        }
    }

    /// <summary>The point whose arrival the next showing of the map plays.</summary>
    public int next_Point { get; set; } = NoPoint;

    public bool map_close => mapPanelController == null;

    /// <summary>The map is showing an arrival, and will close by itself.</summary>
    public bool auto_open_map { get; private set; }

    /// <summary>How the map stood when a super game ended; the next showing uses it once.</summary>
    public MapData? mapData { get; private set; }

    public void InitMapData() => mapData = rorevUdodidSpinRecord.Snapshot();

    /// <param name="isClose">Shows an arrival and closes again; the machine waits meanwhile.</param>
    public IEnumerator ShowMap(bool isOpen, bool isClose)
    {
        var map = mapPanelController.OrNull() ?? CreateMap();
        if (isOpen)
        {
            map.MapMoveDown();
        }
        else
        {
            map.MapMoveTop();
        }
        if (!isClose)
        {
            yield break;
        }
        auto_open_map = true;
        BottomBarUIController.Instance?.SetAutoSpin(false);
        SetOpenMapBtnState(false);
        int point = mapData?.current_point ?? rorevUdodidSpinRecord.feature_Hit_Count;
        mapData = null;
        yield return Wait.Seconds(MapPoints.IsBank(point) ? 2.6f : 4.6f);
        CloseMap();
        yield return Wait.Seconds(RorevUdodidMapPanel.SlideSeconds);
        SetOpenMapBtnState(true);
        auto_open_map = false;
    }

    public void CloseMap()
    {
        isOpen = false;
        mapPanelController.OrNull()?.MapMoveTop();
    }

    private RorevUdodidMapPanel CreateMap()
    {
        var map_panel = Props.Create("map_panel", Plane);
        map_panel.WorldPosition = GameObject.Part("playPlane").WorldPosition;
        GameObject.Find(RorevUdodidRotationController.JackpotPanel)?.SetAsLastSibling();
        return mapPanelController = map_panel.Add<RorevUdodidMapPanel>();
    }
}
