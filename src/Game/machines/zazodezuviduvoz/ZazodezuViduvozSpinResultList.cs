/*
 * Gives the machine its own list type; HoldSpinResultList does the work.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zazodezuviduvoz;

public class ZazodezuViduvozSpinResultList(JsonNode data) : HoldSpinResultList(data);
