/*
 * Ranks log messages for listeners, from plain news to errors.
 */
namespace Rovav.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
