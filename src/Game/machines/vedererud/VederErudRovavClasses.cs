using System.Numerics;

namespace VELKRovav.vedererud;

/// <summary>High Roller: coins and jackpots on held symbols.</summary>
public class VederErudRovavClasses : LinkRovavClasses
{
    public override LinkStyle Style { get; } = new("vedererud")
    {
        FirstCopy = 12,
        ScatterAppear = "scatter_appear",
        ScatterLoop = "scatter_loop",
        SpeedUp = "speedup",
        HitFrame = "hit_line_frame",
        WildSound = "wild_merge",
        BonusTextPlace = new Vector2(-9, 10.25f),
        BonusBadgePlace = new Vector2(0, 14),
        Collecting = new() { Effect = "rovav__vedererudsceneassets__particles__prefabs__bonus_jiesuan" },
        Effects = Lights,
        FreeEffects = Lights,
    };

    private static LinkEffect[] Lights =>
        [new("rovav__vedererudsceneassets__particles__prefabs__bg_guangzhu_loop", new Vector2(374, -60))];
}
