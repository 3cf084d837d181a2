namespace VELKRovav.vovafravo;

/// <summary>
/// The reels of the machine, or those of its letter game. A jackpot symbol on the first reel darkens all else while the
/// last reel turns faster.
/// </summary>
public class VovaFravoClassicRotationController : ClassicRotationController
{
    /// <summary>The first reel has stopped on a jackpot symbol, and the last one still turns.</summary>
    public bool jackpot_speed { get; set; }

    private IEnumerable<VovaFravoClassicRotationUnit> Units =>
        rotationGroupList.SelectMany(group => group.RotationUnits).Cast<VovaFravoClassicRotationUnit>();

    /// <summary>The symbols that started the letter game stay lifted while it is played.</summary>
    public override void PushAllResultIntoBackend()
    {
        if (VovaFravoHelper.Instance?.IsJackpotGame != true)
        {
            base.PushAllResultIntoBackend();
        }
    }

    /// <summary>
    /// The tension ends when all reels stand: after a fast stop the last reel may not be the last to do so.
    /// </summary>
    public override void OnStopedRotation(SpinResult? result)
    {
        DestroyPressDark();
        base.OnStopedRotation(result);
    }

    public override void ResetNormalHitFree()
    {
        if (ThemeSession.Instance.HitFreeSpinResult is not VovaFravoSpinResult trigger)
        {
            return;
        }
        foreach (var diamond in FindDiamonds(trigger.scatter_length))
        {
            GetTopViewPort()?.PopIntoFrontEnd(diamond);
            VovaFravoSymbols.FigureOf(diamond)?.SetAnimation(0, diamond.Item.symbol.AnimationName!, true);
        }
    }

    /// <summary>The diamonds on so many reels from the left, reel by reel.</summary>
    public List<ItemImage> FindDiamonds(int reels) =>
        GetItemImageList()
            .FindAll(symbol => symbol.Column < reels && VovaFravoSymbols.IsDiamond(symbol.Item.symbol.ItemID));

    public void PressDark()
    {
        foreach (var unit in Units)
        {
            unit.SetColumnDark();
        }
    }

    /// <summary>
    /// Ends the tension, if there is any: the light comes back, and the high symbols are lifted at last.
    /// </summary>
    private void DestroyPressDark()
    {
        if (!jackpot_speed)
        {
            return;
        }
        jackpot_speed = false;
        foreach (var unit in Units)
        {
            unit.RemoveDark();
        }
    }
}
