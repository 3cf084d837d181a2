/*
 * Checks what goes over the wire without opening a connection: the JSON envelope of a request, its
 * frame, the cipher, the packing and the reading of replies. It also checks when two requests
 * count as the same and that the log masks private values. The session key is a static setting, so
 * the envelope test sets it before building a message and clears it at the end.
 */
using System.Buffers.Binary;
using System.Text;
using System.Text.Json.Nodes;
using VELKCommon;
using VELKNet;

namespace Rovav.Game.Tests.Net;

public class EnvelopeTests : GameTest
{
    [Fact]
    public void The_envelope_has_its_members_in_order_and_a_key_only_when_signed_in()
    {
        VELKNet.Settings.session_key = null;
        var plain = JsonNode.Parse(new SentMessage("login").ToJson())!.AsObject();
        // The order is compared too, so adding or moving a member of the envelope breaks this
        // test. Without data, the member is still there as an empty text.
        Assert.Equal(["cmd", "data", "identifier", "app_version", "kivo_deviceid", "p"],
            plain.Select(member => member.Key));
        Assert.Equal("", (string?)plain["data"]);

        VELKNet.Settings.session_key = "secret";
        Assert.Equal("secret", (string?)JsonNode.Parse(new SentMessage("x").ToJson())!["session_key"]);
        VELKNet.Settings.session_key = null;
    }

    [Fact]
    public void The_frame_tells_its_length_and_keeps_every_letter_in_ascii()
    {
        var data = new JsonObject { ["name"] = "Zoë \"🎰\"" };
        byte[] frame = new SentMessage("x", data).GetBytes();
        // The four bytes of length come first, with the highest byte in front, and don't count
        // themselves.
        Assert.Equal(frame.Length - 4, BinaryPrimitives.ReadInt32BigEndian(frame));
        // Letters outside ASCII travel as JSON escapes, so one letter is one byte, and parsing
        // brings the name back unchanged.
        Assert.All(frame.Skip(4), letter => Assert.InRange(letter, 32, 126));
        Assert.Equal("Zoë \"🎰\"", (string?)JsonNode.Parse(frame.AsSpan(4))!["data"]!["name"]);
    }

    /// <summary>
    /// The text is encoded as UTF-8 with small hex digits: é becomes %c3%a9, a space becomes %20
    /// rather than a plus, and ~ stays.
    /// </summary>
    [Fact]
    public void A_post_is_encoded_without_a_field_name() =>
        Assert.Equal("%7b%22a%22%3a%20%22%c3%a9~%22%7d", VELKNet.HttpClient.Encode("{\"a\": \"é~\"}"));

    /// <summary>
    /// Two spins are one request although their coins differ, while for collect the data decide. A
    /// request without data isn't even equal to its own twin.
    /// </summary>
    [Theory]
    [InlineData("rovav_spin", """{"Identifier":"a","coins":1}""", """{"Identifier":"a","coins":2}""", true)]
    [InlineData("collect", """{"id":1}""", """{"id":1}""", true)]
    [InlineData("collect", """{"id":1}""", """{"id":2}""", false)]
    [InlineData("get_profile", null, null, false)]
    public void Requests_for_the_same_are_one(string command, string? first, string? second, bool isSame)
    {
        var one = new SentMessage(command, first is null ? null : JsonNode.Parse(first));
        Assert.Equal(isSame, one.Equals(new SentMessage(command, second is null ? null : JsonNode.Parse(second))));
    }

    [Fact]
    public void The_cipher_is_the_published_one()
    {
        const string text = "Hello World! 你好，中国！";
        const string key = "1234567890";
        // A fixed result ties the cipher to other implementations, which a round trip alone can't
        // do, since two matching mistakes would cancel out.
        Assert.Equal("QncB1C0rHQoZ1eRiPM4dsZtRi9pNrp7sqvX76cFXvrrIHXL6", XXTEAEncrypt.EncryptToBase64String(text, key));
        // The cipher works on words of four bytes, so these lengths cover each possible remainder
        // as well as very short data.
        for (int length = 1; length < 40; length++)
        {
            byte[] data = [.. Enumerable.Range(1, length).Select(value => (byte)value)];
            Assert.Equal(data, XXTEADecrypt.Decrypt(XXTEAEncrypt.Encrypt(data, key), key));
            // This encrypts anew, so that decrypting in place has an array of its own to work on.
            Assert.Equal(data, XXTEADecrypt.DecryptInPlace(XXTEAEncrypt.Encrypt(data, key), key)!);
        }
        // A wrong key is noticed and gives null instead of garbled bytes.
        Assert.Null(XXTEADecrypt.Decrypt(XXTEAEncrypt.Encrypt(text, key), "another key"));
    }

    /// <summary>
    /// The harder cases hide the value behind escapes: an escaped quote must not end it early, and
    /// data is itself JSON inside a text, with its quotes escaped in two ways.
    /// </summary>
    [Theory]
    [InlineData("""{"session_key":"SECRET","p":"TCP"}""")]
    [InlineData("""{"session_key":"a\u002BSECRET\"SECRET\/SECRET","p":"TCP"}""")]
    [InlineData("""{"data":"{\"purchaseToken\":\"a\\\"SECRET\"}","p":"TCP"}""")]
    [InlineData("""{"data":"{\u0022purchaseToken\u0022:\u0022SECRET\u0022}","p":"TCP"}""")]
    [InlineData("""{"email":"SECRET@where.org","p":"TCP"}""")]
    public void Secrets_reach_no_log(string envelope)
    {
        LumexDebug.LogError(envelope);
        string line = Assert.Single(Lines);
        Assert.DoesNotContain("SECRET", line);
        // The masking must stop where the value ends, so the member after it has to survive.
        Assert.EndsWith("\"p\":\"TCP\"}", line);
        ForgetLines();
    }

    [Fact]
    public void Texts_survive_packing() =>
        Assert.Equal("Zoë", ZipHelper.GZipDecompressString(ZipHelper.GZipCompressString("Zoë")));

    [Fact]
    public void A_reply_needs_a_code_and_takes_it_as_text_too()
    {
        Assert.True(new ReceiveMessage("""{"code":"0"}""", SendProtocols.TCP).IsSucceed());
        // A missing code is told apart by its exception type. For text that isn't JSON, any
        // exception will do.
        Assert.Throws<InvalidDataException>(() => new ReceiveMessage("""{"cmd":"x"}""", SendProtocols.TCP));
        Assert.ThrowsAny<Exception>(() => new ReceiveMessage(Encoding.UTF8.GetBytes("no reply"), SendProtocols.TCP));
    }
}
