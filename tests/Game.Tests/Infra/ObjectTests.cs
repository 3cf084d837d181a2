/*
 * Tests the helpers that work on objects in the scene: attaching components, finding children by
 * name, clearing children into a pool, own sorting orders and fading. Each test builds its own
 * small tree and calls a helper on it. Most results are checked at once, as the helpers act within
 * the call; only the delayed destruction and the fade need time to pass.
 */
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Game.Tests.Infra;

public class ObjectTests : GameTest
{
    [Fact]
    public void Components_are_attached_by_policy()
    {
        var target = new GameObject();
        var first = GameObjectHelper.AddComponent<UGUIOrder>(target);
        Assert.Same(first, GameObjectHelper.GetComponent<UGUIOrder>(target));
        var replaced = GameObjectHelper.AddComponent<UGUIOrder>(target, AddComponentType.Replace);
        Assert.True(first.IsDestroyed);
        // Add puts a second component beside the one there, whereas Replace destroyed its
        // forerunner, so two are left. Get then answers with the older of them.
        GameObjectHelper.AddComponent(target, typeof(UGUIOrder), AddComponentType.Add);
        Assert.Equal(2, target.Components.Count);
        Assert.Same(replaced, target.Get<UGUIOrder>());
    }

    [Fact]
    public void Names_are_found_nearest_first()
    {
        var root = new GameObject("root");
        var deep = new GameObject("wanted", new GameObject("a", root));
        var near = new GameObject("wanted", root) { Active = false };
        // Depth decides, not the order of creation or being active: the inactive child one level
        // down wins over the active one two levels down. A path with a slash still reaches the
        // deeper one.
        Assert.Same(near, TransformHelper.FindTransformWithName(root, "wanted"));
        Assert.Same(deep, TransformHelper.FindTransformWithName(root, "a/wanted"));
        // An empty name, an unknown name and a missing root all give null and don't throw.
        Assert.Null(TransformHelper.FindTransformWithName(root, ""));
        Assert.Null(TransformHelper.FindChildByName<Image>(root, "nobody"));
        Assert.Null(TransformHelper.FindChildByName(null, "wanted"));
    }

    [Fact]
    public void Cleared_pictures_go_to_the_pool_until_it_is_full()
    {
        var pool = new GameObject("pool").Add<ObjectPool>();
        var panel = new GameObject("panel");
        var holder = new GameObject("holder", panel);
        // One more than the pool takes: 101 of the 102 pictures are kept.
        for (int index = 0; index < 102; index++)
        {
            new GameObject("picture", holder).Add<Image>().GameObject.Add<Button>();
        }
        // Clearing reaches down through the holder: its pictures go to the pool, but the holder
        // itself, which has no picture, is destroyed.
        TransformHelper.DestroyChild(panel);
        Assert.Empty(panel.Children);
        Assert.True(holder.IsDestroyed);
        Assert.Equal(101, pool.Count);
        var image = pool.GetOutImage()!;
        Assert.Equal("pool_obj", image.GameObject.Name);
        // A picture comes out of the pool under a new name and with its Image only; the Button it
        // had was taken off.
        Assert.Single(image.GameObject.Components);
    }

    [Fact]
    public void Without_a_pool_children_are_destroyed()
    {
        var panel = new GameObject("panel");
        var child = new GameObject("child", panel);
        TransformHelper.DestroyChild(panel);
        // No frame has run, so the child is destroyed within the call.
        Assert.True(child.IsDestroyed);
    }

    [Fact]
    public void An_own_order_ends_with_its_component()
    {
        var target = new GameObject();
        var order = UGUIOrder.AddUGUIOrder(target);
        order.SetOrder(42);
        Assert.Equal(42, target.Get<Canvas>()!.SortingOrder);
        Assert.NotNull(target.Get<TouchLayer>());
        order.DelayDestroy(.5f);
        RunSeconds(.6f);
        // Setting an order brought a Canvas and a TouchLayer along, and they must go with the
        // component that needed them.
        Assert.Empty(target.Components);
    }

    [Fact]
    public void Panels_fade_in_with_their_hidden_parts()
    {
        var panel = new GameObject("panel");
        var shown = new GameObject("shown", panel).Add<Image>();
        var hidden = new GameObject("hidden", panel) { Active = false }.Add<Image>();
        Painter.FadeIn(panel, 1, .5f, true);
        // Both parts start at 0 in the same call, before any frame, so nothing flashes up at full
        // strength. The hidden part takes part in the fade as well.
        Assert.Equal((0, 0), (shown.RenderAlpha, hidden.RenderAlpha));
        RunSeconds(.6f);
        Assert.Equal((1, 1), (shown.RenderAlpha, hidden.RenderAlpha));
        Painter.FadeFromSelf(shown.GameObject, .2f, 0);
        // This fade starts from the present alpha, so nothing changes until time passes.
        Assert.Equal(1, shown.RenderAlpha);
    }
}
