namespace VELKPS.bingogame;

/// <summary>
/// A popup of the board. It is a hidden part of it, shows when it becomes active and ends by hiding again.
/// </summary>
public abstract class PopUpPanel : Component
{
    /// <summary>Seconds after which a popup that needs no answer goes by itself.</summary>
    protected const float ShownSeconds = 3;

    protected static BingoGameManager Manager => BingoGameManager.Instance!;

    protected static BingoGameData Data => Manager.bingoData!;

    protected static BingoUIManager Board => Manager.bingoUiManager!;

    /// <summary>The body.</summary>
    protected GameObject bj => GameObject.Part("bj");

    protected DimmedPanel Panel => new(GameObject, bj);

    protected override void OnEnable() => Panel.Show();

    protected override void OnDisable() => CancelCalls();

    /// <summary>
    /// Sounds as the popup appears. Its own parts can't yet, since they are shown after it.
    /// </summary>
    protected void Announce(string sound) => BingoSounds.Play(sound, GameObject.Parent!);

    protected void Hide()
    {
        CancelCalls(nameof(Hide));
        Panel.Hide().OnDone(() =>
        {
            GameObject.Active = false;
            OnHidden();
        });
    }

    /// <summary>Not called when the popup goes with the whole board.</summary>
    protected virtual void OnHidden() => Board.ShowParticleMiddle();

    /// <summary>
    /// The body's first child is a wheel of light, which turns by a degree in a sixtieth of a second.
    /// </summary>
    protected void TurnRays() => bj.Children[0].Rotation = (bj.Children[0].Rotation + 60 * Time.Delta) % 360;
}
