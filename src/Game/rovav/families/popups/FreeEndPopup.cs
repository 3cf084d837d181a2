namespace VELKRovav;

/// <summary>What a free game of the newer framework has won. Closing it leads back to the base game.</summary>
public abstract class FreeEndPopup : FreeSpinEnd
{
    /// <summary>
    /// The base game must come back even if the popup can't be shown, and the chain waits for the popup until then.
    /// </summary>
    protected override void GiveUp()
    {
        IsClosing = true;
        ClosePopup(false);
    }
}
