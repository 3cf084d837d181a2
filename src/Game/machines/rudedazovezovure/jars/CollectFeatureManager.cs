namespace VELKRovav.rudedazovezovure;

/// <summary>The three jars of one game's screen.</summary>
public sealed class CollectFeatureManager : Component
{
    private readonly Dictionary<JarKind, CollectController> _jars = [];

    /// <summary>The jars of the screen that is shown.</summary>
    public static CollectFeatureManager? Instance =>
        PlayBarUIControllerV2.Instance?.cur_panel.Get<CollectFeatureManager>();

    public CollectController this[JarKind kind] => _jars[kind];

    protected override void OnCreate()
    {
        bool isFree = GameObject == PlayBarUIControllerV2.Instance!.free_panel;
        foreach (var kind in JarKind.All)
        {
            _jars[kind] = GameObject.Part(kind.Jar).Add<CollectController>();
            _jars[kind].SetUp(kind, isFree);
        }
    }

    /// <summary>Draws the counts at once.</summary>
    public void RefreshUI(CollectFeatureData meters)
    {
        foreach (var (kind, jar) in _jars)
        {
            jar.Init(meters[kind]);
        }
    }
}
