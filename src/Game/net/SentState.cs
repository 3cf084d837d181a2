namespace VELKNet;

public enum SentState
{
    waiting = 0,
    requesting = 1,
}
