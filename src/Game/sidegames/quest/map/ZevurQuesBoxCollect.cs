using System.Numerics;
using VELKCollection;
using VELKPS;

/// <summary>The open box at the end of a phase, and of the whole voyage.</summary>
public sealed class ZevurQuesBoxCollect : QuestPopup
{
    private const float GrowSeconds = .3f;
    private const float ClosingDelay = 2;
    private const float RemoveDelay = 3;

    /// <summary>The player hasn't claimed it yet.</summary>
    public bool IsWaiting => !IsClosing && GameObject.Part<Button>("button_4").IsInteractable;

    public void Close() => CloseIn(GrowSeconds);

    /// <param name="action">Claims the box. It gets the place from which the coins are to fly.</param>
    public void Init(int cardCount, long reward_coins, Action<Vector2> action)
    {
        LumexDebug.Log($"cardCount={cardCount},reward_coins={reward_coins}");
        GameObject.SetAmount("text_2", reward_coins);
        GameObject.SetAmount("text_3 (1)", cardCount);
        GameObject.Part("cards").Active = cardCount > 0;
        bool isVoyageOver = Data.finished_theme_count % ZevurOvodaData.MapLength == 0;
        GameObject.Part("phase").Active = !isVoyageOver;
        GameObject.Part("voyage").Active = isVoyageOver;
        // The lobby's question may be answered before the player collects, and may tell of the next box.
        var cards = Data.phase_rewards.luck_cards;
        var collect_btn = GameObject.Part<Button>("button_4");
        Listen("button_4", () =>
        {
            collect_btn.IsInteractable = false;
            Data.OnGiftCollectDone();
            action(collect_btn.GameObject.WorldPosition);
            if (cardCount > 0)
            {
                CollectionManager.CollectCard(cards);
            }
            CallLater(PlayClosing, ClosingDelay);
            CallLater(Remove, RemoveDelay);
        });
    }

    protected override void OnCreate()
    {
        var bg = GameObject.Part("bg");
        var own = bg.Scale;
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        bg.ScaleTo(own, GrowSeconds);
        QuestArt.Play("box", GameObject);
    }
}
