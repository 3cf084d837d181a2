namespace VELKFunction.Shop;

/// <summary>
/// Writes a panel's amounts, and writes them anew whenever the server has told others. A new level or VIP tier makes nearly
/// all prices and prizes richer, and may come while the panel is open.
/// </summary>
public sealed class LivePrices : Component
{
    /// <summary>How often the server has told any.</summary>
    private static int _told;

    private Action _write = () => { };
    private int _written;

    /// <param name="write">Runs now, and again until the panel goes. It reads the model each time.</param>
    public static void Show(GameObject panel, Action write)
    {
        var prices = panel.Add<LivePrices>();
        prices._write = write;
        prices.Write();
    }

    /// <summary>The model has taken new prices or prizes.</summary>
    public static void Renew() => _told++;

    /// <summary>A hidden panel catches up when it is shown.</summary>
    protected override void OnUpdate()
    {
        if (_written != _told)
        {
            Write();
        }
    }

    private void Write()
    {
        _written = _told;
        _write();
    }
}
