using System.Collections.Concurrent;
using System.Reflection;

namespace Kelmo;

/// <summary>The data files in the program's own assemblies. Which ones each holds is looked up once: slots and texts ask for them by the hundred.</summary>
static class PackedFiles
{
    static readonly ConcurrentDictionary<Assembly, string[]> known = new();

    /// <summary>The files of a folder, with their whole paths.</summary>
    public static IEnumerable<(Assembly Assembly, string Path)> In(string folder) =>
        from assembly in AppDomain.CurrentDomain.GetAssemblies()
        from path in known.GetOrAdd(assembly, Look)
        where path.StartsWith(folder + "/", StringComparison.Ordinal)
        select (assembly, path);

    public static Stream? Open(string path) =>
        AppDomain.CurrentDomain.GetAssemblies().FirstOrDefault(assembly => known.GetOrAdd(assembly, Look).Contains(path))?.GetManifestResourceStream(path);

    static string[] Look(Assembly assembly) =>
        assembly.GetName().Name!.StartsWith("Kelmo.", StringComparison.Ordinal) ? assembly.GetManifestResourceNames() : [];
}
