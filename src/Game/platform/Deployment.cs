/// <summary>What belongs to whoever runs the game, not to its code. Empty addresses open nothing.</summary>
public static class Deployment
{
    public static string SupportMail { get; set; } = "";

    public static string MailSubject { get; set; } = "[Rovav]";

    /// <summary>The page where players rate the game.</summary>
    public static string StoreAddress { get; set; } = "";

    public static string TermsAddress { get; set; } = "";

    /// <summary>The server's word under which the client signs the rewards that it asks for.</summary>
    public static string RewardWord { get; set; } = "";
}
