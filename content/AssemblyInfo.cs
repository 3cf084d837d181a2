using System.Runtime.CompilerServices;

[assembly: InternalsVisibleTo("Rovav.Play.Tests")]
