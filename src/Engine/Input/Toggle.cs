namespace Rovav.Engine;

public class Toggle : Control, IPointerClick
{
    private bool _isOn;
    private Graphic? _mark;

    public event Action<bool>? Changed;

    /// <summary>Shown while on.</summary>
    public Graphic? Mark
    {
        get => _mark;
        set
        {
            _mark = value;
            ShowMark();
        }
    }

    /// <summary>Toggles of one group, below the same object, switch each other off. One of them stays on.</summary>
    public string Group { get; set; } = "";

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
            {
                return;
            }
            _isOn = value;
            ShowMark();
            if (value)
            {
                foreach (var other in OthersOfGroup())
                {
                    other.IsOn = false;
                }
            }
            Guard.Tell(Changed, value, this);
        }
    }

    /// <summary>Sets the state without telling the listeners.</summary>
    public void SetSilently(bool isOn)
    {
        _isOn = isOn;
        ShowMark();
    }

    public void OnPointerClick(PointerEvent pointer) => Click();

    /// <summary>What a click does, also for scripts and tests.</summary>
    public void Click()
    {
        if (Responds && (!_isOn || Group.Length == 0))
        {
            IsOn = !_isOn;
        }
    }

    private IEnumerable<Toggle> OthersOfGroup() => Group.Length == 0 || GameObject?.Parent is not { } parent
        ? []
        : parent.GetInChildren<Toggle>(includeHidden: true).Where(toggle => toggle != this && toggle.Group == Group);

    private void ShowMark()
    {
        if (_mark.OrNull() is { } mark)
        {
            mark.GameObject.Active = _isOn;
        }
    }
}
