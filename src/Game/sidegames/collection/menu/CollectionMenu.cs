using System.Collections;
using VELKPS;

namespace VELKCollection;

/// <summary>A panel that slides in from the left. Each of its three pages shows in its place.</summary>
public sealed class CollectionMenu : Component
{
    private const float Outside = -930;
    private const float Inside = -501;

    private GameObject setting_bg = null!;
    private Button btn_close = null!;

    protected override void OnCreate()
    {
        setting_bg = GameObject.Part("setting_bg");
        setting_bg.Bind("history", () => StartRoutine(OpenPage<CollectionMenuHistory>("history_bg")));
        setting_bg.Bind("rules", () => StartRoutine(OpenPage<CollectionMenuRules>("rules_bg")));
        setting_bg.Bind("prizes", () => StartRoutine(OpenPage<CollectionMenuPrize>("prizes_bg")));
        btn_close = setting_bg.Bind("btn_close", () => StartRoutine(Close()));
    }

    protected override void OnEnable()
    {
        setting_bg.KillTweens();
        setting_bg.Active = true;
        setting_bg.Position = setting_bg.Position with { X = Outside };
        setting_bg.MoveXTo(Inside, .5f);
        btn_close.IsInteractable = true;
    }

    private IEnumerator OpenPage<T>(string name)
        where T : Component, new()
    {
        // The menu is on its way out.
        if (!btn_close.IsInteractable)
        {
            yield break;
        }
        var page = GameObject.Part(name);
        page.GetOrAdd<T>();
        (setting_bg.Active, page.Active) = (false, true);
        yield return Wait.While(() => page.Active);
        setting_bg.Active = true;
    }

    private IEnumerator Close()
    {
        btn_close.IsInteractable = false;
        Get<Animator>()!.SetBool("close", true);
        setting_bg.MoveXTo(Outside, .3333f).SetDelay(.36666667f);
        yield return Wait.Seconds(.6f);
        GameObject.Active = false;
    }
}
