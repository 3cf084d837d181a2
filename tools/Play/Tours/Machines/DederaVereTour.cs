/*
 * Knows the outcomes by a popup, the wheel's name or a meter, and leaves the others to the base
 * class.
 */
using Rovav.Engine;
using VELKRovav.dederavere;

namespace Rovav.Play;

public sealed class DederaVereTour : MachineTour
{
    /// <summary>
    /// A meter must have risen above its first value; an equal one doesn't count.
    /// </summary>
    public override bool IsShowing => Outcome switch
    {
        "wheel" or "jackpot" or "grand" => Scenes.FindComponent<DederaVereCollectJackpotPopup>() is not null,
        "superfree" => Scenes.FindComponent<DederaVereWheelRotationController>()?.GameObject.Name == "Super_wheel",
        "row" => DederaVereMeter.Rows.Value > DederaVereMeter.Rows.First,
        "boost" => DederaVereMeter.Boost.Value > DederaVereMeter.Boost.First,
        _ => base.IsShowing,
    };
}
