/*
 * Moves a picture of fire across the bar and fades in a picture of words, both driven by one
 * timer. SetJackpotFireMove picks direction and words from the state and sets the timer to 0.
 * OnUpdate then adds each frame's time, and Show works out place and opacity afresh, so a new call
 * restarts the sweep from its beginning.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A fire that sweeps across the jackpot bar, to the right for good news and to the left for bad, and leaves words
/// behind.
/// </summary>
public class RaraderirUzavJackpotMoveController : Component
{
    /// <summary>Seconds before the words fade in.</summary>
    private const float intervalTime = 1;
    private const float TextSeconds = 2;
    private const float fireSpeed = 1800;
    private const int fireLength = 1500;
    private const int threshold = 25;
    private const int Margin = 250;
    private const float FlowSeconds = .3f;

    private Image? fireImage;
    private Image? textImage;
    /// <summary>
    /// Infinity means that nothing runs: come is capped at rightPos, which turns the fire off, and
    /// the words stay transparent.
    /// </summary>
    private float timer = float.PositiveInfinity;

    /// <summary>1 to the right, -1 to the left.</summary>
    private int _direction;

    /// <summary>
    /// Half of canvas and fire together, plus the margin: a canvas 1920 wide gives (1920 + 1500) /
    /// 2 + 250 = 1960.
    /// </summary>
    private static int rightPos => ((int)Screen.CanvasSize.X + fireLength) / 2 + Margin;

    public void SetJackpotFireMove(JackpotShowState state)
    {
        var helper = RaraderirUzavHelper.Instance!;
        (_direction, string words) = state switch
        {
            JackpotShowState.LockState => (-1, helper.Path_jackpots_locked),
            JackpotShowState.UnLockState => (1, helper.Path_jackpots_unlocked),
            JackpotShowState.BiggerState => (1, helper.Path_jackpots_bigger),
            _ => (-1, helper.Path_jackpots_smaller),
        };
        if (RovavResourcesLoader.GetSprite(words) is { } picture)
        {
            textImage?.Sprite = picture;
        }
        else
        {
            LumexDebug.LogError("Jackpot Fire Sprite Load Fail!");
        }
        timer = 0;
        Show();
        RovavSoundPlayer.Instance?.Play("jackpot_move");
    }

    protected override void OnCreate()
    {
        (fireImage, textImage) = (Prepare("flow_anim"), Prepare("text_image"));
        var flow = SymbolAnimationBuilder.BuildFrameAnimation(fireImage, "flow");
        flow?.SetRecover(false);
        flow?.Play(FlowSeconds, 0, int.MaxValue);
    }

    protected override void OnUpdate()
    {
        timer += Time.Delta;
        Show();
    }

    private Image? Prepare(string name)
    {
        var image = GameObject.Find(name)?.Get<Image>();
        if (image is null)
        {
            LumexDebug.LogError($"jackpot not find {name}!");
        }
        image?.GameObject.Active = true;
        return image;
    }

    private void Show()
    {
        // With rightPos at 1960, come runs from -1960 at 0 s to 1960 at about 2.18 s, and stays
        // there.
        float come = Math.Min(timer * fireSpeed - rightPos, rightPos);
        fireImage?.GameObject.Position = new Vector2(_direction * come, 0);
        fireImage?.Enabled = rightPos - come >= threshold;
        float shown = timer - intervalTime;
        // The opacity equals the seconds since the delay ended: .5 at 1.5 s, and 0 again once 3 s
        // have passed.
        textImage?.Color = Color.White with { A = shown is > 0 and <= TextSeconds ? shown : 0 };
    }
}
