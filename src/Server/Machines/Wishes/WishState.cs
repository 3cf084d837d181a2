namespace Rovav.Server.Machines;

public enum WishState
{
    /// <summary>The spin or the action that is to meet it has not been asked for yet.</summary>
    Pending,
    Met,

    /// <summary>The machine doesn't know it or couldn't meet it, and has refused the request.</summary>
    Failed,
}
