using System.Collections;
using System.Numerics;
using VELKCom;
using VELKRovav;

/// <summary>
/// Plays a figure over a symbol's picture, which comes back when it ends. One name stands for the figure's template and
/// for the animation in it.
/// </summary>
public sealed partial class SpineAnimation : Component, ISymbolAnimation
{
    private Image? ImageSource;
    private Template? spinObj;
    private Sprite? InitSprite;
    private Color originColor;
    private Routine? animationRoutine;
    private GameObject? spineAnimation;
    private bool _RemoveMask;
    private bool _AnimationOrder = true;
    private bool isRecover = true;
    private int trackIndex;
    private string _name = "";

    protected override void OnCreate()
    {
        ImageSource = Get<Image>();
        InitSprite = ImageSource?.ShownSprite;
        originColor = ImageSource?.Color ?? Color.White;
    }

    public void InitAnimationObj(string name)
    {
        _name = name;
        spinObj = RovavResourcesLoader.GetAnimationSpine(name);
    }

    /// <summary>Whether the figure may reach over the picture's edges, which is hidden then.</summary>
    public void RemoveMask(bool remove) => _RemoveMask = remove;

    /// <summary>Whether the figure is drawn behind the picture's other children.</summary>
    public void AnimationOrder(bool order) => _AnimationOrder = order;

    /// <summary>Whether <see cref="Stop"/> gives the picture its colour back.</summary>
    public void SetRecover(bool isRecover) => this.isRecover = isRecover;

    public void Play() => Play(Constants.HIT_LINE_PLAYING_TIME, 0, 1);

    /// <param name="totalTime">Not used: an animation takes its own time.</param>
    /// <param name="loops">More than one: until <see cref="Stop"/>.</param>
    public void Play(float totalTime, float delayTime, int loops) =>
        animationRoutine = StartRoutine(PlayFigure(delayTime, loops > 1));

    /// <summary>Plays once and stays on the last pose. Called again, it goes on with the same figure.</summary>
    public void PlaySymbol(float totalTime, float delayTime, int loops, bool isDelete) =>
        animationRoutine = StartRoutine(PlaySymbolFigure(delayTime));

    public void SetSprite(Sprite? sprite)
    {
        if (ImageSource != null)
        {
            ImageSource!.OverrideSprite = sprite;
        }
    }

    /// <summary>Gives the picture back and removes the figure with this component.</summary>
    public void Stop()
    {
        if (this == null)
        {
            return;
        }
        StopRoutine(animationRoutine);
        if (isRecover && ImageSource != null)
        {
            ImageSource.Color = originColor;
        }
        Get<Mask>()?.DestroyNow();
        SetSprite(InitSprite);
        DestroyNow();
    }

    protected override void OnDestroy() => spineAnimation.OrNull()?.DestroyNow();

    private IEnumerator PlayFigure(float delayTime, bool loop)
    {
        yield return Wait.Seconds(delayTime);
        yield return CreateFigure(loop);
        SetSprite(InitSprite);
        if (!loop)
        {
            Stop();
        }
    }

    private IEnumerator PlaySymbolFigure(float delayTime)
    {
        yield return Wait.Seconds(delayTime);
        if (spineAnimation.OrNull()?.Get<Figure>() is { } figure)
        {
            figure.SetAnimation(++trackIndex, _name, false);
            yield return Wait.Seconds(figure.GetDuration(_name));
        }
        else
        {
            yield return CreateFigure(loop: false);
        }
    }

    private IEnumerator CreateFigure(bool loop)
    {
        if (spinObj is null)
        {
            LumexDebug.LogError("There is no figure for the animation " + _name);
            yield break;
        }
        spineAnimation = Instantiate(spinObj, GameObject, _name);
        // The picture gives way in the frame in which the figure shows.
        spineAnimation.Scale = Vector2.Zero;
        var figure = Start(spineAnimation, _name, trackIndex, loop);
        yield return null;
        if (_RemoveMask)
        {
            HidePicture(GameObject, removeMask: true, hide: true);
        }
        else
        {
            GameObject.GetOrAdd<Mask>();
        }
        if (!_AnimationOrder)
        {
            spineAnimation.SetAsLastSibling();
        }
        spineAnimation.Scale = Vector2.One;
        yield return Wait.Seconds(figure?.GetDuration(_name) ?? 0);
    }

    // The game doesn't use what follows; the names are given.

    public void InitAnimationObj(Template spinObj) => this.spinObj = spinObj;

    public void InitAnimationName(string name) => _name = name;

    public string GetAnimationName() => _name;

    public void Pause() => Freeze(true);

    public void Resume() => Freeze(false);

    private void Freeze(bool freeze)
    {
        if (spineAnimation.OrNull()?.Get<Figure>() is { } figure)
        {
            figure.IsFrozen = freeze;
        }
    }
}
