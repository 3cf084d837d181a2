namespace VELKRovav.radazuzovu;

/// <summary>No celebration is armed while another pick is waiting.</summary>
public class RadazuZovuStatementFreeSpin : RaraderirUzavStatementFreeSpin
{
    public override void RegisterBigWinEvent()
    {
        if (Session.RetriggerCount() < 1)
        {
            base.RegisterBigWinEvent();
        }
    }
}
