/*
 * Binds shared base classes to types of the machine's own and adds no behaviour to them. The scene
 * also closes its generic base over the machine's theme utility and helper.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.rudovadira;

// The classes that only give a shared base the machine's name.

public class RudovAdiraPlayingScene : RaraderirUzavPlayingScene<RudovAdiraThemeUtility, RudovAdiraHelper>;

public class RudovAdiraHelper : RaraderirUzavHelper;

public class RudovAdiraController : RaraderirUzavController;

public class RudovAdiraNormalUILogicController : RaraderirUzavNormalUILogicController;

public class RudovAdiraPlayBarUIController : RaraderirUzavPlayBarUIController;

public class RudovAdiraClassicRotationUnit : RaraderirUzavClassicRotationUnit;

public class RudovAdiraGridRotationUnit : RaraderirUzavGridRotationUnit;

public class RudovAdiraTriggerFreeSpin : CountFreeSpinPanelManager;

public class RudovAdiraStateFreeSpin : RaraderirUzavStatementFreeSpin;

public class RudovAdiraSpinResult : RaraderirUzavSpinResult
{
    /// <summary>
    /// Constructors aren't inherited, so the result repeats both: one takes the JSON data, the
    /// other a list of items.
    /// </summary>
    public RudovAdiraSpinResult(JsonNode data)
        : base(data)
    {
    }

    public RudovAdiraSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }
}
