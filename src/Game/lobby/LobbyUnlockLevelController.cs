/*
 * Puts a lock over the side-game buttons that the player's level doesn't reach. OnCreate makes the
 * check once, with the level of that moment, and Lock leaves a button alone if its game is open or
 * one of its parts is missing. A press on a lock starts ShowHint, which shows the needed level for
 * a while.
 */
using System.Collections;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby;

/// <summary>Locks the side games that the player hasn't reached yet. A press on the lock tells the level.</summary>
public sealed class LobbyUnlockLevelController : Component
{
    private const float HintSeconds = 3;
    private const float FadeSeconds = .3f;

    public int user_level { get; private set; }

    protected override void OnCreate()
    {
        user_level = UserData.user.Level;
        var levels = UnlockLevelsInfo.GetInstance();
        Lock("Btn_quest", levels.IsUnlockQuest(), levels.quest_unlock_level);
        Lock("Btn_Card", levels.IsUnlockCollection(), levels.collection_unlock_level);
        Lock("Btn_bingo", levels.IsUnlockBingo(), levels.bingo_unlock_level);
        Lock("Btn_spindash", levels.IsUnlockMission(), levels.mission_unlock_level);
    }

    private void Lock(string name, bool isUnlocked, int level)
    {
        // What isn't there yet has a sign of its own.
        if (isUnlocked || GameObject.Find(name)?.Get<Button>() is not { } feature
            || LobbyBottomBarController.Instance?.ComingSoonList.Contains(feature) == true
            || feature.GameObject.Find("lock_btn") is not { } cover || cover.Get<Button>() is not { } button)
        {
            return;
        }
        feature.IsInteractable = false;
        if (cover.Find("hint_pop") is { } hint)
        {
            // The hint is faded out before the cover appears, so that it shows only after a press.
            Painter.FadeOut(hint, 0, true);
            hint.Part("level_text").Get<Text>()!.Value = $"{level}";
        }
        cover.Active = true;
        button.ClearListeners();
        button.Clicked += () => StartRoutine(ShowHint(button));
    }

    private static IEnumerator ShowHint(Button button)
    {
        if (button.GameObject.Find("hint_pop") is not { } hint)
        {
            yield break;
        }
        // The lock takes no press for about 3.3 seconds, 3 for reading and .3 for fading, so two
        // routines can't fade the same hint at once.
        button.IsInteractable = false;
        hint.Active = true;
        Painter.FadeIn(hint, 1, 0, true);
        yield return Wait.Seconds(HintSeconds);
        Painter.FadeOut(hint, FadeSeconds, true);
        yield return Wait.Seconds(FadeSeconds);
        button.IsInteractable = true;
    }
}
