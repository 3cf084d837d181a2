/*
 * Draws one level-up gift as a tube with a chest and decides what a press on the chest does.
 * LevelUpBombs calls InitGiftBar when it is created and again after a gift was collected, so each
 * call removes the last figures and listeners before it sets new ones. The gift is read from
 * UserData.bombsData by index, and its tube begins at the level where the gift before it ends. A
 * press opens the description while the tube is filling, and asks the panel to collect once it is
 * full.
 */
using System.Numerics;
using VELKModel;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>A tube whose water rises with the player's level, up to the chest that holds one gift.</summary>
public sealed class GiftBar : Component
{
    private const int TopOrder = 3010;

    /// <summary>The water stands this much lower than its share, so that its waves stay in the tube.</summary>
    private const float WaveRoom = 8;

    private static readonly float[] PortraitDistances = [276, 315, 350];
    private static readonly float[] LandscapeDistances = [341, 389, 433];

    private GameObject _topGroup = null!;
    private Button gift_btn = null!;

    /// <summary>The ending of the figures' names.</summary>
    private static string Layout => DynamicAdaptation.IsVertical() ? "_shu" : "_heng";

    public static float GetProgressDistance(int index) =>
        (DynamicAdaptation.IsVertical() ? PortraitDistances : LandscapeDistances)[index];

    /// <summary>
    /// The arms are tried from the top, so the portrait cases for long numbers must stand before
    /// the wider ones. Level 12345 gets .4 in portrait and .5 in landscape; 999 gets .45 and .6.
    /// </summary>
    public static float GetReachLevelTextScale(int level) => ($"{level}".Length, DynamicAdaptation.IsVertical()) switch
    {
        ( > 5, true) => .35f,
        (5, true) => .4f,
        (_, true) or ( > 5, _) => .45f,
        (5, _) => .5f,
        _ => .6f,
    };

    public void InitGiftBar(LevelUpBombs panel, int index)
    {
        var (data, level) = (UserData.bombsData, UserData.user.Level);
        var gift = data.task_data_list[index];
        int previous = index == 0 ? data.start_level : data.task_data_list[index - 1].target_level;
        bool isReached = index == 0 || level >= previous;
        // With start_level 10, a first target of 14 and level 12 this is 2 / 4 = .5, and in
        // portrait the water stands at 276 * .5 - 8 = 130. A level below start_level gives 0, and
        // the divisor is at least 1 even if the target is no higher than the start.
        float ratio = !isReached ? 0
            : level >= gift.target_level ? 1
            : (float)Math.Max(0, level - previous) / Math.Max(1, gift.target_level - previous);
        ShowMarks(gift, isReached);
        _topGroup.SetText("progress_label", isReached && gift.state == 0 ? TextFormat.Percent(ratio) : "");
        ShowWater(isReached ? GetProgressDistance(index) * ratio - WaveRoom : null);
        StillChest();
        // The same button is set up again on each refresh; a handler left over would run besides
        // the new one.
        gift_btn.ClearListeners();
        gift_btn.IsInteractable = true;
        if (ratio < 1)
        {
            gift_btn.Clicked += () => LevelUpRewardDescPanel.Open(gift_btn.GameObject, new LevelUpRewards(gift));
        }
        else if (gift.state == 0)
        {
            // Full and not yet collected. A collected gift gets neither figure nor handler, so its
            // chest ignores a press.
            LevelUpBombsArt.Animate(gift_btn.GameObject, $"bx_{index + 1}{Layout}");
            gift_btn.Clicked += () =>
            {
                StillChest();
                // Stays off until InitGiftBar runs again, so a second press can't send the request
                // twice.
                gift_btn.IsInteractable = false;
                panel.SendCollectLevelUpBombs(index);
            };
        }
    }

    protected override void OnCreate()
    {
        _topGroup = GameObject.Part("top_group");
        UGUIOrder.AddUGUIOrder(_topGroup).SetOrder(TopOrder);
        gift_btn = _topGroup.Part<Button>("gift_btn");
    }

    private void ShowMarks(TaskData gift, bool isReached)
    {
        var reach_level = _topGroup.Part<Text>("reach_level");
        reach_level.Value = $"{gift.target_level}";
        reach_level.GameObject.Scale = new Vector2(GetReachLevelTextScale(gift.target_level));
        _topGroup.Part("dark").Active = _topGroup.Part("lock").Active =
            _topGroup.Part("reach_level_bg/dark").Active = !isReached;
        _topGroup.Part("completed").Active = gift_btn.GameObject.Part("right").Active = gift.state == 1;
    }

    /// <param name="height">None for an empty tube.</param>
    private void ShowWater(float? height)
    {
        var (progress_ani, ps_mask) = (GameObject.Part("mask/progress_ani"), GameObject.Part("mask/ps_mask"));
        progress_ani.DestroyChildrenNow();
        ps_mask.DestroyChildrenNow();
        if (height is { } y)
        {
            LevelUpBombsArt.Animate(progress_ani, "shui" + Layout);
            progress_ani.Position = new Vector2(0, y);
            // Read after the water was moved, or the particles would start at its old place.
            LevelUpBombsArt.Particle("paopao", ps_mask).WorldPosition = progress_ani.WorldPosition;
        }
    }

    private void StillChest()
    {
        gift_btn.GameObject.GetInChildren<Figure>().FirstOrDefault()?.GameObject.DestroyNow();
        SpineAnimation.recover(gift_btn.GameObject);
    }
}
