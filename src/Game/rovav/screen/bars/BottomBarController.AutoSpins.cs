using System.Globalization;
using VELKFunction.Shop;

namespace VELKRovav;

/// <summary>Runs of auto spins.</summary>
public abstract partial class BottomBarController
{
    private const int ChooserOrder = 130;
    private const float ChooserClosesSeconds = 0.27f;

    private static readonly int[] AutoCounts = [500, 200, 100, 50, 25];

    private GameObject? _chooser;

    /// <summary>The open choice of auto spins.</summary>
    public GameObject? auto_choose_panel => _chooser.OrNull();

    /// <summary>Auto spins left.</summary>
    public int autoTimes { get; set; }

    /// <summary>What the player chose for this run.</summary>
    public int AutoTotalTimes { get; set; }

    /// <summary>The run goes on as soon as the base game is back after a feature.</summary>
    private bool IsRunPaused => autoTimes > 0 && !IsRunOn;

    /// <summary>What is shown between two games still lies over the button that ends the run.</summary>
    public bool IsRunBehindCurtain => Transition.IsAnyShown && !Pointer.Reaches(mButton_AutoStop.GameObject);

    public virtual void CloseChooseAutoPanel()
    {
        if (auto_choose_panel is { } panel)
        {
            panel.GetInChildren<Animator>().FirstOrDefault()?.SetInteger("down", 1);
            panel.Destroy(ChooserClosesSeconds);
        }
    }

    public virtual void SetAutoSpin(bool auto) => mButton_AutoStop.GameObject.Active = auto;

    /// <summary>Counts one auto spin.</summary>
    public void UpdateAutoTimes()
    {
        if (autoTimes > 0)
        {
            autoTimes--;
        }
        ShowAutoTimes();
        if (autoTimes < 1)
        {
            CancelAutoSpin();
        }
    }

    private void ShowAutoTimes() => label_auto_times.Value = autoTimes.ToString(CultureInfo.InvariantCulture);

    /// <summary>Offers runs of auto spins.</summary>
    public void ChooseAutoSpin()
    {
        if (GameObject.Find("auto_times_panel") is not { } template)
        {
            return;
        }
        auto_choose_panel?.Destroy();
        var panel = _chooser = template.Clone();
        panel.Active = true;
        SetOrder(panel, ChooserOrder);
        if (panel.Get<Button>() is { } close)
        {
            close.ClearListeners();
            close.Clicked += () =>
            {
                close.IsInteractable = false;
                CloseChooseAutoPanel();
            };
        }
        RovavSoundPlayer.Instance?.Play("anto_spin_popup_sound", panel);
        foreach (int count in AutoCounts)
        {
            if (panel.Find($"Btn_{count}")?.Get<Button>() is { } button)
            {
                button.ClearListeners();
                button.Clicked += () =>
                {
                    AutoTotalTimes = count;
                    InitAutoButton(count);
                };
            }
        }
    }

    /// <summary>Starts or resumes a run of auto spins.</summary>
    public void InitAutoButton(int count)
    {
        if (count < 1)
        {
            return;
        }
        if (!IsBetCovered)
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            CloseChooseAutoPanel();
            RefuseSpin();
            return;
        }
        autoTimes = count;
        ShowAutoTimes();
        CloseChooseAutoPanel();
        SetAutoSpin(true);
        RequestAutoSpin();
    }

    /// <summary>The coins don't cover the bet: the shop opens in place of a spin.</summary>
    public void RefuseSpin()
    {
        Scenes.FindComponent<ShopScript>()?.NoEnoughCoins();
        if (autoTimes > 0)
        {
            // With a count left over, the next feature would start the run again unasked.
            CancelAutoSpin();
        }
        RefreshButton(SpinBtnState.SPIN_ENABLE);
    }

    public int GetAutoTimes() => autoTimes;

    public void CancelAutoSpin()
    {
        autoTimes = AutoTotalTimes = 0;
        SetAutoSpin(false);
        if (Reels?.Status is null or SpinState.STATUS_IDLE)
        {
            // The run may be ended while it waits for a popup or for its next spin; nobody else would open the bar
            // again. A feature that is starting or running does so at its end.
            bool isBusy = Session.HasFeature() || current_state == SpinBtnState.SPIN_DISABLE;
            RefreshSpinBtn(isBusy ? SpinBtnState.SPIN_DISABLE : SpinBtnState.SPIN_ENABLE);
        }
        else if (current_state is SpinBtnState.STOP_ENABLE or SpinBtnState.STOP_DISABLE)
        {
            RefreshSpinBtn(SpinBtnState.SPIN_DISABLE);
        }
    }
}
