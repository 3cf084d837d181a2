using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A fire that runs to the middle of the jackpot bar with words behind it, rests there, and leaves on the other side.
/// It goes to the right for good news and to the left for bad.
/// </summary>
public class VodizeRuzaJackpotFireMoveController : Component
{
    /// <summary>Seconds that the fire rests.</summary>
    private const float waitTime = 2;

    /// <summary>Seconds that the words start after the fire.</summary>
    private const float intervalTime = .8f;

    private const float fireSpeed = 1600;
    private const int fireLength = 1500;
    private const float FlickerSeconds = .3f;

    private Image? fireImage;
    private Image? textImage;
    private float timer = float.PositiveInfinity;

    /// <summary>1 to the right, -1 to the left.</summary>
    private int _direction;

    private static int rightPos => ((int)Screen.CanvasSize.X + fireLength) / 2;

    public void SetJackpotFireMove(JackpotShowState state)
    {
        var utility = VodizeRuzaThemeUtility.Current!;
        var words = RovavResourcesLoader.GetSprite(state switch
        {
            JackpotShowState.LockState => utility.JackpotFireLockSpritePath,
            JackpotShowState.UnLockState => utility.JackpotFireUnLockSpritePath,
            JackpotShowState.BiggerState => utility.JackpotBiggerSpritePath,
            _ => utility.JackpotSmallerSpritePath,
        });
        if (words is null)
        {
            LumexDebug.LogError("Jackpot Fire Sprite Load Fail!");
        }
        textImage?.Sprite = words;
        (timer, _direction) = (0, state is JackpotShowState.UnLockState or JackpotShowState.BiggerState ? 1 : -1);
        RovavSoundPlayer.Instance?.Play("jackpot_fire_move");
    }

    protected override void OnCreate()
    {
        (fireImage, textImage) = (Find("ring_fire_disturbance"), Find("ring_fire_text"));
        var flicker = SymbolAnimationBuilder.BuildFrameAnimation(fireImage, "disturbance");
        flicker?.SetRecover(false);
        flicker?.Play(FlickerSeconds, 0, int.MaxValue);
    }

    protected override void OnUpdate()
    {
        timer += Time.Delta;
        float leaving = Math.Max(0, (timer - waitTime) * fireSpeed - rightPos);
        Place(fireImage, timer, leaving);
        Place(textImage, Math.Max(0, timer - intervalTime), leaving);
    }

    /// <param name="seconds">Since the image has started.</param>
    /// <param name="leaving">How far both have gone on from the middle.</param>
    private void Place(Image? image, float seconds, float leaving)
    {
        float way = Math.Min(0, seconds * fireSpeed - rightPos) + Math.Min(leaving, rightPos);
        image?.GameObject.WorldPosition = GameObject.WorldPosition + new Vector2(_direction * way, 0);
        image?.Enabled = leaving < rightPos;
    }

    private Image? Find(string name)
    {
        if (GameObject.Find(name) is not { } part)
        {
            LumexDebug.LogError($"jackpot not find {name}!");
            return null;
        }
        part.Active = true;
        part.Get<Image>()?.Enabled = false;
        return part.Get<Image>();
    }
}
