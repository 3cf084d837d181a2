using System.Numerics;
using Rovav.Engine;

/// <summary>A short message near the lower edge that fades by itself.</summary>
public static class ToastView
{
    private const string Name = "Toast";
    private const int Order = 9000;
    private const float ShownSeconds = 3;
    private const float FadeSeconds = .4f;

    public static void Show(string message)
    {
        // A new message takes the place of the old one.
        Scenes.Find(Name)?.DestroyNow();
        var root = new GameObject(Name).Stretch();
        root.KeepAcrossScenes();
        var canvas = root.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, Order);

        var panel = new GameObject("panel", root)
        {
            AnchorMin = new Vector2(.5f, 0),
            AnchorMax = new Vector2(.5f, 0),
            AnchoredPosition = new Vector2(0, 110),
            Size = new Vector2(Math.Min(Screen.CanvasSize.X - 80, 80 + message.Length * 13), 66),
        };
        var back = panel.Add<Image>();
        back.IsTouchable = false;
        if (Assets.TryGet<Sprite>("ui/toast") is { } plate)
        {
            (back.Sprite, back.Kind) = (plate, ImageKind.Sliced);
        }
        else
        {
            back.Color = new Color(.08f, .05f, .14f, .9f);
        }

        var text = new GameObject("text", panel).Stretch(18).Add<Text>();
        (text.Value, text.FontSize, text.BestFit, text.Wrap, text.IsTouchable) = (message, 24, true, true, false);

        root.Add<Message>();
    }

    /// <summary>Comes and goes by real time, whatever the game does meanwhile.</summary>
    private sealed class Message : Component
    {
        private readonly double _start = Time.RealNow;
        private CanvasGroup _group = null!;

        protected override void OnCreate()
        {
            _group = Add<CanvasGroup>();
            _group.Alpha = 0;
        }

        protected override void OnUpdate()
        {
            double age = Time.RealNow - _start;
            _group.Alpha = (float)Math.Clamp(Math.Min(age, ShownSeconds - age) / FadeSeconds, 0, 1);
            if (age >= ShownSeconds)
            {
                GameObject.Destroy();
            }
        }
    }
}
