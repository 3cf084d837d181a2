/*
 * Builds a twelve-rung prize tower and animates the climb up it. The constructor fills the rung
 * list with coin amounts worked out from the bet, then with jackpot amounts. Both climbing
 * routines run Climb, which raises the shared level counter, tweens the progress bar and, once a
 * fill is done, hands the rung reached to PlayLevelAni to light it and put out its neighbour. The
 * counter outlives a routine, so a later climb goes on from the level reached before.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.vovafravo;

/// <summary>The tower of coins in the letter game: eight rungs of coins, then the four jackpots.</summary>
public sealed class VovaFravoLadder
{
    public const int GrandLevel = 44;

    private const string LitFont = "jackpot_game_coins_font";
    private const string DarkFont = "jackpot_game_coins_dark_font";
    private const string Light = "JACKPOT_PS";
    private const float DimScale = .7f;
    private const float StepSeconds = .5f;

    private static readonly double[] normal_coins_multi = [1, 1.5, 2, 3, 4, 5, 6, 8];

    /// <summary>The level that reaches each rung.</summary>
    private static readonly int[] level_up_point = [1, 4, 7, 10, 13, 16, 19, 22, 25, 30, 36, GrandLevel];

    /// <summary>How full the tower is at the levels 1 to 43.</summary>
    private static readonly float[] progress_list =
    [
        .03f, .05f, .07f, .1f, .12f, .14f, .17f, .19f, .22f, .24f, .265f, .285f, .315f, .335f, .355f,
        .386f, .406f, .426f,
        .455f, .475f, .5f, .53f, .55f, .57f, .6f, .62f, .64f, .66f, .69f, .71f, .73f, .76f, .78f, .8f, .82f, .85f, .87f,
        .89f, .91f, .935f, .955f, .975f, 1,
    ];

    /// <summary>An amount of more characters than the limit shrinks from its usual scale by a step for each.</summary>
    private static readonly (string Tier, int Limit, float Scale, float Step)[] Jackpots =
        [("mini", 10, .7f, .05f), ("minor", 13, .7f, .05f), ("major", 11, 1, .05f), ("grand", 14, 1, .06f)];

    /// <summary>
    /// Indexes run from the bottom up and must match level_up_point: 0 to 7 are coins, 8 to 11
    /// mini, minor, major and grand.
    /// </summary>
    private readonly List<GameObject> grid_list = [];
    private readonly GameObject jackpot_progress_panel;
    private readonly Image progress;
    private Tween? _filling;
    private int move_count;

    public VovaFravoLadder(GameObject bg, long bet, JsonNode? jackpotInfo)
    {
        jackpot_progress_panel = bg.Part("jackpot_progress_panel");
        progress = jackpot_progress_panel.Part<Image>("progress");
        foreach (var (index, multiple) in normal_coins_multi.Index())
        {
            grid_list.Add(bg.Part("coins_item_group/coins_item_" + index));
            // The cast cuts off fractions: a bet of 25 on the 1.5 rung gives 37.
            grid_list[^1].Part<Text>("coins").Value = TextFormat.Format((long)(multiple * bet));
        }
        foreach (var (tier, limit, scale, step) in Jackpots)
        {
            grid_list.Add(bg.Part("jackpot_group/" + tier));
            var label = grid_list[^1].Part<Text>(tier + "_label");
            label.Value = JsonUtil.GetLong(jackpotInfo, tier).ToString("N0", CultureInfo.InvariantCulture);
            // The separators count as characters. For mini, "12,345,678" has 10 and keeps .7,
            // while "123,456,789" has 11 and gets .65.
            LabelScale.SetForAmount(label, scale - step * Math.Max(0, label.Value.Length - limit));
        }
    }

    public IEnumerator OneByOneLevelUp(int count) => Climb(count, isGrand: false);

    /// <summary>Rushes to the top, a level in each frame.</summary>
    public IEnumerator GrandLevelUP() => Climb(GrandLevel, isGrand: true);

    /// <summary>The jackpot that has been won swells; a rung of coins is lit already.</summary>
    public void PlayJackpotRewardAni(string kind) =>
        grid_list.Find(rung => rung.Name == kind)?.Get<Animator>()?.Enabled = true;

    private static void LightCoins(GameObject rung)
    {
        rung.SetAsLastSibling();
        rung.AddFigure("jackpot_jiangchi_da_appear", loop: false)?.AddAnimation(0, "jackpot_jiangchi_da_loop", true);
        var coins = rung.Part<Text>("coins");
        coins.Font = RovavResourcesLoader.GetFont(LitFont);
        coins.GameObject.ScaleTo(1, StepSeconds);
        VovaFravoAssets.AddEffect("jinbita_shengji", rung, 1);
    }

    private static void DimCoins(GameObject rung)
    {
        // A rung without a figure stays as it is, with no shrinking, dark font or dark cover.
        if (rung.GetInChildren<Figure>().FirstOrDefault() is not { } plate)
        {
            return;
        }
        plate.PlayThenLoop("jackpot_jiangchi_xiao_appear", "jackpot_jiangchi_xiao_loop");
        var coins = rung.Part<Text>("coins");
        coins.GameObject.ScaleTo(DimScale, .2f).OnDone(() =>
        {
            coins.Font = RovavResourcesLoader.GetFont(DarkFont);
            rung.Part("dark").Active = true;
        });
    }

    private IEnumerator Climb(int count, bool isGrand)
    {
        for (int step = 0; step < count; step++)
        {
            // Level 44 has no entry in progress_list, which ends at index 42, so the top is lit
            // directly, without a fill, and the climb ends whatever steps are left.
            if (++move_count >= GrandLevel)
            {
                PlayLevelAni(grid_list.Count - 1);
                yield break;
            }
            // Only one tween may write to the bar. The next one starts from the current fill, so a
            // fill cut short goes on without a jump.
            _filling?.Kill();
            var (level, seconds) = (progress_list[move_count - 1], isGrand ? .1f : .2f);
            _filling = Tween.Value(progress, progress.FillAmount, level, seconds, fill => progress.FillAmount = fill);
            // Gives -1 for a level between rungs: level 7 gives rung 2, level 8 gives -1. It is
            // worked out now because move_count may have moved on when the fill ends.
            int rung = Array.IndexOf(level_up_point, move_count);
            _filling.OnDone(() => PlayLevelAni(rung));
            // The rush repeats sounds 0 to 3; a normal climb counts from 0 again at each call,
            // whatever the level.
            VovaFravoAssets.Play($"jackpot_game_stait_{(isGrand ? step % 4 : step)}");
            yield return isGrand ? null : Wait.Seconds(StepSeconds);
            yield return ProgressPanelMoveDown();
        }
    }

    /// <summary>The tower is higher than the screen, so it moves down twice on the way.</summary>
    private IEnumerator ProgressPanelMoveDown()
    {
        // These are the levels of rungs 6 and 9. The half second is waited in the rush too, so
        // that climb pauses here twice.
        if (move_count is 19 or 30)
        {
            jackpot_progress_panel.MoveYTo(move_count == 19 ? -610 : -950, StepSeconds);
            yield return Wait.Seconds(StepSeconds);
        }
    }

    /// <summary>Lights a rung and puts out the one below it.</summary>
    /// <param name="reward_index">-1 between two rungs.</param>
    private void PlayLevelAni(int reward_index)
    {
        if (reward_index < 0)
        {
            return;
        }
        var rung = grid_list[reward_index];
        if (reward_index < normal_coins_multi.Length)
        {
            LightCoins(rung);
        }
        else
        {
            // The fixed name lets the next jackpot rung find this effect and destroy it.
            VovaFravoAssets.AddEffect(rung.Name + "_texiao", rung)?.Name = Light;
        }
        if (rung == grid_list[^1])
        {
            VovaFravoAssets.Play("jackpot_game_light_grand", rung);
        }

        // For rung 8, the first jackpot, the one below still holds coins and is dimmed instead;
        // rung 0 has nothing below it.
        if (reward_index > normal_coins_multi.Length)
        {
            grid_list[reward_index - 1].Find(Light)?.Destroy();
        }
        else if (reward_index > 0)
        {
            DimCoins(grid_list[reward_index - 1]);
        }
    }
}
