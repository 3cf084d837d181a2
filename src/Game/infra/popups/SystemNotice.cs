using System.Numerics;

namespace VELKPopup.Notice;

/// <summary>A text with a title and one button.</summary>
public sealed class SystemNotice : BasePop
{
    public static SystemNotice? OpenDisplay() => OpenAndDisplay<SystemNotice>("prefabs/notice/fab_notice");

    /// <summary>Fills the notice; without a title or a text it closes unseen.</summary>
    public void SetData(string? title_str, string? content_str)
    {
        if (string.IsNullOrEmpty(title_str) || string.IsNullOrEmpty(content_str))
        {
            Close();
            return;
        }
        try
        {
            Find<Text>("title").Value = title_str;
            // An empty line between paragraphs.
            Find<Text>("label").Value = content_str.Replace("\n", "\n\n");
            OnClick("ok_btn", button =>
            {
                button.IsInteractable = false;
                Close();
            });
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
            Close();
        }
    }

    protected override Vector2 GetTargetScale() =>
        base.GetTargetScale() * (DynamicAdaptation.IsNarrowerThanStandard() ? 1 : 1.2f);
}
