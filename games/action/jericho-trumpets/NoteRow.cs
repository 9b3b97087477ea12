namespace Kelmo.Games.MurosDeJerico;

/// <summary>
/// A large stone of the wall for each note of the sequence. While the trumpets blow, the stones only tell how many notes there were;
/// the child's own notes fly into them and give them their colours and signs.
/// </summary>
public sealed class NoteRow : SceneObject
{
    const float Apart = 190;

    static readonly Picture
        empty = Pictures.Stone(),
        heard = Pictures.Stone(Linen, pen => pen.At(0, 0, 1.1f, () => Icons.Draw(pen, Icon.Music, Cocoa, Clear(Milk, 0))));

    static readonly IReadOnlyList<Picture> stones =
        [.. Enumerable.Range(0, Horns.Count).Select(Horns.ColourOf).Select(own => Pictures.Stone(own.Colour, pen => pen.Draw(own.Sign, 0, 0, 36, own.Ink)))];

    readonly List<(Image Stone, SceneObject Light)> places = [];
    readonly SceneObject lights = new("Lights"), row = new("Stones");
    int filled;

    public NoteRow(Place at) : base("Notes", at) => Add(
    [
        lights, row,
        new SceneObject("Painted ahead", active: false) { stones.Append(heard).Select(look => new Prop(look)), new Prop(Pictures.Bright) },
    ]);

    /// <summary>Where the next note belongs.</summary>
    public Vector2 Next => places[Math.Min(filled, places.Count - 1)].Stone.Object.WorldPosition;

    public void Lay(int count)
    {
        foreach (SceneObject old in row.Children.Concat(lights.Children).ToArray()) old.Destroy();
        places.Clear();
        filled = 0;
        for (int i = 0; i < count; i++)
        {
            var stone = new Image(empty);
            float x = (i - (count - 1) / 2f) * Apart;
            SceneObject light = new Prop(Pictures.Bright, at: (x, 0), active: false);
            places.Add((stone, light));
            lights.Add(light);
            row.Add(new SceneObject("Stone", at: (x, 0)) { stone });
        }
    }

    /// <summary>One was heard: nobody can read off which.</summary>
    public void Add() => Fill(heard, isBright: false, after: 0);

    /// <summary>The child has played it.</summary>
    /// <param name="after">Seconds until it has flown there.</param>
    public void Add(int note, float after) => Fill(stones[note], isBright: true, after);

    void Fill(Picture look, bool isBright, float after)
    {
        if (filled == places.Count) return;
        var (stone, light) = places[filled++];
        stone.Object.Later(after, () =>
        {
            (stone.Picture, light.Active) = (look, isBright);
            stone.Object.PunchScale(new Vector2(0.25f), 0.4f);
        });
    }
}
