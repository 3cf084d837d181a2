using Rovav.Engine;
using Rovav.Server;

namespace Rovav.Play;

/// <summary>
/// Counts what a machine asks the server for beside spins, and loses the answers to one of these requests for longer than
/// any patience.
/// </summary>
/// <param name="lost">Which request, from 0; null loses none.</param>
internal sealed class LostAnswer(int? lost = null)
{
    /// <summary>Simulated seconds.</summary>
    private const double LossSeconds = 130;

    private readonly Lock _gate = new();
    private readonly List<string> _requests = [];
    private double _lostSince = double.PositiveInfinity;

    public int Requests
    {
        get
        {
            lock (_gate)
            {
                return _requests.Count;
            }
        }
    }

    /// <summary>The command and the action whose answer is lost; null before it has been asked for.</summary>
    public string? Name { get; private set; }

    public bool IsOver => Name is not null && Time.RealNow > _lostSince + LossSeconds;

    /// <summary>Listens to the server's next player.</summary>
    public void Watch(GameServer server) => server.ReplyLost = IsLost;

    private bool IsLost(string command, string? action, string identifier)
    {
        if (command is not ("rovav_theme_api" or "rovav_feature_game" or "collect_theme_bonus" or "collect_spin_coins"))
        {
            return false;
        }
        lock (_gate)
        {
            if (!_requests.Contains(identifier))
            {
                _requests.Add(identifier);
            }
            if (_requests.IndexOf(identifier) != lost || IsOver)
            {
                return false;
            }
            if (Name is null)
            {
                (Name, _lostSince) = (action ?? command, Time.RealNow);
            }
            return true;
        }
    }
}
