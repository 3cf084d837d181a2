using VELKPS;

namespace VELKCollection;

public sealed class CollectionMenuRules() : PagedPanel("rule_", pages: 6);
