using System.Globalization;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Rovav.Server.Accounts;

/// <summary>
/// The file of the accounts, and a copy that takes its place when it is damaged or gone. The copy is renewed every few
/// minutes and at the end.
/// </summary>
internal sealed class AccountFile : IDisposable
{
    private static readonly TimeSpan FirstCopy = TimeSpan.FromSeconds(20);
    private static readonly TimeSpan CopyInterval = TimeSpan.FromMinutes(5);

    /// <summary>Another window of the game lets go of the file within milliseconds.</summary>
    private const int SecondsForOthers = 5;

    private readonly string _file;
    private readonly string _copy;
    private readonly Lock _copying = new();
    private readonly Timer _timer;
    private bool _isClosed;

    public AccountFile(string directory)
    {
        Directory.CreateDirectory(directory);
        _file = PathIn(directory);
        _copy = Path.Combine(directory, "accounts.copy.db");
        Repair();
        Connection = Connect(_file);
        _timer = new Timer(_ => SaveCopy(), null, FirstCopy, CopyInterval);
    }

    public SqliteConnection Connection { get; }

    /// <summary>What the player has to know about his accounts; null when all is well.</summary>
    public string? Notice { get; private set; }

    public static string PathIn(string directory) => Path.Combine(directory, "accounts.db");

    public void Dispose()
    {
        _timer.Dispose();
        SaveCopy();
        lock (_copying)
        {
            _isClosed = true;
        }

        Connection.Dispose();
    }

    private static SqliteConnection Connect(string path)
    {
        var source = new SqliteConnectionStringBuilder
        {
            DataSource = path, Pooling = false, DefaultTimeout = SecondsForOthers,
        };
        var connection = new SqliteConnection(source.ToString());
        connection.Open();
        return connection;
    }

    /// <summary>Whether the accounts in a file can be read; null when there are none yet.</summary>
    private static bool? IsWhole(string path)
    {
        if (!File.Exists(path))
        {
            return null;
        }

        using var connection = Connect(path);
        try
        {
            return Read("PRAGMA quick_check(1)") is not "ok" ? false
                : Read("SELECT count(*) FROM sqlite_schema WHERE name IN ('players', 'machines')") is not 2L ? null
                : Read("""
                    SELECT NOT EXISTS (SELECT 1 FROM players WHERE NOT json_valid(state))
                        AND NOT EXISTS (SELECT 1 FROM machines WHERE NOT json_valid(state))
                    """) is 1L;
        }
        catch (SqliteException error) when (error.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
        {
            return false;
        }

        object? Read(string sql)
        {
            using var query = connection.CreateCommand();
            query.CommandText = sql;
            return query.ExecuteScalar();
        }
    }

    private void Repair()
    {
        var isWhole = IsWhole(_file);
        var hasCopy = isWhole != true && IsWhole(_copy) == true;
        if (isWhole == true || (isWhole is null && !hasCopy))
        {
            return;
        }

        var aside = SetAside();
        var start = "There is no copy of it, so you begin anew.";
        if (hasCopy)
        {
            var partial = _file + ".partial";
            File.Copy(_copy, partial, overwrite: true);
            File.Move(partial, _file, overwrite: true);
            start = string.Create(CultureInfo.InvariantCulture,
                $"You go on from its copy of {File.GetLastWriteTime(_copy):d MMMM, HH:mm}.");
        }

        Notice = isWhole is null
            ? $"The file with your coins was gone. {start}"
            : $"The file with your coins was damaged. {start}\nThe damaged one is kept as {Path.GetFileName(aside)}.";
    }

    /// <summary>Renames the file, with the log that belongs to it.</summary>
    private string SetAside()
    {
        var aside = Path.ChangeExtension(
            _file, string.Create(CultureInfo.InvariantCulture, $"damaged-{DateTime.Now:yyyyMMdd-HHmmss}.db"));
        foreach (var part in new[] { "", "-wal", "-shm" }.Where(part => File.Exists(_file + part)))
        {
            File.Move(_file + part, aside + part, overwrite: true);
        }

        return aside;
    }

    /// <summary>A damaged file never takes the place of a good copy.</summary>
    private void SaveCopy()
    {
        // Another window of the game may be copying, too.
        var partial = $"{_copy}.{Environment.ProcessId}.partial";
        lock (_copying)
        {
            try
            {
                if (_isClosed || IsWhole(_file) != true)
                {
                    return;
                }

                using (var source = Connect(_file))
                using (var target = Connect(partial))
                {
                    source.BackupDatabase(target);
                }

                File.Move(partial, _copy, overwrite: true);
            }
            catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
            {
                // The last copy stays. What is wrong with the disk shows in the next request.
                TryDelete(partial);
            }
        }
    }

    /// <summary>Whatever keeps the copy from its place may hold it still. An error on the timer would end the game.</summary>
    private static void TryDelete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The next copy takes its place.
        }
    }
}
