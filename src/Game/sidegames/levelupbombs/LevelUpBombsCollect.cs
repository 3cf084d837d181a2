/*
 * Shows the rewards of a gift that was just collected and closes when the player presses the
 * button. OnCreate must have run before SetRewardData, which fills the group found there and binds
 * the button to Collect.
 */
using System.Collections;
using System.Numerics;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby;
using VELKFunction.Lobby.VIP;
using VELKFunction.Lobby.VIPLevelUp;
using VELKModel;
using VELKPopup;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>Shows a collected gift and lets its coins fly. They are credited before.</summary>
public sealed class LevelUpBombsCollect : LobbyPanel
{
    /// <summary>
    /// Above the gifts' panel at 3000 and the description at 3200.
    /// </summary>
    private const int Order = 4000;

    private GameObject group = null!;

    protected override GameObject Body => group;

    public void SetRewardData(LevelUpRewards rewards)
    {
        rewards.Fill((group, "group_"), "collect_panel", sign: "+", hours: "h");
        // The item is there only if the gift holds VIP points.
        if (group.Find(LevelUpRewards.VipItem) is { } points)
        {
            VipPictures.ShowIcon(points.Get<Image>()!, UserData.vipData.GetVipLevel());
        }
        GameObject.Bind("collect", () => StartRoutine(Collect(rewards.coins)));
    }

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        Get<Canvas>()!.StillsBackdrop = true;
        group = GameObject.Part("group");
        group.Scale = DynamicAdaptation.IsVertical()
            ? new Vector2(DynamicAdaptation.RootRect.Size.X / DynamicAdaptation.BASE_1280)
            : DynamicAdaptation.GetScaleUniform(GameObject, false);
        LevelUpBombsArt.Animate(group.Part("bg_animation"), "denglutanchuang_loop");
        RewardStage.PutBehind(LevelUpBombsArt.Particle("meiridenglu_lingqujieguo", group));
        BaseSoundPlayer.Instance?.Play(LevelUpBombsArt.GetSound("gift"), GameObject);
    }

    private IEnumerator Collect(long coins)
    {
        var button = GameObject.Part<Button>("collect");
        // A second press would start the routine again while the first still runs.
        button.IsInteractable = false;
        // Without coins the screen closes at once, with no flight and no second of waiting.
        if (coins > 0)
        {
            Prize.Fly(this, button.GameObject);
            yield return Wait.Seconds(1);
        }
        // The check for a new VIP level comes last, so that its screen doesn't open over this one
        // while it pops out.
        yield return PopOut();
        VIPLevelUpPlayer.CheckAndOpenVIPLevelUp();
    }
}
