/*
 * Checks how the layout code fits elements to screens of other shapes, using bare objects and no
 * server. Each test first calls Open, which sizes the screen, creates the root canvas and lets
 * DynamicAdaptation take up the orientation; only then are scales, anchors or drag positions read.
 * Expected values are relative to a 1280 by 720 screen, turned on its side for portrait.
 */
using System.Numerics;
using Rovav.Engine;

namespace Rovav.Game.Tests.Infra;

public class ScreenTests : GameTest
{
    /// <summary>
    /// Landscape width is a plain ratio: (2340 / 1080) / (1280 / 720) = 1.21875. Portrait height is
    /// not, since the same shape upright gives 1.26667. The uniform scale is the smaller of the
    /// two, such as .75 of .75 and 1.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, false, false, 1, 1, 1)]
    [InlineData(2340, 1080, false, true, 1.21875f, 1, 1)]
    [InlineData(2048, 1536, true, false, .75f, 1, .75f)]
    [InlineData(1080, 2340, true, false, 1, 1.26667f, 1)]
    [InlineData(768, 1024, false, true, 1, .69524f, .69524f)]
    public void Screens_are_measured(
        int width, int height, bool isNarrower, bool isWider, float scaleX, float scaleY, float uniform)
    {
        Open(width, height);
        Assert.Equal(isNarrower, DynamicAdaptation.IsNarrowerThanStandard());
        Assert.Equal(isWider, DynamicAdaptation.IsWiderThanStandard());
        Assert.Equal(scaleX, DynamicAdaptation.GetScalePercentageX(), .001f);
        Assert.Equal(scaleY, DynamicAdaptation.GetScalePercentageY(), .001f);
        Assert.Equal(uniform, DynamicAdaptation.GetScaleUniform(new GameObject(), false).X, .001f);
    }

    [Fact]
    public void Places_are_measured_from_the_middle_of_the_parent()
    {
        Open(1280, 720);
        var element = new GameObject("element", new GameObject("parent") { Size = new Vector2(1280, 720) });
        // The offset moves into the anchor as a share of the parent: .5 + 540 / 720 = 1.25. The
        // position read back stays at 540.
        DynamicAdaptation.SetLocalPosition(element, new Vector2(0, 540));
        Assert.Equal(new Vector2(.5f, 1.25f), element.AnchorMin);
        Assert.Equal(new Vector2(0, 540), element.Position);
    }

    [Fact]
    public void Three_parts_are_fitted_to_the_screen()
    {
        Open(2048, 1536);
        var panel = new GameObject("panel");
        var top = new GameObject("top", panel) { AnchoredPosition = new Vector2(0, 200) };
        var child = new GameObject("child", top) { Position = new Vector2(100, 10) };
        new GameObject("bottom", panel);
        var middle = new GameObject("middle", panel);
        // The screen's .75 scales the top part and its offset, 200 to 150. Its child moves only
        // sideways, 100 to 75, and keeps its height of 10.
        DynamicAdaptation.AdaptTriads(panel);
        Assert.Equal((new Vector2(.75f), 150), (top.Scale, top.AnchoredPosition.Y));
        Assert.Equal(new Vector2(75, 10), child.Position);
        Assert.Equal(1560, middle.Size.X);
    }

    [Fact]
    public void A_dragged_element_snaps_to_the_nearer_side()
    {
        Open(720, 1280);
        var element = new GameObject("bar", DynamicAdaptation.RootRect) { Size = new Vector2(100, 100) };
        var drag = element.Add<DragUI>();
        float left = element.WorldPosition.X;
        Assert.Equal(-360, left);
        // Far below the screen and nearer to the left. ResetPos acts at once: X returns to the
        // edge at -360, and Y is held 140 above the bottom edge at -640.
        element.WorldPosition = new Vector2(-309, -2000);
        drag.ResetPos();
        Assert.Equal(new Vector2(-360, -640 + 140), element.WorldPosition);
        element.WorldPosition = new Vector2(10, 0);
        int ends = 0;
        drag.AC_OnEndDrag = () => ends++;
        // The callback has run by the time OnEndDrag returns, but the slide takes up to .2
        // seconds. It ends at 360 - 100 = 260, as the position is that of the element's left side.
        drag.OnEndDrag(new PointerEvent());
        Assert.Equal(1, ends);
        RunSeconds(.2f);
        Assert.Equal(new Vector2(260, 0), element.WorldPosition);
    }

    private static void Open(int width, int height)
    {
        Screen.Resize(width, height);
        new GameObject("RootCanvas").Stretch().Add<Canvas>();
        DynamicAdaptation.SwitchOrientation();
    }
}
