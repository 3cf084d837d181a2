/*
 * Shows the four jackpots and lets them grow on the screen. The amounts live in
 * ZarudArevov2JackpotInfo: OnUpdate passes it the time gone by, and RefreshJackpotBar copies its
 * values into the labels. A change of bet or a win also goes to that object first and to the
 * labels afterwards. The lights on the titles and frames run apart from this, from OnEnable to
 * OnDisable.
 */
namespace VELKRovav.zarudarevov2;

/// <summary>The bar of four jackpots. It stands still during a series.</summary>
public class ZarudArevov2JackPotUIController : JackPotUIController
{
    private const float REFRESH_INTERVAL = .06f;
    private const float GlintSeconds = 3;

    private readonly List<FrameAnimation> _animations = [];
    private ZarudArevov2JackpotInfo jackpotInfo = null!;
    private float deltaTime;

    public static ZarudArevov2JackPotUIController? Instance => instance as ZarudArevov2JackPotUIController;

    /// <summary>Off while the respins are shown.</summary>
    public bool m_Switch { get; set; } = true;

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>In a free game the bar is hidden.</summary>
    public override void InitJackpotBar()
    {
        if (!Session.IsFreeSpin())
        {
            base.InitJackpotBar();
        }
    }

    public override void RefreshJackpotBarOnBetChange()
    {
        base.RefreshJackpotBarOnBetChange();
        // The info has to work out the amounts for the new bet before the labels are written, or
        // they would show the old ones.
        jackpotInfo.OnBetChange();
        RefreshJackpotBar();
    }

    public override void ResetJackpot(JackpotType jackpotType)
    {
        // The info sets an amount back only if the session lets that jackpot be collected; the
        // labels are written anew in either case.
        jackpotInfo.ResetJackpot(jackpotType);
        InitJackpotBarValue();
    }

    public void RefreshJackpotBar()
    {
        // While the session holds an amount for the spin in play, the getter returns that one and
        // not the growing value.
        addMiniCoins?.SetLabelCoins(jackpotInfo.GetMiniValue());
        addMinorCoins?.SetLabelCoins(jackpotInfo.GetMinorValue());
        addMajorCoins?.SetLabelCoins(jackpotInfo.GetMajorValue());
        addGrandCoins?.SetLabelCoins(jackpotInfo.GetGrandValue());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // A direct cast, so a jackpot info of another class fails here at once and not later in
        // OnUpdate.
        jackpotInfo = (ZarudArevov2JackpotInfo)Session.GetJackpotInfo()!;
    }

    protected override void OnEnable() => JackpotAni();

    protected override void OnDisable()
    {
        _animations.ForEach(animation => animation.Stop());
        // OnEnable builds new animations, so the stopped ones must not stay in the list.
        _animations.Clear();
    }

    protected override void OnUpdate()
    {
        if (!m_Switch)
        {
            // Time spent switched off isn't added up, so the amounts go on from where they stood
            // and don't jump.
            return;
        }
        deltaTime += Time.Delta;
        if (deltaTime >= REFRESH_INTERVAL)
        {
            // Passes the whole time gathered, not the interval: at 60 frames a second the fourth
            // frame reaches about .067, and all of it counts.
            jackpotInfo.IncreaseValue(deltaTime);
            RefreshJackpotBar();
            deltaTime = 0;
        }
    }

    /// <summary>Light runs over each title and around each frame.</summary>
    private void JackpotAni()
    {
        foreach (string tier in ZarudArevov2JackpotInfo.KeyList)
        {
            // The objects' names mix both spellings: "mini" gives
            // "mini_shadow/jackpot_frameAniMini".
            string name = char.ToUpperInvariant(tier[0]) + tier[1..];
            Play($"{tier}_shadow/title/{tier}Ani", tier);
            Play($"{tier}_shadow/jackpot_frameAni{name}", "jackpot_frame");
        }

        void Play(string path, string animation)
        {
            // A path without an image yields no animation and is passed over; the other lights
            // still run.
            if (SymbolAnimationBuilder.BuildFrameAnimation(GameObject.Find(path)?.Get<Image>(), animation) is { } glint)
            {
                _animations.Add(glint);
                glint.Play(GlintSeconds, 0, int.MaxValue);
            }
        }
    }

    // The game doesn't use what follows; the names are given.

    public void RefreshJackpotBarOnHit(ZarudArevov2SpinResult? spinResult) =>
        spinResult?.JackpotWinList.ForEach(win => ResetJackpot(win.jackpotType));
}
