using System.Collections;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKPS;

namespace VELKRovav;

/// <summary>Shows the reward of a finished machine, and sends the player back to the map.</summary>
public sealed class ThemeTask_Complete : QuestPopup
{
    private const float FlightDelay = .4f;
    private const float LeaveSeconds = .8f;

    public void Close()
    {
        PlayClosing();
        StartRoutine(Leave());
    }

    protected override void OnCreate()
    {
        Data.OnThemeWellDone();
        GameObject.SetText("text_4 (1)", QuestText.Short(Data.GetReward(Data.CurThemeIndex)));
        GameObject.SetText("text_5", QuestText.Short(Data.GetStar(Data.CurThemeIndex)));
        GameObject.ShowMachine("3_1", ThemeManager.current_theme?.Name);
        Listen("Button", Close);
        QuestArt.Play("complete", GameObject);
        Data.MachinePrize?.Screen = this;
        CallLater(FlyReward, FlightDelay);
    }

    private static IEnumerator Leave()
    {
        yield return Wait.RealSeconds(LeaveSeconds);
        TopBarUIController.Instance?.HomeOnClick();
    }

    /// <summary>The coins have been the player's since the spin's reply.</summary>
    private void FlyReward() => Prize.Fly(this, GameObject.Part("3_1"));
}
