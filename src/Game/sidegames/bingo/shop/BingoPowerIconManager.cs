/*
 * Keeps one icon for each running booster and moves to the next after interval_time. Init adds the
 * missing icons at creation and after each purchase; an icon reports its own end through
 * event_invalid, which takes it out of the turn. The invitation is shown whenever the list is
 * empty.
 */
using VELKRovav;

namespace VELKPS.bingogame;

/// <summary>Shows the active boosters in turn, or an invitation to the shop while there is none.</summary>
public sealed class BingoPowerIconManager : Component
{
    private const float interval_time = 5;

    private static readonly (PowerItemType Type, string Template)[] Kinds =
    [
        (PowerItemType.Power_ball, "power_ball"),
        (PowerItemType.X2_ball, "power_x2Ball"),
        (PowerItemType.Power_chest, "power_chest"),
    ];

    /// <summary>In the order in which they were added.</summary>
    private readonly List<PowerIcon> _icons = [];

    private PowerIcon? _shown;
    /// <summary>
    /// Starts at a full interval, so the first update with an icon shows it without a wait.
    /// </summary>
    private float current_time = interval_time;
    private GameObject? booster_item;

    private GameObject content => GameObject.Part("content");

    /// <summary>A draw uses this booster, so its icon shows now and for a whole turn.</summary>
    public void ShowPowerItem(PowerItemType type)
    {
        if (_icons.Find(icon => icon.itemType == type) is { } used)
        {
            Show(used);
        }
    }

    protected override void OnCreate()
    {
        Init();
        // The event is static and would keep calling a destroyed manager, hence the removal in
        // OnDestroy.
        BingoShopScript.event_purchase_successful += Init;
    }

    protected override void OnDestroy() => BingoShopScript.event_purchase_successful -= Init;

    protected override void OnUpdate()
    {
        if (_icons.Count > 0 && (current_time += Time.Delta) >= interval_time)
        {
            // With nothing shown IndexOf gives -1, so the turn starts at 0; with three icons, 2
            // wraps round to 0.
            Show(_icons[(_icons.IndexOf(_shown!) + 1) % _icons.Count]);
        }
    }

    private void Init()
    {
        foreach (var (type, template) in Kinds)
        {
            // A booster bought again keeps its icon, which picks up the new amount by polling.
            if (BingoPowerData.GetInstance().GetLeft(type) >= 1 && !_icons.Exists(icon => icon.itemType == type))
            {
                var icon = BingoGame.Create(BingoGame.Prefabs + template, content).Add<PowerIcon>();
                icon.itemType = type;
                icon.event_invalid += RefreshInvalidItem;
                _icons.Add(icon);
            }
        }
        ShowInvitation();
    }

    private void Show(PowerIcon icon)
    {
        // Reset even when the icon is already shown, which gives it a whole new turn.
        current_time = 0;
        if (icon != _shown)
        {
            _shown?.Hide();
            (_shown = icon).Show();
        }
    }

    private void RefreshInvalidItem(PowerIcon icon)
    {
        _icons.Remove(icon);
        // Only the loss of the visible icon forces a change at the next update; otherwise the
        // running turn goes on.
        if (icon == _shown)
        {
            (_shown, current_time) = (null, interval_time);
        }
        ShowInvitation();
    }

    private void ShowInvitation()
    {
        booster_item ??= BingoGame.Create(BingoGame.Prefabs + "bingo_booster", content);
        if (_icons.Count == 0)
        {
            Painter.FadeIn(booster_item, 1, 1);
        }
        else
        {
            Painter.FadeOut(booster_item, 0);
        }
    }
}
