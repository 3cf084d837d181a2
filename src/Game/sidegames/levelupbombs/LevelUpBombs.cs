using System.Numerics;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby;
using VELKFunction.Lobby.Inbox;
using VELKFunction.Lobby.VIPLevelUp;
using VELKFunction.Shop;
using VELKModel;
using VELKNet;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>The panel of the promotion that rewards level-ups. The open machine waits for it.</summary>
public sealed class LevelUpBombs : LobbyPanel
{
    private const int Order = 3000;
    private const int Gifts = 3;
    private const float PopSeconds = .5f;

    private GameObject gift_group = null!;
    private GameObject? light_ps;

    protected override GameObject Body => GameObject;

    private static LevelUpBombsData Data => UserData.bombsData;

    /// <returns>
    /// The panel, which may have been open already; none without its package or after the promotion's end.
    /// </returns>
    public static LevelUpBombs? Open()
    {
        string shape = DynamicAdaptation.IsVertical() ? "vertical" : "horizonal";
        return !Data.IsRunning ? null
            : Scenes.FindComponent<LevelUpBombs>()
                ?? LevelUpBombsArt.Create("level_up_bombs__level_up_bombs_" + shape)?.Add<LevelUpBombs>();
    }

    public static float GetCurrentLevelTextScale(int level) => ($"{level}".Length,
        DynamicAdaptation.IsVertical()) switch
    {
        ( > 5, _) => .32f,
        (5, _) or (4, true) => .4f,
        (_, true) => .55f,
        _ => .5f,
    };

    /// <summary>A bar for which the server has sent no gift is hidden.</summary>
    public void refreshUI()
    {
        for (int index = 0; index < Gifts; index++)
        {
            var gift_target = gift_group.Part($"gift_{index + 1}");
            gift_target.Active = index < Data.task_data_list.Count;
            if (gift_target.Active)
            {
                gift_target.GetOrAdd<GiftBar>().InitGiftBar(this, index);
            }
        }
    }

    /// <summary>The gift is the player's with the reply, also when the panel has been closed by then.</summary>
    public void SendCollectLevelUpBombs(int task_no)
    {
        var gift = Data.task_data_list[task_no];
        MessageSender.Instance.CollectLevelUpBombs(Data.bombs_id, task_no, message =>
        {
            if (!PlayerRefresh.IsGood(message))
            {
                this.OrNull()?.GameObject.Destroy();
                return;
            }
            Data.task_data_list.ElementAtOrDefault(task_no)?.state = 1;
            // Not every server tells the coins.
            CollectBonusCallback(message, new LevelUpRewards(gift,
                JsonUtil.Contains(message.Data, "coins") ? JsonUtil.GetLong(message.Data, "coins") : null));
            this.OrNull()?.refreshUI();
        });
    }

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        Get<Canvas>()!.StillsBackdrop = true;
        Add<MachineHold>();
        var bg = GameObject.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        gift_group = bg.Part("gift_group");
        var current_level_label = bg.Part<Text>("current_level_label");
        current_level_label.Value = $"{UserData.user.Level}";
        current_level_label.GameObject.Scale = new Vector2(GetCurrentLevelTextScale(UserData.user.Level));
        Countdown.Show(bg.Part<Text>("time"), () => Data.end_seconds);
        refreshUI();
        bg.Bind("close_btn", Close);
        PopIn();
        CallLater(OnShown, PopSeconds);
        LevelUpBombsArt.Animate(bg.Part("complete_current"), DynamicAdaptation.IsVertical() ? "deng2" : "deng");
        SideGameMusic.Play(LevelUpBombsArt.GetSound("bgm"), GameObject);
    }

    protected override void OnUpdate()
    {
        // The countdown has whole seconds, and the server must have ended the promotion when it is asked for the gifts.
        if (Data.end_seconds < TimeUtils.GetCurrentTimeUnix() && GameObject.Part<Button>("close_btn").IsInteractable)
        {
            NewsTeller.Tell("TIME'S UP", "There will be more gifts soon");
            // What he has earned and not opened goes to the inbox, and its reply tells of that.
            InboxController.Count();
            Close();
        }
    }

    private static void CollectBonusCallback(ReceiveMessage message, LevelUpRewards rewards)
    {
        if (JsonUtil.Contains(message.Data, "vip_level"))
        {
            VIPLevelUpPlayer.RecordLevelData(UserData.vipData.GetVipLevel(),
                JsonUtil.GetInt(message.Data, "vip_level"));
        }

        // The profile brings the boost and the points. It checks the coins, so they must be there before it.
        var prize = Prize.Give(rewards.coins);
        PlayerRefresh.FetchProfile();
        var panel = LevelUpBombsArt.Create("collect_panel__fab_claim_bonus")?.Add<LevelUpBombsCollect>();
        panel?.SetRewardData(rewards);
        prize.Screen = panel;
    }

    private void OnShown()
    {
        Get<Canvas>()!.HidesBackdrop = true;
        light_ps = DynamicAdaptation.IsVertical()
            ? null
            : LevelUpBombsArt.Particle("guangxian_levelup", GameObject, new Vector2(0, 555));
    }

    private void Close()
    {
        CancelCalls(nameof(OnShown));
        GameObject.KillTweens();
        GameObject.Part<Button>("close_btn").IsInteractable = false;
        Get<Canvas>()!.HidesBackdrop = false;
        light_ps?.Destroy();
        StartRoutine(PopOut());
    }
}
