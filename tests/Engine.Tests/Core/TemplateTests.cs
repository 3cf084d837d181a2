/*
 * Checks that a template captured from a tree of objects builds equal copies, directly or after a
 * way through JSON. CreatePanel makes a tree with settings, an inner reference and a hidden part;
 * Capture takes it, and Instantiate builds the copy that is then compared.
 */
using System.Numerics;
using System.Text.Json;

namespace Rovav.Engine.Tests.Core;

public sealed class TemplateTests : EngineTest
{
    private static GameObject CreatePanel()
    {
        var panel = new GameObject("panel") { Scale = new Vector2(2, 2) };
        var plate = Box("plate", panel, 5, 6, 70, 80);
        var button = panel.Add<Button>();
        button.Target = plate.Get<Image>();
        // A listener is code and no setting, and capturing must cope with one that is attached.
        button.Clicked += () => { };
        // This value isn't part of the template: the copy is expected to have 1 again.
        plate.Get<Image>()!.RenderAlpha = .5f;
        // Letters beyond ASCII and quotation marks have to be escaped and read back unchanged.
        new GameObject("hidden", plate) { Active = false }.Add<Text>().Value = "Ünïcode \"quoted\"";
        return panel;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_copy_has_the_settings_and_refers_to_its_own_parts(bool throughFile)
    {
        var panel = CreatePanel();
        var template = Template.Capture(panel);
        if (throughFile)
        {
            template = Template.Read("panel", JsonSerializer.SerializeToElement(template.Write()));
        }
        // The source is gone before the copy is made, so the copy can't lean on its parts.
        panel.DestroyNow();
        var copy = template.Instantiate(null);

        var plate = copy.Part("plate");
        Assert.Equal((new Vector2(2, 2), new Vector2(5, 6), new Vector2(70, 80)),
            (copy.Scale, plate.Position, plate.Size));
        Assert.Same(plate.Get<Image>(), copy.Get<Button>()!.Target);
        Assert.Equal(1, plate.Get<Image>()!.RenderAlpha);
        var hidden = copy.Part("hidden");
        Assert.Equal(("Ünïcode \"quoted\"", false), (hidden.Get<Text>()!.Value, hidden.IsVisible));
    }

    [Fact]
    public void Components_are_created_parents_first_when_the_whole_tree_stands()
    {
        var panel = new GameObject("panel") { Active = false };
        panel.Add<Looking>();
        new GameObject("child", panel).Add<Recorder>();
        var template = Template.Capture(panel);
        Recorder.Story = [];
        var parent = new GameObject("parent");
        var copy = template.Instantiate(parent);
        // The copy is hidden like its source, so nothing in it is created before it is shown.
        Assert.Empty(Recorder.Story);
        copy.Active = true;
        Assert.Equal(["sees child", "child create", "child enable"], Recorder.Story);
    }

    private sealed class Looking : Component
    {
        /// <summary>
        /// Reads the first child while being created, which would throw if the children were
        /// attached only later.
        /// </summary>
        protected override void OnCreate() => Recorder.Story.Add("sees " + GameObject.Children[0].Name);
    }
}
