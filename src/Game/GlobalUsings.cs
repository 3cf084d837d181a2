// The client is made of the engine's objects.
global using Rovav.Engine;

// The message layer has a class of this name too.
global using Settings = Rovav.Engine.Settings;

// A step of an AnimationChain, and those who want to hear of its end.
global using ChainStep = (
    System.Func<VELKRovav.SpinResult, System.Collections.IEnumerator> Step,
    System.Action<VELKRovav.SpinResult>? Finished);
