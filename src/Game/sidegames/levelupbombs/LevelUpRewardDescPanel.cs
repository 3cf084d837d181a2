using Rovav.Engine;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>Tells what a gift holds, until the next press.</summary>
public sealed class LevelUpRewardDescPanel : Component
{
    private const int Order = 3200;

    /// <param name="chest">Where it points.</param>
    public static void Open(GameObject chest, LevelUpRewards rewards)
    {
        if (BombsArt.Create("level_up_bombs__reward_desc_panel")?.Add<LevelUpRewardDescPanel>() is { } panel)
        {
            panel.GameObject.Part("bg").WorldPosition = chest.WorldPosition;
            panel.SetRewardData(rewards);
        }
    }

    public void SetRewardData(LevelUpRewards rewards) =>
        rewards.Fill((GameObject.Part("bg"), "item_group_"), "level_up_bombs", sign: "", hours: "H");

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        Get<Button>()!.Clicked += GameObject.Destroy;
    }
}
