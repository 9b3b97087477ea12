namespace Kelmo.Games.Generics;

/// <summary>
/// The end of a round: a few words, and big buttons for what comes next. Hidden until the game shows it. The way that
/// most children want is green and on the right; pictures and stars can be added like to any object.
/// </summary>
public sealed class EndPanel : SceneObject
{
    /// <param name="again">Tries the round once more.</param>
    /// <param name="next">Goes on: for a round that was won.</param>
    public EndPanel(string title, string text, Action? again = null, Action? leave = null, Action? next = null) : base("End panel", active: false)
    {
        Add(new Curtain(Clear(Cocoa, 0.45f)) { Touchable = true });           // nothing behind it can be tapped
        Add(new Panel(680, 420, title, next is null ? Plum : Coral));
        Add(new PopIn());
        Add(new SceneObject("Text", at: (0, 50)) { new Label(text, Ui.Reading(540, 34)) });
        var buttons = new List<SceneObject>();
        if (leave is not null) buttons.Add(new SceneObject("Leave") { new RoundButton(Icon.Home, Lake, leave, radius: 50) { Once = true, Key = Key.Escape } });
        if (again is not null) buttons.Add(new SceneObject("Again") { new RoundButton(Icon.Replay, next is null ? Olive : Apricot, again, radius: next is null ? 62 : 50) { Once = true } });
        if (next is not null) buttons.Add(new SceneObject("Next") { new RoundButton(Icon.Next, Olive, next, radius: 62) { Once = true, Key = leave is null ? Key.Escape : Key.Enter } });
        for (int i = 0; i < buttons.Count; i++) buttons[i].Position = new Vector2((i - (buttons.Count - 1) / 2f) * 170, -105);
        buttons[^1].Add(new Beckon());                                // the way that most children want
        Add(buttons);
    }
}
