using System.Numerics;

/// <summary>
/// A lightning between two objects, of another shape in every frame. It belongs on an object with a <see cref="Line"/>.
/// </summary>
public sealed class UVChainLightning : Component
{
    private readonly List<Vector2> _linePosList = [];
    private Line? _lineRender;

    /// <summary>How far the middle is moved aside at most, in canvas units; halved with each split.</summary>
    public float displacement { get; set; } = 15;

    /// <summary>Parts that would be moved less aren't split any more.</summary>
    public float detail { get; set; } = 1;

    public GameObject? start { get; set; }

    public GameObject? target { get; set; }

    public float yOffset { get; set; }

    protected override void OnCreate() => _lineRender = Get<Line>();

    protected override void OnUpdate()
    {
        if (Time.Scale == 0 || _lineRender is null)
        {
            return;
        }
        _linePosList.Clear();
        var end = PlaceOf(target);
        Collect(PlaceOf(start), end, displacement);
        _linePosList.Add(end);
        _lineRender.Points = [.. _linePosList.Select(GameObject.ToLocal)];
    }

    private Vector2 PlaceOf(GameObject? end) =>
        end == null ? Vector2.Zero : end.WorldPosition + new Vector2(0, yOffset);

    private void Collect(Vector2 from, Vector2 to, float aside)
    {
        if (aside < detail)
        {
            _linePosList.Add(from);
            return;
        }
        var middle = (from + to) / 2
            + aside * new Vector2(Chance.NextSingle() - .5f, Chance.NextSingle() - .5f);
        Collect(from, middle, aside / 2);
        Collect(middle, to, aside / 2);
    }
}
