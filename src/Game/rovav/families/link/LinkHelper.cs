using System.Collections;
using System.Numerics;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>
/// What the parts of a hold-and-spin machine share: the labels on bonus symbols, the bonus symbols collected in a series and
/// the way from one game to another.
/// </summary>
public class LinkHelper : ThemeHelper
{
    private const string CoinsName = "bonus_text";
    private const string BadgeName = "bonus_jackpot";

    /// <summary>How often a passing bonus symbol shows the smallest jackpot.</summary>
    private const float MiniShare = .1f;

    private static readonly float[] Multiples = [1, 1.5f, 2, 2.5f, 3];

    private readonly Dictionary<string, (Template Template, GameObject? Parent)> _originals = [];

    public new static LinkHelper? Instance => ThemeHelper.Instance as LinkHelper;

    /// <summary>Of the running series, by column and row.</summary>
    public List<BonusFeature> BonusFeatureList { get; private set; } = [];

    protected static LinkStyle Style => LinkRovavClasses.CurrentStyle;

    /// <summary>A hidden popup or effect of the top view.</summary>
    public GameObject? GetPopupPrefab(string name) => GetTopViewPrefab(name);

    /// <summary>An object to be copied, wherever the machine keeps it.</summary>
    public GameObject? GetTargetObject(string name) => GetPoolObject(name) ?? GetPopupPrefab(name);

    /// <summary>A shown copy of such an object. Passing symbols need many, so the original is read only once.</summary>
    /// <param name="parent">Null puts it beside the original.</param>
    public GameObject Copy(string name, GameObject? parent)
    {
        if (!_originals.TryGetValue(name, out var original))
        {
            var found = GetTargetObject(name) ?? throw new InvalidOperationException($"The machine has no {name}.");
            _originals[name] = original = (Template.Capture(found), found.Parent);
        }
        var copy = original.Template.Instantiate(parent ?? original.Parent);
        (copy.Active, copy.Position) = (true, Vector2.Zero);
        return copy;
    }

    public virtual void AddBonusFeatures(BonusFeature feature)
    {
        BonusFeatureList.Add(feature);
        BonusFeatureList = [.. BonusFeatureList.OrderBy(other => other.position.Column).ThenBy(other => other.position.Row)];
    }

    public virtual void ClearBonusList() => BonusFeatureList = [];

    /// <summary>Shows a copy of one of the popups that wait, hidden, in the top view, and ends when it has gone.</summary>
    /// <param name="type">The component that runs it.</param>
    /// <param name="begin">Gets that component.</param>
    public IEnumerator ShowPopup(string name, Type type, Action<Component>? begin = null)
    {
        if (GetPopupPrefab(name) is not { } prefab)
        {
            LumexDebug.LogError("The machine has no popup " + name);
            yield break;
        }
        var popup = prefab.Clone(TopView);
        (popup.Name, popup.Active) = (name + "_shown", true);
        // The transition may still be going on.
        popup.SetAsFirstSibling();
        var component = popup.Add(type);
        begin?.Invoke(component);
        yield return Wait.While(() => popup != null);
    }

    /// <summary>A copy of a hidden object with an effect; none if the machine hasn't got it.</summary>
    /// <param name="seconds">After which it is taken away.</param>
    public GameObject? ShowEffect(string name, GameObject? parent, float seconds = float.PositiveInfinity)
    {
        if (GetTargetObject(name) is not { } prefab)
        {
            return null;
        }
        var effect = prefab.Clone(parent);
        (effect.Active, effect.Position) = (true, Vector2.Zero);
        if (float.IsFinite(seconds))
        {
            effect.Destroy(seconds);
        }
        return effect;
    }

    /// <summary>A value that the passing symbol might have had.</summary>
    public void CreateRandomFeature(Image image, int column) => CreateRandomFeature(image, Chance.Source);

    /// <param name="random">An equal one gives an equal value.</param>
    public void CreateRandomFeature(Image image, Random random)
    {
        if (random.NextSingle() <= MiniShare)
        {
            DrawJackpotFeature(image, JackpotType.MINI);
            return;
        }
        float amount = Multiples[random.Next(Multiples.Length)] * ThemeSession.Instance.TotalBets;
        DrawCoinsFeature(image, Painter.FormatDigit((ulong)MathF.Round(amount, MidpointRounding.ToEven), false));
    }

    /// <summary>The value that the server has given.</summary>
    public virtual void CreateResultFeature(BonusFeature feature, ItemImage symbol)
    {
        symbol.Image.GameObject.Name = $"bonus_{feature.position.Column}_{feature.position.Row}";
        if (feature.GetJackpot() is { } jackpot)
        {
            DrawJackpotFeature(symbol.Image, jackpot);
        }
        else
        {
            DrawCoinsFeature(symbol.Image, Painter.FormatDigit((ulong)feature.GetCoins(), false));
        }
    }

    public virtual void DrawCoinsFeature(Image bonus, string text)
    {
        DestroyTempUI(bonus);
        var label = Copy(Style.BonusText, bonus.GameObject);
        (label.Name, label.Position) = (CoinsName, Style.BonusTextPlace);
        label.GetInChildren<Text>().First().Value = text;
    }

    public virtual void DrawJackpotFeature(Image bonus, JackpotType type)
    {
        DestroyTempUI(bonus);
        var badge = RovavPrefabs.SpareImage(bonus.GameObject);
        string key = $"rovav__{Style.Machine}__symbol__{type.ToString().ToLowerInvariant()}";
        ImageHelper.ReplaceSprite(badge, RovavResourcesLoader.GetSprite(key));
        badge.SetNativeSize();
        (badge.GameObject.Name, badge.GameObject.Position) = (BadgeName, Style.BonusBadgePlace);
    }

    public static void DestroyTempUI(Image bonus)
    {
        bonus.GameObject.FindChild(CoinsName)?.DestroyNow();
        bonus.GameObject.FindChild(BadgeName)?.DestroyNow();
    }

    public IEnumerator RespinTransitions() => Play(Style.RespinTransition);

    public IEnumerator FreeTransitions() => Play(Style.FreeTransition);

    /// <summary>Ends when nothing of the screen can be seen; the animation goes on by itself.</summary>
    private IEnumerator Play(LinkTransition transition)
    {
        var cover = RovavPrefabs.NewImage(TopView);
        cover.Color = Color.Clear;
        cover.GameObject.Add<Transition>();
        SpineAnimation.CreateSpineItem(transition.Animation, cover.GameObject, loop: true, removeMask: true);
        cover.GameObject.Destroy(transition.Seconds);
        RovavSoundPlayer.Instance?.Play(transition.Sound, cover.GameObject);
        yield return Wait.Seconds(transition.SecondsUntilCovered);
    }
}
