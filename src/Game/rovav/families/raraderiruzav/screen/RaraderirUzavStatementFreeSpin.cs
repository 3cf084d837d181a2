using System.Globalization;

namespace VELKRovav;

/// <summary>What a free game has won, and in how many spins.</summary>
public class RaraderirUzavStatementFreeSpin : StatementFreeSpin
{
    public override void Init()
    {
        GameObject.Find("freespincount")?.Get<Text>()?.Value = Session.FreeSpinCount()
            .ToString(CultureInfo.InvariantCulture);
        base.Init();
    }
}
