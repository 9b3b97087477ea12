namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Hangs on the anchor chain and shows what is wanted. The board of its count shines too.</summary>
sealed class Sign : SceneObject
{
    const float Width = 340, Height = 178, Chain = 12;

    static readonly Picture board = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 })
            for (int link = 0; link < 3; link++) pen.Fill(Shape.Tube(Shape.Oval(side * 110, link * 15 - 6, link % 2 == 0 ? 7 : 4, 10), 5), Heather, 1);
        pen.At(0, Chain + Height / 2, 1, () => Wood.Box(pen, Width, Height, 26, Milk, 7, gleam: false));
    });

    /// <summary>Shines around the count of what is wanted.</summary>
    public static readonly Picture Light = Pen.Draw(pen =>
    {
        foreach (float more in new[] { 20f, 13, 7 }) pen.Mark(Shape.Box(-Tally.Width / 2 - more, -28 - more, Tally.Width + 2 * more, 56 + 2 * more, 28 + more), Clear(Sun, 0.42f));
    });

    static readonly Picture small = Pen.Draw(pen => Wood.Box(pen, 252, 148, 24, Milk, 7, gleam: false));

    readonly Image thing = new();
    readonly Label topHeaderText = new("", new TextStyle(25, Cocoa, Weight.Bold) { Width = Width - 36, Lines = 1 });
    readonly SceneObject shown;

    public Sign() : base("Sign", Place.Top(0))
    {
        Add(new Image(board));
        Add(shown = new SceneObject("Thing", at: (0, -Chain - 74)) { thing });
        Add(new SceneObject("Words", at: (0, -Chain - Height + 30)) { topHeaderText });
    }

    /// <summary>One for each kind; only that of the wanted kind is lit.</summary>
    public required SceneObject[] Lights { get; init; }

    public void Show(Kind kind, int number)
    {
        thing.Picture = kind.Sign;
        topHeaderText.Text = Texts.Get($"sign.{kind.Name}");
        for (int i = 0; i < Lights.Length; i++) Lights[i].Active = i == number;
        shown.PunchScale(new Vector2(0.35f), 0.5f);
    }

    /// <summary>A small one without words, for a card.</summary>
    public static SceneObject With(Kind kind, Place at) => new("Sign", at, scale: 0.88f) { new Prop(small), new Prop(kind.Sign) };

    /// <summary>Perhaps something else is wanted in a moment.</summary>
    public void Rock(float seconds) => this.Animate(seconds, t => Angle = 5 * MathF.Sin(t * MathF.Tau * 4) * (1 - t));
}
