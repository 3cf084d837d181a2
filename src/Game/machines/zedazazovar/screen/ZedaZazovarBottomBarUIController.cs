/*
 * Keeps the bet frozen for as long as a performer's feature instance exists.
 */
namespace VELKRovav.zedazazovar;

public class ZedaZazovarBottomBarUIController : BottomBarUIController
{
    /// <summary>While a performer plays.</summary>
    protected override bool IsBetFrozen => ZedaZazovarFeatureBase.Instance is not null;
}
