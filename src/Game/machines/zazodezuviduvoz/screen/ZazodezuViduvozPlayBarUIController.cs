/*
 * Follows the game's hooks, such as the start and stop of the reels and the entry to free spins or
 * the normal game, to decide what the console shows. The collection bar is made once and then only
 * shown or hidden, whereas the free spin counter is made for free spins and destroyed on the way
 * back. StartRespin and StopRespin, called from the rotation hooks, add the respin series.
 */
using System.Globalization;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>
/// The console above the reels shows one thing at a time: the coin collection, the free spins left or the respins left.
/// </summary>
public partial class ZazodezuViduvozPlayBarUIController : PlayBarUIController
{
    private GameObject? freespinRemain;

    public static new ZazodezuViduvozPlayBarUIController? Instance =>
        PlayBarUIController.Instance as ZazodezuViduvozPlayBarUIController;

    public CollectionBar? Collection_Bonus { get => field.OrNull(); private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        base.OnCreate();
        CreatCollectionBar();
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        StartRespin();
    }

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        base.OnRotationStoped(spinResult);
        if (spinResult is not HoldSpinResult result)
        {
            return;
        }
        StopRespin(result);
        // Collecting belongs to the normal game, so a stop in free spins or within a series leaves
        // the bar as it is.
        if (!Session.IsFreeSpin() && !Session.IsInRespin())
        {
            Collection_Bonus?.RefreshCollectionBonus(result);
        }
    }

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        HideCollectionBar();
        // A counter that is already there is kept, and only its number is refreshed.
        freespinRemain ??= ZazodezuViduvozAssets.CreateByReels("freespin", TopView);
        ShowFreeSpins(Session.FreeSpinLeft());
    }

    /// <summary>A free spin starts, and the session counts it only with its result.</summary>
    public override void RefreshFreeTimeText() => ShowFreeSpins(Session.FreeSpinLeft() - 1);

    public override void EnterNormalGame()
    {
        base.EnterNormalGame();
        ShowCollectionBar();
        freespinRemain?.DestroyNow();
        // Cleared so that the next EnterFreeGame makes a new counter.
        freespinRemain = null;
    }

    /// <summary>
    /// Keeps what follows the last slash: "a/b/title" gives "title". Without a slash LastIndexOf
    /// returns -1, so the whole name is kept.
    /// </summary>
    protected override GameObject? OpenShared(string name) =>
        ZazodezuViduvozAssets.Create(name[(name.LastIndexOf('/') + 1)..], TopView);

    private void ShowFreeSpins(int left) =>
        freespinRemain?.Find("freespinLeft")?.Get<Text>()?.Value = left.ToString(CultureInfo.InvariantCulture);

    private void SetFreeSpinRemain(bool isActive) => freespinRemain?.Active = isActive;

    private void HideCollectionBar() => Collection_Bonus?.GameObject.Active = false;

    private void ShowCollectionBar() => Collection_Bonus?.GameObject.Active = true;

    private void CreatCollectionBar()
    {
        if (ZazodezuViduvozAssets.CreateByReels("collection", view_2) is not { } bar)
        {
            return;
        }
        bar.Name = nameof(Collection_Bonus);
        // Only shrinks: on a root 960 wide, a bar of 1200 is scaled by .8, while a bar that fits
        // keeps its scale.
        bar.Scale *= Math.Min(1, DynamicAdaptation.RootRect.Size.X / bar.Size.X);
        Collection_Bonus = bar.Add<CollectionBar>();
        Collection_Bonus.InitCollection_Bonus();
        view_2?.SetAsLastSibling();

        // The bar stands above the window, to which this view is cut.
        view_2?.Get<RectMask>()?.Enabled = false;
    }
}
