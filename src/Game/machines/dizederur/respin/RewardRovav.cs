using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.dizederur;

/// <summary>
/// A reel as large as the bomb that it takes the place of. It runs through thirty prizes and stops on the one that the
/// server has drawn; all others are for show.
/// </summary>
public class RewardRovav : Component
{
    private const int Entries = 30;
    private const int Reward = 28;
    private const float RunSeconds = 12;
    private const float Overshoot = .25f;

    /// <summary>The strip has stopped, and the mine is quiet again.</summary>
    public bool rotationFinished { get; private set; }

    /// <summary>The size of a bomb on so many cells.</summary>
    public static Vector2 GetSize(BonusGroup group)
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        float separator = config.UI.spin_background.Column_separator_width;
        return new Vector2(
            (config.rotation.Item_width + separator) * group.shape_col - separator,
            config.rotation.Item_height * group.shape_row);
    }

    /// <summary>The picture of a prize, as large as its bomb.</summary>
    /// <param name="jackpot">None for coins.</param>
    public static GameObject CreateReward(BonusGroup group, string? jackpot, long coins, GameObject parent)
    {
        var image = RovavPrefabs.NewImage(parent);
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(
            $"{DizeDerur.Respin}{group.shape_row}x{group.shape_col}_{jackpot ?? "coin"}"));
        image.SetNativeSize();
        if (jackpot is null
            && RovavResourcesLoader.GetGameObject(DizeDerur.Path_Gold_text)?.Instantiate(image.GameObject) is { } label)
        {
            label.Get<Text>()?.Value = coins == 0 ? "" : Painter.FormatDigit((ulong)coins, false);
            label.Scale = new Vector2(DizeDerur.GetTextScale(group.shape_col, group.shape_row));
        }
        return image.GameObject;
    }

    public void Init(BonusGroup group)
    {
        var size = GetSize(group);
        var window = BasePrefabs.New(RovavPrefabs.Viewport, GameObject, "window");
        (window.Size, window.Position) = (size, group.center_pos);
        var decoys = RewardDecoys.Get(group.Area);
        float multiplier = ThemeSession.Instance.GetBetMultiplier(-1);
        var strip = PictureStrip.Build(window, Entries, Reward, size.Y, lowest: 0, (index, parent) =>
        {
            string? jackpot = group.jackpotType == JackpotType.NONE
                ? null
                : group.jackpotType.ToString().ToLowerInvariant();
            long coins = group.win_coins;
            if (index != Reward)
            {
                string decoy = Chance.Pick(decoys);
                bool isValue = int.TryParse(decoy, CultureInfo.InvariantCulture, out int value);
                jackpot = isValue ? null : decoy;
                coins = (long)MathF.Round(value * multiplier, MidpointRounding.ToEven);
            }
            return CreateReward(group, jackpot, coins, parent);
        });
        StartRoutine(MoveAni(group, strip, size.Y));
    }

    private IEnumerator MoveAni(BonusGroup group, GameObject strip, float height)
    {
        strip.MoveYTo(-Overshoot * height, RunSeconds, Ease.InSine);
        RovavSoundPlayer.Instance?.Play("1x1_rotate", GameObject);
        yield return Wait.Seconds(RunSeconds);
        strip.MoveYTo(0, .6f, Ease.OutExpo);
        RovavSoundPlayer.Instance?.Play("1x1_rotate_end", GameObject);
        yield return Wait.Seconds(.2f);
        DizeDerur.PlaySmokeParticle();
        yield return DizeDerur.ScreeShake(Scenes.Find("BackGround"), 1);
        // The large ones have a popup at the end.
        if (group.jackpotType is JackpotType.MINI or JackpotType.MINOR)
        {
            yield return JackpotMoment.Show(group.jackpotType, group.win_coins, strip.Parent);
        }
        rotationFinished = true;
    }
}
