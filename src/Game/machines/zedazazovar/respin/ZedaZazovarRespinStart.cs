namespace VELKRovav.zedazazovar;

/// <summary>Announces a series.</summary>
public sealed class ZedaZazovarRespinStart : RevuePanel
{
    protected override IReadOnlyList<(string Part, string Animation, float Seconds, string Failure)> Lights =>
        TitledLights("btn_start");

    /// <summary>The button has been pressed. The panel stays until the stage behind it has changed.</summary>
    public bool IsStarted { get; private set; }

    public static ZedaZazovarRespinStart? CreateRespinStart() =>
        Create<ZedaZazovarRespinStart>("respin_start")?.Get<ZedaZazovarRespinStart>();

    /// <summary>The lights of the two panels with a heading.</summary>
    internal static (string Part, string Animation, float Seconds, string Failure)[] TitledLights(string button) =>
    [
        ("bg", "pop_frame", 1, "Create Frame Animation Failed"),
        ("congratulations", "congratulation", 2, "Create Title Animation Failed"),
        (button, "button", 2, "Create Button Animation Failed"),
    ];

    protected override void OnCreate()
    {
        base.OnCreate();
        OnPress("btn_start", () => IsStarted = true);
        Open("respin_start_pop");
    }
}
