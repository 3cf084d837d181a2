namespace VELKRovav;

/// <summary>
/// Lets a panel of the free game appear step by step: its ground grows out of a circle, the title jumps in, then what
/// the panel is about, then its button. Templates carry the variants.
/// </summary>
public abstract class FreeSpinPanelFadeIn : Component
{
    private const float ButtonSeconds = .7f;
    private const float JumpSeconds = .25f;

    private float timer;
    private float timer_1;
    private bool istitle;
    private bool isTimes;

    protected Material? material { get; private set; }

    /// <summary>The speed at which the ground moves in, in panels a second.</summary>
    protected float speed { get; set; } = 1;

    protected GameObject? title { get; private set; }

    /// <summary>What the panel is about, and where it comes to rest.</summary>
    protected GameObject? times { get; set; }

    protected GameObject? timesTarget { get; set; }

    protected GameObject? button { get; set; }

    protected FadeInStatus status { get; set; }

    /// <summary>How the parts speed up and slow down.</summary>
    public Ease type { get; set; } = Ease.InQuad;

    protected override void OnStart()
    {
        BackgroundInit();
        TitleInit();
        TimesInit();
        WinLabelInit();
        ButtonInit();
    }

    protected override void OnUpdate()
    {
        switch (status)
        {
            case FadeInStatus.FadeInBg:
                BackgroundFadeIn();
                break;
            case FadeInStatus.FadeInTitle when !istitle:
                istitle = true;
                TitleFadeIn();
                break;
            case FadeInStatus.FadeInTimes when !isTimes:
                isTimes = true;
                TimesFadeIn();
                WinLabelFadeIn();
                break;
            case FadeInStatus.FadeInButton:
                ButtonFadeIn();
                break;
        }
    }

    public virtual void BackgroundInit()
    {
        material = new Material(MaterialEffect.CircleHole) { ["_Radius"] = 0 };
        Get<Image>()!.Material = material;
    }

    public virtual void BackgroundFadeIn()
    {
        if (material!["_Radius"] >= 1)
        {
            status++;
            return;
        }
        timer += Time.Delta;
        material["_Radius"] = timer * speed;
    }

    public virtual void TitleInit() => title = Hide("title");

    /// <summary>Goes on when the title has settled.</summary>
    public virtual void TitleFadeIn()
    {
        title!.Active = true;
        title.ScaleTo(1.2f, JumpSeconds, Ease.InBack);
        title.ScaleTo(1, JumpSeconds, Ease.InBack).SetDelay(.3f).OnDone(ScaleStop);
    }

    // Count panels have a number of spins, statements a win; both end in MoveStop.
    public virtual void TimesInit()
    {
    }

    public virtual void TimesFadeIn()
    {
    }

    public virtual void WinLabelInit()
    {
    }

    public virtual void WinLabelFadeIn()
    {
    }

    public virtual void ButtonInit()
    {
    }

    public virtual void ButtonFadeIn()
    {
        if (timer_1 < ButtonSeconds)
        {
            timer_1 += Time.Delta;
            return;
        }
        button!.Active = true;
        status++;
    }

    public virtual void MoveStop() => status++;

    public virtual void ScaleStop() => status++;

    protected GameObject Find(string name) => GameObject.Find(name)
        ?? throw new InvalidOperationException($"The panel {GameObject} has no {name}.");

    protected GameObject Hide(string name)
    {
        var part = Find(name);
        part.Active = false;
        return part;
    }
}
