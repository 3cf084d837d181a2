using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// Frame animations that go off around an object, each at its place and time. They leave nothing behind.
/// </summary>
public abstract class Burst : Component
{
    /// <summary>Seconds that each takes.</summary>
    protected abstract float Seconds { get; }

    /// <summary>Places vary a little from time to time.</summary>
    protected void Play(IEnumerable<BurstData> bursts)
    {
        foreach (var burst in bursts)
        {
            StartRoutine(Play(
                burst.name, burst.delay, burst.x + Chance.Next(10, 20), burst.y + Chance.Next(10, 50), burst.scale));
        }
    }

    public IEnumerator Play(string name, float delay, float x, float y, float scale)
    {
        yield return Wait.Seconds(delay);
        var image = BasePrefabs.NewImage(GameObject);
        (image.GameObject.Position, image.GameObject.Scale) = (new Vector2(x, y), new Vector2(scale));
        image.GameObject.SetAsFirstSibling();
        if (SymbolAnimationBuilder.BuildFrameAnimation(image, name) is { } animation)
        {
            // The image has no picture of its own to begin or end with.
            animation.SetSprite(animation.SpriteFrames.FirstOrDefault());
            animation.SetRecover(false);
            yield return animation.Play2(Seconds, 0, 1);
        }
        image.GameObject.Destroy();
    }
}
