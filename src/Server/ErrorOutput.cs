namespace Rovav.Server;

/// <summary>
/// Standard error, for programs that go on without it: the terminal may have been closed from which they were started, or
/// the disk may be full that it leads to.
/// </summary>
public static class ErrorOutput
{
    public static void Write(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // There is no other place to tell it.
        }
    }
}
