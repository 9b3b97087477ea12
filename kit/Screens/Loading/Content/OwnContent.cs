/*
 * Serves resources embedded in the program's assemblies as content. Find and Open both go through
 * All, so a name that one lists is a name the other can look up.
 */
using System.Reflection;

namespace Kelmo.Content;

/// <summary>What the program brings along: the data files in the games' folders. The label is the folder's name.</summary>
public sealed class OwnContent : IContentSource
{
    public bool IsAtHand => true;

    public Task<IReadOnlyList<ContentFile>> Find(string label)
    {
        ContentFile[] files = [.. from it in All(label) select new ContentFile(it.Name, Length(it), it.Assembly.ManifestModule.ModuleVersionId.ToString())];
        return files.Length > 0 ? Task.FromResult<IReadOnlyList<ContentFile>>(files) : throw new ContentException($"No content \"{label}\" in the program");
    }

    public Task<Stream> Open(string label, ContentFile file) =>
        Task.FromResult(Open(All(label).FirstOrDefault(it => it.Name == file.Name)) ?? throw new ContentException($"No file \"{file.Name}\" in {label}"));

    /// <summary>
    /// Cuts off the label and the one character after it: with label "abc", the path "abc/x.json"
    /// gives "x.json".
    /// </summary>
    static IEnumerable<(Assembly Assembly, string Resource, string Name)> All(string label) =>
        PackedFiles.In(label).Select(file => (file.Assembly, file.Path, file.Path[(label.Length + 1)..]));

    /// <summary>
    /// When no name matches, FirstOrDefault yields a tuple whose Assembly is null; this then
    /// returns null, which Open turns into a ContentException.
    /// </summary>
    static Stream? Open((Assembly Assembly, string Resource, string Name) it) => it.Assembly?.GetManifestResourceStream(it.Resource);

    static long Length((Assembly Assembly, string Resource, string Name) it)
    {
        using Stream? file = Open(it);
        return file?.Length ?? 0;
    }
}
