/*
 * Settles every respin of a series. When the number of bomb cells has changed, the bombs first
 * grow together through DizeDerur.InitSymbolInfo. On the last respin, Settle then runs in a fixed
 * order: the bombs open one by one, a large jackpot gets its popup, the total is celebrated, and
 * the ordinary reels return behind a scene change. DizeDerur holds the bombs and their figures
 * between respins, so they may be forgotten only after all have been opened.
 */
using System.Collections;

namespace VELKRovav.dizederur;

/// <summary>
/// After each respin the bombs grow together. After the last one they go off, the smallest first, and show what they
/// hide; the player sets off the large ones.
/// </summary>
public class DizeDerurRespinSettlementPlayer : RespinSettlementPlayer
{
    /// <summary>Cells from which on a bomb waits for the player.</summary>
    private const int LargeArea = 4;

    /// <summary>
    /// Set at the start of PlayAnimationCoroutines; Settle and CollectBonus read it and must not
    /// run earlier.
    /// </summary>
    private DizeDerurSpinResult result = null!;

    private static DizeDerur Mine => DizeDerur.Instance!;

    private static DizeDerurPlayBarUIController PlayBar => DizeDerurPlayBarUIController.Instance!;

    public override bool IsReady() => Session.IsInRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.SetVolumn(1);
        result = (DizeDerurSpinResult)spinResult!;
        // DizeDerurRespinChangePlayer sets the first count on entry. An equal count means that no
        // further cell has got a bomb, so nothing is rearranged.
        if (Mine.Bonus_Count != result.bonusCount)
        {
            if (Mine.InitSymbolInfo(result))
            {
                // The merging runs in a routine of its own, which replaces the bombs after 1 + .4
                // seconds. Waiting 2 lets it finish before Settle looks up their figures.
                yield return Wait.Seconds(2);
            }
            Mine.Bonus_Count = result.bonusCount;
        }
        if (Session.IsLastRespin())
        {
            yield return Settle();
        }
        IsSettlementFinished = true;
    }

    /// <summary>The order in which they go off: by size, then from the left and from the top.</summary>
    public static IEnumerable<BonusGroup> SortBonusGroup(IEnumerable<BonusGroup> bonusGroups) => bonusGroups
        .OrderBy(group => group.Area)
        .ThenBy(group => group.left_bottom.Column)
        .ThenByDescending(group => group.left_bottom.Row);

    /// <summary>The one that gets a popup of its own: the largest with one of the two large jackpots.</summary>
    public static BonusGroup? FindJackpot(IEnumerable<BonusGroup> bonusGroups) => SortBonusGroup(bonusGroups)
        .LastOrDefault(group => group.jackpotType is JackpotType.MAJOR or JackpotType.GRAND);

    private IEnumerator Settle()
    {
        RovavMusicPlayer.Instance?.Stop();
        yield return CollectBonus();
        yield return Wait.Seconds(1);
        // Only after CollectBonus, which finds each figure through the dictionary that this
        // empties. The prizes stay on the screen.
        Mine.ResetBonusGroups();
        // Null unless a bomb hides a MAJOR or GRAND. With several, only the last in opening order
        // gets the popup; MINI and MINOR are shown by RewardRovav when its reel stops.
        var jackpot = FindJackpot(result.bonusGroups);
        if (jackpot is not null)
        {
            yield return JackpotCollectPopup(jackpot);
            JackPotUIController.instance?.ResetJackpot(jackpot.jackpotType);
        }
        var celebration = GameObject.Add<DizeDerurRespinSettlementBigWinPlayer>();
        // The popup adds these coins to the total label itself, while the sum played below still
        // counts them. With bonus_wins 500 and jackpot_wins 1000, of which the popup showed 800,
        // Play gets 1500 and jackpot_coins is 800.
        celebration.jackpot_coins = jackpot?.win_coins ?? 0;
        yield return celebration.Play(result.bonus_wins + result.jackpot_wins);
        yield return DizeDerur.PlayFreeSwitchScene();
        // The result that DizeDerurController handed over; the columns are rebuilt from it.
        // Without one this switch is left out, but the respin is still ended.
        if (Mine.respinHitResult is { } trigger)
        {
            UILogicController.Instance?.SwitchToClassicRotation(trigger);
        }
        Mine.ExitRespin();
        yield return Wait.Seconds(.64f);
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
    }

    private IEnumerator CollectBonus()
    {
        PlayBar.DestroyRespinRemaining();
        foreach (var group in SortBonusGroup(result.bonusGroups))
        {
            // The lookup goes by covered cells, so a group from the result finds the figure even
            // if another BonusGroup object was its key. A bomb without a figure or holder is
            // passed over and shows no prize.
            if (Mine.GetSpineWithGroup(group) is not { GameObject.Parent: { } holder } bomb)
            {
                continue;
            }
            // A 2x2 block has area 4 and waits for a press; a single cell has area 1 and goes off
            // by itself.
            bool isLarge = group.Area >= LargeArea;
            if (isLarge)
            {
                yield return Wait.Seconds(1);
                yield return WaitForPress(group, holder);
            }
            bomb.SetAnimation(0, DizeDerur.GetAct(group, "boom"), false);
            RovavSoundPlayer.Instance?.Play("boom", holder);
            yield return Wait.Seconds(1.2f);
            if (isLarge)
            {
                // The reel takes the holder's sibling index, so it is drawn at the bomb's depth
                // among its neighbours.
                var strip = new GameObject("reward", PlayBar.view_4) { SiblingIndex = holder.SiblingIndex }
                    .Add<RewardRovav>();
                strip.Init(group);
                // RewardRovav sets this after its twelve-second run, the shake and any small
                // jackpot's show, so the next bomb can't go off before that.
                yield return Wait.Until(() => strip.rotationFinished);
            }
            else
            {
                // A small bomb shows its coins at once, without a reel.
                var picture = RewardRovav.CreateReward(group, null, group.win_coins, PlayBar.view_4!);
                (picture.Position, picture.SiblingIndex) = (group.center_pos, holder.SiblingIndex);
            }
        }
    }

    /// <summary>The player lights the fuse by a press anywhere on the bomb.</summary>
    private static IEnumerator WaitForPress(BonusGroup group, GameObject bomb)
    {
        // Not on the bomb itself, since a press on the reels spins.
        if (RovavResourcesLoader.GetGameObject(DizeDerur.Path_Press)?.Instantiate(PlayBar.TopView) is not { } press)
        {
            // Without the press prefab the bomb goes off unprompted, so the series can't hang
            // here.
            yield break;
        }
        (press.Size, press.Scale, press.WorldPosition) = (RewardRovav.GetSize(group), PlayBar.basePanel!.Scale,
            bomb.WorldPosition);
        var hint = RovavPrefabs.NewImage(PlayBar.basePanel);
        ImageHelper.ReplaceSprite(hint, RovavResourcesLoader.GetSprite(DizeDerur.Path_Sprite_PressPlay));
        hint.SetNativeSize();
        // The place of the respin counter, which CollectBonus has removed before the first bomb.
        hint.GameObject.Position = DizeDerurPlayBarUIController.CounterPlace;
        SpineAnimation.CreateSpineItem($"pressplay_{group.shape_row}x{group.shape_col}_loop2", press, loop: true);
        // Shared with the click handler; the wait below ends once a press has set it.
        bool IsClicked = false;
        press.Get<Button>()!.Clicked += () =>
        {
            RovavSoundPlayer.Instance?.Play("bonus_click");
            IsClicked = true;
        };
        yield return Wait.Until(() => IsClicked);
        press.Destroy();
        hint.GameObject.Destroy();
    }

    private static IEnumerator JackpotCollectPopup(BonusGroup group)
    {
        yield return JackpotMoment.Show(group.jackpotType, group.win_coins);
        if (RovavResourcesLoader.GetGameObject(DizeDerur.Prefix
            + "prefabs__jackpot_collect")?.Instantiate(PlayBar.TopView) is not { } panel)
        {
            // Without the panel the popup ends here, and its coins aren't added to the total
            // label.
            yield break;
        }
        var board = new HangingBoard(panel);
        if (panel.Find("jackpot_icon")?.Get<Image>() is { } icon)
        {
            // Sprite names are in lower case: MAJOR loads the picture ending in
            // "respin_jackpot_major".
            string name = group.jackpotType.ToString().ToLowerInvariant();
            ImageHelper.ReplaceSprite(icon,
                RovavResourcesLoader.GetSprite(DizeDerur.Prefix + "base__respin_jackpot_" + name));
            icon.SetNativeSize();
        }
        var counter = board.Count(group.win_coins, 3);
        RovavSoundPlayer.Instance?.Play("jackpot_collect", panel);
        yield return board.MoveDown();
        bool isFinished = false;
        var button = panel.Part("collect").Get<Button>()!;
        button.Clicked += () =>
        {
            // A second press could otherwise repeat the sound while the board moves up.
            button.IsInteractable = false;
            RovavSoundPlayer.Instance?.Play("click", panel);
            // A press during the count cuts it short; the player needn't wait for the end.
            counter?.StopAddCoins();
            isFinished = true;
        };
        yield return Wait.Until(() => isFinished);
        yield return board.MoveUp();
        SpinTotalWinLabel.Instance?.AddCoins(group.win_coins, .5f, 0);
        // As long as the .5 given to AddCoins, so the panel goes only after that time.
        yield return Wait.Seconds(.5f);
        panel.Destroy();
    }
}
