using System.Collections;
using Rovav.Game;
using VELKRovav;

/// <summary>
/// Fades the logo in and goes on to the start scene after two seconds, or when the server has started.
/// </summary>
public sealed class LogoLoading : Component
{
    public Image? logo { get; set; }

    protected override void OnStart() => StartRoutine(Show());

    private IEnumerator Show()
    {
        Painter.FadeOutSelf(logo!, 0);
        yield return Wait.Seconds(.3f);
        Painter.FadeInSelf(logo!, 1, .7f);
        yield return Wait.Seconds(1.7f);
        if (!GameProgram.HasServer)
        {
            yield return Wait.Until(() => GameProgram.HasServer);
        }
        Scenes.Load(SceneNames.Start);
    }
}
