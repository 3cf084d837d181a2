/*
 * Shows a panel on the top view, with a sweeping light, a random sign and the counted amount, for
 * a time that depends on the win's type. SetSpinResult has to come first, since it stores that
 * type.
 */
namespace VELKRovav;

/// <summary>A win of ten to twenty bets, the older way.</summary>
public class BigWinAnimationPlayer : CelebrationPanel
{
    protected WinType winType { get; private set; }

    protected override float Inset => 29;

    public override void SetSpinResult(SpinResult spinResult)
    {
        base.SetSpinResult(spinResult);
        winType = spinResult.WinType;
    }

    /// <summary>
    /// Equal to the counting time, so no pause follows the count.
    /// </summary>
    public override float GetMaximumPlayingTime() => GetAnimationTime();

    /// <summary>
    /// BIG_WIN_140 lasts 19 seconds, for example; a type that isn't listed gets 15.
    /// </summary>
    public override float GetAnimationTime() => winType switch
    {
        WinType.BIG_WIN_140 => 19,
        WinType.BIG_WIN_160 => 31,
        WinType.BIG_WIN_180 => 53,
        WinType.BIG_WIN_200 => 58,
        _ => 15,
    };

    public override void PlayAnimation()
    {
        win_obj = RovavResourcesLoader.GetGameObject(Prefabs
            + "big_win_obj")?.Instantiate(PlayBarUIController.Instance?.TopView);
        // Without the template nothing is shown, and win_obj stays null.
        if (win_obj is not null)
        {
            PlayBigWinAnimation(win_obj);
        }
    }

    public override void PlayBigWin(GameObject bigWinObj)
    {
        SetBinWinPosition(bigWinObj);
        FadeIn(bigWinObj);
        Animate(bigWinObj, "sweep_light", "sweep_light", 3);
        Count(bigWinObj.Part("coins_text"));
        SetBigImage(bigWinObj);
    }

    protected override void SetBinWinPosition(GameObject panel) => panel.WorldPosition = FindPlace();

    public void SetBigImage(GameObject bigWinObj)
    {
        // With no signs or no icon the panel keeps its own picture.
        if (RovavResourcesLoader.GetAnimation("win_sprite_10_20") is { Count: > 0 } signs
            && bigWinObj.Find("character_icon")?.Get<Image>() is { } icon)
        {
            icon.Sprite = icon.OverrideSprite = signs[Chance.Next(signs.Count)];
        }
    }
}
