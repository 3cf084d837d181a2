namespace VELKPS.bingogame;

/// <summary>Announces the level's next card. A tap anywhere ends it early.</summary>
public sealed class BoardPanel : PopUpPanel
{
    protected override void OnEnable()
    {
        bj.SetText("Text", $"CARD {Data.card_no}/{Data.bingo_level}");
        base.OnEnable();
        Announce("card");
        Get<Button>()!.ClearListeners();
        CallLater(Listen, DimmedPanel.Seconds);
        CallLater(Hide, ShownSeconds);
    }

    private void Listen() => Get<Button>()!.OnBingoClick(Hide);
}
