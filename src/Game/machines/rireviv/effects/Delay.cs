namespace VELKRovav.rireviv;

/// <summary>Keeps a part of an effect hidden for its first seconds.</summary>
public class Delay : Component
{
    private bool _isDue;

    public float delayTime { get; set; } = 1;

    protected override void OnEnable()
    {
        if (!_isDue)
        {
            CallLater(Show, delayTime);
            GameObject.Active = false;
        }
    }

    private void Show()
    {
        _isDue = true;
        GameObject.Active = true;
        _isDue = false;
    }
}
