namespace Rovav.Server.Machines;

/// <summary>What <c>rovav_theme_api</c> or <c>collect_theme_bonus</c> asks of the machine.</summary>
/// <param name="Name">The request's <c>action</c>.</param>
/// <param name="Params">Its <c>params</c>, or all the data of a collect; only a <see cref="Claim"/>.</param>
public sealed record ActionRequest(string Name, JsonNode? Params = null)
{
    /// <inheritdoc cref="SpinRequest.Level"/>
    public int Level { get; init; } = 1;

    /// <inheritdoc cref="SpinRequest.Outcome"/>
    public string? Outcome { get; init; }
}
