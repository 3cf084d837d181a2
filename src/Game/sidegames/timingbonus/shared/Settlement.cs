/*
 * Shows what a bonus round paid on a board that waits below the screen, then hands over to the
 * caller's routine when the player collects. The reply has to go through SetData before
 * AnimationChain runs, because the chain only displays the stored amounts. Rise brings the board
 * up, and the chain fills the labels one after another and unlocks the button at its end. A press
 * locks the button again, sends the prize flying and starts the routine given to the constructor.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKRovav;

namespace VELKPS.timingbonus;

/// <summary>
/// The board that rises from below and works a prize out: coins, times the multiplier, plus the VIP bonus.
/// </summary>
public sealed class Settlement
{
    private const float target_y = -178.91f;
    private const float OutOfSight = -1000;
    /// <summary>
    /// Seconds for a move of the board, a ball's flight and each pause between labels, so changing
    /// it alters the pace of the whole sequence.
    /// </summary>
    private const float Step = .5f;
    private const float EffectSeconds = 2;

    private readonly GameObject bottom_group;
    private readonly Button collect_btn;
    /// <summary>
    /// Null when the board has no row for the player's level; the VIP amount then appears without a
    /// flight.
    /// </summary>
    private readonly GameObject? current_vip_light;
    private readonly BonusAssets _assets;
    private readonly int _vipLevel = BonusFactors.VipLevel;
    private AddWinCoins? addCoins;
    private long vip_coins;
    private long all_coins;
    private int multiplier;

    /// <param name="screen">Has the board among its parts, and holds the <see cref="Prize"/>.</param>
    /// <param name="collected">A routine that follows the press on the board's button.</param>
    public Settlement(Component screen, BonusAssets assets, Func<IEnumerator> collected)
    {
        _assets = assets;
        bottom_group = screen.GameObject.Part("bottom_group");
        bottom_group.Position = new Vector2(0, OutOfSight);
        for (int level = 1; level <= BonusFactors.VipLevels; level++)
        {
            var item = bottom_group.Part($"vip_{level}");
            // Rows count from 1 but the multipliers from 0, so vip_1 shows the factor at index 0.
            item.SetText("factor", BonusFactors.Times(BonusFactors.GetVipMultiplier(level - 1)));
            item.Part("light").Active = level == _vipLevel;
        }
        current_vip_light = bottom_group.Find($"vip_{_vipLevel}")?.Part("light");
        bottom_group.SetText("vip_bonus",
            $"{(_vipLevel > 0 ? UserData.vipData.GetVipName(_vipLevel).ToUpperInvariant() : "VIP")} BONUS");
        collect_btn = bottom_group.Part<Button>("collect_btn");
        collect_btn.IsInteractable = false;
        collect_btn.OnClick(() =>
        {
            addCoins?.StopAddCoins();
            BaseSoundPlayer.Instance?.PlayButtonClick();
            // Locked before the routine starts, so a second press can't fly the prize or run the
            // routine twice.
            collect_btn.IsInteractable = false;
            Prize.Fly(screen, collect_btn.GameObject);
            screen.StartRoutine(collected());
        });
    }

    public long coins { get; private set; }

    public GameObject Board => bottom_group;

    public void SetData(JsonNode? reply)
    {
        coins = JsonUtil.GetLong(reply, "coins");
        vip_coins = JsonUtil.GetLong(reply, "vip_bonus");
        // The total is taken from the reply as it is, not worked out from the other three values.
        all_coins = JsonUtil.GetLong(reply, "total_wins");
        multiplier = JsonUtil.GetInt(reply, "multiplier");
        bottom_group.SetText("all_coins_text_pre", BonusFactors.Amount(all_coins));
    }

    public IEnumerator Rise()
    {
        _assets.PlaySound("board", bottom_group);
        bottom_group.MoveYTo(target_y, Step, Ease.OutQuad);
        // Lasts as long as the move, so a caller that waits for this routine goes on once the
        // board is up.
        yield return Wait.Seconds(Step);
    }

    /// <summary>
    /// Returns at once while the move still runs for half a second; until it ends, HideIfOutOfSight
    /// keeps the board active.
    /// </summary>
    public void Sink() => bottom_group.MoveYTo(OutOfSight, Step, Ease.InQuad);

    /// <summary>A shrinking screen would pull the board into sight from where it waits.</summary>
    public void HideIfOutOfSight() => bottom_group.Active = bottom_group.Position.Y > OutOfSight;

    /// <summary>Fills the board from left to right, and lets the player collect.</summary>
    /// <param name="source">Where the coins fly from; without one they just appear.</param>
    public IEnumerator AnimationChain(GameObject? source)
    {
        // With a source and a VIP light, two flights and three pauses of 0.5 seconds put the total
        // 2.5 seconds after the start; with neither it takes 1.5.
        yield return Fill("gold_coins_text", BonusFactors.Amount(coins), source);
        yield return Wait.Seconds(Step);
        yield return Fill("multiplier_text", multiplier.ToString(CultureInfo.InvariantCulture), null);
        yield return Wait.Seconds(Step);
        if (current_vip_light is not null)
        {
            _assets.Particle(_vipLevel switch { 1 => "shouji1", BonusFactors.VipLevels => "shouji3", _ => "shouji2" },
                current_vip_light);
        }
        yield return Fill("vip_bonus_text", BonusFactors.Amount(vip_coins), current_vip_light);
        yield return Wait.Seconds(Step);
        addCoins = bottom_group.Part("all_coins_text").Add<AddWinCoins>();
        addCoins.AddCoins(all_coins, 1, 0);
        _assets.PlaySound("total", addCoins.GameObject);
        // Unlocked while the total may still be counting up, which is why the press stops the
        // count first.
        collect_btn.IsInteractable = true;
    }

    private IEnumerator Fill(string name, string text, GameObject? source)
    {
        var label = bottom_group.Part<Text>(name);
        if (source is not null)
        {
            var ball = _assets.Particle("guangqiu_shouji", bottom_group, Step);
            // World positions, since the source and the label may have different parents.
            ball.WorldPosition = source.WorldPosition;
            ball.MoveWorldTo(label.GameObject.WorldPosition, Step, Ease.InOutQuad);
            _assets.PlaySound("fly", source);
            yield return Wait.Seconds(Step);
        }
        _assets.Particle("qian_shu", label.GameObject, EffectSeconds);
        _assets.PlaySound("amount", label.GameObject);
        // Set after the flight, so the amount changes when the ball arrives.
        label.Value = text;
    }
}
