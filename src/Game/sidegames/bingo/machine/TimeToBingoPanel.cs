using System.Collections;
using System.Numerics;
using VELKRovav;

namespace VELKPS.bingogame;

/// <summary>Tells the player over a machine that he has new balls, and offers the board. It goes by itself.</summary>
public sealed class TimeToBingoPanel : Component
{
    private const float ShownSeconds = 3;

    private DimmedPanel _panel = null!;

    public event Action<bool>? Event_OnChangeShowToggle;

    private Button CloseBt => GameObject.Part<Button>("CloseBt");

    private Button PlayBt => GameObject.Part<Button>("PlayBt");

    private Toggle ShowToggle => GameObject.Part<Toggle>("ShowToggle");

    /// <summary>With many balls it also opens for players who have switched it off, and must say so.</summary>
    public void ShowChoice(bool isOn) => ShowToggle.SetSilently(isOn);

    protected override void OnCreate()
    {
        string ending = Screen.IsPortrait ? "2" : "";
        var bj = GameObject.Part("bj");
        var graphic = bj.Part<Figure>("DongHua");
        bj.SetText("ballleft", $"BALL CALLS LEFT: {BingoGameManager.Instance?.bingoData?.ball_left}");
        graphic.SetAnimation(0, "appear" + ending, loop: false);
        OpenMachine.SetPopupState(true);
        ShowToggle.SetSilently(BingoIconPanel.IsShow);
        _panel = new DimmedPanel(GameObject, bj)
        {
            Scale = Screen.IsPortrait ? Vector2.One : DynamicAdaptation.GetScaleUniform(GameObject, false),
        };
        _panel.Show().OnDone(() =>
        {
            graphic.SetAnimation(0, "loop" + ending, loop: true);
            PlayBt.OnClick(() => StartRoutine(PlayBingoGame()));
            CloseBt.OnClick(Hide);
        });
        // The switch moves as soon as it can be seen, so it is heard from the start.
        ShowToggle.Changed += isOn => Event_OnChangeShowToggle?.Invoke(isOn);
        CallLater(Hide, ShownSeconds);
    }

    private void Hide() => Leave().OnDone(() =>
    {
        OpenMachine.SetPopupState(false);
        GameObject.Destroy();
    });

    private IEnumerator PlayBingoGame()
    {
        Leave();
        yield return BingoGameManager.Visit();
        GameObject.Destroy();
    }

    private Tween Leave()
    {
        CancelCalls(nameof(Hide));
        CloseBt.IsInteractable = PlayBt.IsInteractable = false;
        return _panel.Hide();
    }
}
