using VELKModel;

namespace VELKFunction.Level;

/// <summary>The player's level, and a bar that fills up to the way made to the next one.</summary>
public sealed class RefreshLevel : Component
{
    private const float FillSeconds = .5f;

    private Image? level_bar;

    public int level { get; private set; }

    protected override void OnStart()
    {
        level = UserData.user.Level;
        if (GameObject.Find("lev_text")?.Get<Text>() is { } level_text)
        {
            level_text.Value = $"{level}";
        }
        level_bar = GameObject.Find("lev_bar")?.Get<Image>();
        Tween.Value(this, 0, UserData.user.GetUserLevelPercent(), FillSeconds, ChangeProcess);
    }

    private void ChangeProcess(float share)
    {
        if (level_bar is not null)
        {
            level_bar.FillAmount = share;
        }
    }
}
