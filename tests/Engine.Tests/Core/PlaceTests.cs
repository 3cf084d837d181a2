/*
 * Checks where objects stand: by their anchors, under a parent that is turned and scaled, and in
 * windows of different shapes. Objects are built by hand and their places read back directly,
 * without running a frame.
 */
using System.Numerics;

namespace Rovav.Engine.Tests.Core;

public sealed class PlaceTests : EngineTest
{
    /// <summary>
    /// Turning and scaling leave small rounding errors, so places may differ by less than .01.
    /// </summary>
    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < .01f, $"{actual} isn't {expected}");

    [Fact]
    public void Anchors_tie_an_object_to_its_parents_sides()
    {
        var parent = new GameObject("parent") { Size = new Vector2(200, 100) };
        var corner = new GameObject("corner", parent) { AnchorMin = Vector2.One, AnchorMax = Vector2.One };
        corner.AnchoredPosition = new Vector2(-10, -10);
        var all = new GameObject("all", parent).Stretch(5);
        // With its pivot in the middle, the parent of 200 by 100 has its corner at (100, 50), and
        // 10 less on both axes is (90, 40). Once the pivot is zero and the size 400 by 300, the
        // same corner gives (390, 290).
        AssertNear(new Vector2(90, 40), corner.Position);
        Assert.Equal(new Vector2(190, 90), all.Size);

        parent.Size = new Vector2(400, 300);
        parent.Pivot = Vector2.Zero;
        AssertNear(new Vector2(390, 290), corner.Position);
        AssertNear(new Vector2(200, 150), all.Position);
        Assert.Equal(new Vector2(390, 290), all.Size);
    }

    [Fact]
    public void A_new_parent_takes_the_object_along_or_leaves_it_in_place()
    {
        var turned =
            new GameObject("turned") { Position = new Vector2(100, 50), Rotation = 90, Scale = new Vector2(2, 2) };
        var child = new GameObject("child") { Position = new Vector2(10, 20), Rotation = 30 };
        child.SetParent(turned, keepWorldPlace: true);
        AssertNear(new Vector2(10, 20), child.WorldPosition);
        // To stay in place under a parent turned by 90 and scaled by 2, the child needs 30 - 90 =
        // -60 degrees and a scale of 1 / 2.
        Assert.Equal((-60, .5f), (child.Rotation, child.Scale.X), (left, right) =>
            Math.Abs(left.Item1 - right.Item1) < .01f && Math.Abs(left.Item2 - right.Item2) < .01f);

        child.Position = new Vector2(10, 0);
        // The local (10, 0) is doubled to (20, 0), turned by 90 degrees to (0, 20) and added to
        // (100, 50).
        AssertNear(new Vector2(100, 70), child.WorldPosition);
        AssertNear(new Vector2(10, 0), turned.ToLocal(new Vector2(100, 70)));
        // Without keepWorldPlace the local numbers stay, so (10, 0) now counts in the world.
        child.SetParent(null);
        AssertNear(new Vector2(10, 0), child.WorldPosition);
    }

    /// <summary>
    /// A wide view may go from 16:9 up to 20:9. A window of 2000 by 720 shows 1600 and leaves 200
    /// on either side; one of 720 by 1280 shows 720 * 9 / 16 = 405 in height, and half of the
    /// remaining 875 is cut to 437.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, false, 0, 0, 1280, 720)]
    [InlineData(1280, 800, false, 0, 40, 1280, 720)]
    [InlineData(1600, 720, false, 0, 0, 1600, 720)]
    [InlineData(2000, 720, false, 200, 0, 1600, 720)]
    [InlineData(720, 1280, false, 0, 437, 720, 405)]
    [InlineData(1280, 720, true, 437, 0, 405, 720)]
    public void The_game_keeps_its_shape_in_any_window(
        int width, int height, bool portrait, int left, int top, int viewWidth, int viewHeight) =>
        Assert.Equal(SkiaSharp.SKRectI.Create(left, top, viewWidth, viewHeight),
            Screen.FindView(width, height, portrait));
}
