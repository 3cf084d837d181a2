using System.Collections;

namespace VELKRovav.dederavere;

/// <summary>The panels that begin and end a feature have a figure for a board.</summary>
internal static class DederaVerePanel
{
    /// <summary>The board springs up under "parent", and then the hidden parts show on it.</summary>
    /// <param name="board">What its animations "_appear" and "_loop" begin with.</param>
    public static IEnumerator Open(GameObject panel, string board, float seconds, params string[] parts)
    {
        var figure = SpineAnimation.CreateSpineItem(board + "_appear", panel.Part("parent"), loop: false);
        yield return Wait.Seconds(seconds);
        foreach (string part in parts)
        {
            panel.Part(part).Active = true;
        }
        figure?.SetAnimation(0, board + "_loop", true);
    }
}
