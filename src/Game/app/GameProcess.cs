namespace VELKMod;

/// <summary>The bar of the loading scenes.</summary>
public sealed class GameProcess : Component
{
    public Image? process_Bar { get; set; }

    public Text? process_Text { get; set; }

    /// <param name="share">From 0 to 1.</param>
    public void Show(float share)
    {
        process_Bar!.FillAmount = share;
        if (process_Text != null)
        {
            process_Text!.Value = $"{(int)(share * 100)}%";
        }
    }

    protected override void OnStart() => Show(0);
}
