namespace VELKRovav.redevidurozud;

/// <summary>Each has bubbles of its own, which wait while another one is played.</summary>
public enum BubbleGame
{
    Normal,
    Free,
    Super,
}
