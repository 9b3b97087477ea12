namespace Kelmo.Games.Generics;

/// <summary>
/// Between two tasks: one large picture, a few words that are said too, and a single way on, which also closes it.
/// <code>
/// var right = new PicturePanel("Right", NextQuestion);
/// right.Show(Pictures.Flag, "Letters");
/// </code>
/// </summary>
public sealed class PicturePanel : SceneObject
{
    const float Largest = 330;

    readonly Image picture = new(), board = new();
    readonly Label words = new("", new TextStyle(46, Cocoa, Weight.Bold) { Width = 900, Lines = 1 });
    readonly SpokenText voice = new() { Delay = 0.4f };

    /// <param name="isAgain">The same is asked once more: its button says so, and is called "Again".</param>
    public PicturePanel(string name, Action goOn, bool isAgain = false) : base(name, active: false)
    {
        Add(Ui.Dimmed(0.45f));
        Add(new SceneObject("Sign", at: (0, 70)) { new PopIn(), new SceneObject("Picture") { new Sway(4), picture } });
        Add(new SceneObject("Board", at: (0, -140)) { board, new SceneObject("Words", at: (0, 3)) { words, voice } });
        var way = new SceneObject(isAgain ? "Again" : "Next", at: (0, -265))
        {
            new DeafAtFirst(), new Beckon(),
            new RoundButton(isAgain ? Icon.Replay : Icon.Next, Olive, Leave, radius: 70) { Key = Key.Enter, OtherKey = Key.Escape, Once = true },
        };
        way.Add(WayOn.HandFor(way));
        Add(way);

        void Leave()
        {
            Active = false;
            goOn();
        }
    }

    public void Show(Picture shown, string said)
    {
        picture.Picture = Ui.Centred(shown, Largest);
        words.Text = voice.Text = said;
        float wide = words.Bounds.Width + 90;                         // who paints beside the game can't ask a label
        board.Picture = Pen.Draw(pen => Wood.Box(pen, wide, 90, 40, Milk, 7, gleam: false));
        Active = true;
    }
}
