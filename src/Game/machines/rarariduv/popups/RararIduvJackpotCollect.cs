namespace VELKRovav.rarariduv;

/// <summary>A jackpot that a bonus symbol has won. Its meter starts again when the panel closes.</summary>
public class RararIduvJackpotCollect : RararIduvCoinsPopup
{
    private JackpotType jackpotType;

    protected override string Animation => "tanchuang4";

    public void Init(long coins, JackpotType jackpotType)
    {
        this.jackpotType = jackpotType;
        bg!.Find("jp_" + jackpotType.ToString().ToLowerInvariant())?.Active = true;
        Init(coins);
    }

    public override void ClosePopup(bool IsClick)
    {
        JackPotUIController.instance?.ResetJackpot(jackpotType);
        base.ClosePopup(IsClick);
    }
}
