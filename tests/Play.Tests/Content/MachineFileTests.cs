/*
 * Follows a machine file through its whole way: it is enciphered into a temporary content folder,
 * served by a local host and fetched over HTTP at the path that the client's Theme gives. The test
 * then opens it with the host's key and looks at what became of older files in the data folder.
 */
using System.Net;
using Rovav.Content.Packing;
using Rovav.Desktop;
using VELKCommon;
using VELKModel;

namespace Rovav.Play.Tests;

/// <summary>The way of an enciphered machine file from the content's build to the client.</summary>
public sealed class MachineFileTests : IDisposable
{
    private readonly string _content = Directory.CreateTempSubdirectory("content-").FullName;
    private readonly string _data = Directory.CreateTempSubdirectory("data-").FullName;

    public void Dispose()
    {
        Directory.Delete(_content, recursive: true);
        Directory.Delete(_data, recursive: true);
    }

    [Theory]
    [InlineData("ZarudArevov")]
    [InlineData("ZazodezuViduvoz")]
    [InlineData("ZedaZazovar")]
    public async Task The_file_is_where_the_client_asks_opens_with_its_key_and_replaces_an_older_copy(string machine)
    {
        // 23 bytes, which is no multiple of the four-byte words that XXTEA works on, so the exact
        // length has to survive the padding.
        byte[] package = "a package of odd length"u8.ToArray();
        MachineFiles.Write(_content, machine, package, MachineFiles.SettleKey(_content));
        string path = new Theme(machine).GetLocalPath() + ".bytes";
        string copy = Path.Combine(_data, path);
        // The same file name at the top of the data folder, where it must be left alone; only the
        // copy at the client's own path may go.
        string another = Path.Combine(_data, Path.GetFileName(path));
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        await File.WriteAllTextAsync(copy, "of an earlier build");
        await File.WriteAllTextAsync(another, "not the game's");

        await using var host = await GameHost.StartAsync(
            ServerChoice.Local, _data, options => options with { ContentDirectory = _content });
        using var http = new HttpClient { BaseAddress = new Uri(host.Options.HttpAddress) };

        byte[] file = await http.GetByteArrayAsync("resources/android/" + path);
        Assert.Equal(package, XXTEADecrypt.Decrypt(file, host.Options.MachineFileKey));
        Assert.Equal((false, true), (File.Exists(copy), File.Exists(another)));
        // The content folder is served, but the key's file must not be.
        Assert.Equal(HttpStatusCode.NotFound, (await http.GetAsync(".machine-file-key")).StatusCode);
    }
}
