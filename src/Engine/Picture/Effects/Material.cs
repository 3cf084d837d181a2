namespace Rovav.Engine;

/// <summary>How a graphic is drawn. Numbers such as "_Radius" are the effect's settings.</summary>
public sealed class Material : IAsset
{
    private readonly Dictionary<string, float> _numbers = [];

    public Material(MaterialEffect effect) => Effect = effect;

    public string Name => Effect.ToString();

    public MaterialEffect Effect { get; }

    /// <summary>Multiplies with the graphic's colour, whatever the effect.</summary>
    public Color Tint { get; set; } = Color.White;

    public IReadOnlyDictionary<string, float> Numbers => _numbers;

    public float this[string setting]
    {
        get => _numbers.GetValueOrDefault(setting);
        set => _numbers[setting] = value;
    }

    internal float Get(string setting, float standard) => _numbers.GetValueOrDefault(setting, standard);
}
