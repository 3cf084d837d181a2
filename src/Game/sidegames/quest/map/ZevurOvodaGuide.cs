/*
 * Fades in the invitation with a countdown to the quest's end, and either opens the map or goes
 * away.
 */
using VELKPopup;
using VELKPS;
using VELKRovav;

/// <summary>Invites the player to the quest when he comes into the lobby.</summary>
public sealed class ZevurOvodaGuide : Component
{
    private const float FadeSeconds = 1;

    public void OnStartQuest()
    {
        // The art isn't released on this path, unlike in Close, since the quest goes on to its
        // map.
        ZodurAroruRirirez.OpenMap();
        GameObject.Destroy();
    }

    protected override void OnCreate()
    {
        GameObject.Part("bg").Add<PopUp>().InitPop(false);
        Painter.FadeIn(GameObject.Part("left_di"), 1, FadeSeconds);
        Painter.FadeIn(GameObject.Part("close_btn"), 1, FadeSeconds);
        GameObject.Bind("close_btn", Close);
        GameObject.Bind("start_btn", OnStartQuest);
        QuestCountdown.Show(GameObject.Part<Text>("left_text"), "Days");
        QuestArt.Play("welcome", GameObject);
    }

    private void Close()
    {
        GameObject.DestroyNow();
        QuestArt.Release();
    }
}
