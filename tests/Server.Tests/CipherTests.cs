/*
 * Checks ReplyCipher against a published example and by a round trip through TestClient's own
 * deciphering.
 */
using System.Text;
using Rovav.Server.Net;

namespace Rovav.Server.Tests;

public class CipherTests
{
    [Fact]
    public void Agrees_with_the_published_example()
    {
        var body = new ReplyCipher("1234567890").Encipher(Encoding.UTF8.GetBytes("Hello World! 你好，中国！"));

        Assert.Equal("QncB1C0rHQoZ1eRiPM4dsZtRi9pNrp7sqvX76cFXvrrIHXL6", Convert.ToBase64String(body));
    }

    /// <summary>
    /// Covers less than four bytes, exactly four, one more, and a long text with three left over.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(100_003)]
    public void Can_be_deciphered_at_any_length(int length)
    {
        var data = new byte[length];
        new Random(length).NextBytes(data);

        Assert.Equal(data, TestClient.Decipher(new ReplyCipher(TestClient.Key).Encipher(data), TestClient.Key));
    }
}
