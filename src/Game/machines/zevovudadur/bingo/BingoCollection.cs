/*
 * Pays out a bingo's full lines in one run of CollectBonus, which BingoSequence starts on a new
 * instance for each bingo. The cells are taken line by line; TurnWheel settles the centre's prize
 * the first time a line reaches it, and Collect adds each prize to the counter and to total_win.
 * The sum is then claimed from the server in a routine of its own, and Settle later replaces
 * total_win by the amount paid and sets IsPaid.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zevovudadur;

/// <summary>
/// Lets the cells of the full lines fly into a counter one by one, and asks the server for their sum.
/// </summary>
/// <param name="jackpot_value">What each jackpot pays in this bingo.</param>
/// <param name="bonus_animation_map">The figures on the cells of the full lines.</param>
internal sealed class BingoCollection(
    ZevovuDadurBingoPanelController panel,
    ZevovuDadurData board,
    Dictionary<JackpotType, long> jackpot_value,
    Dictionary<int, Figure?> bonus_animation_map)
{
    private const int Centre = ZevovuDadurData.Centre;
    private const int FrameOrder = 40;
    private const float FlightSeconds = .3f;

    /// <summary>In which the frame grows, and its number with it.</summary>
    private const float FrameSeconds = .45f;

    /// <summary>
    /// A set, so that a tier won on several cells is reset only once.
    /// </summary>
    private readonly HashSet<JackpotType> _wonJackpots = [];
    private GameObject _frame = null!;
    private AddWinCoins _counter = null!;
    /// <summary>
    /// Null until a line first reaches the centre. After a refusal it holds the empty prize and not
    /// null, so the wheel isn't asked for again on the next line.
    /// </summary>
    private ZevovuDadurBonusCell? _wheelPrize;

    /// <summary>The sum of the cells, and what the server has paid once it has answered.</summary>
    public long total_win { get; private set; }

    /// <summary>
    /// Turns true with a refusal too, which counts as 0 paid. BingoSequence waits for it before it
    /// hands the game back.
    /// </summary>
    public bool IsPaid { get; private set; }

    private static ZevovuDadurHelper Helper => ZevovuDadurHelper.Shared;

    /// <param name="sent">Runs as soon as the request is on its way.</param>
    public IEnumerator CollectBonus(Action sent)
    {
        _frame = ZevovuDadurAssets.Create("bingo_collect_panel", panel.bg);
        _frame.Position = new Vector2(0, -406);
        var coins = _frame.Child("coins").InOrder(FrameOrder + 1);
        _counter = coins.Add<AddWinCoins>();
        (coins.Get<Text>()!.Value, coins.Scale) = ("0", Vector2.Zero);
        coins.ScaleTo(.8f, FrameSeconds, Ease.OutBack);
        _frame.Child("bg").AddEffect("winner_tanchuang_qianyao");
        ZevovuDadurAssets.PlaySound("bingo_collect_panel_start", _frame);
        var figure = _frame.Child("animation").InOrder(FrameOrder)
            .Act("maxituan_winner_shoujikuang_appear", "maxituan_winner_shoujikuang_loop");
        yield return Wait.Seconds(1.3f);
        ShowLights(true);
        yield return Wait.Seconds(.5f);

        // A cell is collected once for each full line it lies on: 500 coins where a row and a
        // column cross add 1,000.
        foreach (int id in board.GetHitLineNo().SelectMany(CellsOf))
        {
            if (id == Centre && _wheelPrize is null)
            {
                yield return TurnWheel();
            }
            yield return Collect(id, id == Centre ? _wheelPrize!.Value : board.CellList[id]);
        }

        // The smaller ones have no popup that would do it.
        foreach (var tier in _wonJackpots)
        {
            JackPotUIController.instance?.ResetJackpot(tier);
        }
        long claimed = total_win;
        AddToWins(claimed);
        // Not waited for, so the frame can close while the answer is still pending.
        panel.StartRoutine(BingoRequests.RequestBingo(panel, board.TotalBet, claimed, paid => Settle(claimed, paid)));
        // The caller clears the recovery data and renews the board in this call, so it must come
        // after the claim has been started.
        sent();
        yield return Wait.Seconds(1);

        figure.SwitchTo("maxituan_winner_shoujikuang_shouhui");
        ZevovuDadurAssets.PlaySound("bingo_collect_close", _frame);
        Painter.FadeOutSelf(coins, .3f);
        ShowLights(false);
        yield return Wait.Seconds(.5f);
        _frame.Destroy();
    }

    private static IEnumerable<int> CellsOf(int lineNo)
    {
        // For a line through the wheel the centre is put in third place: cells a, b, d, e become
        // a, b, centre, d, e, which is the order of collecting.
        var line = ZevovuDadurBingoHitLineHelper.GetLine(lineNo);
        return ZevovuDadurBingoHitLineHelper.IsIncludeWheelForLine(lineNo)
            ? [.. line.Take(2), Centre, .. line.Skip(2)]
            : line;
    }

    private static void AddToWins(long coins)
    {
        SpinTotalWinLabel.Instance?.AddCoins(coins, .5f, 0);
        Helper.free_Bingo_reward += coins;
    }

    /// <summary>
    /// The player's coins follow the win on the screen, so that must be what the server has really paid.
    /// </summary>
    private void Settle(long claimed, long paid)
    {
        (total_win, IsPaid) = (paid, true);
        // If 1,000 was claimed and 800 paid, -200 goes to the label and to free_Bingo_reward; a
        // refusal takes the whole claim back.
        if (paid != claimed)
        {
            AddToWins(paid - claimed);
        }
    }

    private void ShowLights(bool areShown) => _frame.Child("title").Active = _frame.Child("frame").Active = areShown;

    private IEnumerator TurnWheel()
    {
        // A prize saved before the player left is used again, so the replayed bingo doesn't ask
        // for a second turn.
        if (Helper.RecoverData.Wheel.IsEmpty)
        {
            yield return BingoRequests.RequestWheel(
                panel, board.TotalBet, jackpot_value,
                answer => Helper.UpdateRecoverData(Helper.RecoverData with { Wheel = answer }));
        }
        var prize = Helper.RecoverData.Wheel;
        // Collect adds the value from jackpot_value to the prize's coins, so coins sent along with
        // a jackpot would be counted on top of it. Zero also makes PrizeLabel draw the badge
        // alone.
        _wheelPrize = prize = prize.HasJackpot ? prize with { coins = 0 } : prize;
        if (prize.IsEmpty)
        {
            // The server has refused. The other cells are collected all the same.
            yield break;
        }

        bonus_animation_map[Centre].SwitchTo("wheel_bingo_jiesuan");
        ZevovuDadurAssets.PlaySound("bingo_wheel_item_trigger", panel.GameObject);
        yield return Wait.Seconds(1);
        Renderer.Dissolve();
        var wheel = ZevovuDadurAssets.CreatePopup("wheel_panel").Add<ZevovuDadurWheelController>();
        wheel.SetData(prize.jackpotType, prize.coins);
        yield return Wait.Until(() => wheel.IsFinished);
        bonus_animation_map[Centre].SwitchTo("wheel_bingo_jiesuan2", "wheel_bingo_jiesuan_loop");
        PrizeLabel.Draw(panel.bonus_list[Centre], prize, Centre);
    }

    private IEnumerator Collect(int id, ZevovuDadurBonusCell prize)
    {
        // Is 0 for a prize without a jackpot, so the sum further down holds for coins, a jackpot
        // or both.
        long jackpot = jackpot_value.GetValueOrDefault(prize.jackpotType);
        if (prize.HasJackpot)
        {
            _wonJackpots.Add(prize.jackpotType);
            yield return JackpotMoment.Show(prize.jackpotType, jackpot);
        }
        if (prize.jackpotType is JackpotType.MAJOR or JackpotType.MEGA or JackpotType.GRAND)
        {
            yield return Wait.Seconds(.5f);
            var popup = ZevovuDadurAssets.CreatePopup("jackpot_collect_" + ZevovuDadurAssets.NameOf(prize.jackpotType))
                .Add<ZevovuDadurJackpotCollect>();
            popup.SetData(prize.jackpotType, jackpot);
            yield return Wait.Until(() => popup.isFinish);
        }

        ZevovuDadurAssets.PlaySound(id == Centre
            || prize.HasJackpot ? "jackpot_bonus_fly_to_collect" : "normal_bonus_fly_to_collect");
        if (id != Centre)
        {
            bonus_animation_map[id].SwitchTo("maxituan_bonus_jiesuan_fankui");
        }
        yield return Wait.Seconds(.5f);
        panel.bonus_list[id]
            .AddEffect("bonus_feidan")?.MoveWorldTo(_counter.GameObject.WorldPosition, FlightSeconds, Ease.OutQuad);
        yield return Wait.Seconds(FlightSeconds);
        _frame.Child("effect_pos").AddEffect("shouji_kuang_texiao");
        _counter.AddCoins(jackpot + prize.coins, FlightSeconds, 0);
        total_win += jackpot + prize.coins;
        // Completes .8 seconds from the launch: .3 in flight and .5 here, in which the counter
        // finishes its count of .3.
        yield return Wait.Seconds(.8f - FlightSeconds);
    }
}
