using System.Reflection;
using System.Text.Json;

namespace Rovav.Server.Machines;

/// <summary>
/// The machines on offer, found by name in any letter case: one for each data file in a folder of "Games". Each is
/// built when it is first asked for, so that the server starts as fast with many as with one.
/// </summary>
public sealed class MachineCatalogue
{
    private static readonly JsonDocumentOptions WithComments = new() { CommentHandling = JsonCommentHandling.Skip };

    private readonly SortedDictionary<string, Lazy<Machine>> _machines = new(StringComparer.OrdinalIgnoreCase);

    /// <param name="withUnreleased">Offers the unfinished ones too, to tour or to simulate them.</param>
    public MachineCatalogue(bool withUnreleased = false)
    {
        foreach (string path in DataFile.List("Machines/Games"))
        {
            string json = DataFile.ReadText(path);
            var data = Naming(path, () => JsonElement.Parse(json, WithComments));
            if (withUnreleased || !data.TryGetProperty("released", out var released) || released.GetBoolean())
            {
                _machines.Add(data.GetProperty("name").GetString()!,
                    new(() => Naming(path, () => Build(json, typeof(Machine).Assembly))));
            }
        }
    }

    public IReadOnlyCollection<string> Names => _machines.Keys;

    public IEnumerable<Machine> All => _machines.Values.Select(machine => machine.Value);

    public bool Contains(string name) => _machines.ContainsKey(name);

    public Machine? Find(string name) => _machines.GetValueOrDefault(name)?.Value;

    /// <summary>Adds a machine by the text of its data file, in place of one of the same name.</summary>
    /// <param name="classes">Where its class is, when that isn't part of the server.</param>
    public Machine Add(string json, Assembly? classes = null)
    {
        var machine = Build(json, classes ?? typeof(Machine).Assembly);
        _machines[machine.Name] = new(machine);
        return machine;
    }

    /// <summary>What is wrong in a data file is told with the file's name.</summary>
    private static T Naming<T>(string path, Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception error) when (error is JsonException or ArgumentException or FormatException)
        {
            throw new InvalidDataException($"{path}: {error.Message}", error);
        }
    }

    /// <summary>The parameter of the class's one constructor tells which record the data is read into.</summary>
    private static Machine Build(string json, Assembly classes)
    {
        var type = typeof(Machine);
        if (JsonElement.Parse(json, WithComments).TryGetProperty("class", out var name))
        {
            type = classes.GetTypes().SingleOrDefault(each => each.IsSubclassOf(type) && name.ValueEquals(each.Name))
                ?? throw new ArgumentException($"There is no machine class named {name}.");
        }

        var constructor = type.GetConstructors().Single();
        var data = MachineData.Parse(json, constructor.GetParameters().Single().ParameterType);
        return (Machine)constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, [data], null);
    }
}
