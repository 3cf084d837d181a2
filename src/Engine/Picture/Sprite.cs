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

    private readonly Lock _gate = new();
    private SKImage? _image;
    private bool _isLoaded;
    private bool _isOnGpu;
    private GRBackendTexture? _sent;
    private SKImage? _texture;
    private GRContext? _textureContext;
    private int _neededIn;
    private int _smallFrom;
    private int _smallIn;
    private bool _hasMipmaps;
    private bool _wantsMipmaps;
    private bool _isMipmapped;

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

    internal int PixelsInMemory => _image is { } image ? image.Width * image.Height : 0;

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

    /// <summary>Makes the pixels ready, unless they are on the GPU already. Any thread.</summary>
    internal void LoadAhead()
    {
        lock (_gate)
        {
            if (!_isOnGpu || (_wantsMipmaps && !_isMipmapped))
            {
                Load();
            }
        }
    }

    /// <summary>Makes the pixels ready and sends them to the GPU, unless they are there. The sender's thread.</summary>
    internal void SendAhead(PictureSender sender)
    {
        lock (_gate)
        {
            if (!CanReload || (_isOnGpu && (!_wantsMipmaps || _isMipmapped)))
            {
                return;
            }
            Load();
            _sent = _image is null ? null : sender.Send(_image, _wantsMipmaps);
            if (_sent is not null)
            {
                ForgetPixels();
            }
        }
    }

    /// <summary>The pixels where drawing needs them: in memory, or on the GPU, where they are sent once.</summary>
    internal SKImage? GetImage() => Renderer.Target is { } gpu ? GetImage(gpu) : Image;

    internal SKImage? GetImage(GRContext gpu)
    {
        _neededIn = Time.FrameCount;
        if (_texture is not null && _textureContext == gpu)
        {
            return _texture;
        }
        lock (_gate)
        {
            if (_sent is not null)
            {
                TakeSent(gpu);
            }
            else
            {
                Load();
                if (_image is null)
                {
                    return _texture;
                }
                _texture = Textures.Send(this, _image, gpu);
                if (CanReload && _texture != _image)
                {
                    ForgetPixels();
                }
            }
        }
        _textureContext = gpu;
        return _texture;
    }

    /// <summary>Shows from now on what the sender's thread has made, if anything.</summary>
    internal void Receive(GRContext gpu)
    {
        lock (_gate)
        {
            if (_sent is not null)
            {
                TakeSent(gpu);
            }
        }
    }

    /// <summary>Forgets its copy on the GPU, unless it was needed after a frame or can't come back.</summary>
    internal bool LeaveGpu(int frame)
    {
        if (!CanReload || _neededIn > frame)
        {
            return false;
        }
        _texture = null;
        lock (_gate)
        {
            (_isOnGpu, _wantsMipmaps, _isMipmapped) = (false, false, false);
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
            (_smallFrom, _hasMipmaps) = (frame, false);
        }
        _smallIn = frame;
        if (!_hasMipmaps && frame - _smallFrom >= FramesUntilMipmaps && frame != _lastMipmaps)
        {
            (_lastMipmaps, _hasMipmaps) = (frame, true);
            if (CanReload && Renderer.Sender is not null && !_wantsMipmaps)
            {
                _wantsMipmaps = true;
                Textures.Hurry(this);
            }
        }
        return _hasMipmaps && (!_wantsMipmaps || _isMipmapped);
    }

    /// <summary>
    /// Adds itself if it must be decoded or sent before it can be drawn. Else it stays on the GPU for a while.
    /// </summary>
    internal void ListIfMissing(List<Sprite> missing)
    {
        _neededIn = Time.FrameCount;
        if (CanReload && _sent is null && (_texture is null || _textureContext != Renderer.Target)
            && (!_isLoaded || _image is not null))
        {
            missing.Add(this);
        }
    }

    /// <summary>A stand-in that templates are written with; the real one is found by key when they are used.</summary>
    public static Sprite Reference(string key) => new(key, Vector2.Zero, () => null);

    private void TakeSent(GRContext gpu)
    {
        Textures.Forget(_texture);
        _isMipmapped = _sent!.HasMipMaps;
        _texture = Textures.Take(this, _sent, gpu);
        (_sent, _textureContext, _isOnGpu) = (null, gpu, true);
    }

    /// <summary>The GPU has them.</summary>
    private void ForgetPixels()
    {
        _image?.Dispose();
        (_image, _isLoaded, _isOnGpu) = (null, false, true);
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
