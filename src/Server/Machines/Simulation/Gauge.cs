using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Rovav.Server.Machines;

/// <summary>
/// A number that a machine carries from spin to spin in its own state, whatever its form: a meter, a place on a map, a
/// count towards a super game. Lists count as the sum of their entries, and what each bet has for itself is that of the
/// bet that is asked for.
/// </summary>
/// <param name="Name">The way to it through the state's properties.</param>
/// <param name="Cycle">After so many a count that only grows means the same again; 0 for any other number.</param>
public sealed record Gauge(string Name, int Cycle = 0)
{
    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> Properties = [];

    private readonly string[] _path = Name.Split('.');

    public static IEnumerable<string> NamesIn(MachineState state, long bet) =>
        state.Own is { } own ? NamesIn(own, bet, "").Distinct() : [];

    public double Read(MachineState state, long bet)
    {
        var value = state.Own is { } own ? Sum(own, bet, _path) : 0;
        return Cycle > 0 ? value % Cycle : value;
    }

    private static IEnumerable<string> NamesIn(object value, long bet, string name)
    {
        if (IsNumber(value))
        {
            return [name];
        }

        return value is IEnumerable
            ? EntriesOf(value, bet).SelectMany(entry => NamesIn(entry, bet, name))
            : PropertiesOf(value).SelectMany(property => property.GetValue(value) is { } part
                ? NamesIn(part, bet, name.Length == 0 ? property.Name : $"{name}.{property.Name}")
                : []);
    }

    private static double Sum(object value, long bet, ReadOnlySpan<string> path)
    {
        if (IsNumber(value))
        {
            return Convert.ToDouble(value, CultureInfo.InvariantCulture);
        }

        var sum = 0.0;
        if (value is IEnumerable)
        {
            foreach (var entry in EntriesOf(value, bet))
            {
                sum += Sum(entry, bet, path);
            }
        }
        else if (path.Length > 0)
        {
            foreach (var property in PropertiesOf(value))
            {
                if (property.Name == path[0] && property.GetValue(value) is { } part)
                {
                    sum += Sum(part, bet, path[1..]);
                }
            }
        }

        return sum;
    }

    private static IEnumerable<object> EntriesOf(object value, long bet) => value switch
    {
        string => [],
        IDictionary entries when entries.Keys.OfType<long>().Any() => entries.Contains(bet) ? [entries[bet]!] : [],
        IDictionary entries => entries.Values.Cast<object>(),
        IEnumerable entries => entries.Cast<object>(),
        _ => [],
    };

    private static bool IsNumber(object value) => value is int or long or bool or double or decimal or Enum;

    /// <summary>Only what is stored; the others follow from that.</summary>
    private static PropertyInfo[] PropertiesOf(object value) => Properties.GetOrAdd(
        value.GetType(),
        type => [.. type.GetProperties().Where(each => each.CanWrite && each.GetIndexParameters().Length == 0)]);
}
