/*
 * Holds the loaders of the lobby in static slots and lets go of them at two moments.
 * ClearOnEnterTheme gives up the base and icon loaders only, and ClearAll gives up those and nine
 * more. Both clear a loader before they empty its slot, and both skip empty slots, so a second
 * call does no harm.
 */
namespace VELKRovav;

/// <summary>The slots that are filled are those of <see cref="VELKAss.ResourcesLoaderPool"/>.</summary>
public static class LobbyResourcesLoader
{
    public static ResourcesLoader? BaseResourcesLoader { get; set; }

    public static ResourcesLoader? IconLoader { get; set; }

    public static ResourcesLoader? DailyBonusLoader { get; set; }

    public static ResourcesLoader? Reward { get; set; }

    public static ResourcesLoader? Shop { get; set; }

    public static ResourcesLoader? PigBank { get; set; }

    public static ResourcesLoader? Loading { get; set; }

    public static ResourcesLoader? GameBase { get; set; }

    public static ResourcesLoader? Setting { get; set; }

    public static ResourcesLoader? Inbox { get; set; }

    public static ResourcesLoader? MothCard { get; set; }

    public static ResourcesLoader? Redeem { get; set; }

    public static ResourcesLoader? LeaderBoard { get; set; }

    public static ResourcesLoader? ZevurOvoda { get; set; }

    public static void ClearOnEnterTheme()
    {
        // Clear has to come first, for once the slot is null the loader can't be reached from
        // here.
        BaseResourcesLoader?.Clear();
        IconLoader?.Clear();
        BaseResourcesLoader = IconLoader = null;
    }

    /// <summary>The player leaves the game.</summary>
    public static void ClearAll()
    {
        ClearOnEnterTheme();
        // The array holds copies of the references, so it can't empty the slots. A slot that is to
        // go here must stand both in this list and in the assignment below.
        foreach (var loader in (ResourcesLoader?[])
            [DailyBonusLoader, Reward, Shop, PigBank, Loading, GameBase, Setting, Inbox, LeaderBoard])
        {
            loader?.Clear();
        }
        DailyBonusLoader = Reward = Shop = PigBank = Loading = GameBase = Setting = Inbox = LeaderBoard = null;
    }
}
