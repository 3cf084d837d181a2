namespace VELKRovav.levelupbombs;

/// <summary>Tells what a gift holds.</summary>
public sealed class LevelUpRewardDescPanel : Bubble
{
    private const int Order = 3200;

    private GameObject? _chest;

    /// <summary>One plate for each number of rewards.</summary>
    protected override GameObject Body => GameObject.Part("bg").Children.First(plate => plate.Active);

    /// <param name="chest">Where it points. A second press on it closes the description.</param>
    public static void Open(GameObject chest, LevelUpRewards rewards)
    {
        if (Scenes.FindComponent<LevelUpRewardDescPanel>()?._chest == chest)
        {
            return;
        }
        if (LevelUpBombsArt.Create("level_up_bombs__reward_desc_panel")?.Add<LevelUpRewardDescPanel>() is { } panel)
        {
            panel._chest = chest;
            panel.GameObject.Part("bg").WorldPosition = chest.WorldPosition;
            panel.SetRewardData(rewards);
        }
    }

    public void SetRewardData(LevelUpRewards rewards) =>
        rewards.Fill((GameObject.Part("bg"), "item_group_"), "level_up_bombs", sign: "", hours: "H");

    protected override void OnCreate()
    {
        base.OnCreate();
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
    }

    protected override void close() => GameObject.Destroy();
}
