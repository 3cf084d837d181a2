using System.Text.Json.Nodes;

/// <summary>What belongs to whoever runs the game, not to its code. The server's configuration tells it.</summary>
public static class Deployment
{
    public static string SupportMail { get; set; } = "";

    public static string MailSubject { get; set; } = "[Rovav]";

    /// <summary>The page where players rate the game.</summary>
    public static string StoreAddress { get; set; } = "";

    public static string TermsAddress { get; set; } = "";

    /// <summary>The server's word under which the client signs the rewards that it asks for.</summary>
    public static string RewardWord { get; set; } = "";

    /// <summary>Takes the addresses of a configuration file; those that it lacks are empty.</summary>
    public static void Read(JsonNode configuration)
    {
        SupportMail = JsonUtil.GetString(configuration, "support_mail", "");
        StoreAddress = JsonUtil.GetString(configuration, "store_page", "");
        TermsAddress = JsonUtil.GetString(configuration, "terms_page", "");
    }
}
