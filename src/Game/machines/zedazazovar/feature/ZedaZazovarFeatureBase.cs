/*
 * Runs one performer's game from the making of its stage to its removal. CreateFeature
 * instantiates the prefab and adds the matching subclass; OnCreate then gives the theme controller
 * the stage's own reels, and OnStart fades the stage in, plays the titles and starts the first
 * spin. Later spins are not started here but by calls to StartSpin, and OnStopedRotation passes
 * each result on. EndFeature hands back the config and the reels that OnCreate replaced, so the
 * two have to be changed together.
 */
using System.Collections;
using System.Numerics;
using VELKModel;
using static VELKRovav.zedazazovar.ZedaZazovarAssets;

namespace VELKRovav.zedazazovar;

/// <summary>
/// A performer's game: a stage of her or his own over the machine, on which the spins that the server has sent are
/// played one after another. Then the curtain falls.
/// </summary>
public abstract class ZedaZazovarFeatureBase : Component
{
    private const float FadeSeconds = .5f;

    /// <summary>
    /// Serves both for the scaling of a title and for the wait after it, so one title is gone
    /// before the next springs up.
    /// </summary>
    protected const float TitleSeconds = .2f;

    /// <summary>
    /// A performer needs an entry here, since CreateFeature opens no stage for a type that has
    /// none.
    /// </summary>
    private static readonly Dictionary<FeatureType, (string Prefab, Type Game)> Games = new()
    {
        [FeatureType.angel] = ("feature_angel", typeof(ZedaZazovarFeatureAngel)),
        [FeatureType.cc] = ("feature_cc", typeof(ZedaZazovarFeatureCC)),
        [FeatureType.teacher] = ("feature_teacher", typeof(ZedaZazovarFeatureTeacher)),
        [FeatureType.conjuror] = ("feature_conjuror", typeof(ZedaZazovarFeatureConjuror)),
    };

    private static ZedaZazovarFeatureBase? _instance;

    /// <summary>
    /// The reels in use before OnCreate swaps them, kept for EndFeature to give back.
    /// </summary>
    private RotationController? originRotationController;
    private Figure? icon_animation;
    private Figure? lianzi;
    private ParticleEffect? _ptcAppear;
    private string[] animation_array = [];
    private int animation_index;

    /// <summary>None while no performer plays.</summary>
    public static ZedaZazovarFeatureBase? Instance => _instance.OrNull();

    /// <summary>No further spin starts.</summary>
    public bool isEND { get; private set; }

    /// <summary>
    /// Set in OnCreate before Init is called, so subclasses can use it from Init on.
    /// </summary>
    protected ZedaZazovarClassicRotationController rotationController { get; private set; } = null!;

    /// <summary>For what grows over the reels.</summary>
    protected GameObject? View_Mask_2 { get; private set; }

    /// <summary>Announces the game.</summary>
    protected GameObject? title_center { get; private set; }

    /// <summary>Stays while the game is played.</summary>
    protected GameObject? title_2 { get; private set; }

    /// <summary>Dims the stage behind an announcement.</summary>
    protected GameObject? shadow { get; private set; }

    /// <summary>
    /// Adding the component is what sets the game going, through OnCreate and OnStart. The result
    /// is null for a type without an entry, and also when the prefab can't be created.
    /// </summary>
    public static GameObject? CreateFeature(FeatureType featureType)
    {
        if (!Games.TryGetValue(featureType, out var game))
        {
            LumexDebug.LogErrorFormat("CreateFeature type is not feature, type = {0}", featureType);
            return null;
        }
        var view = Create(game.Prefab, PlayBarUIController.Instance?.basePanel);
        view?.Add(game.Game);
        return view;
    }

    public abstract string GetBGM();

    public abstract string[] GetAnimationArray();

    public abstract string GetStartAnimationName();

    /// <summary>
    /// The order matters: the current reels are remembered before they are replaced, the feature's
    /// config is loaded before the new reels are initialized, and Init comes last, when those reels
    /// are ready.
    /// </summary>
    protected override void OnCreate()
    {
        _instance = this;
        originRotationController = RotationController.Instance;
        AnimationChain.GetInstance()?.Stop();
        View_Mask_2 = GameObject.Find("View_Mask_2");
        GameObject.WorldPosition = Vector2.Zero;
        string config = PathOf(ThemeManager.GetInstance().GetThemeNameNotVIP().ToLowerInvariant() + "_feature");
        ThemeConfigPool.Instance.LoadThemeConfig(config, config);
        rotationController = GameObject.Part("View_Mask").Add<ZedaZazovarClassicRotationController>();
        rotationController.Initialize();
        ThemeController.Instance?.SetRotationController(rotationController);
        Init();
    }

    protected override void OnStart() => StartRoutine(Open());

    protected override void OnDestroy() => _instance = null;

    public virtual void Init()
    {
        // Only decoration is looked up in here, so an error costs no more than the figures and the
        // effect. The titles and the shadow are found afterwards in either case.
        Decorate("ZedaZazovarFeatureBase Init Error", () =>
        {
            animation_array = GetAnimationArray();
            icon_animation = FindFigure("icon_animation");
            lianzi = FindFigure("lianzi");
            _ptcAppear = FindEffect(GameObject, "ptc_appear");
        });
        title_center = FindHidden("title_center");
        title_2 = FindHidden("title_2");
        shadow = GameObject.Find("shadow");
    }

    /// <summary>
    /// Does nothing once isEND is set, so a call that comes late, for example from a subclass
    /// routine that was still waiting, can't turn the reels after they were handed back.
    /// </summary>
    public virtual void StartSpin()
    {
        if (!isEND)
        {
            ThemeController.Instance?.StartSpin();
        }
    }

    /// <summary>The game's reels stand.</summary>
    public virtual void OnStopedRotation(SpinResult? spinResult)
    {
        // The win is credited before the controller handles the stop. A missing result adds 0.
        ThemeSession.Instance.AddBonusCoins(spinResult?.TotalWins ?? 0);
        ThemeController.Instance?.OnRotationStoped(spinResult);
    }

    /// <summary>The last spin has been shown: the machine gets its reels back, and the curtain falls.</summary>
    public virtual void EndFeature()
    {
        // Comes first, so that a start still on its way is dropped.
        isEND = true;
        // Goes on by itself while the lines below run: the machine has its reels and config back
        // at once, not only when the curtain is down.
        StartRoutine(Close());
        AnimationChain.GetInstance()?.Stop();
        ThemeConfigPool.Instance.LoadThemeConfig();
        ThemeController.Instance?.SetRotationController(originRotationController!);
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.SpecialFeature);
    }

    /// <summary>The opening. The performer enters at its end.</summary>
    public virtual IEnumerator PlayAnimation()
    {
        PopIn(title_center, TitleSeconds);
        yield return WaitWithTitle();
        yield return ChangeTitle();
    }

    /// <summary>While the announcement can be read.</summary>
    protected virtual IEnumerator WaitWithTitle()
    {
        // PopIn doesn't wait, so these 1.2 seconds include the .2 of springing up, and the title
        // stands at full size for about one second.
        yield return Wait.Seconds(1.2f);
    }

    /// <summary>Plays an animation of the performer or of the curtain once, and then goes on.</summary>
    protected void PlaySpinAnimation(Figure? spine, string animationName, bool isLoop, Action? callBack)
    {
        // Without a figure the callback isn't run either, so a chain of animations ends here.
        if (spine == null)
        {
            LumexDebug.LogError("ZedaZazovarFeatureBase PlayIconAnimation IconAnimation == null");
            return;
        }
        spine.ClearTracks();
        spine.SetAnimation(0, animationName, isLoop);
        // The callback comes by the clock, after one length of the animation, even if that loops.
        StartRoutine(SpinAnimationCallBack(spine.GetDuration(animationName), callBack));
    }

    private static IEnumerator SpinAnimationCallBack(float delayTime, Action? callBack)
    {
        yield return Wait.Seconds(delayTime);
        callBack?.Invoke();
    }

    private IEnumerator Open()
    {
        Painter.FadeIn(GameObject, 1, FadeSeconds, true);
        yield return Wait.Seconds(FadeSeconds);
        RovavMusicPlayer.Instance?.PlaySpecialBGM(GetBGM());

        // As a routine of its own: whatever the stage lacks, the spins are played.
        yield return StartRoutine(PlayAnimation());
        AnimationChain.GetInstance()?.ResetAnimationState();
        CallLater(StartFistSpin, 1);
    }

    /// <summary>A game without spins ends at once.</summary>
    private void StartFistSpin()
    {
        if (ZedaZazovarThemeController.Instance is not { } controller)
        {
            return;
        }
        if (controller.IsFeatureEnd())
        {
            // The stage ends first, so the controller has its former reels back before it is told
            // that the feature is over.
            EndFeature();
            controller.EndOneFeature();
        }
        else
        {
            StartSpin();
        }
    }

    private IEnumerator ChangeTitle()
    {
        // The title shrinks while the shadow fades, both in .2 seconds, and the wait below is just
        // as long. OnTitleChanged therefore runs when the first title is gone and the second is
        // still hidden.
        title_center?.ScaleTo(0, TitleSeconds);
        HideShadow();
        yield return Wait.Seconds(TitleSeconds);
        OnTitleChanged();
        PopIn(title_2, TitleSeconds);
        PlayCharacter();
    }

    protected void HideShadow()
    {
        if (shadow is not null)
        {
            Painter.FadeOut(shadow, TitleSeconds);
        }
    }

    /// <summary>The second title is about to show.</summary>
    protected virtual void OnTitleChanged()
    {
    }

    /// <summary>
    /// Figure and effect are decorated separately, so if one fails the other still plays.
    /// </summary>
    private void PlayCharacter()
    {
        Decorate("ZedaZazovarFeatureBase Creat Icon Animation Fail", () =>
            PlaySpinAnimation(icon_animation, GetStartAnimationName(), false, PlayIconAnimationLoop));
        Decorate("ZedaZazovarFeatureBase Creat ptc_appear Fail", () => _ptcAppear?.Play());
    }

    /// <summary>
    /// Passes itself as the callback, so each animation starts the next when its time is up. With
    /// three names the index runs 0, 1, 2, 0. The check for an empty array, which is also what a
    /// failed lookup in Init leaves, keeps the remainder from dividing by zero.
    /// </summary>
    private void PlayIconAnimationLoop()
    {
        if (animation_array.Length == 0)
        {
            LumexDebug.LogError("ZedaZazovarFeatureBase PlayIconAnimationLoop animation_array == null");
            return;
        }
        PlaySpinAnimation(icon_animation, animation_array[animation_index], false, PlayIconAnimationLoop);
        animation_index = (animation_index + 1) % animation_array.Length;
    }

    /// <summary>
    /// Takes about 1.7 seconds: 1 for the curtain, .2 in which the icon does most of its .3 seconds
    /// of shrinking, and .5 for the fade. The object goes last, because this routine runs on it.
    /// </summary>
    private IEnumerator Close()
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        PlaySpinAnimation(lianzi, "lianzi", false, null);
        yield return Wait.Seconds(1);
        GameObject.Find("feature_icon")?.ScaleTo(0, .3f, Ease.InBack);
        yield return Wait.Seconds(.2f);
        Painter.FadeOut(GameObject, FadeSeconds, true);
        yield return Wait.Seconds(FadeSeconds);
        GameObject.DestroyNow();
    }

    /// <summary>
    /// Hides a part of the stage until PopIn or a subclass shows it. The result is null where the
    /// stage lacks it, which PopIn accepts.
    /// </summary>
    protected GameObject? FindHidden(string name)
    {
        var found = GameObject.Find(name);
        found?.Active = false;
        return found;
    }

    /// <summary>
    /// Hidden children are searched too, and the first figure found is taken; null if there is
    /// none.
    /// </summary>
    private Figure? FindFigure(string name) =>
        GameObject.Find(name)?.GetInChildren<Figure>(includeHidden: true).FirstOrDefault();
}
