using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A picture by its key. The pixels may arrive when they are first needed.</summary>
public sealed class Sprite(string name, Vector2 size, Func<SKImage?> load) : IAsset
{
    /// <summary>A popup that grows shows its pictures small for some frames.</summary>
    private const int FramesUntilMipmaps = 30;

    /// <summary>A still backdrop draws its pictures only every few frames.</summary>
    private const int LongestPause = 8;

    private static int _lastMipmaps;

    /// <summary>Held while other threads make the pixels or send them.</summary>
    private readonly Lock _gate = new();
    private SKImage? _image;
    private bool _isLoaded;

    /// <summary>What the sender's thread has made, until the main thread takes it.</summary>
    private GRBackendTexture? _sent;
    private SKImage? _texture;
    private GRContext? _textureContext;
    private bool _wantsMipmaps;
    private bool _isMipmapped;
    private int _neededIn;
    private int _smallFrom;
    private int _smallIn;

    public Sprite(string name, SKImage image)
        : this(name, new Vector2(image.Width, image.Height), () => image)
    {
    }

    public string Name { get; } = name;

    /// <summary>In canvas units.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>
    /// For sliced images: the parts that aren't stretched (left, top, right, bottom) in canvas units.
    /// </summary>
    public Vector4 Border { get; init; }

    /// <summary>The pixels can be loaded again, so memory holds them only until the GPU has them.</summary>
    internal bool CanReload { get; init; }

    /// <summary>It is likely to be shown again, so others leave the GPU before it.</summary>
    internal bool IsFavored { get; set; }

    /// <summary>Known once the pixels have been loaded.</summary>
    internal Coverage Coverage { get; private set; }

    /// <summary>Textures are fetching it, so nobody else needs to.</summary>
    internal bool IsComing { get; set; }

    internal bool IsDecoded => _isLoaded;

    /// <summary>What the main thread itself would have to send.</summary>
    internal int PixelsToSend => _sent is null && _image is { } image ? image.Width * image.Height : 0;

    /// <summary>The GPU has all that is wanted of it, or will have when the main thread takes it.</summary>
    private bool IsSent => _sent is not null || (_texture is not null && (_isMipmapped || !_wantsMipmaps));

    public SKImage? Image
    {
        get
        {
            lock (_gate)
            {
                Load();
                return _image;
            }
        }
    }

    /// <summary>Makes the pixels ready, unless the GPU has them. Any thread.</summary>
    internal void LoadAhead()
    {
        lock (_gate)
        {
            if (!IsSent)
            {
                Load();
            }
        }
    }

    /// <summary>Sends the pixels to the GPU, unless it has them. The sender's thread.</summary>
    internal void SendAhead(PictureSender sender)
    {
        lock (_gate)
        {
            if (CanReload && !IsSent)
            {
                Load();
                _sent = _image is null ? null : sender.Send(_image, _wantsMipmaps);
            }
        }
    }

    /// <summary>The pixels where drawing needs them: in memory, or on the GPU, where they are sent once.</summary>
    internal SKImage? GetImage() => Renderer.Target is { } gpu ? GetImage(gpu) : Image;

    /// <summary>
    /// Takes what the sender's thread has made, or sends the pixels if there is nothing on the GPU. Memory is left to
    /// the main thread to free, so that it can't lose what it is just drawing.
    /// </summary>
    internal SKImage? Receive(GRContext gpu)
    {
        _neededIn = Time.FrameCount;
        lock (_gate)
        {
            if (_sent is not null)
            {
                Textures.Forget(_texture);
                _isMipmapped = _sent.HasMipMaps;
                _texture = Textures.Take(this, _sent, gpu);
                _sent = null;
            }
            else if (_texture is null || _textureContext != gpu)
            {
                Load();
                _texture = _image is null ? null : Textures.Send(this, _image, gpu);
            }
            _textureContext = gpu;
            if (CanReload && _texture is not null && _texture != _image)
            {
                _image?.Dispose();
                (_image, _isLoaded) = (null, false);
            }
        }
        return _texture;
    }

    /// <summary>Forgets its copy on the GPU, unless it was needed after a frame or can't come back.</summary>
    internal bool LeaveGpu(int frame)
    {
        if (!CanReload || _neededIn > frame)
        {
            return false;
        }
        lock (_gate)
        {
            (_texture, _wantsMipmaps, _isMipmapped) = (null, false, false);
        }
        return true;
    }

    /// <summary>
    /// Called whenever it is drawn much smaller than it is. Making mipmaps takes the GPU long, so only a picture that
    /// has been small for a while gets them, and one in a frame.
    /// </summary>
    internal bool StaysSmall()
    {
        if (Renderer.Target is null)
        {
            return true;
        }
        int frame = Time.FrameCount;
        if (frame - _smallIn > LongestPause)
        {
            _smallFrom = frame;
        }
        _smallIn = frame;
        // Without a sender Skia makes them as soon as it is told to use them.
        bool isSent = CanReload && Renderer.Sender is { IsWorking: true };
        if (!_wantsMipmaps && frame - _smallFrom >= FramesUntilMipmaps && frame != _lastMipmaps)
        {
            (_lastMipmaps, _wantsMipmaps) = (frame, true);
            if (isSent)
            {
                Textures.Hurry(this);
            }
        }
        return isSent ? _isMipmapped : _wantsMipmaps;
    }

    /// <summary>
    /// Adds itself if it must be decoded or sent before it can be drawn. Else it stays on the GPU for a while.
    /// </summary>
    internal void ListIfMissing(List<Sprite> missing)
    {
        _neededIn = Time.FrameCount;
        if (IsMissingOn(Renderer.Target))
        {
            missing.Add(this);
        }
    }

    /// <summary>
    /// For a picture that will soon be drawn, such as an animation's next one: it is fetched before others, or stays on
    /// the GPU for a while.
    /// </summary>
    public void Hurry()
    {
        _neededIn = Time.FrameCount;
        if (Renderer.Gpu is { } gpu && IsMissingOn(gpu))
        {
            Textures.Hurry(this);
        }
    }

    /// <summary>A stand-in that templates are written with; the real one is found by key when they are used.</summary>
    public static Sprite Reference(string key) => new(key, Vector2.Zero, () => null);

    private bool IsMissingOn(GRContext? gpu) => CanReload && _sent is null
        && (_texture is null || _textureContext != gpu) && (!_isLoaded || _image is not null);

    private SKImage? GetImage(GRContext gpu)
    {
        _neededIn = Time.FrameCount;
        return _texture is not null && _textureContext == gpu ? _texture : Receive(gpu);
    }

    private void Load()
    {
        if (!_isLoaded)
        {
            try
            {
                _image = load();
                Coverage = Coverage.Of(_image);
            }
            finally
            {
                _isLoaded = true;
            }
        }
    }
}
