using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.GameBase;

/// <summary>The spinner that covers the screen while something is fetched.</summary>
internal sealed class Loading() : Package("GameBase")
{
    /// <summary>Above the side games' screens, below the popups that a purchase opens.</summary>
    private const int Order = 3590;

    protected override void Build()
    {
        var spinner = SpinnerPicture(110);
        Template("publicbase__load__fab_loading", Node("fab_loading").Stretch().Layer(Order)
            .Has<Image>(shade => shade.Color = new Color(.04f, 0, .1f, .6f))
            .With(Picture("loading_image", spinner)));
        Figure("publicbase__animation__loding_quan", new Act("loding_quan", "turning/steady", spinner));
    }
}
