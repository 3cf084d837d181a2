using Rovav.Engine;

namespace VELKRovav.zedazazovar;

/// <summary>Announces a series.</summary>
public sealed class ZedaZazovarRespinStart : RevuePanel
{
    protected override IReadOnlyList<(string Part, string Animation, float Seconds, string Failure)> Lights =>
        TitledLights("btn_start");

    public static GameObject? CreateRespinStart() => Create<ZedaZazovarRespinStart>("respin_start");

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
        OnPress("btn_start", () => GameObject.Destroy());
        Open("respin_start_pop");
    }
}
