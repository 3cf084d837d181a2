using System.Numerics;

namespace VELKRovav.rudedazovezovure;

/// <summary>Keeps the jars' counts for this visit and stores them, and holds the pictures of random wilds.</summary>
public class RudedazOvezovureHelper : CopyingThemeHelper
{
    /// <summary>What stands before the longer names in the scene's pool.</summary>
    public const string Particles = "rovav__rudedazovezovuresceneassets__particle__preafd__";

    private readonly List<Image> random_wild_images = [];

    public static new RudedazOvezovureHelper? Instance => ThemeHelper.Instance as RudedazOvezovureHelper;

    public static RotationControllerV2 Reels => ThemeControllerV2.Instance!.rotationController!;

    public CollectFeatureDataManager Meters { get; private set; } = null!;

    /// <summary>The counts of the free game, or else of the present bet.</summary>
    public CollectFeatureData MetersInUse =>
        Session.IsFreeSpin() ? Meters.GetFreeFeatureData() : Meters.GetNormalFreatureData(Session.TotalBets);

    /// <summary>The bet whose counts <see cref="ExitSave"/> stores.</summary>
    public long currentTotalBet { get; set; }

    /// <summary>No free game has been shown in this visit, so the cat still has to walk into the base game.</summary>
    public bool IsFirstNormal { get; set; } = true;

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        base.OnCreate();
        Meters = new CollectFeatureDataManager(Session.ThemeName ?? "");
        currentTotalBet = Session.TotalBets;
        Session.TakeOverEachBet("jars_by_bet", Meters.Replace);
        RevisedData();
        MachineSaver.Add(ExitSave);
    }

    /// <summary>The middle of a cell in the world.</summary>
    public static Vector2 GetCellCenter(Position cell)
    {
        var view = PlayBarUIControllerV2.Instance!.view!;
        int fromTop = RudedazOvezovureThemeConfigData.AllRows - 1 - cell.Row;
        return view.ToWorld(view.Get<ViewportHelper>()!.GetItemCenterPosition(cell.Column, fromTop));
    }

    /// <summary>A spin's potions count in their jars, and are stored, before any of them is shown.</summary>
    public void Collect(RudedazOvezovureSpinResult result)
    {
        result.FillJars(MetersInUse);
        ExitSave();
    }

    /// <summary>
    /// The base game's counts are stored during a free game too: they may have risen since the last time.
    /// </summary>
    public void ExitSave()
    {
        Meters.SaveNormalData(currentTotalBet);
        if (Session.IsFreeSpin())
        {
            Meters.SaveFreeData();
        }
    }

    /// <summary>A jar that was left full has been paid already, so it is found empty.</summary>
    public void RevisedData()
    {
        Meters.GetFreeFeatureData().ResetFull();
        Meters.GetNormalFreatureData(Session.TotalBets).ResetFull();
    }

    /// <summary>Empties the count and the jar whose feature has played.</summary>
    public void ResetCollectPot(JarKind kind)
    {
        MetersInUse.Reset(kind);
        CollectFeatureManager.Instance?[kind].ResetUI();
    }

    public void AddWildImage(Image image) => random_wild_images.Add(image);

    public void ClearWildImage()
    {
        random_wild_images.ForEach(image => image.OrNull()?.GameObject.Destroy());
        random_wild_images.Clear();
    }
}
