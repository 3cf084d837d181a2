using System.Numerics;
using VELKAss;
using VELKModel;

namespace VELKRovav;

/// <summary>What the panels of a new level share.</summary>
public abstract class LevelUpPanel : Component
{
    protected Animator? animator { get; private set; }

    protected override void OnCreate() =>
        animator = GameObject.GetInChildren<Animator>(includeHidden: true).FirstOrDefault();

    /// <summary>Hangs the panel below the level bar, with its sound.</summary>
    /// <param name="scale">In portrait.</param>
    protected void Place(float scale, Vector2 portrait, Vector2 landscape)
    {
        if (DynamicAdaptation.IsVertical())
        {
            GameObject.Scale *= scale;
            GameObject.Position = portrait;
        }
        else
        {
            GameObject.Position = landscape;
        }
        BaseSoundPlayer.Instance?.PlayLevelUp(GameObject);
    }

    /// <summary>The badge of the player's VIP level.</summary>
    protected void ShowVip(string name)
    {
        int level = UserData.vipData.vip_level;
        if (GameObject.Find(name)?.Get<Image>() is { } badge)
        {
            badge.Sprite = ResourcesLoaderPool.GameBase?.GetSprite(
                "publicbase__texture__vip_icon__" + UserData.vipData.GetVipName(level).ToLowerInvariant());
        }
    }

    /// <param name="popup">Chooses the animation.</param>
    /// <param name="seconds">Until the panel is gone.</param>
    protected void StartClosing(int popup, float seconds)
    {
        animator.OrNull()?.SetInteger("popup", popup);
        GameObject.Destroy(seconds);
    }
}
