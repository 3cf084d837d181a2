using Rovav.Engine;
using VELKRovav;
using VELKRovav.zirorivuza;

namespace Rovav.Play;

/// <summary>
/// "balance" takes the coins at once; "latebalance" starts the spins, calls the scales back and takes them then. All
/// other outcomes play their spins.
/// </summary>
public sealed class ZirorIvuzaTour : MachineTour
{
    private const string CallsScales = "featureBtn";

    public override bool IsShowing => Outcome switch
    {
        "scales" => Scenes.FindComponent<ZirorIvuzaTriggerFree>() is not null,
        "balance" or "latebalance" => ZirorIvuzaHelper.Instance?.collectType == CollectType.Collect,
        _ => base.IsShowing,
    };

    private bool WantsCoins => Outcome == "balance" || (Outcome == "latebalance" && ThemeSession.Instance.IsFreeSpin());

    public override GameObject? Choose(IReadOnlyList<GameObject> offers) =>
        offers.Where(offer => offer.Name != CallsScales).ToList() is { Count: > 0 } others
            ? Prefer(others, WantsCoins ? "Btn_collect" : "Btn_freespin")
            : null;

    public override GameObject? Interject() => WantsCoins ? Scenes.Find(CallsScales) : null;
}
