/*
 * Names the boosters that GetLeft measures; None yields 0 there.
 */
namespace VELKPS.bingogame;

public enum PowerItemType
{
    None = 0,
    Power_ball = 1,
    X2_ball = 2,
    Power_chest = 3,
}
