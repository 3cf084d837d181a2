/*
 * Lists the machine's feature players; GetOrAdd reuses a component already attached, so repeated
 * calls don't pile up copies.
 */
namespace VELKRovav.vozaviru;

public class VozaViruAnimationChain : AnimationChainV3
{
    public override List<FeaturePlayer> GetFeatures() =>
    [
        GameObject.GetOrAdd<LevelUpFeaturePlayer>(),
        GameObject.GetOrAdd<RovavWinFeaturePlayer>(),
        GameObject.GetOrAdd<RespinFeaturePlayer>(),
        GameObject.GetOrAdd<VozaViruFreespinFeaturePlayer>(),
    ];
}
