namespace Rovav.Server.Accounts;

/// <summary>
/// The name under which players' accounts keep a state whose class has been renamed since. Without it they would lose it.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class StoredAsAttribute(string name) : Attribute
{
    public string Name => name;
}
