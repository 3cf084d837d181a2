using System.Numerics;

namespace VELKRovav.rozovavarezedivo;

/// <summary>A column of a mini game. Its whole strip is made beforehand, so a spin only moves it down.</summary>
public class RozovaVarEzedivoColumnMove : Component
{
    private const float itemheight = 80;

    // A spin gathers speed over a few symbols, runs evenly, and swings into its place.
    private const int speedmove = 5;
    private const float speedtime = .3f;
    private const float slowtime = .5f;
    private const float fastmovetime = .2f;
    private static readonly int[] avgmove = [26, 34, 42];
    private static readonly float[] avgtime = [1, 1.7f, 2.2f];

    private readonly List<Image> _images = [];
    private MiniStrip _strip = null!;
    private TweenSequence? mysequence;
    private float _restY;
    private float targetY;

    /// <summary>The column stands.</summary>
    public bool movefinsh { get; private set; } = true;

    /// <summary>Shows the symbols that stand in the window at first.</summary>
    public void InitItem(MiniStrip strip)
    {
        (_strip, _restY) = (strip, GameObject.Position.Y);
        CreateImages(MiniStrip.Rows);
    }

    /// <summary>Makes the rest of the strip.</summary>
    public void InitItem() => CreateImages(_strip.Ids.Length);

    /// <param name="rotationtime">The spin, from 0.</param>
    public void StarMove(int rotationtime)
    {
        movefinsh = false;
        targetY = _restY - _strip.TravelAfter(rotationtime) * itemheight;
        float start = GameObject.Position.Y;
        mysequence = new TweenSequence(this)
            .Then(() => GameObject.MoveYTo(start - speedmove * itemheight, speedtime, Ease.InSine))
            .Then(() => GameObject.MoveYTo(start - (speedmove + avgmove[_strip.Column]) * itemheight,
                avgtime[_strip.Column]))
            .Then(() => GameObject.MoveYTo(targetY, slowtime, Ease.OutBack))
            .ThenCall(() =>
            {
                movefinsh = true;
                RovavSoundPlayer.Instance?.Play(GetStopMusic(), GameObject);
            })
            .Start();
    }

    public void FastStop()
    {
        if (!movefinsh)
        {
            mysequence?.Kill();
            GameObject.KillTweens();
            GameObject.MoveYTo(targetY, fastmovetime).OnDone(() => movefinsh = true);
        }
    }

    /// <summary>The result of a spin plays on the line.</summary>
    public void PlayAnimator(int index)
    {
        if (!_strip.IsBlank(index))
        {
            int place = _strip.PlaceOf(index);
            string animation = RovavResourcesLoader.GetSymbol(_strip.Ids[place]).AnimationName!;
            SpineAnimation.CreateSpineItem(animation, _images[place].GameObject, loop: true, removeMask: true);
        }
    }

    public void StopAnimaton()
    {
        foreach (var image in _images.Where(image => image.GameObject.Children.Count > 0))
        {
            image.Color = Color.White;
            image.GameObject.DestroyChildrenNow();
        }
    }

    public string GetStopMusic() => $"star_stop_{_strip.Column + 1}";

    private void CreateImages(int count)
    {
        for (int place = _images.Count; place < count; place++)
        {
            var image = RovavPrefabs.NewImage(GameObject);
            image.Sprite = RovavResourcesLoader.GetSymbolSprite(_strip.Ids[place]);
            image.SetNativeSize();
            (image.GameObject.Name, image.GameObject.Position) = ("child_" + place, new Vector2(0, itemheight * place));
            image.GameObject.SetAsFirstSibling();
            _images.Add(image);
        }
    }
}
