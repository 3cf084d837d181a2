/*
 * Shows the state of a respin series above the reels and swaps the background for as long as it
 * lives. Begin builds the title and the counter, which CountDown and ResetRespin then drive.
 * ShowWinBar ends that phase and creates the bar that ShowWin and PlayWinFrameAnimation write to,
 * so it has to come before them. Parts that are not there are skipped through null checks.
 */
using System.Globalization;
using System.Numerics;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>
/// What stands above the reels in a series: the count of its bonus symbols and the respins left, then its win.
/// </summary>
public sealed class RespinDisplay : Component
{
    private const int Columns = 5;
    private const float FlashSeconds = 1;

    private static readonly Vector2 CounterPlace = new(0, 250);

    private RemainingCounter? ReMaining;
    private GameObject? Respin_title;
    private GameObject? win_frame;
    private Image? _scenery;
    private Sprite? _usualScenery;

    public void Begin(int bonusCount)
    {
        Respin_title = Create("respin_title_frame", GameObject, "Respin_title");
        UpdataGrandCount(bonusCount);
        ReMaining = Create("remainging", GameObject, "ReMaining", CounterPlace)?.Add<RemainingCounter>();
        ReMaining?.ResetRespinCount(bonusCount);
        // Attached after the first ResetRespinCount, so a refill raised by that call plays no
        // sound; Begin shows the opening flare itself.
        ReMaining?.Refilled += () =>
        {
            Flare();
            PlaySound("respin_reset");
        };
        Flare();
    }

    public void UpdataGrandCount(int bonusCount) =>
        Respin_title?.Find("count")?.Get<Text>()?.Value = bonusCount.ToString(CultureInfo.InvariantCulture);

    public void CountDown() => ReMaining?.CountDown();

    /// <summary>Fills the counter again if the result has brought new bonus symbols.</summary>
    public void ResetRespin(int bonusCount) => ReMaining?.ResetRespinCount(bonusCount);

    /// <summary>
    /// The title and counter are only hidden, and the win bar takes the counter's place.
    /// </summary>
    public void ShowWinBar()
    {
        Respin_title?.Active = false;
        ReMaining?.GameObject.Active = false;
        win_frame = Create("win_bar", GameObject, place: CounterPlace);
    }

    public void ShowWin(long coins) =>
        win_frame?.Find("bg/win")?.Get<Text>()?.Value = coins.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>A small dragon flies from a cell to the win bar.</summary>
    public void PlayDragonCollect(Position cell)
    {
        var dragon = RovavResourcesLoader.GetGameObject(Prefix + "animation__dragon_collect")?.Instantiate(GameObject);
        dragon?.Name = "dragon_collect_animation";
        // Cells are numbered from 1, row by row: column 2 in row 1 gives 2 + 1 * 5 + 1 = 8, so
        // dragon_bonus_8 plays.
        Act(dragon, $"dragon_bonus_{cell.Column + cell.Row * Columns + 1}");
        dragon?.Destroy(FlashSeconds);
    }

    public void PlayWinFrameAnimation()
    {
        // Behind the digits, which count meanwhile.
        AddParticle("bonusboom", win_frame?.Find("bg"))?.SetAsFirstSibling();
        CallLater(PlayWinBarAnimation, .1f);
    }

    protected override void OnCreate()
    {
        _scenery = Scenes.Find("theme_bg")?.Get<Image>();
        // Must be read before the next line replaces it, or OnDestroy would put the respin
        // background back.
        _usualScenery = _scenery?.OverrideSprite;
        _scenery?.OverrideSprite = RovavResourcesLoader.GetSprite(Prefix + "texture__respin_background");
    }

    protected override void OnDestroy() => _scenery.OrNull()?.OverrideSprite = _usualScenery;

    private void PlayWinBarAnimation()
    {
        Glow(win_frame?.Find("win_animation_1"), "dragon_win_ring", FlashSeconds, loops: 1);
        Glow(win_frame?.Find("win_animation_2"), "dragon_win_ring", FlashSeconds, loops: 1);
    }

    private void Flare() => AddParticle("remain_reset", ReMaining?.GameObject.Find("boom_point"));
}
