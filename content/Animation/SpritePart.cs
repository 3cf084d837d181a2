namespace Rovav.Content.Animation;

/// <summary>A picture that moves as one piece.</summary>
/// <param name="Sprite">The name by which the player asks for the picture.</param>
/// <param name="AddsLight">Brightens what lies below; such a part shows only in clips that move it.</param>
/// <param name="Place">Centre of the part, in canvas units from the centre of the whole.</param>
public sealed record SpritePart(string Name, string Sprite, bool AddsLight, SKPoint Place);
