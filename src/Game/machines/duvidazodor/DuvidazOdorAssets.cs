/*
 * Builds full resource keys from short names, so the machine's other classes pass only the end of
 * a key. GetPrefab("bonus_text_1") asks for "rovav__duvidazodor__prefabs__bonus_text_1". Further
 * helpers create objects, pictures and effects from such keys, play sounds, and wire up buttons
 * and number labels on panels.
 */
using System.Numerics;

namespace VELKRovav.duvidazodor;

/// <summary>The machine's templates, pictures and effects by the ends of their keys.</summary>
internal static class DuvidazOdorAssets
{
    public const string Keys = "rovav__duvidazodor__";
    public const string Effects = Keys + "particles__prefabs__";

    public static Template? GetPrefab(string name) => RovavResourcesLoader.GetGameObject($"{Keys}prefabs__{name}");

    public static GameObject Create(string prefab, GameObject? parent) =>
        BasePrefabs.New(GetPrefab(prefab), parent, prefab);

    /// <summary>A picture in its own size.</summary>
    public static Image AddPicture(string key, GameObject parent, Vector2 place = default) =>
        ImageHelper.CreateImage(key, parent, place, Keys + key);

    /// <returns>None when the machine hasn't got the effect.</returns>
    public static GameObject? AddEffect(string name, GameObject? parent, float seconds = float.PositiveInfinity,
        Vector2 place = default)
    {
        // Without a parent nothing is created, so callers may pass a parent that can be null.
        if (parent is null
            || ParticleManager.AddParticle(Effects + name, parent, place, isLocal: true) is not { } effect)
        {
            return null;
        }
        effect.Play();
        // The default of infinity leaves the effect in place until its parent or a caller removes
        // it. A finite time destroys it by itself.
        if (float.IsFinite(seconds))
        {
            effect.GameObject.Destroy(seconds);
        }
        return effect.GameObject;
    }

    public static void PlaySound(string name, GameObject? source) => RovavSoundPlayer.Instance?.Play(name, source);

    /// <summary>A button that can be pressed once.</summary>
    public static void OnPress(this GameObject panel, string name, Action press)
    {
        var button = panel.Part(name).Get<Button>()!;
        button.Clicked += () =>
        {
            // Switched off before the action runs, so a second press can't start it again.
            button.IsInteractable = false;
            PlaySound("popup_click", button.GameObject);
            press();
        };
    }

    /// <summary>
    /// A panel without the label, or a label without a text, is left as it is.
    /// </summary>
    public static void ShowNumber(this GameObject panel, string label, long number) =>
        panel.Find(label)?.Get<Text>()?.Value = number.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
