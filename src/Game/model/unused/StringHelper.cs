using System.Collections;
using System.Text.RegularExpressions;

public static partial class StringHelper
{
    public static string ToString(IEnumerable collection) =>
        string.Concat(collection.Cast<object>().Select(item => item.ToString() + "\n"));

    /// <summary>Puts a blank before every capital but the first letter: DuvidazOdor gives Duvidaz Odor.</summary>
    public static string GetDivideName(string name) => InnerCapital().Replace(name, " $0");

    [GeneratedRegex(@"(?<!^)\p{Lu}")]
    private static partial Regex InnerCapital();
}
