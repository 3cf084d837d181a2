/*
 * Gives a free game's opening panel its sounds: Open plays the start sound, and Init has the
 * panel's buttons play the closing sound.
 */
namespace VELKRovav;

/// <summary>Announces a free game.</summary>
public class TriggerFreeSpinManager : FreeSpinPanelManager
{
    public override void Init()
    {
        base.Init();
        InitButtonSound();
    }

    public override void Open()
    {
        base.Open();
        RovavSoundPlayer.Instance?.PlayFreespinStart();
    }

    public virtual void InitButtonSound() => AddButtonSound(GameObject);

    /// <summary>
    /// Adds a handler at each call, so a second call for the same panel would double the sound.
    /// </summary>
    internal static void AddButtonSound(GameObject panel)
    {
        foreach (var button in panel.GetInChildren<Button>())
        {
            button.Clicked += () => RovavSoundPlayer.Instance?.PlayFreespinDialogClose();
        }
    }
}
