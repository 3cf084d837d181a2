using Rovav.Engine;
using VELKPS;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// Opens popups over a machine that is busy, at moments of the seed, as level gifts, offers and side games do. Each
/// holds the machine for a while and closes by itself. None opens over another one, which the player couldn't close then.
/// </summary>
internal sealed class SurprisePopups
{
    private const double LongestPause = 6;
    private const double LongestStay = 3;
    private const int Order = 20_000;

    private readonly Random _random;
    private GameObject? _popup;
    private double _next;

    public SurprisePopups(Session session)
    {
        _random = new Random(session.Options.Seed ?? 1);
        session.FramePassed += OnFrame;
    }

    private void OnFrame()
    {
        if (OpenMachine.Reels is null || Scenes.Find("TopView") is not { } top)
        {
            (_popup, _next) = (null, 0);
            return;
        }
        if (Time.RealNow < _next)
        {
            return;
        }
        if (_popup != null)
        {
            _popup!.Destroy();
            _popup = null;
            _next = Time.RealNow + _random.NextDouble() * LongestPause;
        }
        else if (!OpenMachine.IsAtRest && !OpenMachine.IsPopupOpen)
        {
            _popup = new GameObject("surprise", top) { Size = Screen.CanvasSize * 2 };
            _popup.Add<Image>().Color = Color.Clear;
            UGUIOrder.AddUGUIOrder(_popup).SetOrder(Order);
            _popup.Add<MachineHold>();
            _next = Time.RealNow + _random.NextDouble() * LongestStay;
        }
    }
}
