using System.Collections;

namespace VELKRovav;

/// <summary>The badge of the multiplier strip: a ball and a title in the look of the present bet.</summary>
public class MultiType : Component
{
    private const float FadeSeconds = .3f;

    private Image? type_ball;
    private Image? type;
    private Routine? _change;

    public void Init()
    {
        Show(type_ball, "ball");
        Show(type, "title");
    }

    /// <summary>Takes the new look when the scroll's ball arrives.</summary>
    public void SetColorAndTitle()
    {
        StopRoutine(_change);
        _change = StartRoutine(Change());
    }

    protected override void OnCreate() =>
        (type_ball, type) = (GameObject.Find("type_ball")?.Get<Image>(), GameObject.Find("type")?.Get<Image>());

    private static void Show(Image? image, string part)
    {
        var family = RaviduDudi.Instance!;
        if (image is not null)
        {
            ImageHelper.ReplaceSprite(image,
                RovavResourcesLoader.GetSprite(family.Key($"base__multibar__{part}_{family.GetColor(-1)}")));
        }
    }

    private IEnumerator Change()
    {
        yield return Wait.Seconds(2.3f);
        FadeTo(0);
        yield return Wait.Seconds(.5f);
        Init();
        FadeTo(1);
    }

    private void FadeTo(float opacity)
    {
        type_ball?.FadeTo(opacity, FadeSeconds);
        type?.FadeTo(opacity, FadeSeconds);
    }
}
