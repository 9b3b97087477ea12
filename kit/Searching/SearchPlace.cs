namespace Kelmo.Games.Generics;

/// <summary>Where a level plays. Who is there and what is sought stands in the game's text of that name, <c>kitchen.txt</c>.</summary>
public sealed record SearchPlace(string Name, Picture Land, AudioClip Music)
{
    string[] Lines => GameFiles.Here.Lines($"{Name}.txt");

    public SearchPicture Picture() => new(Lines) { Runs = () => SearchGame.Found is { m_playable: true } };

    /// <summary>The land with the things to seek side by side, for a page or a panel of that width.</summary>
    public SceneObject[] Look(float width)
    {
        const float Largest = 165, Edge = 50;
        Picture[] things = [.. SearchPicture.SoughtIn(Lines)];
        float apart = MathF.Min(Largest, (width - Edge) / things.Length);
        float first = -(things.Length - 1) * apart / 2;
        return
        [
            new Prop(Land, scale: width / SearchPicture.Whole.X),
            new Prop(SearchBar.Board(things.Length * apart + 26, apart * 1.1f)),
            .. things.Select((thing, i) => new Prop(Ui.Centred(thing, apart * 0.78f), at: (first + i * apart, 0))),
        ];
    }
}
