/*
 * Registers the look of shared machine effects under text keys: the drawn frames of a speed-up
 * rush, figures in which several act names play one glint, and particle effects made with Glitter
 * and Burst. Build makes all the calls and keeps nothing between them. Keys and act names are
 * matched as text, so a misspelt one still compiles.
 */
using Rovav.Content.Packages.Machines;

namespace Rovav.Content.Packages.ThemeBase;

/// <summary>Light on the bars, and what flies when the highest bet is chosen.</summary>
internal sealed class MachineEffects() : Package("ThemeBase")
{
    private const string Prefix = "rovav__themebase__";

    /// <summary>The game stretches it over a reel.</summary>
    private static readonly SKSize SpeedUp = new(255, 705);

    protected override void Build()
    {
        // The callback draws from the share it is given, not from a frame number, so the count of
        // 12 can change without touching the drawing.
        Frames("baseSpeedUp", Prefix + "animation__speed_up_{0}", 12, SpeedUp.Width, SpeedUp.Height,
            (canvas, share) => FeatureArt.DrawRush(canvas, SpeedUp, SKColor.Parse("#ffc040"), share));
        // Five act names lead to the one motion glint/near, so a change to that motion shows in
        // all five.
        Figure(Prefix + "animation__glint_near",
            new Act("hengban", "glint/near"), new Act("shuban", "glint/near"),
            new Act("leve_kuang_shuping", "glint/near"), new Act("leve_kuang_shuping2", "glint/near"),
            new Act("lan_shuoping2", "glint/near"));
        Figure(Prefix + "animation__glint_wide",
            new Act("leve_kuang", "glint/wide"), new Act("leve_kuang2", "glint/wide"), new Act("lan", "glint/wide"));
        GiftBow(Prefix + "animation__gift", "hudiejie", "hudiejie2");

        Effect(Prefix + "sweepanimation__prefabs__play_hengban_saoguang_xia", Glitter(1240, 10, 5));
        Effect(Prefix + "sweepanimation__prefabs__play_shuping_saoguang_xia", Glitter(700, 10, 4));
        Effect(Prefix + "prefabs__particle__prefab__max_bet_zhadian", Burst("#ff80c0"));
        Effect(Prefix + "prefabs__particle__prefab__max_bet_zhadian_shuping", Burst("#ff80c0"));
        Effect(Prefix + "prefabs__particle__prefab__unlock_bet__max_bat_shengji_shu", Burst("#ffe080", 60));
        Effect(Prefix + "prefabs__fastspin", Glitter(150, 420, 30));
    }
}
