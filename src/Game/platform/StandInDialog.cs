/// <summary>
/// A question that one of the platform's services would ask in a window of its own. It lies above the game and its popups.
/// </summary>
public abstract class StandInDialog : Component
{
    private const int Order = 8500;

    private Action<bool> _answer = _ => { };

    public Button? AcceptButton { get; set; }

    public Button? CancelButton { get; set; }

    /// <returns>Null, with the answer no, when its template can't be had.</returns>
    protected static T? Show<T>(string template, Action<bool> answer)
        where T : StandInDialog
    {
        if (Assets.Get<Template>(template)?.Instantiate(null).Get<T>() is not { } dialog)
        {
            answer(false);
            return null;
        }
        dialog._answer = answer;
        return dialog;
    }

    protected override void OnCreate()
    {
        var canvas = GameObject.GetOrAdd<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, Order);
        AcceptButton!.NeedsWindowInFront = true;
        AcceptButton.Clicked += () => Answer(true);
        CancelButton!.Clicked += () => Answer(false);
    }

    private void Answer(bool isAccepted)
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        // At once, so that it answers a single time: Escape may be pressed twice before the next frame.
        GameObject.DestroyNow();
        _answer(isAccepted);
    }
}
