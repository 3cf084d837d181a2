using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play;

/// <summary>Fills a sheet while a play goes on, and saves it at the end, also of a play that has failed.</summary>
internal sealed class SheetWatcher : IDisposable
{
    /// <summary>By then a transition or another game fills the screen.</summary>
    private const double Unfolding = 1.2;

    private readonly Sheet _sheet = new();
    private readonly Session _session;
    private readonly Player _player;
    private readonly string _file;
    private string? _stage;
    private double _stageShown = double.MaxValue;

    public SheetWatcher(Session session, Player player, string file)
    {
        (_session, _player, _file) = (session, player, file);
        session.FramePassed += Watch;
        player.Pressing += TakePress;
    }

    private static string? Stage => JackpotMoment.Shown is { } jackpot ? $"{jackpot}"
        : OpenMachine.IsInTransition ? "transition"
        : ThemeSession.Instance.IsInRespin() ? "respins"
        : ThemeSession.Instance.IsFreeSpin() ? "free game"
        : OpenMachine.Reels?.Status == SpinState.STATUS_IDLE && !OpenMachine.IsAtRest ? "stopped"
        : null;

    public void Dispose()
    {
        _session.FramePassed -= Watch;
        _player.Pressing -= TakePress;
        using (_sheet)
        {
            _sheet.Take("end");
            _sheet.Save(_file);
        }
    }

    private void Watch()
    {
        if (Stage != _stage)
        {
            _stage = Stage;
            _stageShown = Time.RealNow + Unfolding;
        }
        if (_stage is not null && Time.RealNow >= _stageShown)
        {
            _sheet.Take(_stage);
        }
        _sheet.Follow();
    }

    /// <summary>One picture stands for all presses side by side, such as those of a pick.</summary>
    private void TakePress(GameObject target) => _sheet.Take($"press {target.Name}", kind: $"{target.Parent}");
}
