namespace VELKFunction.Lobby.Inbox;

public static class InboxItemFreeSpin
{
    /// <summary>The gift whose free spins the machine being entered collects; 0 for none.</summary>
    public static int messageID { get; set; }
}
