using Velk.addressable;

namespace VELKAss;

/// <summary>The loaders of the screens that are open. Who fills a slot also empties it.</summary>
public static class ResourcesLoaderPool
{
    public static ResourcesLoader_Theme? LobbyResourcesLoader { get; set; }

    public static ResourcesLoader_Theme? IconLoader { get; set; }

    public static VELKRovav.ResourcesLoader? DailyBonusLoader { get; set; }

    public static ResourcesLoader? Shop { get; set; }

    public static ResourcesLoader? PigBank { get; set; }

    /// <summary>Shared by all screens; stays for the whole run.</summary>
    public static ResourcesLoader_Theme? GameBase { get; set; }

    public static ResourcesLoader? Inbox { get; set; }

    public static ResourcesLoader? Vip { get; set; }

    public static VELKRovav.ResourcesLoader? MonthCard { get; set; }

    public static ResourcesLoader_Theme? DailyTask { get; set; }

    public static ResourcesLoader_Theme? ZevurOvoda { get; set; }

    public static ResourcesLoader? BingoGame { get; set; }

    public static ResourcesLoader_Theme? DailyLoginBonus { get; set; }

    public static ResourcesLoader_Theme? TimingBonus { get; set; }

    public static ResourcesLoader_Theme? Collection { get; set; }

    public static ResourcesLoader_Theme? FravoRovav { get; set; }

    public static ResourcesLoader_Theme? FravoWheel { get; set; }

    /// <summary>Lets go of what only the lobby needs.</summary>
    public static void ClearOnEnterTheme()
    {
        LobbyResourcesLoader?.Clear();
        TimingBonus?.Clear();
        FravoRovav?.Clear();
        FravoWheel?.Clear();
        LobbyResourcesLoader = TimingBonus = FravoRovav = FravoWheel = null;
    }

    // The game doesn't use what follows; the names are given.

    public static VELKRovav.ResourcesLoader? Reward { get; set; }

    public static VELKRovav.ResourcesLoader? NoviceGuide { get; set; }

    public static VELKRovav.ResourcesLoader? NewbieTask { get; set; }
}
