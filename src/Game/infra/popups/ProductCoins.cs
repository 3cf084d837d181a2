using System.Collections;
using System.Numerics;
using VELKAss;
using VELKRovav;

namespace VELKFunction.FlyCoins;

/// <summary>
/// Lets coins fly from a reward to the top bar, which counts up as they arrive. The coins must be credited by the
/// caller; this is only the show.
/// </summary>
public sealed class ProductCoins : Component
{
    /// <summary>Seconds of one coin's flight.</summary>
    private const float FLYTIME = 1.5f;

    private const int FrameCount = 11;

    /// <summary>How far the coin's way bends aside, up, and back before the end.</summary>
    private static readonly Bend LowBend = new(-60, 60, 150, 200, -200, -150);
    private static readonly Bend MiddleBend = new(-60, 60, 100, 150, -150, -100);
    private static readonly Bend HighBend = new(30, 70, 50, 100, -100, -50);

    /// <summary>Lower middle, middle, upper right, and upper right in portrait.</summary>
    private static readonly (Vector2 Place, Bend Bend)[] Starts =
    [
        (new Vector2(0, -300), LowBend),
        (new Vector2(0, -146.7f), MiddleBend),
        (new Vector2(333, 217), HighBend),
        (new Vector2(80, 480), HighBend),
    ];

    private Vector2 _startPos;
    private Bend _bend = LowBend;
    private int coinsCount;
    private float time;

    private sealed record Bend(float LeftMost, float RightMost, float LowUp, float HighUp, float LowEnd, float HighEnd);

    /// <param name="startPos">In world units.</param>
    /// <param name="coinsCount">How many fly.</param>
    /// <param name="time">Seconds from the first to the last.</param>
    /// <param name="coins">What the top bar counts up by.</param>
    /// <param name="userCoinsMoveToTop">Lift the top bar's counter over popups meanwhile.</param>
    public static void FlyCoins(
        Vector2 startPos, int coinsCount, float time, long coins, bool userCoinsMoveToTop = false) =>
        Create(startPos, LowBend, coinsCount, time, coins, userCoinsMoveToTop);

    /// <param name="positionIndex">0 for the lower middle of the screen, 1 for the middle, 2 for the upper
    /// right.</param>
    public static void FlyCoins(
        int positionIndex, int coinsCount, float time, long coins, bool userCoinsMoveToTop = false)
    {
        if (positionIndex is < 0 or > 2)
        {
            LumexDebug.LogError("FlyCoins Invalid Positions");
            return;
        }
        bool isUpperRightInPortrait = positionIndex == 2 && DynamicAdaptation.IsVertical();
        var (place, bend) = Starts[isUpperRightInPortrait ? 3 : positionIndex];
        Create(place, bend, coinsCount, time, coins, userCoinsMoveToTop);
    }

    private static void Create(Vector2 start, Bend bend, int coinsCount, float time, long coins, bool moveToTop)
    {
        var effect = new GameObject(nameof(ProductCoins)).Add<ProductCoins>();
        (effect._startPos, effect._bend, effect.coinsCount, effect.time) = (start, bend, coinsCount, time);
        // At once, so that the counter's total is right even if the next spin starts in this frame.
        UserCoinsLabel.Instance?.AddCoins(coins, 1, FLYTIME, moveToTop);
    }

    protected override void OnStart()
    {
        BaseSoundPlayer.Instance?.PlayBuySucceed();
        StartRoutine(Run());
    }

    private IEnumerator Run()
    {
        double arrival = Time.Now + FLYTIME;
        yield return Produce();
        yield return Wait.Until(() => Time.Now >= arrival);
        GameObject.Destroy();
    }

    private IEnumerator Produce()
    {
        var loader = ResourcesLoaderPool.GameBase;
        if (FindFlyPanel() is not { } flyPanel || FindCounterCoin() is not { } counter
            || loader?.GetGameObject("publicbase__coins__fab_coins_animation") is not { } template)
        {
            yield break;
        }
        Sprite[] frames = [.. Enumerable.Range(1, FrameCount)
            .Select(number => loader.GetSprite("publicbase__coins__chips_" + number))
            .OfType<Sprite>()];
        for (int index = 0; index < coinsCount; index++)
        {
            var coin = template.Instantiate(flyPanel);
            coin.WorldPosition = _startPos;
            coin.Rotation = Chance.Between(-360, 360);
            Spin(coin, frames);
            var end = counter.WorldPosition;
            coin.Add<CoinsMoveCtrl>().Move(
            [
                _startPos + new Vector2(
                    Chance.Between(_bend.LeftMost, _bend.RightMost), Chance.Between(_bend.LowUp, _bend.HighUp)),
                end + new Vector2(Chance.Between(-60, 60), Chance.Between(_bend.LowEnd, _bend.HighEnd)),
                end,
            ], FLYTIME);
            yield return Wait.Seconds(time / coinsCount);
        }
    }

    /// <summary>Each coin begins its turn at another picture.</summary>
    private static void Spin(GameObject coin, Sprite[] frames)
    {
        if (frames.Length > 0)
        {
            int first = Chance.Next(frames.Length);
            var sequence = coin.GetOrAdd<FrameSequence>();
            sequence.FramesPerSecond = frames.Length / .3f;
            sequence.Frames = [.. frames[first..], .. frames[..first]];
        }
    }

    private static GameObject? FindFlyPanel() =>
        Scenes.Find("RootCanvas") is { } root ? TransformHelper.FindTransformWithName(root, "TopView") : null;

    private static GameObject? FindCounterCoin() => UserCoinsLabel.Instance?.GameObject.Parent?.Find("coin");
}
