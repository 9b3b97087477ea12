namespace Kelmo.Games.Generics;

/// <summary>A friend of Jesus whose name is to be spelled.</summary>
/// <param name="Hello">How he greets, with his name.</param>
/// <param name="Tip">What he tells of himself, without his name.</param>
public sealed record GamePieceTip(Figure Figure, Term Name, Term Hello, Term Tip);

/// <summary>
/// The twelve, in the order of <see cref="Cast.Disciples"/>: <c>Disciples.All[3].Name.Now</c> is "John". What they say stands in
/// disciples.txt beside this file.
/// </summary>
public static class Disciples
{
    static readonly Lazy<IReadOnlyList<GamePieceTip>> all = new(() =>
    [
        .. ThemeText.Read(KelmoFiles.Text("shell/disciples.txt").ReplaceLineEndings("\n").Split('\n'), Read, fault => throw fault)
            .Zip(Cast.Disciples, (said, figure) => new GamePieceTip(figure, said[0], said[1], said[2])),
    ]);

    public static IReadOnlyList<GamePieceTip> All => all.Value;

    static Term[] Read(IReadOnlyList<ThemeLine> block) =>
        block.Count == 3 ? [.. block.Select(line => line.Words())] : throw block[0].Fault("a friend has three lines: name, greeting, what he tells");
}
