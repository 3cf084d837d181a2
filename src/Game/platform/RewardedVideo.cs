/*
 * Show builds the window in code, starts the countdown in Play and keeps the caller's callback in
 * _done. The close button and the finished countdown both lead to End, which removes the window
 * and then reports the outcome. The callback gets true only when Play has run to its end.
 */
using System.Collections;
using System.Numerics;
using Rovav.Engine;

namespace VELKSDK;

/// <summary>A clip over the whole window with a countdown; who closes it early gets nothing.</summary>
public sealed class RewardedVideo : Component
{
    /// <summary>
    /// Below StandInDialog's 8500 and ToastView's 9000, so questions and messages still lie above
    /// the clip.
    /// </summary>
    private const int Order = 8000;
    private const int Seconds = 10;

    private Action<bool> _done = _ => { };
    private Text _countdown = null!;

    public static RewardedVideo Show(Action<bool> done)
    {
        var root = new GameObject(nameof(RewardedVideo)).Stretch();
        var canvas = root.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, Order);
        root.Add<Image>().Color = new Color(.05f, .02f, .1f);

        var video = root.Add<RewardedVideo>();
        video._done = done;
        video._countdown = AddText(root, "countdown", new Vector2(0, -40), 90);
        AddText(root, "title", new Vector2(0, 90), 44).Value = "Your reward is on its way";

        var close = new GameObject("Button_Close", root)
        {
            AnchorMin = Vector2.One,
            AnchorMax = Vector2.One,
            AnchoredPosition = new Vector2(-60, -50),
            Size = new Vector2(80, 60),
        };
        close.Add<Image>().Color = new Color(1, 1, 1, .15f);
        close.Add<Button>().Clicked += () => video.End(false);
        AddText(close, "label", Vector2.Zero, 34).Value = "×";
        // Started last, because Play writes to _countdown and End calls _done, both set above.
        video.StartRoutine(video.Play());
        return video;
    }

    private static Text AddText(GameObject parent, string name, Vector2 place, float size)
    {
        var text = new GameObject(name, parent) { AnchoredPosition = place, Size = new Vector2(900, 120) }.Add<Text>();
        (text.FontSize, text.IsTouchable) = (size, false);
        return text;
    }

    private IEnumerator Play()
    {
        // Shows 10 at once, 9 a second later and so on down to 1; End(true) follows after ten real
        // seconds.
        for (int left = Seconds; left > 0; left--)
        {
            _countdown.Value = $"{left}";
            yield return Wait.RealSeconds(1);
        }
        End(true);
    }

    private void End(bool isWatched)
    {
        // Gone before the callback runs, so whatever that opens doesn't share the screen with the
        // clip.
        GameObject.DestroyNow();
        _done(isWatched);
    }
}
