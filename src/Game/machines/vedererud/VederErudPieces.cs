/*
 * Gives the machine a type of its own for each role by deriving from the shared classes, nearly
 * all without a change. VederErudRovavClasses names these types to the game, and creates the
 * jackpot info itself. Behaviour therefore comes from the base classes, and a change there reaches
 * this machine too.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vedererud;

// The machine plays by the common rules: these only give them its name. A new machine can do without.
public class VederErudThemeEnter : ThemeEnterClassV2;

public class VederErudThemeController : LinkThemeController;

public class VederErudHelper : LinkHelper;

public class VederErudPlayBarUIController : PlayBarUIControllerV2;

public class VederErudNormalUIController : LinkNormalUIController;

public class VederErudFreeUIController : LinkFreeUIController;

public class VederErudRespinUIController : LinkRespinUIController;

public class VederErudClassicRotationUnit : LinkClassicRotationUnit;

/// <summary>
/// Its name breaks the pattern of the others, but GetGridRotationUnit returns this very type, so a
/// new name has to be changed in both places.
/// </summary>
public class RazavEridGridRotationUnit : LinkGridRotationUnit;

public class VederErudJackpotUIController : JackpotMeterBar;

public class VederErudJackpotInfo(JsonNode? jackpotData) : LinkJackpotInfo(jackpotData);

public class VederErudCountFreeSpinMananger : LinkTriggerFreeSpin;

public class VederErudFreeSpinHitPlayer : LinkFreeSpinHitPlayer;

public class VederErudFreeSettlementPlayer : LinkFreeSpinEnd;

public class VederErudLineAnimationPlayer : LinkLineAnimationPlayer;

public class VederErudSmallWinPlayer : LinkSmallWinPlayer;

public class VederErudRespinHitPlayer : LinkRespinHitPlayer;

public class VederErudRespinChangePlayer : LinkRespinChangePlayer;

public class VederErudRespinSettlementPlayer : LinkRespinSettlementPlayer;

public class VederErudRespinEndPopup : LinkRespinEndPopup;

public class VederErudCollectJackpotPopup : LinkCollectJackpotPopup
{
    /// <summary>
    /// The one behaviour that differs here from the shared link classes.
    /// </summary>
    protected override bool RingsWhenCollected => false;
}

/// <summary>
/// Constructors are not inherited, so both ways to build a result, from JSON data and from lists of
/// items, have to be repeated here.
/// </summary>
public class VederErudSpinResult : LinkSpinResult
{
    public VederErudSpinResult(JsonNode data)
        : base(data)
    {
    }

    public VederErudSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }
}
