namespace Kelmo.Games.MurosDeJerico;

/// <summary>Two rows of signs, to be compared: beside the ear what the trumpets have blown, beside the hand what the child has played.</summary>
public sealed class Mistake : SceneObject
{
    const float Left = -90, Room = 230, Widest = 66, RowHeight = 74, Radius = 20;

    static readonly Picture
        paper = Pen.Draw(pen => Wood.Box(pen, 310, 176, 30, Milk, 6, gleam: false)),
        ear = RoundButton.Look(Icon.Ear, Plum, radius: 30), hand = RoundButton.Look(Icon.Hand, Olive, radius: 30);

    static readonly IReadOnlyList<Picture> signs = [.. Enumerable.Range(0, Horns.Count).Select(note => Horns.ColourOf(note).Spot(Radius))];

    readonly SceneObject rows = new("Rows");

    public Mistake(Place at) : base("Mistake", at) =>
        Add([new Prop(paper), new Prop(ear, at: (-122, RowHeight / 2)), new Prop(hand, at: (-122, -RowHeight / 2)), rows]);

    /// <param name="blown">A digit for each note.</param>
    /// <param name="played">As many digits.</param>
    public void Compare(string blown, string played)
    {
        foreach (SceneObject old in rows.Children) old.Destroy();
        float apart = MathF.Min(Widest, Room / blown.Length), size = apart / (2 * Radius + 6);
        for (int i = 0; i < blown.Length; i++)
        {
            float x = Left + (i + 0.5f) * apart;
            rows.Add(new Prop(signs[blown[i] - '0'], at: (x, RowHeight / 2), scale: size));
            rows.Add(new Prop(signs[played[i] - '0'], at: (x, -RowHeight / 2), scale: size));
            if (played[i] != blown[i]) rows.Add(new Prop(Ui.Wrong, at: (x + 13 * size, -RowHeight / 2 - 16 * size), scale: 0.5f * size, name: "Wrong"));
        }
    }
}
