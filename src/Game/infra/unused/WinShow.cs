public enum WinShowType
{
    FadeTo = 0,
    fadeFrom = 1,
    ScaleTo = 2,
}

/// <summary>Leads a picture's opacity or an object's scale to a value, in the steps of the physics clock.</summary>
public sealed class WinShow : Component
{
    private const float FixedStep = .02f;

    private Action<float>? _apply;
    private float _value;
    private float _end;
    private float _increment;
    private int _stepsLeft;

    public void Init(GameObject target, float from, float to, double time, WinShowType showType)
    {
        _apply = showType switch
        {
            WinShowType.FadeTo when target.Get<Image>() is { } image =>
                alpha => image.Color = image.Color with { A = alpha },
            WinShowType.ScaleTo => scale => target.Scale = new System.Numerics.Vector2(scale),
            _ => null,
        };
        // Rounding must not lose a step: 0.3 s are 15 steps.
        _stepsLeft = (int)(time / FixedStep + 1e-6);
        (_value, _end, _increment) = (from, to, _stepsLeft == 0 ? 0 : (to - from) / _stepsLeft);
        _apply?.Invoke(_stepsLeft == 0 ? to : from);
    }

    protected override void OnFixedUpdate()
    {
        if (_stepsLeft > 0)
        {
            _value = --_stepsLeft == 0 ? _end : _value + _increment;
            _apply?.Invoke(_value);
        }
    }
}
