// Requests, replies and machine data are JSON.
global using System.Text.Json.Nodes;
