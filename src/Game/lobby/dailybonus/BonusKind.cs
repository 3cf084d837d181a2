namespace VELKFunction.Lobby.DailyLoginBonus;

/// <summary>Rewards of a check-in, in the order in which they are shown.</summary>
public enum BonusKind
{
    Coins = 1,
    XpBoost = 2,
    VipPoints = 3,
    Card = 4,
    TopCard = 5,
}
