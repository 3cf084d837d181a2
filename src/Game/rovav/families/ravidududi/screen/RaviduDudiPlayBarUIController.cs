using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// Carries the multiplier strip, and during a series the counter of respins and the lines between the cells.
/// </summary>
public class RaviduDudiPlayBarUIController : PlayBarUIController
{
    private GameObject? object_item_line_h;
    private int itemline_index;
    private bool isInit;

    public static new RaviduDudiPlayBarUIController? Instance =>
        PlayBarUIController.Instance as RaviduDudiPlayBarUIController;

    /// <summary>The counter; none outside a series.</summary>
    public GameObject? RespinHint { get => field.OrNull(); private set; }

    /// <summary>The respins that have started so far.</summary>
    public int ReSpinLeft { get; private set; }

    /// <summary>The respins that the player knows of.</summary>
    public int ReSpinCount { get; private set; }

    protected static int ExtraRespins =>
        (ThemeSession.Instance.SpinResultList as RaviduDudiSpinResultList)?.extra_respin_time ?? 0;

    /// <summary>The length of the series before its pick.</summary>
    protected virtual int FirstRespins => ThemeSession.Instance.ReSpinCount - ExtraRespins;

    private static RaviduDudi Family => RaviduDudi.Instance!;

    public virtual void InitMultiManager()
    {
        RovavResourcesLoader.GetGameObject(Family.Path_multimanager)?.Instantiate(basePanel);
        MultiManager.Instance?.Init();
    }

    /// <summary>The first change only tells the bet that the machine opens with.</summary>
    public override void OnTotalBetChanged(int index)
    {
        base.OnTotalBetChanged(index);
        if (isInit)
        {
            MultiManager.Instance?.OnBetChange(index);
        }
        isInit = true;
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (ThemeSession.Instance.HasReSpinLeft())
        {
            ReSpinLeft++;
            SetRespinHint();
        }
    }

    public virtual void InitRespinHint()
    {
        RespinHint = RovavResourcesLoader.GetGameObject(Family.Path_respin_remaining)?.Instantiate(basePanel);
        RespinHint?.Name = "RespinHint";
        (ReSpinLeft, ReSpinCount) = (0, FirstRespins);
        SetRespinHint();
    }

    /// <summary>The pick has revealed the extra respins.</summary>
    public virtual void SetReSpinCount()
    {
        ReSpinCount = FirstRespins + ExtraRespins;
        SetRespinHint();
    }

    public virtual void SetRespinHint()
    {
        RespinHint?.Find("left")?.Get<Text>()?.Value = ReSpinLeft.ToString(CultureInfo.InvariantCulture);
        RespinHint?.Find("count")?.Get<Text>()?.Value = ReSpinCount.ToString(CultureInfo.InvariantCulture);
    }

    public virtual void InitItemLine()
    {
        if (GameObject.Find("Item_Line") is { Parent: { } parent } line)
        {
            itemline_index = line.SiblingIndex;
            object_item_line_h = RaviduDudi.CreateImage("item_line_h", parent, new Vector2(0, -2),
                Family.Key("base__item_tiao_h"))
                .GameObject;
            line.SetAsLastSibling();
        }
    }

    public virtual void ResetItemLine()
    {
        if (object_item_line_h.OrNull() is { } rows)
        {
            rows.Destroy();
            GameObject.Find("Item_Line")?.SiblingIndex = itemline_index;
        }
        object_item_line_h = null;
    }

    public virtual void EndRespin()
    {
        RespinHint?.Destroy();
        RespinHint = null;
        ResetItemLine();
    }

    protected override void OnStart()
    {
        base.OnStart();
        InitMultiManager();
    }
}
