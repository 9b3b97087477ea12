namespace Kelmo.Content;

/// <summary>A file of a label: texts, levels, questions, recordings. Content is data, never code.</summary>
/// <param name="Name">As it stands in the label.</param>
/// <param name="Version">Changes when the file does.</param>
public sealed record ContentFile(string Name, long Bytes, string Version);

/// <summary>A place that content comes from: the program itself, or a server. Everything may be called on any thread.</summary>
public interface IContentSource
{
    /// <summary>Its files lie beside the program: nothing is fetched, and nothing is kept a second time.</summary>
    bool IsAtHand { get; }

    /// <summary>All files of a label. Fails with a <see cref="ContentException"/> when there is no such label.</summary>
    Task<IReadOnlyList<ContentFile>> Find(string label);

    Task<Stream> Open(string label, ContentFile file);
}

/// <summary>Content that isn't there or didn't arrive whole.</summary>
public sealed class ContentException(string message, Exception? cause = null) : Exception(message, cause);
