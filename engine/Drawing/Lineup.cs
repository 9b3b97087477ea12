using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Its place in the row of all that is drawn; what has a higher one is drawn later.</summary>
/// <param name="Canvas">Counts the canvases: a later one covers all that an earlier one has, whatever its order there.</param>
internal readonly record struct Depth(int Order, int Canvas, int Within) : IComparable<Depth>
{
    public int CompareTo(Depth other) =>
        Order != other.Order ? Order.CompareTo(other.Order) : Canvas != other.Canvas ? Canvas.CompareTo(other.Canvas) : Within.CompareTo(other.Within);
}

/// <summary>Something that is shown now, with what it has from its parents.</summary>
internal readonly record struct Shown(Visual Visual, Depth Depth, int Number, float Alpha, Clip? Clip, bool IsDeaf);

/// <summary>Everything that is shown now, the rearmost first: as it stands in the tree, higher orders later.</summary>
/// <param name="touchable">Only what can catch taps, which is little.</param>
internal sealed class Lineup(bool touchable = false)
{
    readonly List<Shown> shown = [];

    /// <summary>Valid until the next call. It makes no garbage, since it is asked for in every frame.</summary>
    public ReadOnlySpan<Shown> Gather() => touchable ? World.Current.Findings.Touchable ??= Walk().ToArray() : Walk();

    ReadOnlySpan<Shown> Walk()
    {
        shown.Clear();
        var top = new Shown(null!, default, 0, 1, null, false);
        IReadOnlyList<Scene> scenes = World.Current.Scenes.Loaded;
        for (int i = 0; i < scenes.Count; i++)
            foreach (SceneObject it in scenes[i].Row) it.GatherShown(top, shown);
        if (touchable) shown.RemoveAll(static it => !it.Visual.Touchable);
        Span<Shown> row = CollectionsMarshal.AsSpan(shown);
        for (int i = 1; i < row.Length; i++)
        {
            if (row[i].Depth.CompareTo(row[i - 1].Depth) >= 0) continue;
            row.Sort(static (a, b) => a.Depth.CompareTo(b.Depth) is not 0 and int order ? order : a.Number.CompareTo(b.Number));
            break;
        }
        return row;
    }
}
