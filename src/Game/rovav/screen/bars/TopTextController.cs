namespace VELKRovav;

/// <summary>
/// A line that says something nice while the reels turn. It lies in the place of the win and its caption, and gives way
/// to a win.
/// </summary>
public class TopTextController : Component
{
    private static TopTextController? _instance;

    private Text? _caption;

    public static TopTextController? Instance => _instance.OrNull();

    public Text? TopText { get; private set; }

    public List<string> description { get; private set; } = [];

    protected override void OnCreate()
    {
        _instance = this;
        TopText = Get<Text>();
        _caption = GameObject.Parent?.Find("Label_caption")?.Get<Text>();
        if (TopText is not null && JsonUtil.GetArray(ThemeConfigPool.GetCurrentConfig()?.TopTextColor) is [var r,
            var g, var b])
        {
            TopText.Color = new Color(r / 255f, g / 255f, b / 255f);
        }
        description = ReadConfig();
    }

    /// <summary>Late, so that the message and the caption change places within a frame.</summary>
    protected override void OnLateUpdate()
    {
        if (TopText is not null)
        {
            TopText.Enabled = SpinTotalWinLabel.Instance is not { TotalWins: > 0 };
        }
        if (_caption is not null)
        {
            _caption.Enabled = TopText is not { Enabled: true, Value.Length: > 0 };
        }
    }

    protected override void OnDestroy() => _instance = null;

    public void OnRotationStart() => Show(description[Chance.Next(description.Count)]);

    public void OnRotationStoped() => Show("");

    public List<string> ReadConfig()
    {
        string key = ThemeNameHelper.GetDocumentKey("description");
        var own = RovavResourcesLoader.ThemeResourcesLoader is { } loader && loader.Contains(key)
            ? loader.GetJsonData(key)
            : null;
        return ["Good Luck !", .. own is null ? [] : JsonUtil.GetStringArray(own)];
    }

    private void Show(string text)
    {
        if (TopText is not null)
        {
            TopText.Value = text;
        }
    }
}
