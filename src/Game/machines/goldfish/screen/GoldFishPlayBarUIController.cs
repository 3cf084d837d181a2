using System.Numerics;

namespace VELKRovav.goldfish;

/// <summary>Keeps the meters as they stood when the spin began, and lets bubbles rise behind the reels.</summary>
public class GoldFishPlayBarUIController : PlayBarUIControllerV2
{
    private static readonly Vector2 SeaBed = new(0, -230);
    private static readonly GoldFishWildData Empty = new();

    private GoldFishWildData? _snapshot;
    private GameObject? _bubbles;

    public static new GoldFishPlayBarUIController? Instance =>
        PlayBarUIControllerV2.Instance as GoldFishPlayBarUIController;

    /// <summary>The meters at the start of the latest spin; empty before the first.</summary>
    public static GoldFishWildData Snapshot => Instance?._snapshot ?? Empty;

    private static GoldFishHelper Helper => GoldFishHelper.Instance!;

    public override void Init()
    {
        base.Init();
        _bubbles = Helper.ShowEffect("bg_paopao_loop", GameObject);
    }

    /// <summary>Each game begins on fresh reels, which are gold where the meters say so.</summary>
    public override RotationControllerV2 InitRotation(GameObject cur_panel, Type type)
    {
        // Each panel has an opaque background of its own, so the bubbles go along.
        _bubbles?.SetParent(cur_panel.Find("background"));
        _bubbles?.Position = SeaBed;
        bool isReused = cur_panel.Part("View").Get<RotationControllerV2>() is not null;
        var reels = base.InitRotation(cur_panel, type);
        if (isReused)
        {
            reels.Initialize();
        }
        return reels;
    }

    public override void OnRotationStart()
    {
        _snapshot = Helper.TakeSnapshot();
        base.OnRotationStart();
        Helper.Meters?.StartRotation(_snapshot);
    }

    /// <summary>The pearl symbols that count, those of one pearl first.</summary>
    public static List<ItemImage> GetBonusItem() =>
    [
        .. Enumerable.Range(GoldFishSymbols.OnePearl, GoldFishSymbols.FirstPaying - GoldFishSymbols.OnePearl)
            .SelectMany(ThemeControllerV2.Instance!.rotationController!.FindItemImageList)
            .Where(image => !Snapshot.IsGold(image.Column)),
    ];

    public void PlatLastUIAnimation()
    {
        if (Helper.Meters is { } meters)
        {
            StartRoutine(meters.Collect(this, GetBonusItem(), Snapshot, Helper.fishWildData));
        }
    }
}
