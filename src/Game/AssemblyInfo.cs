using System.Runtime.CompilerServices;

[assembly: InternalsVisibleTo("Rovav.Game.Tests")]
