namespace Kelmo.Games.Generics;

/// <summary>
/// Lets somebody say something: words in a bubble, a voice, and a mouth that moves. Hidden until then. A story waits for its end:
/// <code>
/// var talk = new Talk(at: (60, 190), miriam.View);
/// yield return talk.Say(Texts.Get("where"));
/// yield return miriam.View.WalkTo(basket);
/// </code>
/// </summary>
public sealed class Talk : SceneObject
{
    readonly SpeechBubble bubble;

    /// <param name="at">The middle of the bubble.</param>
    /// <param name="speaker">Left out, a storyteller speaks whom nobody sees.</param>
    public Talk(Place at, FigureView? speaker = null, float width = 420) : base("Talk", at, active: false)
    {
        Add(bubble = new SpeechBubble("", tail: TailTo(speaker), width: width));
        Add(Voice);
        if (speaker is not null) speaker.TalksWhile = () => Voice.IsSpeaking;
    }

    public SpokenText Voice { get; } = new();

    /// <summary>Shows and says these words in place of those before. A routine can wait for their end; a tap leads on at once.</summary>
    public Wait Say(string words)
    {
        bubble.Say(words);
        Voice.Text = words;                                           // speaks at once, or as soon as it is shown
        Active = true;
        return Voice.Heard();
    }

    internal static Tail TailTo(FigureView? speaker) => speaker is null ? Tail.None : speaker.FacesLeft ? Tail.DownRight : Tail.DownLeft;
}
