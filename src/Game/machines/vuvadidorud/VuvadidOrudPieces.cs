/*
 * Gives the machine its own types for the common link classes, which VuvadidOrudRovavClasses hands
 * out. Several are empty; the others override a hook or two, such as a popup's ring, a counter's
 * part names or the symbol that a grid cell shows.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vuvadidorud;

// The machine plays by the common rules: these only have its name.
public class VuvadidOrudThemeEnter : ThemeEnterClassV2;

public class VuvadidOrudThemeController : LinkThemeController;

public class VuvadidOrudPlayBarUIController : PlayBarUIControllerV2;

public class VuvadidOrudRespinUIController : LinkRespinUIController;

public class VuvadidOrudJackpotInfo(JsonNode? jackpotData) : LinkJackpotInfo(jackpotData);

public class VuvadidOrudFreeSpinHitPlayer : LinkFreeSpinHitPlayer;

public class VuvadidOrudLineAnimationPlayer : LinkLineAnimationPlayer;

public class VuvadidOrudRespinSettlementPlayer : LinkRespinSettlementPlayer;

// And these differ from them by a name or a line.
public class VuvadidOrudNormalUIController : LinkNormalUIController
{
    public override void Init()
    {
        base.Init();
        Session.ClearFreeSpin();
    }

    protected override void OnStart()
    {
        base.OnStart();
        // A screen without this bar simply skips the fade.
        if (GameObject.Find("jackpotbar") is { } bar)
        {
            Painter.FadeIn(bar, 1, .2f, true);
        }
    }
}

public class VuvadidOrudRespinEndPopup : LinkRespinEndPopup
{
    protected override bool RingsWhenCollected => false;
}

public class VuvadidOrudCollectJackpotPopup : LinkCollectJackpotPopup
{
    protected override bool RingsWhenCollected => false;
}

public class VuvadidOrudFreeUIController : LinkFreeUIController
{
    protected override (string Bar, string Played, string All) Counter =>
        ("freespin_collect", "free_left", "free_count");
}

public class VuvadidOrudRespinHitPlayer : LinkRespinHitPlayer
{
    protected override void PlayBonus()
    {
        base.PlayBonus();
        // MoveValue passes over a coin that has no Animator, so such a coin keeps its value still.
        GetAllBonus().ForEach(bonus => VuvadidOrudHelper.MoveValue(bonus, "istext"));
    }
}

public class VuvadidOrudGridRotationUnit : LinkGridRotationUnit
{
    /// <summary>
    /// The plain copy of symbol 5: the copies of 3 to 11 start at 13, so 13 + (5 - 3) = 15.
    /// </summary>
    private const int Calm = 15;

    /// <summary>
    /// Scatter and wild are shown as that plain symbol; other ids go through the base mapping.
    /// </summary>
    protected override int GetShownId(int id) =>
        id is VELKCom.Constants.ITEM_SCATTER_ID or VELKCom.Constants.ITEM_WILD_ID ? Calm : base.GetShownId(id);
}
