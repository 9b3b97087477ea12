namespace Kelmo.Games.Generics;

/// <summary>
/// The end of a round: a few words, which are also said, and big buttons for what comes next; three stars when it was won.
/// Hidden until the game shows it. The way that most children want is green and on the right; pictures can be added like
/// to any object.
/// </summary>
public sealed class EndPanel : SceneObject
{
    const int AllStars = 3;

    int stars = AllStars;

    /// <param name="again">Tries the round once more.</param>
    /// <param name="next">Goes on: for a round that was won.</param>
    /// <param name="isSaid">Off for a game with a voice of its own.</param>
    public EndPanel(string title, string text, Action? again = null, Action? leave = null, Action? next = null, bool isSaid = true) : base("End panel", active: false)
    {
        Add(Ui.Dimmed(0.45f));           // nothing behind it can be tapped
        Add(new Panel(680, 420, title, next is null ? Plum : Coral));
        Add(new PopIn());
        if (isSaid) Add(new SpokenText(text) { Delay = 0.6f });       // after the sound of the end
        if (next is not null) Add(new SceneObject("Stars", at: (0, 280)) { Star(-122, 0, 1), Star(0, 14, 1.25f), Star(122, 0, 1) });
        Add(new SceneObject("Text", at: (0, 50)) { new Label(text, Ui.Reading(540, 34)) });
        var buttons = new List<SceneObject>();
        if (leave is not null) buttons.Add(new SceneObject("Leave") { new RoundButton(Icon.Home, Lake, leave, radius: 50) { Once = true, Key = Key.Escape } });
        if (again is not null) buttons.Add(new SceneObject("Again") { new RoundButton(Icon.Replay, next is null ? Olive : Apricot, again, radius: next is null ? 62 : 50) { Once = true, Key = next is null ? Key.Enter : Key.None } });
        if (next is not null) buttons.Add(new SceneObject("Next") { new RoundButton(Icon.Next, Olive, next, radius: 62) { Once = true, Key = Key.Enter, OtherKey = leave is null ? Key.Escape : Key.None } });
        for (int i = 0; i < buttons.Count; i++) buttons[i].Position = new Vector2((i - (buttons.Count - 1) / 2f) * 170, -105);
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
}
