namespace VELKPS;

/// <summary>What a side game's ranking is made of. Its package must be open while the ranking shows.</summary>
/// <param name="Panel">The popup's key.</param>
/// <param name="Row">The key of a row of its list.</param>
/// <param name="Textures">What the keys of its stars and faces begin with.</param>
/// <param name="PlayClick">Sounds a button.</param>
public sealed record RankLook(string Panel, string Row, string Textures, Action<GameObject> PlayClick)
{
    private const int Faces = 8;

    /// <summary>What is logged when the server refuses.</summary>
    public string Failure { get; init; } = "Request bingo_legends_info failed";

    /// <summary>Players have no pictures here, so each name gets one of a few faces, always the same one.</summary>
    public Sprite? GetFace(string name) => Assets.Get<Sprite>($"{Textures}face_{name.Sum(letter => letter) % Faces}");

    /// <summary>The more stars a card has, the finer they are.</summary>
    public Sprite? GetStar(int count) => Assets.Get<Sprite>($"{Textures}star_{(count <= 2 ? 3 : count == 3 ? 2 : 1)}");
}
