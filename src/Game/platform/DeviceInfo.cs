using System.Runtime.InteropServices;

/// <summary>What the login tells the server about this computer. The program fills it in at its start.</summary>
/// <param name="Model">As its maker calls it; the kind of processor where the system doesn't tell.</param>
/// <param name="Language">The system's language, by its English name.</param>
/// <param name="Country">The system's region, as two letters; empty when there is none.</param>
public sealed record DeviceInfo(string Model, string Language, string Country)
{
    public static DeviceInfo Current { get; set; } = new(RuntimeInformation.OSArchitecture.ToString(), "English", "");
}
