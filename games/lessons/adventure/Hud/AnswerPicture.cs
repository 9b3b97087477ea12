using System.Collections.Concurrent;

namespace Brotevo;

/// <summary>Drawings of the art kit, all of the size that fits on an answer.</summary>
static class AnswerPicture
{
    const float Side = 80;

    static readonly ConcurrentDictionary<string, Picture> drawn = new();

    public static Picture Of(string name) => drawn.GetOrAdd(name, _ => Ui.Centred(Named.Picture(name), Side));
}
