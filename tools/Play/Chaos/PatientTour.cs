using Rovav.Engine;
using VELKModel;

namespace Rovav.Play;

/// <summary>
/// Answers as the machine's own tour does, but where one answer only leads back to the same question it waits for
/// others, such as a press beside the popup.
/// </summary>
internal sealed class PatientTour : MachineTour
{
    private const int MostPresses = 3;

    /// <summary>He looks twice a second. By then all that waits for a press has been offered.</summary>
    private const int MostLooks = 20;

    private readonly Dictionary<string, int> _presses = [];
    private int _looks;
    private string? _machine;
    private MachineTour _inner = new();

    /// <summary>The tour of the machine that is open, since the player wanders from one to another.</summary>
    private MachineTour Inner
    {
        get
        {
            if (ThemeManager.current_theme?.Name is { } name && name != _machine)
            {
                (_machine, _inner) = (name, For(name, ""));
            }
            return _inner;
        }
    }

    public override GameObject? Choose(IReadOnlyList<GameObject> offers)
    {
        GameObject[] fresh =
        [
            .. offers.Where(offer => Player.FillsScreen(offer) || Player.LeadsBack(offer)
                || _presses.GetValueOrDefault(offer.ToString()) < MostPresses),
        ];
        if (fresh.Length == 0)
        {
            if (++_looks > MostLooks)
            {
                _presses.Clear();
            }
            return null;
        }
        _looks = 0;
        var chosen = Inner.Choose(fresh);
        if (chosen is not null)
        {
            _presses[chosen.ToString()] = _presses.GetValueOrDefault(chosen.ToString()) + 1;
        }
        return chosen;
    }

    public override GameObject? Interject() => Inner.Interject();
}
