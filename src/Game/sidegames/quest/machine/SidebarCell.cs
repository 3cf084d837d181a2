using VELKPS;

namespace VELKRovav;

/// <summary>A task in the task bar: its progress, and a plate with its description that slides out at a tap.</summary>
public sealed class SidebarCell : Component
{
    /// <summary>Seconds that the plate slides and the meter fills.</summary>
    public const float delayTime = .3f;

    private const float QuickSeconds = .2f;

    private Quest quest = null!;
    private GameObject describe_mask = null!;
    private GameObject describe_di = null!;

    /// <summary>The plate is away, so the next tap shows it.</summary>
    private bool d_hide = true;

    /// <summary>Where the plate is out of its mask's view.</summary>
    private float _awayX;

    /// <param name="opensLeft">The bar stands at the right edge of the screen.</param>
    public void SetTask(Quest task, bool opensLeft)
    {
        quest = task;
        float side = opensLeft ? -1 : 1;
        describe_mask.Position = describe_mask.Position with { X = side * describe_mask.Position.X };
        _awayX = -side * describe_di.Size.X;
        describe_di.Position = describe_di.Position with { X = _awayX };
        GameObject.SetText("describe", quest.Desc);
        GameObject.Part("completed").Active = quest.IsCompleted;
        RefreshProgress();
    }

    public void RefreshProgress()
    {
        var completed = GameObject.Part("completed");
        if (quest.IsCompleted && !completed.Active)
        {
            QuestArt.Play("task_done", GameObject);
        }
        completed.Active = quest.IsCompleted;
        GameObject.Part("percentage").Active = !quest.IsCompleted;
        GameObject.SetText("percentage", QuestText.Progress(quest));
        var process = GameObject.Part<Image>("process");
        Tween.Value(process, process.FillAmount, quest.Progress, delayTime, fill => process.FillAmount = fill,
            Ease.OutQuad);
    }

    /// <param name="hide">The plate is hidden now, and is to come out.</param>
    public void OnClickDescribeBtn(bool hide) => Slide(hide, delayTime);

    public void HideDescribe()
    {
        if (!d_hide)
        {
            Slide(isShown: false, QuickSeconds);
        }
    }

    protected override void OnCreate()
    {
        (describe_mask, describe_di) = (GameObject.Part("describe_mask"), GameObject.Part("describe_di"));
        GameObject.Bind("process_di", () => OnClickDescribeBtn(d_hide));
    }

    private void Slide(bool isShown, float seconds)
    {
        d_hide = !isShown;
        describe_mask.Active = true;
        describe_di.KillTweens();
        describe_di.MoveXTo(isShown ? 0 : _awayX, seconds, Ease.OutQuad).OnDone(() => describe_mask.Active = isShown);
    }
}
