/*
 * Plays the transitions between the games and carries a spin's gold diamonds to the bar and, when
 * it is full, on to the prize of a map point. CollectScatterAnimation comes first and starts the
 * bar's own animation; OpenMap follows only for a full bar, books the point, lets the map show it
 * and then presents the prize by popup or by wheel. The switch scenes run through Cover, which
 * returns while the transition is still playing. The steps share the spin record, which OpenMap
 * must read before it moves on.
 */
using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav.vovafravo;

// The transitions between the games, and the way from the reels over the bar and the map to a prize.
public sealed partial class VovaFravoHelper
{
    private const int TransitionOrder = 210;

    /// <summary>
    /// By then a transition covers the screen. It plays on while its caller changes what lies behind it.
    /// </summary>
    private const float CoverSeconds = 1.2f;

    private const float FlightSeconds = .45f;

    public static IEnumerator FreeSwitchScene() =>
        Cover(nameof(FreeSwitchScene), CreateCover("meijin_jinbi_zhuanchang"), "jackpot_game_switch_scene", 2);

    public static IEnumerator JackpotSwitchScene() =>
        Cover(nameof(JackpotSwitchScene), CreateCover("meijin_zhuanchang"), "vova_switch_scene", 2.33f);

    public static IEnumerator WheelSwitchScene() => Cover(
        nameof(WheelSwitchScene),
        RovavResourcesLoader.GetGameObject("rovav__vovafravo__animation__wheel_scene__daochu__lunpan_zhuanchang")
            ?.Instantiate(VovaFravoAssets.TopView),
        "wheel_switch_scene",
        3.2f);

    /// <summary>Gold diamonds fly into the bar. With a full one it lasts until the bar has shown that.</summary>
    public IEnumerator CollectScatterAnimation(List<ItemImage> diamonds, CollectData collected)
    {
        var bar = collectBarController.OrNull();
        foreach (var diamond in diamonds)
        {
            VovaFravoSymbols.PlayOnDiamond(diamond, "zuanshi_huang_feixing");
            VovaFravoAssets.AddSpark("feidian_jiesuan_huang", PlayBarUIController.Instance?.basePanel, diamond, 1)
                ?.MoveWorldTo(bar?.GetScatterPositon() ?? default, FlightSeconds, Ease.InCubic);
        }
        if (diamonds.Count > 0)
        {
            VovaFravoAssets.Play("collect_scatter_fly", bar?.GameObject);
            yield return Wait.Seconds(FlightSeconds);
        }
        // Not waited for, so a bar that isn't full lets the caller go on while it still fills.
        bar?.StartRoutine(bar.Progress(collected));
        if (collected.isFull)
        {
            // Covers the glint (.35 s), the fill (1 s) and the second before a chest's opening
            // sound: 2.35 s, with .45 s to spare.
            yield return Wait.Seconds(2.8f);
        }
    }

    /// <summary>The map moves on by one point, whose chest or wheel then gives its prize.</summary>
    public IEnumerator OpenMap(VovaFravoSpinResult result)
    {
        var prize = result.collect_data!.collect_info;
        // Read before ReachPoint advances the record; afterwards these would belong to the next
        // point.
        var (point, averageBet, isSpecial) =
            (spinRecord.GetCurrentPoint(), spinRecord.GetAvarageBet(), spinRecord.IsSpecialPoint());

        // A map that the player has open is taken over, but not one that is already sliding out.
        while (VovaFravoMapController.Instance is { IsLeaving: true })
        {
            yield return null;
        }
        long coins = JsonUtil.GetLong(prize, "total_wins");
        var map = VovaFravoMapController.Instance ?? VovaFravoMapController.Open();
        // Booked and saved before the animation, with the sign back at 0, so a player who leaves
        // during it doesn't get the same point booked again at the next visit.
        ReachPoint(coins);
        if (map is not null)
        {
            yield return map.StartRoutine(map.AutoOpen(coins, point));
        }

        if (!isSpecial)
        {
            yield return VovaFravoPrizePopup.Show(coins, VovaFravoPrizePopup.Coins, isJackpotGame: false);
            map?.Exit();
            // Exit only starts the slide; the map destroys itself at its end, and that ends the
            // wait.
            yield return Wait.While(() => map != null);
            yield break;
        }
        yield return CreateWheelStartPanel();
        yield return WheelSwitchScene();
        yield return OpenWheelPanel(prize, averageBet, point);
        map?.Exit();
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
    }

    private static GameObject CreateCover(string animation)
    {
        var cover = new GameObject(animation, VovaFravoAssets.TopView);
        cover.AddFigure(animation, loop: false);
        return cover;
    }

    /// <summary>
    /// Waits 1.2 s while the cover lives for the given seconds: the wheel's 3.2 s leave 2 s to
    /// reveal what the caller has put behind it. Without a cover the sound and the wait remain.
    /// </summary>
    private static IEnumerator Cover(string name, GameObject? cover, string sound, float seconds)
    {
        VovaFravoAssets.Play(sound);
        if (cover is not null)
        {
            cover.Name = name;
            cover.SetOrder(TransitionOrder);
            cover.Add<Transition>();
            cover.Destroy(seconds);
        }
        yield return Wait.Seconds(CoverSeconds);
    }

    private static IEnumerator CreateWheelStartPanel()
    {
        const float fadeSeconds = .5f;
        if (VovaFravoAssets.Create("wheel_start_panel") is not { } banner)
        {
            yield break;
        }
        Painter.FadeIn(banner, 1, fadeSeconds);
        // Counts from the start of the fade-in, so the banner stands fully visible for 1.5 s.
        yield return Wait.Seconds(2);
        Painter.FadeOut(banner, fadeSeconds);
        yield return Wait.Seconds(fadeSeconds);
        banner.Destroy();
    }

    private void ReachPoint(long coins)
    {
        spinRecord.Advance(coins);
        collectBarController.OrNull()?.ShowRecord();
        clear_collect_data_sign = 0;
        SaveData();
    }

    private IEnumerator OpenWheelPanel(JsonNode? prize, long averageBet, int point)
    {
        var panel = VovaFravoAssets.Create("wheel_panel");
        panel?.Add<VovaFravoWheelController>()
            .Init(jackpot_info ?? Session.GetJackpotInfo()?.GetInfo(Session.TotalBets), prize, averageBet, point);
        yield return Wait.While(() => panel != null);
        // The panel goes 1.2 s into its closing transition of 3.2 s; this leaves about .5 s of it
        // before the map slides out.
        yield return Wait.Seconds(1.5f);
    }
}
