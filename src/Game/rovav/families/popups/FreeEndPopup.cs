namespace VELKRovav;

/// <summary>What a free game of the newer framework has won. Closing it leads back to the base game.</summary>
public abstract class FreeEndPopup : FreeSpinEnd
{
    /// <summary>It has faded by then, and the next spin waits until it is gone.</summary>
    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }

    /// <summary>
    /// The base game must come back even if the popup can't be shown, and the chain waits for the popup until then.
    /// </summary>
    protected override void GiveUp()
    {
        IsClosing = true;
        ClosePopup(false);
    }
}
