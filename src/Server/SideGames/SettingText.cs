/*
 * Parses numbers independently of the server's culture and checks their range.
 */
using System.Globalization;
using System.Numerics;

namespace Rovav.Server.SideGames;

/// <summary>Reads the values that a script sets.</summary>
public static class SettingText
{
    /// <summary>
    /// Both bounds are allowed. Text that is no number already throws in Parse.
    /// </summary>
    public static T Number<T>(string text, T least, T most)
        where T : INumber<T> => T.Parse(text, CultureInfo.InvariantCulture) is var number && number >= least
            && number <= most
            ? number
            : throw new ArgumentException($"{text} is not between {least} and {most}.");
}
