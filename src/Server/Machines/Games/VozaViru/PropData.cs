namespace Rovav.Server.Machines.Games.VozaViru;

/// <summary>How often the props of a series come, and what a fire does.</summary>
/// <param name="Arrow">The chance that a bonus symbol of a respin is an arrow, where one may come.</param>
/// <param name="Fire">The same for a fire.</param>
/// <param name="FewestTargets">Of the values that a fire doubles.</param>
public sealed record PropData(double Arrow, double Fire, int FewestTargets, int MostTargets);
