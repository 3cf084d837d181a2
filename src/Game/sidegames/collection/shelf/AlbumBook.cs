using System.Numerics;
using VELKPS;

namespace VELKCollection;

/// <summary>An album on the curved shelf. It tilts and sinks towards the screen's edges.</summary>
public sealed class AlbumBook : Component
{
    private const float max_angle = 90;

    /// <summary>Half the shelf spans five degrees of its circle; this is their sine.</summary>
    private const float HalfSpan = .08715574f;

    private GameObject book = null!;
    private int _albumId;
    private Vector2? cur_Pos;

    /// <summary>The book was pressed; tells its album's id.</summary>
    public event Action<int>? Event_OpenAlbum;

    public void SetAlbumInfo(AlbumInfo albumInfo)
    {
        _albumId = albumInfo.AlbumId;
        GameObject.Name = albumInfo.AlbumName;
        GameObject.Bind("book", () => Event_OpenAlbum?.Invoke(_albumId));
        CollectionAssets.Show(book.Part<Image>("icon"), albumInfo.IconKey);
        book.Part("new").Active = true;
        RefreshCardsCount();
    }

    public void RefreshCardsCount()
    {
        if (CollectionData.Instance.Albums.TryGetValue(_albumId, out var album))
        {
            book.SetText("cards_text", $"{album.GetCollectedCard().Count}/{album.CardBag.Count}");
        }
    }

    public void ChangeBookPR()
    {
        var place = GameObject.WorldPosition / CollectionMainUI.Fit;
        if (place == cur_Pos)
        {
            return;
        }
        cur_Pos = place;
        float radius = DynamicAdaptation.BASE_1280 / 2 / HalfSpan;
        // The angle is in radians, and its product is taken as degrees.
        book.Rotation = MathF.Atan(-place.X / radius) * max_angle;
        book.Position = new Vector2(0, radius * (MathF.Cos(float.DegreesToRadians(book.Rotation)) - 1));
    }

    protected override void OnCreate()
    {
        book = GameObject.Part("book");
        CollectionManager.Event_OnCollectedCard += RefreshCardsCount;
    }

    protected override void OnLateUpdate() => ChangeBookPR();

    protected override void OnDestroy() => CollectionManager.Event_OnCollectedCard -= RefreshCardsCount;
}
