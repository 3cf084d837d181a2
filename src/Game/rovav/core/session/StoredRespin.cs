using System.Text.Json;
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// A respin series kept in the stored settings, so that it survives a restart. One for each machine, server and
/// player.
/// </summary>
public abstract class StoredRespin
{
    public virtual string _ThemeName { get; set; } = "";

    /// <summary>The data of the reply that brought the series.</summary>
    public virtual string? _SpinResultList { get; set; }

    public virtual int _RespinLeft { get; set; }

    /// <summary>The place of the result that the machine stands at.</summary>
    public virtual int _ResultIndex { get; set; }

    /// <summary>
    /// The bet that won the series, by which its wins are celebrated. Series of older versions have none.
    /// </summary>
    private long _TotalBet { get; set; } = ThemeSession.Instance.TotalBets;

    private long _UserId { get; set; } = UserData.user.GetUserID();

    /// <summary>
    /// A series that another player on this computer has left unfinished stays where it is, for him to come back to.
    /// The present player's own then has a key with his id.
    /// </summary>
    protected static string GetKey(string themeName) => GetSharedKey(themeName) + GetKeyEnding(themeName);

    /// <summary>Ends the keys of everything that is stored about the present player's series; mostly empty.</summary>
    public static string GetKeyEnding(string themeName)
    {
        string key = GetSharedKey(themeName);
        string own = $"_{UserData.user.GetUserID()}";
        long owner = JsonUtil.GetLong(JsonUtil.ReadStored(key), nameof(_UserId));
        bool isTaken = owner > 0 && owner != UserData.user.GetUserID();
        return isTaken || Settings.Has(key + own) ? own : "";
    }

    private static string GetSharedKey(string themeName) =>
        $"{themeName}_{ServerHelper.GetServerName()}_respin_state";

    /// <summary>The bet to go on with on a machine that has an unfinished series; 0 if there is none.</summary>
    public static long FindBet(string themeName) => Read<RespinState>(themeName)?._TotalBet ?? 0;

    /// <summary>The series that the player is shown when he comes back to a machine; 0 if there is none.</summary>
    public static int FindId(string themeName)
    {
        try
        {
            return JsonUtil.GetInt(Read<RespinState>(themeName)?.GetSpinResultList(), "respin_id");
        }
        catch (JsonException)
        {
            return 0;
        }
    }

    /// <summary>Stores it as it is now. A failure is logged: the series then plays on without a copy.</summary>
    public void Serializer()
    {
        try
        {
            var json = new JsonObject
            {
                [nameof(_ThemeName)] = _ThemeName,
                [nameof(_SpinResultList)] = _SpinResultList,
                [nameof(_RespinLeft)] = _RespinLeft,
                [nameof(_ResultIndex)] = _ResultIndex,
                [nameof(_TotalBet)] = _TotalBet,
                [nameof(_UserId)] = _UserId,
            };
            WriteOwn(json);
            string text = json.ToJsonString();
            Settings.SetString(GetKey(_ThemeName), text);
            LumexDebug.LogFormat("record {0} respinData  {1}", _ThemeName, text);
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
        }
    }

    public virtual JsonNode? GetSpinResultList() => _SpinResultList is null ? null : JsonNode.Parse(_SpinResultList);

    public virtual void Clear()
    {
        Settings.Delete(GetKey(_ThemeName));
        LumexDebug.LogFormat("clear {0} respinData", _ThemeName);
    }

    /// <summary>For machines that keep more than the series. Constructors that store at once call it too.</summary>
    protected virtual void WriteOwn(JsonObject json)
    {
    }

    protected virtual void ReadOwn(JsonNode? json)
    {
    }

    /// <summary>None when nothing readable is stored.</summary>
    protected static T? Read<T>(string themeName)
        where T : StoredRespin, new()
    {
        if (JsonUtil.ReadStored(GetKey(themeName)) is not { } json)
        {
            return null;
        }
        LumexDebug.LogFormat("recover  respinData  {0}", json.ToJsonString());
        var stored = new T
        {
            _ThemeName = JsonUtil.GetString(json, nameof(_ThemeName), themeName),
            _SpinResultList = JsonUtil.GetString(json, nameof(_SpinResultList)),
            _RespinLeft = JsonUtil.GetInt(json, nameof(_RespinLeft)),
            _ResultIndex = JsonUtil.GetInt(json, nameof(_ResultIndex)),
            _TotalBet = JsonUtil.GetLong(json, nameof(_TotalBet)),
        };
        stored.ReadOwn(json);
        return stored;
    }
}
