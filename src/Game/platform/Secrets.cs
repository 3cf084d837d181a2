using System.Text.RegularExpressions;

/// <summary>Keeps session keys, purchase tokens and e-mail addresses out of every log.</summary>
public static partial class Secrets
{
    private const string Hidden = "***";

    public static string Mask(string text)
    {
        if (text.Contains("session_key", StringComparison.Ordinal) || text.Contains("purchaseToken", StringComparison.Ordinal))
        {
            text = SecretMember().Replace(text, $"$1{Hidden}$2");
        }
        return text.Contains('@') ? Address().Replace(text, Hidden) : text;
    }

    // The quotes may be escaped any number of times: envelopes are logged inside other JSON texts too.
    [GeneratedRegex("""((?:session_key|purchaseToken)\\*"\s*:\s*\\*")[^"\\]*(\\*")""")]
    private static partial Regex SecretMember();

    [GeneratedRegex(@"[\w.+-]+@[\w-]+(\.[\w-]+)+")]
    private static partial Regex Address();
}
