using System.Numerics;

/// <summary>A short message that fades by itself. Presses go through it.</summary>
public static class ToastView
{
    private const int Order = 9000;
    private const float ShownSeconds = 3;

    private static readonly Color HeadlineColor = new(1, .86f, .36f);

    /// <summary>Near the lower edge.</summary>
    public static void Show(string message)
    {
        var panel = Open("Toast", ShownSeconds, 0, 0, new Vector2(80 + message.Length * 13, 66));
        Write(panel, "text", message, 24, 0, 30);
        panel.Add<LowerEdge>();
    }

    /// <summary>For what fills the screen down to its lower edge, where a message would cover a button.</summary>
    public static void MakeRoom() => Scenes.Find("Toast")?.Part("panel").Get<Notice>()!.Leave();

    /// <summary>
    /// It lies in the top bar, where it hides no jackpot: over the game's name in the lobby, right of the purse in a machine.
    /// </summary>
    public static Notice ShowNews(string headline, string message, float seconds, bool isInMachine)
    {
        var (x, width) = !isInMachine ? (4, 324) : DynamicAdaptation.IsVertical() ? (100, 360) : (-42, 360);
        var plate = Open("News", seconds, 1, -36, new Vector2(width, 70), x);
        Write(plate, "headline", headline, 24, 14, 28).Color = HeadlineColor;
        Write(plate, "text", message, 20, -13, 24);
        return plate.Get<Notice>()!;
    }

    /// <param name="edge">0 is the lower edge, 1 the upper one.</param>
    /// <param name="y">From that edge.</param>
    /// <param name="x">From the middle.</param>
    private static GameObject Open(string name, float seconds, float edge, float y, Vector2 size, float x = 0)
    {
        // A new message takes the place of the old one.
        Scenes.Find(name)?.DestroyNow();
        var root = new GameObject(name).Stretch();
        root.KeepAcrossScenes();
        var canvas = root.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, Order);

        var panel = new GameObject("panel", root)
        {
            AnchorMin = new Vector2(.5f, edge),
            AnchorMax = new Vector2(.5f, edge),
            AnchoredPosition = new Vector2(x, y),
            Size = size with { X = Math.Min(Screen.CanvasSize.X - 40, size.X) },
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
        panel.Add<Notice>().Seconds = seconds;
        return panel;
    }

    private static Text Write(GameObject panel, string name, string value, int size, float y, float height)
    {
        var text = new GameObject(name, panel)
        {
            AnchoredPosition = new Vector2(0, y),
            Size = new Vector2(panel.Size.X - 50, height),
        }.Add<Text>();
        (text.Value, text.FontSize, text.BestFit, text.Wrap, text.IsTouchable) = (value, size, true, true, false);
        return text;
    }

    /// <summary>Above the bars of the lobby and of a machine, but below what lies over them.</summary>
    private sealed class LowerEdge : Component
    {
        protected override void OnCreate() => OnUpdate();

        protected override void OnUpdate() =>
            GameObject.AnchoredPosition = new Vector2(0, Backdrop.IsCovered ? 36 : 110);
    }
}
