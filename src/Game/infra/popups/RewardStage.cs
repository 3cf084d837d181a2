using System.Numerics;

namespace VELKPopup;

/// <summary>Rewards over the whole screen, with coins that leap up behind them.</summary>
public sealed class RewardStage : Component
{
    /// <summary>With it the rewards are as wide as an upright screen, which has more room above and below.</summary>
    private static readonly Vector2 UprightSpread = new(1.45f, 2.1f);

    /// <summary>Shows the places for so many rewards, and no others.</summary>
    /// <param name="panel">It holds the stage.</param>
    public static List<GameObject> ShowPlaces(GameObject panel, int count)
    {
        foreach (var group in panel.Part("group_1").Parent!.Children.Where(part => part.Name.StartsWith("group_")))
        {
            group.Active = group.Name == $"group_{count}";
        }
        return [.. Enumerable.Range(1, count).Select(number => panel.Part($"group_{count}/item_{number}"))];
    }

    public static void PutBehind(GameObject? coins) =>
        coins?.SiblingIndex = coins.Parent!.Part("bg_animation").SiblingIndex + 1;

    protected override void OnCreate()
    {
        if (!DynamicAdaptation.IsVertical())
        {
            ToastView.MakeRoom();
            return;
        }
        foreach (var part in GameObject.Children)
        {
            part.Scale *= UprightSpread.X;
            part.Position *= UprightSpread;
        }
    }
}
