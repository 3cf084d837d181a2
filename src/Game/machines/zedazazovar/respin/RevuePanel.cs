using VELKCom;
using static VELKRovav.zedazazovar.ZedaZazovarAssets;

namespace VELKRovav.zedazazovar;

/// <summary>A panel over the whole machine that pops up, glitters and waits for its button.</summary>
public abstract class RevuePanel : Component
{
    protected const float CloseSeconds = .5f;

    private ParticleEffect? particle;

    protected PopupEffect popupEffect { get; private set; } = null!;

    /// <summary>
    /// The frame animations on the panel's parts, with their seconds and what is logged when one fails.
    /// </summary>
    protected abstract IReadOnlyList<(string Part, string Animation, float Seconds, string Failure)> Lights { get; }

    /// <summary>None when the machine has no such template: nobody then waits for it.</summary>
    protected static GameObject? Create<T>(string prefab)
        where T : RevuePanel, new()
    {
        if (FindPrefab(prefab) is null)
        {
            LumexDebug.LogError($"{typeof(T).Name} Cant Find Prefab {prefab}");
            return null;
        }
        var panel = ZedaZazovarAssets.Create(prefab, PlayBarUIController.Instance?.TopView)!;
        panel.Add<T>();
        return panel;
    }

    protected override void OnCreate() => popupEffect = Add<PopupEffect>();

    /// <param name="sound">Played while it opens.</param>
    protected void Open(string sound)
    {
        popupEffect.Popup(["shade"], PlayEffects);
        Decorate(GetType().Name + " Create Ptc Failed", () => particle = FindEffect(GameObject, "ptc_collect"));
        PlaySound(sound);
    }

    /// <summary>Lets the button be pressed once.</summary>
    protected void OnPress(string name, Action press) => MachinePanel.OnPress(GameObject, name, () =>
    {
        press();
        PlaySound("respin_button_click");
    });

    protected void Collect()
    {
        popupEffect.CollectOnClick();
        GameObject.Destroy(CloseSeconds);
    }

    private void PlayEffects()
    {
        Decorate(GetType().Name + " Play Ptc Failed", () => particle.OrNull()?.Play());
        foreach (var (part, animation, seconds, failure) in Lights)
        {
            Decorate($"{GetType().Name} {failure}", () =>
                PlayFrames(GameObject.Find(part)?.Find("frame_animation")?.Get<Image>(), animation, seconds));
        }
    }
}
