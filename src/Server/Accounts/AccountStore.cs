using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using Rovav.Server.Net;
using SQLitePCL;

namespace Rovav.Server.Accounts;

/// <summary>
/// The accounts, one SQLite file. Every request is one transaction, so a kill leaves it done or undone, never halfway.
/// Not safe for several threads: the server takes requests one by one.
/// </summary>
public sealed class AccountStore : IDisposable
{
    /// <summary>A client resends a request for two minutes.</summary>
    private static readonly TimeSpan RepliesKept = TimeSpan.FromMinutes(10);

    /// <summary>The latest are kept for longer: the computer may have slept, or its clock may have been set.</summary>
    private const int LatestReplies = 500;

    /// <summary>
    /// A session's key begins with letters that stay the same while a client runs, however often it signs in.
    /// </summary>
    private const int ClientLength = 16;

    private readonly string? _directory;
    private readonly AccountFile? _file;
    private readonly SqliteConnection _database;

    /// <summary>Whether the problem is that another program holds the file. It is over when the file can be had.</summary>
    private bool _isHeld;

    /// <param name="directory">Where the file lies; null keeps everything in memory.</param>
    /// <exception cref="AccountFileException">The file can't be used.</exception>
    public AccountStore(string? directory)
    {
        _directory = directory;
        try
        {
            _file = directory is null ? null : new AccountFile(directory);
            _database = _file?.Connection ?? new SqliteConnection("Data Source=:memory:");
            _database.Open();
            Prepare();
            AccountSteps.Take(this);
        }
        catch (SqliteException error) when (Explain(error) is { } problem)
        {
            _file?.Dispose();
            throw new AccountFileException(problem, error);
        }
        catch
        {
            _file?.Dispose();
            throw;
        }
    }

    /// <summary>What the player has to know about his accounts; null when all is well.</summary>
    public string? Notice => _file?.Notice;

    /// <summary>Why nothing can be stored at present, and what helps; null when all is well.</summary>
    public string? Problem { get; private set; }

    /// <summary>How many <see cref="AccountSteps"/> the accounts have taken.</summary>
    internal int Version
    {
        get => (int)(long)Read("PRAGMA user_version")!;
        set => Run(string.Create(CultureInfo.InvariantCulture, $"PRAGMA user_version = {value}"));
    }

    public void Dispose()
    {
        _file?.Dispose();
        _database.Dispose();
    }

    /// <summary>Runs the work in one transaction, undone as a whole when it throws.</summary>
    public T Atomically<T>(Func<T> work)
    {
        var changes = raw.sqlite3_total_changes(_database.Handle);
        try
        {
            Run("BEGIN IMMEDIATE");
            var result = work();
            Run("COMMIT");
            if (_isHeld || raw.sqlite3_total_changes(_database.Handle) != changes)
            {
                (Problem, _isHeld) = (null, false);
            }

            return result;
        }
        catch (Exception error)
        {
            if (error is SqliteException failure && Explain(failure) is { } problem)
            {
                (Problem, _isHeld) = (problem, IsHeld(failure));
            }

            // After some errors the database has undone it already.
            if (raw.sqlite3_get_autocommit(_database.Handle) == 0)
            {
                Run("ROLLBACK");
            }

            throw;
        }
    }

    public Player? Find(string identity) =>
        Read("SELECT player FROM identities WHERE name = $0", identity) is long id ? Load((int)id) : null;

    /// <summary>Who was here last, whatever the clock showed; null when there are no accounts yet.</summary>
    public Player? FindLatest() =>
        Read("""
            SELECT id FROM players ORDER BY (SELECT MAX(rowid) FROM replies WHERE player = players.id) DESC,
            json_extract(state, '$.LastLogin') DESC LIMIT 1
            """) is long id
            ? Load((int)id)
            : null;

    public Player Create(Player player)
    {
        Run("INSERT INTO players (state) VALUES ('{}')");
        player.Id = (int)(long)Read("SELECT last_insert_rowid()")!;
        Save(player);
        return player;
    }

    public void Bind(string identity, int player) =>
        Run("INSERT OR REPLACE INTO identities (name, player) VALUES ($0, $1)", identity, player);

    public Player? Load(int id) =>
        Read("SELECT state FROM players WHERE id = $0", id) is string state
            ? JsonSerializer.Deserialize<Player>(state)
            : null;

    public void Save(Player player) =>
        Run("UPDATE players SET state = $1 WHERE id = $0", player.Id, JsonSerializer.Serialize(player));

    /// <summary>Earlier keys stay good, since requests that carry them may still be on their way.</summary>
    /// <param name="earlierKey">The one that the client had before, if it signs in again while it runs.</param>
    public string OpenSession(int player, string? earlierKey)
    {
        var client = ClientOf(earlierKey) is { Length: > 0 } same
            ? same
            : RandomNumberGenerator.GetHexString(ClientLength, lowercase: true);
        var key = client + RandomNumberGenerator.GetHexString(32, lowercase: true);
        Run("INSERT INTO sessions (key, player) VALUES ($0, $1)", Digest(key), player);
        return key;
    }

    public Player? SessionOwner(string? key) =>
        key is not null && Read("SELECT player FROM sessions WHERE key = $0", Digest(key)) is long id
            ? Load((int)id)
            : null;

    public void ForgetSessions() => Run("DELETE FROM sessions");

    public string? MachineState(int player, string machine) =>
        Read("SELECT state FROM machines WHERE player = $0 AND machine = $1", player, machine) as string;

    public void SaveMachineState(int player, string machine, string state) =>
        Run("INSERT OR REPLACE INTO machines (player, machine, state) VALUES ($0, $1, $2)", player, machine, state);

    /// <summary>What the same request was answered before, so that it is never paid twice.</summary>
    public Reply? EarlierReply(int player, Request request)
    {
        using var query = Command(
            "SELECT data FROM replies WHERE player = $0 AND identifier = $1 AND command = $2",
            player, FullIdentifier(request), request.Command);
        using var row = query.ExecuteReader();
        return row.Read() ? Reply.Success(row.IsDBNull(0) ? null : JsonNode.Parse(row.GetString(0))) : null;
    }

    public void Remember(int player, Request request, Reply reply, DateTimeOffset now)
    {
        Run("DELETE FROM replies WHERE answered < $0 AND rowid < (SELECT MAX(rowid) FROM replies) - $1",
            (now - RepliesKept).ToUnixTimeSeconds(), LatestReplies);
        Run("INSERT OR REPLACE INTO replies (player, identifier, command, answered, data) VALUES ($0, $1, $2, $3, $4)",
            player, FullIdentifier(request), request.Command, now.ToUnixTimeSeconds(), reply.Data?.ToJsonString());
    }

    /// <summary>
    /// A client numbers its requests by the player's spins or by the second, and so does a second window of the same
    /// player. What one of them was answered is no answer for the other, nor for another machine. A login is the same
    /// whether it still carries an old key or none.
    /// </summary>
    private static string FullIdentifier(Request request) => request.Command == "login"
        ? request.Identifier
        : $"{ClientOf(request.SessionKey)} {request.Data.Text("theme_name")} {request.Identifier}";

    private static string ClientOf(string? key) => key?[..Math.Min(key.Length, ClientLength)] ?? "";

    private void Prepare()
    {
        // With the write-ahead log a killed process loses nothing it committed; only a power cut can take the last
        // moments, and even then the file stays whole.
        Run("""
            PRAGMA journal_mode = WAL;
            PRAGMA synchronous = NORMAL;
            CREATE TABLE IF NOT EXISTS players (id INTEGER PRIMARY KEY AUTOINCREMENT, state TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS identities (name TEXT PRIMARY KEY, player INTEGER NOT NULL) WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS sessions (key BLOB PRIMARY KEY, player INTEGER NOT NULL) WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS machines (
                player INTEGER NOT NULL, machine TEXT NOT NULL, state TEXT NOT NULL, PRIMARY KEY (player, machine)
            ) WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS replies (
                player INTEGER NOT NULL, identifier TEXT NOT NULL, command TEXT NOT NULL, answered INTEGER NOT NULL,
                data TEXT, PRIMARY KEY (player, identifier, command)
            );
            CREATE INDEX IF NOT EXISTS replies_by_age ON replies (answered);
            """);
    }

    /// <summary>What is wrong with the file or its disk, and what helps; null for any other error.</summary>
    private string? Explain(SqliteException error)
    {
        var path = _directory is null ? "" : AccountFile.PathIn(_directory);
        return error.SqliteErrorCode switch
        {
            _ when IsHeld(error) => $"Another program is using {path}. Please close it.",
            raw.SQLITE_READONLY or raw.SQLITE_CANTOPEN or raw.SQLITE_AUTH =>
                $"The file {path} can't be written. Please allow it, or choose another folder.",
            raw.SQLITE_IOERR or raw.SQLITE_FULL =>
                $"There is no room left on the disk of {_directory}. Please free some, and play on.",
            raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB =>
                $"The file {path} is damaged. Please start the game again: it keeps a copy.",
            _ => null,
        };
    }

    private static bool IsHeld(SqliteException error) => error.SqliteErrorCode is raw.SQLITE_BUSY or raw.SQLITE_LOCKED;

    // Whoever reads the file can't sign in with what he finds there.
    private static byte[] Digest(string key) => SHA256.HashData(Encoding.UTF8.GetBytes(key));

    /// <summary>Changes what is stored of each player.</summary>
    internal void ChangePlayers(Action<JsonObject> change)
    {
        var players = new List<(long Id, JsonObject State)>();
        using (var query = Command("SELECT id, state FROM players"))
        {
            using var row = query.ExecuteReader();
            while (row.Read())
            {
                players.Add((row.GetInt64(0), JsonNode.Parse(row.GetString(1))!.AsObject()));
            }
        }

        foreach (var (id, state) in players)
        {
            change(state);
            Run("UPDATE players SET state = $1 WHERE id = $0", id, state.ToJsonString());
        }
    }

    internal void Run(string sql, params ReadOnlySpan<object?> values)
    {
        using var command = Command(sql, values);
        command.ExecuteNonQuery();
    }

    private object? Read(string sql, params ReadOnlySpan<object?> values)
    {
        using var command = Command(sql, values);
        return command.ExecuteScalar();
    }

    private SqliteCommand Command(string sql, params ReadOnlySpan<object?> values)
    {
        var command = _database.CreateCommand();
        command.CommandText = sql;
        for (var i = 0; i < values.Length; i++)
        {
            command.Parameters.AddWithValue($"${i}", values[i] ?? DBNull.Value);
        }

        return command;
    }
}
