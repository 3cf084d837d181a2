/// <summary>Does nothing; templates may carry it.</summary>
public sealed class SpinningItemGenerator : Component;
