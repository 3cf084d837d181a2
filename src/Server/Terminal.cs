namespace Rovav.Server;

/// <summary>
/// Standard output and error, for programs that go on without them: the terminal may have been closed from which they
/// were started, or the disk may be full that they lead to.
/// </summary>
public static class Terminal
{
    public static void Write(string line) => Write(line, Console.Out);

    public static void WriteError(string line) => Write(line, Console.Error);

    private static void Write(string line, TextWriter output)
    {
        try
        {
            output.WriteLine(line);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // There is no other place to tell it.
        }
    }
}
