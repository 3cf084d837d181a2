/*
 * Turns the scene from columns to cells once a respin has been hit. PlayAnimation hands
 * MoveBonusAni to the scene change as a callback, and PlayAnimationCoroutines waits until the
 * routine started there sets isEnd. TakeBonuses comes first, because the grid, the grounds and the
 * chain are built from Diamonds.bonusRewards. It also fills JP_Dic, which JPMove_Ani goes through
 * at the end.
 */
using System.Collections;

namespace VELKRovav.vazovevudizur;

/// <summary>
/// Behind velvet the diamonds slide together, and the columns give way to cells. Then the first chain is laid, and gold
/// diamonds give their jackpots away.
/// </summary>
public class VazovevuDizurRespinChangePlayer : RespinChangePlayer
{
    private const float SlideSeconds = .432f;

    /// <summary>
    /// Keyed by the cell where the diamond ends up. Entries keep the order in which Take first adds
    /// them, so jackpots of moved diamonds are shown before those of diamonds that stayed.
    /// </summary>
    private readonly OrderedDictionary<Position, JackpotType> JP_Dic = [];
    private VazovevuDizurSpinResult result = null!;
    private bool isEnd;

    private static VazovevuDizur Diamonds => VazovevuDizur.Instance!;

    private static VazovevuDizurPlayBarUIController PlayBar => VazovevuDizurPlayBarUIController.Instance!;

    public override bool IsReady() => Session.IsHitRespin();

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override void PlayAnimation()
    {
        result = (VazovevuDizurSpinResult)spinResult!;
        Diamonds.StartRoutine(Diamonds.ChangeScene(MoveBonusAni));
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        // Only the last line of _MoveBonusAni ends this wait, so a step that stops that routine
        // early would hold up the player for good.
        yield return Wait.Until(() => isEnd);
    }

    private void MoveBonusAni() => StartRoutine(_MoveBonusAni());

    private IEnumerator _MoveBonusAni()
    {
        // Symbols that a win has lifted would stay above the cells.
        AnimationChain.GetInstance()?.LinePlayer?.Stop();
        RotationController.Instance?.PushAllResultIntoBackend();
        VazovevuDizur.ChangeRespinBg();
        TakeBonuses();
        // The argument is built before the switch is called, so the random grid has the size of
        // the config that is current at that moment.
        UILogicController.Instance?.SwitchToGridRotation(GetRandomSpinResult());
        yield return Wait.Seconds(1);
        RotationController.Instance?.ReSetContainer();
        yield return Wait.Seconds(1);
        PlayBar.CreateBonusBg(Diamonds.bonusRewards.Keys);
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        Diamonds.LockChain(LockFeature.Lock(GetChainList(), null), true, BeatTogether);
        // The series starts with as many respins as the triggering result has bonus features.
        PlayBar.DrawRespinLeft(result.BonusFeatures.Count);
        yield return Wait.Seconds(1);
        yield return JPMove_Ani();
        isEnd = true;
    }

    /// <summary>
    /// Slides the diamonds that have to move, and writes down what each is worth where it stands from now on.
    /// </summary>
    private void TakeBonuses()
    {
        // A move holds a start and an end column, and the row is respin_row for both. With
        // respin_row 1, the move [0, 2] takes the diamond from column 0, row 1 to column 2, row 1.
        // Null means that nothing moves.
        foreach (int[] move in result.bonus_moves ?? [])
        {
            var (from, to) = (new Position(move[0], result.respin_row), new Position(move[1], result.respin_row));
            if (PlayBar.bonus_parent?.Find(VazovevuDizur.NameOf(from)) is { } bonus)
            {
                bonus.MoveTo(VazovevuDizurPlayBarUIController.GetCellPlace(to), SlideSeconds);
                // Later steps find a diamond by the name of its cell, so the name has to follow
                // the move.
                bonus.Name = VazovevuDizur.NameOf(to);
            }
            ReSetFixedUnit(from, to);
            // The feature still carries its old position: it is looked up by the start and booked
            // under the end.
            Take(result.BonusFeatures.Find(feature => feature.position == from), to);
        }
        foreach (var feature in result.BonusFeatures.Where(feature => !IsExist(feature)))
        {
            Take(feature, feature.position);
        }
    }

    /// <summary>A gold diamond is worth one bet beside its jackpot.</summary>
    private void Take(BonusFeature? feature, Position cell)
    {
        var jackpot = feature?.GetJackpot();
        if (jackpot is { } type)
        {
            JP_Dic[cell] = type;
        }
        // The amount is null for a jackpot diamond, and also for a move whose start has no
        // feature.
        Diamonds.AddBonusReward(cell, feature is null || jackpot is not null ? null : feature.GetCoins());
    }

    /// <summary>
    /// True if a move starts in the feature's column, which means that the first loop of
    /// TakeBonuses has booked it already.
    /// </summary>
    private bool IsExist(BonusFeature feature) =>
        result.bonus_moves?.Exists(move => move[0] == feature.position.Column) == true;

    /// <summary>
    /// The held cell has to change with the picture: the start is released and the end is held.
    /// </summary>
    private static void ReSetFixedUnit(Position from, Position to)
    {
        var controller = ThemeController.Instance!;
        Session.FixedUnitID.Remove(controller.PositionToUnitID(from));
        Session.FixedUnitID.Add(controller.PositionToUnitID(to));
    }

    /// <summary>The row's diamonds from the left.</summary>
    private List<Position> GetChainList() => [.. Diamonds.bonusRewards.Keys.OrderBy(cell => cell.Column)];

    /// <summary>The first face of the cells: a red diamond wherever one is held.</summary>
    private static VazovevuDizurSpinResult GetRandomSpinResult()
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        var grid = SpinResultBuilder.SimulatedResult_Random(config.Columns, config.Rows);
        foreach (var cell in Diamonds.bonusRewards.Keys)
        {
            grid[cell.Column][cell.Row] = new Item(RovavResourcesLoader.GetSymbol(VazovevuDizur.RedId));
        }
        return new VazovevuDizurSpinResult(grid);
    }

    private static void BeatTogether()
    {
        foreach (var figure in Diamonds.HitBonusList.Where(figure => figure != null))
        {
            // The track of the last figure stays in Diamonds.track. Diamonds that land later copy
            // its time to beat in step.
            Diamonds.track = figure.AddAnimation(0, "respin_loop_" + VazovevuDizur.ColorOf(figure), true);
        }
    }

    private IEnumerator JPMove_Ani()
    {
        foreach (var (cell, type) in JP_Dic)
        {
            yield return Wait.Seconds(2);
            var bonus = PlayBar.bonus_parent?.Find(VazovevuDizur.NameOf(cell));
            // Without a picture the tail gets no start place, but the jackpot token is still
            // drawn; only the swap of the reward is left out.
            var tail = VazovevuDizur.ShowFigure(PlayBar.TopView, "bonus_respin_cillect_tail", 1, bonus?.WorldPosition);
            var token = Diamonds.DrawJPTexture(type);
            tail?.MoveWorldTo(token.WorldPosition, .5f);
            RovavSoundPlayer.Instance?.Play("gold_fly", tail);
            if (bonus is not null)
            {
                Diamonds.ReplaceJPReward(bonus, cell);
            }
        }
    }
}
