namespace Kelmo.Games.MurosDeJerico;

/// <summary>
/// A place for each note of the sequence. While the trumpets blow, the places only fill up; the child's own notes show their
/// signs.
/// </summary>
public sealed class NoteRow : SceneObject
{
    const float Apart = 70;

    static readonly Picture
        empty = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 29, 29), Mix(Linen, Sand, 0.5f), 0)),
        heard = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 29, 29), Milk, 3);
            pen.At(0, 0, 0.58f, () => Icons.Draw(pen, Icon.Music, Cocoa, Clear(Milk, 0)));
        });

    readonly List<Image> places = [];
    int filled;

    public NoteRow(Place at) : base("Notes", at) { }

    public void Lay(int count)
    {
        foreach (Image place in places) place.Object.Destroy();
        places.Clear();
        filled = 0;
        for (int i = 0; i < count; i++)
        {
            var place = new Image(empty);
            places.Add(place);
            Add(new SceneObject("Place", at: ((i - (count - 1) / 2f) * Apart, 0)) { place });
        }
    }

    /// <param name="sign">Left out, nobody can read off which note it was.</param>
    public void Add(Picture? sign = null)
    {
        if (filled == places.Count) return;
        Image place = places[filled++];
        place.Picture = sign ?? heard;
        place.Object.PunchScale(new Vector2(0.4f), 0.4f);
    }
}
