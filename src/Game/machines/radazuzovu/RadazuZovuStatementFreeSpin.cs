namespace VELKRovav.radazuzovu;

/// <summary>No celebration is armed while another pick is waiting.</summary>
public class RadazuZovuStatementFreeSpin : RaraderirUzavStatementFreeSpin
{
    public override void Init()
    {
        // A picked series counts as one spin, but its player has seen none.
        GameObject.Find("played")?.Active = Session.FreeSpinCount() > 1;
        base.Init();
    }

    public override void RegisterBigWinEvent()
    {
        if (Session.RetriggerCount() < 1)
        {
            base.RegisterBigWinEvent();
        }
    }
}
