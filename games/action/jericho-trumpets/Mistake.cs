namespace Kelmo.Games.MurosDeJerico;

/// <summary>Two rows of signs, to be compared: beside the ear what the trumpets have blown, beside the hand what the child has played.</summary>
public sealed class Mistake : SceneObject
{
    const float FirstAt = -64, Apart = 46, RowHeight = 74;

    static readonly Picture
        paper = Pen.Draw(pen => Wood.Box(pen, 310, 176, 30, Milk, 6, gleam: false)),
        ear = RoundButton.Look(Icon.Ear, Plum, radius: 30), hand = RoundButton.Look(Icon.Hand, Olive, radius: 30);

    static readonly IReadOnlyList<Picture> signs = [.. Enumerable.Range(0, Horns.Count).Select(note => Horns.ColourOf(note).Spot(20))];

    readonly SceneObject rows = new("Rows");

    public Mistake(Place at) : base("Mistake", at) =>
        Add([new Prop(paper), new Prop(ear, at: (-122, RowHeight / 2)), new Prop(hand, at: (-122, -RowHeight / 2)), rows]);

    /// <param name="blown">A digit for each note.</param>
    /// <param name="played">As many digits.</param>
    public void Compare(string blown, string played)
    {
        foreach (SceneObject old in rows.Children) old.Destroy();
        for (int i = 0; i < blown.Length; i++)
        {
            float x = FirstAt + i * Apart;
            rows.Add(new Prop(signs[blown[i] - '0'], at: (x, RowHeight / 2)));
            rows.Add(new Prop(signs[played[i] - '0'], at: (x, -RowHeight / 2)));
            if (played[i] != blown[i]) rows.Add(new Prop(Ui.Wrong, at: (x + 13, -RowHeight / 2 - 18), scale: 0.5f, name: "Wrong"));
        }
    }
}
