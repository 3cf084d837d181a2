using System.Numerics;

namespace VELKRovav.zaradevavivere;

/// <summary>A column of the main reels or of a mini game. One of a mini game can stop between two symbols.</summary>
public class ZaraDeVavivereRotationUnit : ClassicRotationUnit
{
    public const int FirstStar = 4;
    public const int FirstWild = 19;
    public const int LastWild = FirstWild + ZaraDeVavivereSpinResult.Games - 1;
    private const int SingleBar = 28;
    private const float Overshoot = .25f;

    /// <summary>On a mini game's reels every wild is the game's own.</summary>
    private Dictionary<int, int> _wilds = [];

    private bool IsBlank =>
        _SpinResult is ZaraDeVavivereSpinResult result && result.miniGame_special_column.Contains(current_column);

    private Vector2 Drop => new(0, IsBlank ? themeConfig.rotation.Item_height / 2 : 0);

    public static bool IsStar(Item item) =>
        item.symbol.ItemID is >= FirstStar and < FirstStar + ZaraDeVavivereSpinResult.Games;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (!ZaraDeVavivereMiniGameController.IsRunning)
        {
            return;
        }
        int own =
            FirstWild + Array.IndexOf(ZaraDeVavivereMiniGameController.PanelNames, GameObject.Parent!.Parent!.Name);
        _wilds = Enumerable.Range(
            FirstWild, ZaraDeVavivereSpinResult.Games).Where(id => id != own).ToDictionary(id => id, _ => own);

        var rules = rotationRules;
        rules.CONSTANT_SPEED = 2298;
        rules.START_TIME_INTERVAL = rules.STRAT_STEP_TIME = rules.START_STEP_DISTANCE = rules.INIT_SPEED = 0;
        rules.BACK_DISTANCE = rules.FAST_STOP_BACK_DISTANCE = Overshoot * themeConfig.rotation.Item_height;
        rules.BACK_SPEED = rules.BACK_DISTANCE / -.24f;
        rules.FAST_STOP_BACK_SPEED = rules.FAST_STOP_BACK_DISTANCE / -.217f;
        // How the game is meant; its controller stops the columns by its own intervals.
        rules.FAST_STOP_INTERVAL = .011f;
        rules.STOP_INTERVAL = .166f;
    }

    public override Dictionary<int, int> GetReplaceItem() => _wilds;

    public override void StartRotation(float startTime)
    {
        if (ZaraDeVavivereMiniGameController.IsRunning && IsLastColumn())
        {
            RovavSoundPlayer.Instance?.Play("mini_game_reel_spin", GameObject);
        }
        base.StartRotation(startTime);
    }

    /// <summary>
    /// The number of a blank happens to be that of the third game's wild, which must not show beside the line.
    /// </summary>
    public override GameObject CreateResultGameObject()
    {
        var panel = base.CreateResultGameObject();
        if (IsBlank)
        {
            RePlaceItemImage(1, SingleBar);
        }
        return panel;
    }

    public override Vector2 GetResultStopPosition() => base.GetResultStopPosition() - Drop;

    /// <summary>The topmost panel rests on one that has been lowered already.</summary>
    public override Vector2 GetTargetPositionYWhenStoped(GameObject panel) =>
        base.GetTargetPositionYWhenStoped(
            panel) - (panel == ResultGameObject || GetPrevPanel(panel) == ResultGameObject ? Drop : default);

    public override string? GetLandSound(SpinResult spinResult) => ZaraDeVavivereMiniGameController.IsOn
        ? $"star_bonus_reel_stop_{current_column + 1}"
        : base.GetLandSound(spinResult) ?? (spinResult.GetItemList(current_column).Exists(IsStar) ? "star_land" : null);

    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        base.GetFastStopLandSound(
            spinResult) ?? (spinResult.ItemList.Exists(column => column.Exists(IsStar)) ? "star_land" : null);

    protected override void PlayLanding(string? landSound) =>
        base.PlayLanding(landSound ?? (ZaraDeVavivereMiniGameController.IsOn ? "star_bonus_reel_stop_3" : null));
}
