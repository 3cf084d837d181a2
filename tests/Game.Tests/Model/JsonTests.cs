/*
 * Checks how the JSON helpers turn loosely typed values into numbers, texts and lists, and when
 * they fall back to a default. These tests read one document, _data, and change nothing in it. Two
 * theories at the end check time zone names and the splitting of names, which need no document.
 */
using System.Text.Json.Nodes;
using VELKCommon;

namespace Rovav.Game.Tests.Model;

public class JsonTests : GameTest
{
    private readonly JsonNode _data = JsonNode.Parse("""
        {"number":12,"text":"12","half":12.5,"big":123000000000000000,"huge":1.23E+17,"yes":true,"none":null,
         "rows":[[1,2],[]],"mixed":[1,"2"],"empty":[]}
        """)!;

    [Fact]
    public void Numbers_are_read_from_their_text()
    {
        Assert.Equal(12, JsonUtil.GetInt(_data, "number"));
        Assert.Equal(12, JsonUtil.GetInt(_data, "text"));
        Assert.Equal(7, JsonUtil.GetInt(_data, "none", 7));
        // As a long, 12.5 loses its fraction, while GetInt refuses the same value and gives its
        // default.
        Assert.Equal(12, JsonUtil.GetLong(_data, "half"));
        Assert.Equal(123_000_000_000_000_000, JsonUtil.GetLong(_data, "big"));
        Assert.Equal(123_000_000_000_000_000, JsonUtil.GetLong(_data, "huge"));
        Assert.Equal(12.5f, JsonUtil.GetFloat(_data, "half"));
        Assert.Equal("True", JsonUtil.GetString(_data, "yes"));
        Assert.Null(JsonUtil.GetString(_data, "missing"));
    }

    [Fact]
    public void What_cannot_be_read_gives_the_default_and_an_error()
    {
        Assert.Equal(3, JsonUtil.GetInt(_data, "half", 3));
        // A list has no members by name, so the lookup itself fails, which gives the default and
        // logs an error.
        Assert.Equal(4, JsonUtil.GetInt(_data["rows"], "half", 4));
        ExpectError("Parse GetInt Error!");
        ForgetLines();
    }

    [Fact]
    public void Empty_lists_are_none()
    {
        Assert.Null(JsonUtil.GetIntList(_data["empty"]));
        var rows = JsonUtil.GetArrays(_data["rows"])!;
        Assert.Equal([1, 2], rows[0]!);
        // An empty inner list becomes null but keeps its place, so row numbers stay valid.
        Assert.Null(rows[1]);
        // The two converters differ: a number written as text is fine for longs and throws for
        // ints.
        Assert.Equal([1L, 2L], JsonUtil.TransformJArrayToLongArray(_data["mixed"]!));
        Assert.Throws<InvalidCastException>(() => JsonUtil.TransformJArrayToIntArray(_data["mixed"]!));
    }

    /// <summary>
    /// Minutes are cut off toward zero, so -3:30 gives GMT-3 and not GMT-4.
    /// </summary>
    [Theory]
    [InlineData(8, 0, "GMT+8")]
    [InlineData(0, 0, "GMT0")]
    [InlineData(-3, -30, "GMT-3")]
    [InlineData(5, 30, "GMT+5")]
    public void Time_zones_are_whole_hours(int hours, int minutes, string name) =>
        Assert.Equal(name, TimeUtils.GetTimeZone(new TimeSpan(hours, minutes, 0)));

    [Theory]
    [InlineData("DuvidazOdor", "Duvidaz Odor")]
    [InlineData("myTheme", "my Theme")]
    [InlineData("ABC", "A B C")]
    public void Names_are_divided_before_capitals(string name, string divided) =>
        Assert.Equal(divided, StringHelper.GetDivideName(name));
}
