namespace VELKRovav.redevidurozud;

/// <summary>The prize of one pick.</summary>
public sealed record PickBubbleData(string type, long coins);
