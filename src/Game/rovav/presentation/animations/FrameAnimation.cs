using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav;

/// <summary>
/// Shows an animation's pictures one after another on an image, in real time. It removes itself after its last run.
/// </summary>
public class FrameAnimation : Component, ISymbolAnimation
{
    private const int Endless = int.MaxValue;

    /// <summary>How often a picture's time is looked at.</summary>
    private const int ChecksPerFrame = 10;

    private Image? ImageSource;
    private Sprite? InitSprite;
    private Vector2 originScale;
    private float scaleMuti;
    private int currentIndex = -1;
    private Routine? animationRoutine;
    private bool isRecover = true;
    private bool isStoped;
    private bool donnotDestroyObject = true;
    private bool isPause;
    private double starting_time = -1;
    private double curtiming = -1;
    private double pause_passTime;

    /// <summary>The animation's name; none when it was given pictures.</summary>
    public string? Name { get; private set; }

    public List<Sprite> SpriteFrames { get; private set; } = [];

    /// <summary>The image takes each picture's own size.</summary>
    public bool isNativeSize { get; set; } = true;

    /// <summary>The image takes the scale configured for the animation.</summary>
    public bool isOriginScale { get; set; } = true;

    protected override void OnCreate()
    {
        ImageSource = Get<Image>();
        InitSprite = ImageSource?.Sprite;
        originScale = GameObject.Scale;
    }

    public void InitAnimationList(string name)
    {
        Name = name;
        InitAnimationList(RovavResourcesLoader.GetAnimation(name));
    }

    /// <param name="sprites">None or an empty list leaves the image's own picture.</param>
    public void InitAnimationList(List<Sprite>? sprites)
    {
        scaleMuti = RovavResourcesLoader.ThemeResourcesLoader is not null && Name is not null
            ? RovavResourcesLoader.GetAnimationScale(Name)
            : 1;
        SpriteFrames = sprites is { Count: > 0 } ? sprites : ImageSource?.Sprite is { } own ? [own] : [];
    }

    /// <param name="totalTime">Seconds of a run, its delay included.</param>
    /// <param name="loops">The greatest int for ever.</param>
    public virtual void Play(float totalTime, float delayTime, int loops) => Begin(totalTime, delayTime, loops);

    public virtual void Play() => Play(Constants.HIT_LINE_PLAYING_TIME, 0, 1);

    /// <summary>The same as a routine, for those that wait for the end.</summary>
    public IEnumerator Play2(float totalTime, float delayTime, int loops)
    {
        yield return Begin(totalTime, delayTime, loops);
    }

    public virtual void Stop()
    {
        if (this == null)
        {
            return;
        }
        isStoped = true;
        animationRoutine?.Stop();
        Recover();
        if (isOriginScale)
        {
            GameObject.Scale = originScale;
        }
        if (donnotDestroyObject)
        {
            DestroyNow();
        }
        else
        {
            GameObject.DestroyNow();
        }
    }

    /// <param name="isRecover">Whether the image gets its first picture back.</param>
    public void SetRecover(bool isRecover) => this.isRecover = isRecover;

    /// <summary>The next run begins as many seconds in.</summary>
    public void SetStartingTime(double time) => starting_time = time;

    public void SetSprite(Sprite? sprite)
    {
        if (ImageSource == null)
        {
            return;
        }
        ImageSource!.Sprite = ImageSource.OverrideSprite = sprite;
        if (isNativeSize)
        {
            var position = GameObject.Position;
            ImageSource.SetNativeSize();
            GameObject.Position = position;
        }
        if (isOriginScale)
        {
            GameObject.Scale = originScale * scaleMuti;
        }
    }

    private Routine Begin(float totalTime, float delayTime, int loops)
    {
        // An image without a picture would be a white rectangle until the first one's time, and between two runs.
        if (InitSprite is null && SpriteFrames is [var first, ..])
        {
            InitSprite = first;
            SetSprite(first);
        }
        return StartRoutine(PlayAnimationLoops(totalTime, delayTime, loops));
    }

    private IEnumerator PlayAnimationLoops(float totalTime, float delayTime, int loops)
    {
        for (int done = 0; (done < loops || loops == Endless) && !isStoped; done++)
        {
            animationRoutine = StartRoutine(PlayAnimation(totalTime, delayTime));
            yield return animationRoutine;
        }
        Stop();
    }

    private IEnumerator PlayAnimation(float totalTime, float delayTime)
    {
        double start = Time.RealNow;
        yield return Wait.RealSeconds(delayTime);
        double period = (totalTime - delayTime) / Math.Max(1, SpriteFrames.Count);
        if (starting_time != -1)
        {
            start -= starting_time;
            starting_time = -1;
        }
        for (double passed = Time.RealNow - start; passed < totalTime && !isStoped;)
        {
            yield return Wait.RealSeconds((float)period / ChecksPerFrame);
            start += pause_passTime;
            pause_passTime = 0;
            passed = Time.RealNow - start;
            int index = (int)(passed / period);
            if (index != currentIndex && index < SpriteFrames.Count)
            {
                (currentIndex, curtiming) = (index, passed);
                SetSprite(SpriteFrames[index]);
                FetchOthers();
            }
            while (isPause)
            {
                yield return null;
            }
        }
        Recover();
    }

    /// <summary>
    /// Has the other pictures fetched, the next one first, so that no frame has to decode the one that it shows.
    /// </summary>
    private void FetchOthers()
    {
        for (int step = 1; step < SpriteFrames.Count; step++)
        {
            SpriteFrames[(currentIndex + step) % SpriteFrames.Count].Hurry();
        }
    }

    private void Recover()
    {
        if (isRecover)
        {
            currentIndex = -1;
            SetSprite(InitSprite);
        }
    }

    // The game doesn't use what follows; the names are given.

    private double pause_Start;

    public virtual void Pause() => (pause_Start, isPause) = (Time.RealNow, true);

    public virtual void Resume() => (pause_passTime, isPause) = (Time.RealNow - pause_Start, false);

    /// <param name="keepsObject">False: the object goes with the animation.</param>
    public void SetDestroyObject(bool keepsObject) => donnotDestroyObject = keepsObject;

    /// <summary>Seconds into the run when the present picture came.</summary>
    public double GetCur_AniTime() => curtiming;
}
