namespace Zorvel.Content.Tests;

/// <summary>Tests that measure: they run after the others, whose work in the same process changes the figures.</summary>
[CollectionDefinition(nameof(Alone), DisableParallelization = true)]
public sealed class Alone;
