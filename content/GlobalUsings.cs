global using SkiaSharp;
global using Rovav.Content.House;
global using Rovav.Content.Packing;
global using Rovav.Content.Packing.Cache;
global using Rovav.Content.Widgets;

// The engine's objects that templates are made of. Its Material, Color and Canvas stay out: the kit has its own.
global using GameObject = Rovav.Engine.GameObject;
