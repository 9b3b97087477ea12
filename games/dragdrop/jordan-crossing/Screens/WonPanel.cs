namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>A task is done: a piece of the story is told, and beside it the river can be seen to sink, or the tower stands.</summary>
sealed class WonPanel : SceneObject
{
    static readonly TextStyle reading = Ui.Reading(740, 40);

    readonly Label words = new("", reading);

    readonly SpokenText voice = new("") { Delay = 0.8f };

    /// <param name="at">Where its words leave the story in sight.</param>
    public WonPanel(Action next, Place at) : base("Won panel", active: false)
    {
        Add(voice);
        Add(new SceneObject("Cover") { new TapArea(4000, 4000) });
        Add(new PaperRoll(at, scale: 0.82f) { new SceneObject("Text") { words } });
        Add(TopRow.Home());                                           // over the pause button: nothing runs now
        Add(new WayOn(next, WayOn.Corner));
    }

    public void Tell(string text) => (words.Text, voice.Text) = (Ui.InEvenLines(text, reading), text);
}
