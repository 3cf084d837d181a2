using System.Collections;
using System.Numerics;
using VELKRovav;

namespace VELKCom;

/// <summary>
/// Opens a result panel: it fades in, its parts pop up one after another, and a label counts up to what was won. Its
/// owner sets it up and calls <see cref="Popup(Action)"/> once.
/// </summary>
public sealed class PopupEffect : Component
{
    /// <summary>Seconds in which the panel fades in.</summary>
    private const float SHOW_TIME = .08f;

    /// <summary>Seconds from part to part.</summary>
    private const float WAIT_TIME = .12f;

    private const float RevealSeconds = .62f;

    private readonly List<GameObject> objs = [];
    private readonly List<string> excludeObjsName = [];
    private IReadOnlyDictionary<string, float> customObjsDic = new Dictionary<string, float>();
    private Action? callBack;
    private AddWinCoins? addWinCoins;
    private string _labelName = "";
    private ulong _coins;
    private float _time = 2;
    private bool _HaveDollar;
    private string? _startSound;
    private string? _endSound;
    private Vector2 targetScale;

    /// <summary>Gives it to a panel's body, which then fits the screen without being stretched.</summary>
    public static PopupEffect AddTo(GameObject body)
    {
        var effect = body.Add<PopupEffect>();
        effect.SetAdaptation(DynamicAdaptation.GetScaleUniform(body, fixWidth: false));
        return effect;
    }

    public void SetCoins(ulong coins, string labelName, bool haveDollar) =>
        (_coins, _labelName, _HaveDollar) = (coins, labelName, haveDollar);

    /// <param name="time">Seconds of counting, after which it also collects by itself.</param>
    public void SetCoins(ulong coins, string labelName, float time, bool haveDollar)
    {
        SetCoins(coins, labelName, haveDollar);
        _time = time;
    }

    /// <summary>The panel's scale; without it the panel fits itself to the screen.</summary>
    public void SetAdaptation(Vector2 vector3) => targetScale = vector3;

    /// <summary>Parts that come last, each after its own seconds.</summary>
    public void CustomObj(IReadOnlyDictionary<string, float> names) => customObjsDic = names;

    /// <param name="ExcludeObjsName">Parts that show at once, such as the ground.</param>
    public void Popup(IEnumerable<string> ExcludeObjsName, Action? callBack)
    {
        excludeObjsName.AddRange(ExcludeObjsName);
        Popup(callBack);
    }

    /// <param name="callBack">Called when the last part begins to show.</param>
    public void Popup(Action? callBack)
    {
        GameObject.Scale = targetScale != Vector2.Zero
            ? targetScale
            : DynamicAdaptation.GetScaleVector3FullScreen(GameObject);
        if (callBack is not null)
        {
            this.callBack -= callBack;
            this.callBack += callBack;
        }
        StartCounting();
        if (GameObject.Children.Count == 0)
        {
            LumexDebug.LogError("There Is No Child In " + GameObject.Name);
            Destroy();
            return;
        }
        Painter.FadeFrom(GameObject, 0, SHOW_TIME, true);
        foreach (var child in GameObject.Children.Where(child => !excludeObjsName.Contains(child.Name)))
        {
            objs.Add(child);
            Painter.FadeOut(child, 0, true);
        }
        StartRoutine(Reveal());
    }

    /// <summary>Ends the counting; the owner's collect button calls it too.</summary>
    public void CollectOnClick()
    {
        CancelCalls(nameof(CollectOnClick));
        addWinCoins.OrNull()?.StopAddCoins();
        if (_endSound is not null)
        {
            RovavSoundPlayer.Instance?.Play(_endSound, GameObject);
            _endSound = null;
        }
    }

    private void StartCounting()
    {
        if (TransformHelper.FindTransformWithName(GameObject, _labelName) is not { } label)
        {
            return;
        }
        addWinCoins = _HaveDollar ? label.Add<AddWinCoinsWithDollar>() : label.Add<AddWinCoins>();
        addWinCoins.AddCoins((long)_coins, _time, 0);
        if (_startSound is not null)
        {
            RovavSoundPlayer.Instance?.Play(_startSound, GameObject);
        }
        CallLater(CollectOnClick, _time);
    }

    private IEnumerator Reveal()
    {
        foreach (var part in objs.Where(part => !customObjsDic.ContainsKey(part.Name)))
        {
            Reveal(part);
            yield return Wait.RealSeconds(WAIT_TIME);
        }
        foreach (var part in objs.Where(part => customObjsDic.ContainsKey(part.Name)))
        {
            yield return Wait.Seconds(customObjsDic[part.Name]);
            Reveal(part);
        }
        callBack?.Invoke();
    }

    private static void Reveal(GameObject part)
    {
        var scale = part.Scale;
        part.Scale = Vector2.Zero;
        Painter.FadeIn(part, 1, RevealSeconds, true);
        part.ScaleTo(scale, RevealSeconds, Ease.OutBack);
        part.SetAsLastSibling();
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>Machine sounds for the beginning and the end of the counting.</summary>
    public void SetAddCoinsSounds(string? s1, string? s2) => (_startSound, _endSound) = (s1, s2);

    /// <summary>For panels whose only part is a "frame", which unfolds.</summary>
    public void SinglePopusEffect()
    {
        if (GameObject.FindChild("frame") is not { } frame)
        {
            return;
        }
        Painter.FadeFrom(GameObject, 0, SHOW_TIME, true);
        var scale = frame.Scale;
        frame.Scale = new Vector2(1, 0);
        frame.ScaleTo(scale, SHOW_TIME, Ease.OutExpo);
    }
}
