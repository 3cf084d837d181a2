using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

/// <summary>Keeps what outlasts a game's screen, and copies the effects and popups that wait in the top view.</summary>
public class VazevurEzoviriHelper : ThemeHelper
{
    public static new VazevurEzoviriHelper? Instance => ThemeHelper.Instance as VazevurEzoviriHelper;

    public VazevurEzoviriSpinRecord spinRecord { get; private set; } = null!;

    /// <summary>The last reply had a cascade.</summary>
    public bool ishadFadeFeature { get; set; }

    /// <summary>The jackpots as they were sent with the last spin, which is what its lantern bonus pays.</summary>
    public JsonNode? jackpotdata { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        var session = ThemeSession.Instance;
        spinRecord = new VazevurEzoviriSpinRecord(session.ThemeName ?? "");
        spinRecord.TakeOver(session.EnterThemeData, isInFreeGame: session.IsFreeSpin());
        MachineSaver.Add(spinRecord.SaveDataOnExit);
    }

    public GameObject GetPopupPrefab(string popup_name) =>
        GetTopViewPrefab(popup_name) ?? throw new InvalidOperationException($"The machine has no {popup_name}.");

    /// <summary>Shows a copy of a template in the middle of an object.</summary>
    public GameObject Show(string template, GameObject parent)
    {
        var copy = GetPopupPrefab(template).Clone(parent);
        (copy.Position, copy.Active) = (Vector2.Zero, true);
        return copy;
    }

    /// <summary>Shows an effect for a while.</summary>
    /// <param name="layer">Draws it in place of the object that it appears on.</param>
    public GameObject ShowEffect(string template, GameObject place, float seconds, GameObject? layer = null)
    {
        var effect = Show(template, layer ?? place);
        effect.WorldPosition = place.WorldPosition;
        effect.Destroy(seconds);
        return effect;
    }

    /// <summary>Ends when the game behind the cover may change; the cover then leaves by itself.</summary>
    public IEnumerator PlayInterlude()
    {
        const float untilChange = 2.7f, opening = .3f;
        var cover = new GameObject("interlude", TopView);
        cover.Add<Transition>();
        SpineAnimation.CreateSpineItem("zhuanchang", cover, loop: false);
        cover.Destroy(untilChange + opening);
        Play("interlude");
        yield return Wait.Seconds(untilChange);
    }

    /// <summary>Plays on the helper's own source, which outlasts whatever has caused the sound.</summary>
    public void Play(string sound) => RovavSoundPlayer.Instance?.Play(sound, GameObject);
}
