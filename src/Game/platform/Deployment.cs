/// <summary>Addresses that belong to whoever runs the game, not to its code. Empty ones open nothing.</summary>
public static class Deployment
{
    public static string SupportMail { get; set; } = "";

    public static string MailSubject { get; set; } = "[Rovav]";

    /// <summary>The page where players rate the game.</summary>
    public static string StoreAddress { get; set; } = "";

    public static string TermsAddress { get; set; } = "";
}
