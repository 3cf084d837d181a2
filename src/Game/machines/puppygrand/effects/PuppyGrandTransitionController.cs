using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>The curtain that falls through the screen while the reels and the board change places.</summary>
public class PuppyGrandTransitionController : Component
{
    /// <summary>Units a second.</summary>
    private const float MOVE_SPEED = 1200;

    /// <summary>How far from the middle the curtain is just out of sight.</summary>
    private float height;

    /// <summary>Lets a curtain fall, and waits until it covers a place in the world.</summary>
    public static Wait Cover(Vector2 place)
    {
        var curtain = PuppyGrandAssets.Create("transition", PuppyGrandAssets.TopView);
        curtain.Add<PuppyGrandTransitionController>();
        return Wait.Until(() => curtain == null || curtain.WorldPosition.Y <= place.Y - 30);
    }

    protected override void OnCreate()
    {
        Add<Transition>();
        height = (GameObject.Size.Y + Screen.CanvasSize.Y) / 2;
        GameObject.Position = new Vector2(0, height);
        GameObject.Part("ptc").PlayParticles();
        GameObject.Part("animation").Get<Image>()!.Loop("transition");
    }

    protected override void OnUpdate()
    {
        GameObject.Position -= new Vector2(0, MOVE_SPEED * Time.Delta);
        if (GameObject.Position.Y <= -height)
        {
            GameObject.Destroy();
        }
    }
}
