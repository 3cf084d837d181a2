using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>Movements of a template's own children, started by the integers that the game sets.</summary>
public abstract partial class Package
{
    /// <summary>Several templates may share one; what the built-in package has isn't packed again.</summary>
    protected AnimatorData Animator(AnimatorData data)
    {
        if (Shared?.Has(data.Name) != true && !_entries.Has(data.Name))
        {
            byte[] json = System.Text.Encoding.UTF8.GetBytes(data.Write().ToJsonString(JsonFormat));
            _entries.Add(data.Name, AssetKind.Animator, () => json);
        }
        return data;
    }

    /// <summary>
    /// Springs open when shown and shrinks away when "popup" becomes 1; moves the animator's own object.
    /// </summary>
    protected AnimatorData PopupAnimator() => Animator(new AnimatorData("animators/popup")
    {
        States =
        [
            new AnimatorState(
                "open",
                .35f,
                new AnimatorMove("", AnimatedProperty.Scale, (0, .5f), (.6f, 1.07f), (1, 1)),
                new AnimatorMove("", AnimatedProperty.Alpha, (0, 0), (.4f, 1))),
            new AnimatorState(
                "close",
                .25f,
                new AnimatorMove("", AnimatedProperty.Scale, (0, 1), (.3f, 1.06f), (1, .5f)),
                new AnimatorMove("", AnimatedProperty.Alpha, (.3f, 1), (1, 0)))
            {
                Integer = "popup",
                Value = 1,
            },
        ],
    });
}
