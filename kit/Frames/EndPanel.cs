namespace Kelmo.Games.Generics;

/// <summary>
/// The end of a round: a few words, which are also said, and big buttons for what comes next; three stars when it was won.
/// Hidden until the game shows it. The way that most children want is green and on the right, and only the first press
/// counts. A lost round can show why:
/// <code>new EndPanel(title, text, again: Begin, leave: GoHome, why: Why.Hearts)</code>
/// </summary>
public sealed class EndPanel : SceneObject
{
    const int AllStars = 3;
    const float Width = 680, Low = 420, High = 600;

    readonly FirstOnly choice = new();

    int stars = AllStars;

    /// <param name="again">Tries the round once more.</param>
    /// <param name="next">Goes on: for a round that was won.</param>
    /// <param name="isSaid">Off for a game with a voice of its own.</param>
    /// <param name="why">What ran out, and who is sad about it.</param>
    public EndPanel(string title, string text, Action? again = null, Action? leave = null, Action? next = null, bool isSaid = true, Why? why = null) : base("End panel", active: false)
    {
        Add(Ui.Dimmed(0.45f));           // nothing behind it can be tapped
        Add(new Panel(Width, why is null ? Low : High, title, next is null ? Plum : Coral));
        Add(new PopIn());
        Add(new WhenShown(choice.Reset));
        if (isSaid) Add(new SpokenText(text) { Delay = 0.6f });       // after the sound of the end
        if (next is not null && why is null) Add(new SceneObject("Stars", at: (0, 280)) { Star(-122, 0, 1), Star(0, 14, 1.25f), Star(122, 0, 1) });
        if (why is not null) Add(new SceneObject("Why", at: (0, 130)) { why });
        Add(new SceneObject("Text", at: (0, why is null ? 50 : -58)) { new Label(text, Ui.Reading(540, 34)) });
        var buttons = new List<SceneObject>();
        if (leave is not null) buttons.Add(Way("Leave", Icon.Home, Lake, leave, isMain: false, Key.Escape));
        if (again is not null) buttons.Add(Way("Again", Icon.Replay, next is null ? Olive : Apricot, again, next is null, next is null ? Key.Enter : Key.None));
        if (next is not null) buttons.Add(Way("Next", Icon.Next, Olive, next, isMain: true, Key.Enter, leave is null ? Key.Escape : Key.None));
        for (int i = 0; i < buttons.Count; i++) buttons[i].Position = new Vector2((i - (buttons.Count - 1) / 2f) * 170, why is null ? -105 : -198);
        buttons[^1].Add(new Beckon());                                // the way that most children want
        Add(buttons);
    }

    /// <summary>How many of the three were won; all of them, unless the game says so.</summary>
    public int Stars
    {
        get => stars;
        set
        {
            stars = value;
            SceneObject[] row = [.. Child("Stars")!.Children];
            for (int i = 0; i < row.Length; i++) row[i].Find<Image>()!.Picture = i < stars ? Ui.Star : Ui.EmptyStar;
        }
    }

    /// <summary>One after the other, from the left.</summary>
    static SceneObject Star(float x, float y, float size) => new Prop(Ui.Star, at: (x, y), scale: size, name: "Star") { new PopIn(0.75f + x / 400) };

    /// <summary>One press, of whichever button: who taps "again" and then "home" has decided already.</summary>
    SceneObject Way(string name, Icon icon, SKColor colour, Action go, bool isMain, Key key, Key otherKey = Key.None) => new(name)
    {
        new RoundButton(icon, colour, () => { if (choice.Take()) go(); }, radius: isMain ? 62 : 50) { Once = true, Key = key, OtherKey = otherKey },
    };
}
