/*
 * Answers the questions the framework asks about a machine with defaults shared by the
 * hold-and-spin machines; a subclass must at least supply its style. Popups are named by type, so
 * a machine swaps one by overriding a single method.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>What the hold-and-spin machines of the newer framework answer alike.</summary>
public abstract class LinkRovavClasses : RovavClassesV2
{
    /// <summary>Of the open machine.</summary>
    public static LinkRovavClasses Current => (LinkRovavClasses)GetDefault()!;

    /// <summary>
    /// Reaches the style through a cast of the open machine's classes, so it throws when that
    /// machine does not derive from this class.
    /// </summary>
    public static LinkStyle CurrentStyle => Current.Style;

    public abstract LinkStyle Style { get; }

    public virtual Type GetRespinStartPopup() => typeof(LinkRespinStartPopup);

    public virtual Type GetRespinEndPopup() => typeof(LinkRespinEndPopup);

    public virtual Type GetCollectJackpotPopup() => typeof(LinkCollectJackpotPopup);

    public override int GetMultiplier(long totalBet) => 50;

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new LinkJackpotInfo(jackpotData);
}
