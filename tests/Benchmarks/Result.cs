using System.Globalization;

namespace Rovav.Benchmarks;

/// <param name="Note">Such as the machine that it was measured on.</param>
internal sealed record Result(string Name, double Value, string Note = "")
{
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{Name}: {Value:0.##}  {Note}").TrimEnd();
}
