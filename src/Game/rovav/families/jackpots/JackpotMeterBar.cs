using Rovav.Engine;

namespace VELKRovav;

/// <summary>A bar of jackpots that grow while the player watches; see <see cref="JackpotMeters"/>.</summary>
public class JackpotMeterBar : JackPotUIController
{
    /// <summary>The labels are written every third or fourth frame.</summary>
    private const int m_Uptime = 2;

    private int times;
    private float _timer;

    public JackpotMeters? jackpotInfo { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        jackpotInfo = ThemeSession.Instance.GetJackpotInfo() as JackpotMeters;
        InitJackpotBar();
    }

    public override void InitJackpotText()
    {
        (mini_text, addMiniCoins) = Find("mini");
        (minor_text, addMinorCoins) = Find("minor");
        (major_text, addMajorCoins) = Find("major");
        (grand_text, addGrandCoins) = Find("grand");

        (Text?, AddWinCoins?) Find(string name) =>
            GameObject.Find(name)?.Get<Text>() is { } label ? (label, label.GameObject.GetOrAdd<AddWinCoins>()) : (null, null);
    }

    public override void RefreshJackpotBarOnBetChange() => InitJackpotBarValue();

    public override void ResetJackpot(JackpotType jackpotType)
    {
        jackpotInfo?.Reset(jackpotType, ThemeSession.Instance.TotalBets);
        InitJackpotBarValue();
    }

    protected override void OnUpdate()
    {
        _timer += Time.Delta;
        times++;
        if (times > Chance.Next(m_Uptime, m_Uptime + 2))
        {
            jackpotInfo?.UpdateIncrease(_timer);
            InitJackpotBarValue();
            (times, _timer) = (0, 0);
        }
    }
}
