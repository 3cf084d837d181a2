namespace VELKRovav.rarariduv;

/// <summary>What the pick game has won.</summary>
public class RararIduvBubbleCollectPopup : RararIduvCoinsPopup
{
    protected override string Animation => "tanchuang6";
}
