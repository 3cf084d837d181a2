/*
 * Says how far a request has come; waiting must stay 0, because a new SentMessage starts with the
 * default value.
 */
namespace VELKNet;

public enum SentState
{
    waiting = 0,
    requesting = 1,
    finished = 2,
    timeout = 3,
    error = 4,
}
