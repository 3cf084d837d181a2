/*
 * Adds nothing to its base but a type of the machine's own, which ZarudArevovRovavClasses names.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zarudarevov;

public class ZarudArevovSpinResultList(JsonNode data) : ThunderStormSpinResultList(data);
