// The message layer has a class of this name too.
global using Settings = Rovav.Engine.Settings;
