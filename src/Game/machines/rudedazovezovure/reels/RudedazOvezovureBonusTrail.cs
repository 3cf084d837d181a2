/*
 * Shows a vapour effect that shadows one potion symbol while its reel turns. The effect is a
 * separate object under the play bar's view, so OnUpdate copies the symbol's position to it in
 * each frame. SwitchLandAni, called by the column as it nearly stops, plays the landing and then
 * ends the component, and OnDestroy takes the effect along.
 */
using System.Numerics;

namespace VELKRovav.rudedazovezovure;

/// <summary>The vapour that follows a potion down its reel, from when it first moves until it has landed.</summary>
public sealed class RudedazOvezovureBonusTrail : Component
{
    private const string Prefab = "rovav__rudedazovezovure__load__bonus_trail_prefab";
    private const float ShrinkSeconds = .3f;
    private const float LandSeconds = .5f;

    private GameObject? bonus_drop_trail_parent;
    private Vector2 origin_position;

    protected override void OnCreate()
    {
        origin_position = GameObject.WorldPosition;
        bonus_drop_trail_parent =
            RovavResourcesLoader.GetGameObject(Prefab)?.Instantiate(PlayBarUIControllerV2.Instance?.view);
        if (bonus_drop_trail_parent is { } effect)
        {
            (effect.Name, effect.Active) = ("Bonus_Drop_Effect", false);
        }
    }

    protected override void OnUpdate()
    {
        if (bonus_drop_trail_parent.OrNull() is { } effect)
        {
            effect.WorldPosition = GameObject.WorldPosition;
            // Once on, it stays on, even if the symbol passes its starting place again.
            effect.Active |= GameObject.WorldPosition != origin_position;
        }
    }

    protected override void OnDestroy() => bonus_drop_trail_parent.OrNull()?.Destroy();

    public void SwitchLandAni()
    {
        if (bonus_drop_trail_parent is { } effect)
        {
            SpineAnimation.CreateSpineItem2("bonus_appear2", effect.Part("bonus_icon"), false, true);
            effect.Part("trail").ScaleTo(0, ShrinkSeconds);
        }
        CallLater(End, LandSeconds);
    }

    private void End() => Destroy();
}
