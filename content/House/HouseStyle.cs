using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>Letterings that all machines share, so that players find amounts and buttons at a glance.</summary>
public static class HouseStyle
{
    /// <summary>Balances, bets and small wins.</summary>
    public static readonly Lettering GoldNumbers = new(
        Fonts.Lilita, new SolidStyle(Material.Gold) { Bevel = 9, OutlineWidth = 6 });

    /// <summary>Words on buttons and displays.</summary>
    public static readonly Lettering WhiteText = new(
        Fonts.Lilita, new SolidStyle(Material.Pearl) { Bevel = 7, OutlineWidth = 7 });

    /// <summary>Big wins, in the middle of the screen.</summary>
    public static readonly Lettering WinNumbers = new(Fonts.LuckiestGuy, Rimmed(Material.Gold, Material.Ruby))
    {
        Spacing = .12f,
    };

    /// <summary>Multipliers and free spins.</summary>
    public static readonly Lettering BonusNumbers = new(Fonts.Lilita, Rimmed(Material.Aqua, Material.Gold))
    {
        Spacing = .12f,
    };

    private static SolidStyle Rimmed(Material face, Material rim) =>
        new(face) { Rim = rim, RimWidth = 6, Bevel = 10, OutlineWidth = 4, Gloss = .3f };
}
