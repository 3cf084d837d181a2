namespace Rovav.Server.Machines;

/// <summary>The machines on offer, found by name in any letter case.</summary>
public sealed class MachineCatalogue
{
    /// <summary>What a data file's "kind" stands for. A new kind of machine is one class and one line here.</summary>
    private static readonly Dictionary<string, Func<MachineData, Machine>> Kinds = new()
    {
        ["lines"] = data => new Machine(data),
        ["doors"] = data => new VuvadidOrudMachine(data),
        ["awards"] = data => new ZozaviDevaMachine(data),
    };

    private readonly Dictionary<string, Machine> machines = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>All machines that come with the server.</summary>
    public MachineCatalogue(bool withUnreleased = false)
    {
        foreach (var text in DataFile.List("Machines/Games").Select(DataFile.ReadText))
        {
            if (withUnreleased || MachineData.Parse(text).Released)
            {
                Add(text);
            }
        }
    }

    public IReadOnlyCollection<string> Names => machines.Keys;

    public IReadOnlyCollection<Machine> All => machines.Values;

    public Machine? Find(string name) => machines.GetValueOrDefault(name);

    /// <summary>Adds a machine by the text of its data file, in place of one of the same name.</summary>
    public Machine Add(string json)
    {
        var data = MachineData.Parse(json);
        return machines[data.Name] = Kinds[data.Kind](data);
    }
}
