namespace Rovav.Content.Animation;

/// <summary>Parts and their clips, as read by <see cref="AnimationParser"/>.</summary>
public sealed record AnimatedSprite(IReadOnlyList<SpritePart> Parts, IReadOnlyDictionary<string, Clip> Clips);
