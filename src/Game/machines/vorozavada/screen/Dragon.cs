/*
 * Keeps the object named "dragon" in a looping animation and, on request, plays one burst of fire
 * over it. PlayDragonFireTitle doesn't go back to the loop by itself, so its caller has to call
 * PlayLoopTitle once the fire is over.
 */
using System.Numerics;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>The dragon above the reels.</summary>
public sealed class Dragon : Component
{
    /// <summary>The height of the screen at which the dragon has its full size, in a wide window.</summary>
    private const float FullHeight = 1320;

    private const int FireOrder = 200;
    private const float FireSeconds = 3;

    private GameObject? DragonAni_dragon => GameObject.Find("dragon");

    public void PlayDragonFireTitle()
    {
        Act(DragonAni_dragon, "long_fire_1");
        var fire = new GameObject("fire", DragonAni_dragon);
        fire.Add<UGUIOrder>().SetOrder(FireOrder);
        SpineAnimation.CreateSpineItem("long_fire", fire, loop: false, removeMask: true);
        // Three seconds match the 0.5 + 2.5 seconds that VoroZavadaController waits before it
        // restarts the loop.
        fire.Destroy(FireSeconds);
    }

    public void PlayLoopTitle() => Act(DragonAni_dragon, "long_loop_1", loop: true);

    protected override void OnCreate()
    {
        GameObject.SetAsFirstSibling();
        if (DynamicAdaptation.IsVertical() && DynamicAdaptation.IsWiderThanStandard())
        {
            // A root height of 660 gives 660 / 1320 = 0.5 for both axes.
            GameObject.Scale = new Vector2(DynamicAdaptation.RootRect.Size.Y / FullHeight);
        }
        PlayLoopTitle();
    }
}
