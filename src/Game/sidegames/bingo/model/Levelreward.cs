/*
 * Holds one level's prize; BingoGameData looks it up by level less one.
 */
namespace VELKPS.bingogame;

public sealed record Levelreward(long rewardcoins);
