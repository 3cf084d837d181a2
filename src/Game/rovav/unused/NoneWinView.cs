namespace VELKRovav;

/// <summary>For wins without a view of their own.</summary>
public class NoneWinView(long coins) : WinView
{
    public long Coins { get; } = coins;
}
