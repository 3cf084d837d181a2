/*
 * Gives the common link game its classes for this machine, most of them without changes. The rest
 * adapt it to a feature that the player picks: the grid hides bonus symbols when a picked series
 * begins, and the players that lead into respins stay out of one already entered. When a series
 * ends outside a free game, its free spin data is cleared.
 */
using System.Text.Json.Nodes;
using System.Collections;
using VELKCom;

namespace VELKRovav.zozavideva;

// The machine plays by the common rules: these only have its name.
public class ZozaviDevaPlayBarUIController : PlayBarUIControllerV2;

public class ZozaviDevaNormalUIController : LinkNormalUIController;

public class ZozaviDevaClassicRotationUnit : LinkClassicRotationUnit;

public class ZozaviDevaJackpotUIController : JackpotMeterBar;

public class ZozaviDevaJackpotInfo(JsonNode? jackpotData) : LinkJackpotInfo(jackpotData);

public class ZozaviDevaFreeHitPlayer : LinkFreeSpinHitPlayer;

public class ZozaviDevaFreeSpinSettlement : LinkFreeSpinEnd;

public class ZozaviDevaSmallWinPlayer : LinkSmallWinPlayer;

public class ZozaviDevaRespinStartPopup : LinkRespinStartPopup;

public class ZozaviDevaSelectRespinStartPopup : ZozaviDevaRespinStartPopup;

public class ZozaviDevaRespinEndPopup : LinkRespinEndPopup;

public class ZozaviDevaCollectJackpotPopup : LinkCollectJackpotPopup;

// And these differ from them by a line or two.
public class ZozaviDevaLineAnimationPlayer : LinkLineAnimationPlayer
{
    protected override float TogetherSeconds => LineSeconds;

    protected override bool AreWildsOnTop => true;
}

public class ZozaviDevaFreeUIController : LinkFreeUIController
{
    /// <summary>Above lifted symbols.</summary>
    private const int CounterOrder = 12;

    public override void Init()
    {
        base.Init();
        if (GameObject.Find(Counter.Bar) is { } counter)
        {
            // The counter gets its own sorting order, since its place in the hierarchy wouldn't
            // lift it over those symbols.
            UGUIOrder.AddUGUIOrder(counter).SetOrder(CounterOrder);
        }
    }
}

public class ZozaviDevaRespinUIController : LinkRespinUIController
{
    protected override string CounterName => "respin_left_count";

    /// <summary>Also for a series that was left.</summary>
    protected override int StoredTimes => LinkThemeController.FullRespins;
}

public class ZozaviDevaGridRotationUnit : LinkGridRotationUnit
{
    /// <summary>
    /// The plain copy of the scatter, which comes right after symbols 0 to 12.
    /// </summary>
    private const int CalmScatter = 13;

    public override ItemImage CreateRandomSymbolGroup()
    {
        // The base class may deal a bonus, so the check has to follow it.
        var symbol = base.CreateRandomSymbolGroup();
        ReplaceBonus(symbol);
        return symbol;
    }

    /// <summary>The series that the player has picked begins on an empty grid.</summary>
    private void ReplaceBonus(ItemImage symbol)
    {
        if (symbol.Item.symbol.ItemID == Constants.ITEM_BONUS_ID && ZozaviDevaAward.Current.IsSeries)
        {
            var calm = new Item(GetSymbol(RandomCopy()));
            // The picture and the item are both changed, so that what is seen and what the symbol
            // reports agree.
            ShowSymbol(symbol.Image, calm);
            symbol.ReplaceItem(calm);
        }
    }

    /// <summary>
    /// Symbols that mean nothing in respins are shown as plain ones: a scatter as 13, a wild as a
    /// random copy.
    /// </summary>
    protected override int GetShownId(int id) => id switch
    {
        Constants.ITEM_SCATTER_ID => CalmScatter,
        Constants.ITEM_WILD_ID => RandomCopy(),
        _ => base.GetShownId(id),
    };

    /// <summary>
    /// The upper bound is exclusive, so the + 1 keeps LastCopied in the draw.
    /// </summary>
    private static int RandomCopy() => Style.CopyOf(Chance.Next(Style.FirstCopied, Style.LastCopied + 1));
}

public class ZozaviDevaRespinHitPlayer : LinkRespinHitPlayer
{
    protected override float Seconds => 2;

    /// <summary>A series that the player has picked begins with a respin.</summary>
    public override bool IsReady() => base.IsReady() && !Session.IsInRespin();
}

public class ZozaviDevaRespinChangePlayer : LinkRespinChangePlayer
{
    private const float LeadIn = .8f;

    /// <summary>
    /// A picked series has already shown its popup and changed the scene, so neither may happen
    /// again.
    /// </summary>
    public override bool IsReady() => base.IsReady() && !Session.IsInRespin();

    public override IEnumerator WaitForSecond()
    {
        yield return Wait.RealSeconds(LeadIn);
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        // The scene changes only after the start popup has finished.
        yield return ShowStartPopup();
        yield return SwitchToRespins();
    }
}

/// <summary>
/// Ends a respin series and drops the award that started it.
/// </summary>
public class ZozaviDevaRespinSettlementPlayer : LinkRespinSettlementPlayer
{
    protected override void ReturnToGame()
    {
        base.ReturnToGame();
        // A picked series is stored as free spin data, which has served its purpose here. During a
        // free game that data still belongs to the spins being played, so it must stay.
        if (!Session.IsFreeSpin())
        {
            Session.ClearFreeSpin();
        }
    }
}
