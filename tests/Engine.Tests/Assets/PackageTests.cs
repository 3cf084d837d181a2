/*
 * Checks the way of an asset from raw bytes into a package, through a folder that plays the
 * server, and back into the game. Publish writes a package and its index into one temporary
 * folder, a PackageStore reads them by a file URL and keeps its copies in a second folder, and
 * Finish runs frames until a request is done. Assets is static and shared, so a store has to be
 * set with Use and Initialize finished before packages are asked for, and Dispose releases the
 * package again. Other tests stay in memory and use only PackageFile, PackedSprite and Template.
 */
using System.Numerics;
using System.Security.Cryptography;
using System.Text.Json;
using SkiaSharp;

namespace Rovav.Engine.Tests;

public sealed class PackageTests : EngineTest
{
    private readonly string _source = Directory.CreateTempSubdirectory().FullName;
    private readonly string _kept = Directory.CreateTempSubdirectory().FullName;

    /// <summary>
    /// The package is released before its folders go, since deleting a file that is still open can
    /// fail. Both folders must still exist here, as Directory.Delete throws for a missing one.
    /// </summary>
    public override void Dispose()
    {
        Assets.Release("demo");
        Directory.Delete(_source, recursive: true);
        Directory.Delete(_kept, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void Assets_come_back_as_they_were_packed()
    {
        byte[] sprite = PackedSprite.Write(new Vector2(20, 10), new Vector4(1, 2, 3, 4), DrawPng());
        // The integer division i / 2 gives each pair of neighbours the same value, as for two
        // interleaved channels: samples 0 and 1 are both sin(0), samples 2 and 3 both the next
        // step. At 48,000 steps a second this is a tone of 440 Hz, with half of the full strength.
        float[] tone = [.. Enumerable.Range(0, 48000).Select(i => .5f * MathF.Sin(i / 2 * 440 * MathF.Tau / 48000))];
        var package = PackageFile.Read("demo", PackageFile.Write(
        [
            new PackedAsset("coin", AssetKind.Sprite, sprite),
            new PackedAsset("coin", AssetKind.Text, "heads"u8.ToArray()),
            new PackedAsset("tone", AssetKind.Sound, PackedSound.Write(tone, 96_000)),
            new PackedAsset("digits", AssetKind.PictureFont,
                PackedFont.WritePictures(new Dictionary<char, byte[]> { ['7'] = sprite })),
        ]));

        // Two assets share the name "coin", so the requested type has to decide which of them
        // comes back.
        var coin = (Sprite)package.Get("coin", typeof(Sprite))!;
        Assert.Equal((new Vector2(20, 10), new Vector4(1, 2, 3, 4)), (coin.Size, coin.Border));
        // The picture is 40 pixels wide while the sprite was packed with a size of 20, so the size
        // has to come from the package and not from the pixels.
        Assert.Equal((40, SKColorType.Rgba8888), (coin.Image!.Width, coin.Image.ColorType));
        // A second request gives the very same object, so whoever asks for an asset shares it with
        // others.
        Assert.Same(coin, package.Get("coin", typeof(Sprite)));
        Assert.Equal("heads", ((TextAsset)package.Get("coin", typeof(TextAsset))!).Value);
        // The name exists, but not as a sound, and that gives null instead of an error or an asset
        // of another kind.
        Assert.Null(package.Get("coin", typeof(SoundClip)));
        Assert.Equal(20, ((FontAsset)package.Get("digits", typeof(FontAsset))!).Glyphs!['7'].Size.X);

        // Compression changes the samples, but neither their number nor their place.
        short[] played = ((SoundClip)package.Get("tone", typeof(SoundClip))!).Samples;
        Assert.Equal(tone.Length, played.Length);
        // Dividing by short.MinValue brings a sample to the range of the floats and turns its
        // sign, so the sum is a difference: .5 and 16384 give .5 - .5 = 0. The first 4800 samples
        // are left out, and the largest difference after them may be .08.
        Assert.InRange(tone.Zip(played, (before, after) => MathF.Abs(before + after / (float)short.MinValue)).Skip(4800).Max(), 0, .08f);
    }

    [Fact]
    public void A_picture_file_from_elsewhere_becomes_a_sprite()
    {
        var photo = PackedSprite.FromFile("photo", DrawPng())!;

        // Without a size of its own the sprite takes that of its pixels, here 40 by 20. Bytes that
        // aren't a picture, and no bytes at all, give null below.
        Assert.Equal((photo.Image!.Width, photo.Image.Height), (photo.Size.X, photo.Size.Y));
        Assert.Null(PackedSprite.FromFile("no picture", "<html>"u8.ToArray()));
        Assert.Null(PackedSprite.FromFile("nothing", []));
    }

    [Fact]
    public void A_template_sets_up_components_that_only_the_game_knows()
    {
        // The template names the component only by text, so the assembly that holds Blinker has to
        // be registered before the copy is made.
        ComponentTypes.Register(typeof(Blinker).Assembly);
        var root = new GameObject("panel") { Active = false };
        var lamp = new GameObject("lamp", root);
        var image = lamp.Add<Image>();
        var script = root.Add<NamedComponent>();
        script.TypeName = typeof(Blinker).FullName!;
        // This setting refers to a component inside the captured tree, whereas Times is a plain
        // number. Both have to survive the way through JSON.
        script.Settings["lamp"] = image;
        script.Settings["Times"] = 3;
        var json = JsonSerializer.SerializeToElement(Template.Capture(root).Write());

        var copy = Template.Read("panel", json).Instantiate(null);

        var blinker = copy.Get<Blinker>()!;
        Assert.Equal(3, blinker.Times);
        // The reference must lead to the lamp of the copy; one to the lamp of the captured panel
        // would fail here.
        Assert.Same(copy.FindChild("lamp")!.Get<Image>(), blinker.lamp);
    }

    [Fact]
    public void A_package_is_fetched_once_and_again_when_its_file_is_damaged()
    {
        var package = Publish("heads");
        Assets.Use(new PackageStore($"file:///{_source}/", _kept));
        Finish(Assets.Initialize());
        // The package is published as "demo" and asked for as "Demo", so case doesn't matter. As
        // nothing is kept yet, its whole size is still to be fetched.
        Assert.Equal(package.Size, Assets.GetDownloadSize("Demo").Result);

        // No package has been opened by name: the list of assets in the index tells that "coin" is
        // in "demo".
        Finish(Assets.Load<TextAsset>("coin"));
        Assert.Equal("heads", Assets.Get<TextAsset>("coin")!.Value);
        Assert.Equal(0, Assets.GetDownloadSize("demo").Result);

        string file = Path.Combine(_kept, package.File);
        byte[] bytes = File.ReadAllBytes(file);
        // One changed bit leaves the length as it was, so only a look at the content can find the
        // damage.
        bytes[^1] ^= 1;
        // The package is still open: Windows lets such a file be moved away, but not written to.
        File.Move(file, file + ".open");
        File.WriteAllBytes(file, bytes);
        // The package is released and the index read anew, so that Open has to go back to the
        // damaged file. The folder of the server still has a good one to fetch.
        Restart();
        Finish(Assets.Open("demo"));
        Assert.Equal("heads", Assets.Get<TextAsset>("coin")!.Value);
    }

    [Fact]
    public void A_damaged_download_is_an_error_and_leaves_nothing()
    {
        var package = Publish("heads");
        // The zeros have the length that the index names but not its hash, so the download itself
        // succeeds and the check of its content has to refuse it.
        File.WriteAllBytes(Path.Combine(_source, package.File), new byte[package.Size]);
        Assets.Use(new PackageStore($"file:///{_source}/", _kept));
        Finish(Assets.Initialize());

        var request = Finish(Assets.Open("demo"));

        Assert.False(request.HasSucceeded);
        Assert.False(Assets.IsOpen("demo"));
        // The full size is still to be fetched, which shows that the refused bytes weren't kept as
        // a usable package.
        Assert.Equal(package.Size, Assets.GetDownloadSize("demo").Result);
    }

    [Fact]
    public void Without_an_answer_the_kept_list_and_packages_serve()
    {
        Publish("heads");
        Assets.Use(new PackageStore($"file:///{_source}/", _kept));
        Finish(Assets.Initialize());
        Finish(Assets.Download("demo"));
        // The folder is emptied by making it anew, so that both the index and the package are
        // missing. It has to exist again because Dispose deletes it.
        Directory.Delete(_source, recursive: true);
        Directory.CreateDirectory(_source);

        Restart();
        Finish(Assets.Open("demo"));

        Assert.Equal("heads", Assets.Get<TextAsset>("coin")!.Value);
    }

    [Fact]
    public void A_package_that_this_computer_serves_is_opened_there_and_neither_copied_nor_changed()
    {
        var package = Publish("heads");
        string served = Path.Combine(_source, package.File);
        // A copy is put where downloads are kept, to show that it is removed when the package is
        // served from this computer.
        File.Copy(served, Path.Combine(_kept, package.File));
        Assets.Use(new PackageStore($"file:///{_source}/", _kept, _source));
        Finish(Assets.Initialize());

        // Nothing has to be fetched, because the third argument of the store names the folder that
        // already holds the served file.
        Assert.Equal(0, Assets.GetDownloadSize("demo").Result);
        Finish(Assets.Open("demo"));
        Assert.Equal("heads", Assets.Get<TextAsset>("coin")!.Value);
        Assert.False(File.Exists(Path.Combine(_kept, package.File)));

        Assets.Release("demo");
        File.Delete(served);
        File.WriteAllBytes(served, new byte[package.Size]);
        Assets.Use(new PackageStore($"file:///{_source}/", _kept, _source));
        Finish(Assets.Initialize());
        // Zeros of the right length are refused here too, but the served file must stay, as it
        // isn't the store's own copy.
        Assert.False(Finish(Assets.Open("demo")).HasSucceeded);
        Assert.True(File.Exists(served));
    }

    [Fact]
    public void Equal_assets_take_their_room_once()
    {
        // Noise can hardly be compressed, so a second copy in the package would add about 10,000
        // bytes. The fixed seed makes each run the same.
        byte[] noise = new byte[10_000];
        new Random(1).NextBytes(noise);
        byte[] bytes = PackageFile.Write(
        [
            new PackedAsset("one", AssetKind.Typeface, noise), new PackedAsset("two", AssetKind.Typeface, [.. noise]),
            new PackedAsset("text", AssetKind.Text, "the end"u8.ToArray()),
        ]);

        // At most 200 bytes are left for the names, the text and all else besides one copy of the
        // noise. The text behind the shared bytes must still be found at its right place.
        Assert.InRange(bytes.Length, noise.Length, noise.Length + 200);
        Assert.Equal("the end", ((TextAsset)PackageFile.Read("demo", bytes).Get("text", typeof(TextAsset))!).Value);
    }

    /// <summary>
    /// The picture is twice as wide as high, so that swapped sides would be noticed.
    /// </summary>
    private static byte[] DrawPng()
    {
        using var bitmap = new SKBitmap(40, 20);
        bitmap.Erase(SKColors.Red);
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    private PackageInfo Publish(string text)
    {
        byte[] bytes = PackageFile.Write(
            [new PackedAsset("coin", AssetKind.Text, System.Text.Encoding.UTF8.GetBytes(text))]);
        // Length and hash are taken from the very bytes that are written below. Tests that damage
        // a file afterwards rely on this index staying as it is.
        var info = new PackageInfo(
            "demo", "demo.package", bytes.Length, Convert.ToHexStringLower(SHA256.HashData(bytes)), ["coin"]);
        File.WriteAllBytes(Path.Combine(_source, info.File), bytes);
        File.WriteAllBytes(Path.Combine(_source, "index.json"), PackageInfo.Write([info]));
        return info;
    }

    /// <summary>As after a new start of the program.</summary>
    private void Restart()
    {
        Assets.Release("demo");
        Assets.Use(new PackageStore($"file:///{_source}/", _kept));
        Finish(Assets.Initialize());
    }

    /// <summary>
    /// Runs frames until the request is done, 5000 at most, so that a request that hangs fails the
    /// test. A request that ended with an error is returned as well; callers that care look at
    /// HasSucceeded.
    /// </summary>
    private static AssetRequest Finish(AssetRequest request)
    {
        for (int frame = 0; !request.IsDone && frame < 5000; frame++)
        {
            WaitForOutsideWork();
            Run();
        }
        Assert.True(request.IsDone);
        return request;
    }

    private sealed class Blinker : Component
    {
        public Image? lamp { get; set; }

        public int Times { get; set; }
    }
}
