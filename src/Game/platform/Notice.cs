/// <summary>Lets a message appear and vanish by real time, whatever the game does meanwhile.</summary>
public sealed class Notice : Component
{
    private const float FadeSeconds = .4f;

    private readonly double _start = Time.RealNow;
    private CanvasGroup _group = null!;

    public float Seconds { get; set; }

    public double Age => Time.RealNow - _start;

    /// <summary>Vanishes now, before its time.</summary>
    public void Leave() => Seconds = Math.Min(Seconds, (float)Age + FadeSeconds);

    protected override void OnCreate()
    {
        _group = Add<CanvasGroup>();
        _group.Alpha = 0;
    }

    protected override void OnUpdate()
    {
        _group.Alpha = (float)Math.Clamp(Math.Min(Age, Seconds - Age) / FadeSeconds, 0, 1);
        if (Age >= Seconds)
        {
            GameObject.Parent!.Destroy();
        }
    }
}
