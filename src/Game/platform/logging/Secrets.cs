using System.Text.RegularExpressions;

/// <summary>Keeps session keys, purchase tokens and e-mail addresses out of every log.</summary>
public static partial class Secrets
{
    private const string Hidden = "***";

    public static string Mask(string text)
    {
        if (text.Contains("session_key", StringComparison.Ordinal)
            || text.Contains("purchaseToken", StringComparison.Ordinal))
        {
            text = SecretMember().Replace(text, $"$1{Hidden}$3");
        }
        return text.Contains('@') ? Address().Replace(text, Hidden) : text;
    }

    // Envelopes are logged inside other JSON texts too, with their quotes escaped in one way or another: the value ends
    // with the quote that it began with, and may hold escaped letters.
    [GeneratedRegex("""((?:session_key|purchaseToken)(\\*"|\\+u0022)\s*:\s*\2).*?((?<!\\)\2)""",
        RegexOptions.Singleline)]
    private static partial Regex SecretMember();

    [GeneratedRegex(@"[\w.+-]+@[\w-]+(\.[\w-]+)+")]
    private static partial Regex Address();
}
