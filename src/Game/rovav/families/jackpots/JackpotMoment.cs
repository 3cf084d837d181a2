using System.Collections;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// Celebrates a jackpot over the machine, which waits meanwhile. The machine's content makes these moments with
/// "JackpotMoments"; the greater the jackpot, the more of the screen they fill.
/// </summary>
public sealed class JackpotMoment : Component
{
    /// <summary>Above all that the machine has open, and below BIG WIN.</summary>
    private const int Order = 900;

    /// <summary>The share of its time in which the amount is counted.</summary>
    private const float CountShare = .35f;

    /// <summary>
    /// In which it fades, and the machine goes on. Touches still end here, or else a second press would collect a window
    /// that nobody has seen.
    /// </summary>
    private const float FadeSeconds = .5f;

    private static JackpotMoment? _current;

    private string _tier = "";

    /// <summary>The jackpot that is celebrated now; null at any other time.</summary>
    public static string? Shown => _current.OrNull()?._tier;

    /// <summary>
    /// A step of its own, just before the jackpot's window opens or its coins are counted. A press ends it.
    /// </summary>
    /// <param name="tier">The machine's own name for it. One that the content has no moment for takes no time.</param>
    /// <param name="place">Where a small jackpot has its sign, unless in the middle of the screen.</param>
    public static IEnumerator Show(string tier, long coins, GameObject? place = null)
    {
        string name = $"{ThemeManager.GetInstance().GetThemeResourcesName()}/prefabs/jackpot_moment_{tier}"
            .ToLowerInvariant();
        if (RovavResourcesLoader.ThemeResourcesLoader is not { } package || !package.Contains(name)
            || package.GetGameObject(name)?.Instantiate(Scenes.Find("TopView")) is not { } panel)
        {
            yield break;
        }
        if (place is not null)
        {
            panel.Part("stage").WorldPosition = place.WorldPosition;
        }
        panel.Add<JackpotMoment>().Begin(tier, coins);
        yield return Wait.While(() => Shown is not null);
    }

    /// <inheritdoc cref="Show(string, long, GameObject?)"/>
    public static IEnumerator Show(Enum tier, long coins, GameObject? place = null) => Show($"{tier}", coins, place);

    private void Begin(string tier, long coins)
    {
        (_current, _tier) = (this, tier);
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        Get<Canvas>()!.StillsBackdrop = GameObject.FindChild("shade") is not null;
        GameObject.Add<Image>().Color = Color.Clear;
        var button = GameObject.Add<Button>();
        button.ShrinksWhenPressed = false;
        button.Clicked += End;
        float seconds = Get<Animator>()!.Data!.States[0].Seconds;
        GameObject.Part("coins").Add<AddWinCoins>().AddCoins(coins, seconds * CountShare, 0);
        // With the sounds off there is no fanfare that the music could disturb.
        AudioHelper.Music.SetSilent(AudioCtrl.GetInstance().GetSoundState(), this);
        RovavSoundPlayer.Instance?.Play(Get<AudioSource>()?.Clip, GameObject);
        CallLater(GiveWay, seconds - FadeSeconds);
        GameObject.Destroy(seconds);
    }

    protected override void OnDestroy() => AudioHelper.Music.SetSilent(false, this);

    private void GiveWay()
    {
        if (_current == this)
        {
            _current = null;
        }
    }

    /// <summary>The player has seen enough.</summary>
    private void End()
    {
        if (_current != this)
        {
            return;
        }
        GiveWay();
        Get<Animator>()!.Enabled = false;
        GameObject.GetOrAdd<CanvasGroup>().FadeTo(0, FadeSeconds);
        GameObject.Destroy(FadeSeconds);
    }
}
