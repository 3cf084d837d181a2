namespace VELKRovav;

/// <summary>One cell of the frame. A free one pulses until the player marks it.</summary>
public class ThunderStormFrameCell : Component
{
    public const string Gray = "gray";
    public const string Ice = "ice";
    public const string Red = "red";

    private const float PulseStep = 4 / 255f;
    private const float Brightest = .7f;
    private const float Faintest = .01f;

    private static readonly string[] Looks = [Gray, Ice, Red];

    private Button mButton = null!;
    private Image highlight = null!;
    private bool isFront = true;

    /// <summary>The player has marked the cell, or taken the mark back.</summary>
    public event Action<ThunderStormFrameCell>? Toggled;

    public Position _Position { get; private set; } = new(0, 0);

    public bool IsCanSelect => mButton.IsInteractable;

    /// <summary>The cell is marked.</summary>
    public bool IsMultiplie { get; private set; }

    public void Init(bool isBonus, Position position)
    {
        _Position = position;
        ChangeStatus(isBonus ? Gray : Ice);
        SetSelectStatus(!isBonus);
    }

    public void SetSelectStatus(bool canSelect) => mButton.IsInteractable = canSelect;

    /// <param name="look">The name of the only one of its three frames that is to be seen.</param>
    public void ChangeStatus(string look)
    {
        Array.ForEach(Looks, each => GameObject.Find(each)?.Active = each == look);
        if (look == Red)
        {
            highlight.Color = Color.White with { A = 0 };
        }
    }

    protected override void OnCreate()
    {
        (mButton, highlight) = (Get<Button>()!, Get<Image>()!);
        GameObject.Find(Gray)?.Get<Image>()?.Material = new(MaterialEffect.Additive);
        mButton.Clicked += OnButtonClick;
    }

    protected override void OnFixedUpdate()
    {
        if (IsCanSelect && !IsMultiplie)
        {
            float alpha = highlight.Color.A + (isFront ? PulseStep : -PulseStep);
            highlight.Color = Color.White with { A = alpha };
            isFront = alpha < Faintest || (isFront && alpha <= Brightest);
        }
    }

    private void OnButtonClick()
    {
        IsMultiplie = !IsMultiplie;
        RovavSoundPlayer.Instance?.Play(IsMultiplie ? "select" : "seclect_cancel");
        ChangeStatus(IsMultiplie ? Red : Ice);
        Toggled?.Invoke(this);
    }
}
