/*
 * Hangs a sign for the win at the upper edge of the reels and takes it away again on Stop.
 * SetSpinResult has to come first, since the win type that it stores decides both the pictures and
 * the seconds. Wins from SMALL_WIN_60 on get two images, a ground and the sign as its child; lower
 * ones get a single image.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>A small win: a sign over the reels names it.</summary>
public class SmallWinAnimationPlayer : BaseWinPlayer
{
    private const int SignOrder = 180;

    private static readonly Dictionary<WinType, float> CountingSeconds = new()
    {
        [WinType.SMALL_WIN_01] = .7f,
        [WinType.SMALL_WIN_02] = .7f,
        [WinType.SMALL_WIN_03] = .7f,
        [WinType.SMALL_WIN_04] = 1,
        [WinType.SMALL_WIN_05] = 1,
        [WinType.SMALL_WIN_06] = 1,
        [WinType.SMALL_WIN_07] = 1,
        [WinType.SMALL_WIN_08] = 2,
        [WinType.SMALL_WIN_09] = 2,
        [WinType.SMALL_WIN_10] = 2,
        [WinType.SMALL_WIN_20] = 2,
        [WinType.SMALL_WIN_30] = 3,
        [WinType.SMALL_WIN_40] = 4,
        [WinType.SMALL_WIN_50] = 5,
        [WinType.SMALL_WIN_60] = 8,
        [WinType.SMALL_WIN_70] = 7,
        [WinType.SMALL_WIN_80] = 10,
        [WinType.SMALL_WIN_90] = 13,
        [WinType.SMALL_WIN_100] = 10,
    };

    /// <summary>The sign, and its ground for the better wins.</summary>
    protected Image? currentImage { get; private set; }

    protected Image? slogan_bg { get; private set; }

    protected WinType winType { get; private set; }

    public override void SetSpinResult(SpinResult spinResult)
    {
        base.SetSpinResult(spinResult);
        winType = spinResult.WinType;
    }

    public override float GetMinimumPlayingTime() => 0;

    /// <summary>
    /// SMALL_WIN_40 counts for 4 seconds and so may play for 5; lower types have a flat 3.
    /// </summary>
    public override float GetMaximumPlayingTime() => winType >= WinType.SMALL_WIN_40 ? GetAnimationTime() + 1 : 3;

    /// <summary>
    /// A type that isn't in the table counts for 1 second.
    /// </summary>
    public override float GetAnimationTime() => CountingSeconds.GetValueOrDefault(winType, 1);

    public override void PlayAnimation()
    {
        // The arms are tried from the top and compare enum values, so a new order in WinType would
        // change which list a win gets.
        string? list = winType switch
        {
            < WinType.SMALL_WIN_20 => null,
            < WinType.SMALL_WIN_60 => "win_sprite_1_5",
            _ => "win_sprite_5_10",
        };
        if (PlayBarUIController.Instance is not { basePanel: { } panel } playBar
            || RovavResourcesLoader.GetAnimation(list) is not { Count: > 0 } signs)
        {
            return;
        }
        currentImage = RovavPrefabs.NewImage(panel);
        var top = currentImage;
        if (winType < WinType.SMALL_WIN_60)
        {
            // The bound is at least 1, so a list with a single picture still gives index 0.
            Show(currentImage, signs[Chance.Next(Math.Max(1, signs.Count - 1))]);
            Place(top, panel);
        }
        else
        {
            // The first pictures are the grounds, and the last one is never shown.
            top = slogan_bg = RovavPrefabs.NewImage(panel);
            Show(slogan_bg, signs[Math.Min(1, signs.Count - 1)]);
            // Of six pictures this picks index 2, 3 or 4; a list of three or fewer falls back on
            // its last one.
            Show(currentImage, signs[signs.Count > 3 ? Chance.Next(2, signs.Count - 1) : signs.Count - 1]);
            Place(top, panel);
            currentImage.GameObject.SetParent(slogan_bg.GameObject);
            currentImage.GameObject.Position = new Vector2(0, 8);
        }
        // Only after Place, which reckons in the panel's coordinates; the world place is kept, so
        // the sign doesn't jump.
        top.GameObject.SetParent(playBar.GameObject, keepWorldPlace: true);
    }

    private static void Show(Image image, Sprite sprite)
    {
        image.Sprite = sprite;
        image.SetNativeSize();
    }

    /// <summary>Puts the sign at the upper edge of the reels.</summary>
    private static void Place(Image sign, GameObject panel)
    {
        // Reels 600 high and a sign of 100 give 250, so the sign's upper edge lies at 300, level
        // with that of the reels. Show must have set the native size before.
        sign.GameObject.Position = new Vector2(0, (GetReelsHeight(panel) - sign.GameObject.Size.Y) / 2);
        UGUIOrder.AddUGUIOrder(sign.GameObject).SetOrder(SignOrder);
    }

    public override void Stop()
    {
        base.Stop();
        slogan_bg.OrNull()?.GameObject.Destroy();
        currentImage.OrNull()?.GameObject.Destroy();
    }
}
