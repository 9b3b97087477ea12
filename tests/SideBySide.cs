using Xunit.Sdk;
using Xunit.v3;

// Each case has a world of its own. A theory over all games is long: its cases fill the cores together, not one after the other.
[assembly: Parallelization(Mode = ParallelMode.All)]
