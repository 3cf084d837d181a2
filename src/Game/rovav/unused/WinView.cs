namespace VELKRovav;

/// <summary>A place for machines to show a win by themselves. The base shows nothing.</summary>
public class WinView
{
    public virtual void Show()
    {
    }

    /// <param name="action">Called when the view has been there long enough.</param>
    public virtual void OnMinimumTime(Action action) => action();

    public virtual void Close()
    {
    }
}
