namespace Kelmo.Games.Generics;

/// <summary>Balloons that tell a story aloud, one after the other. The green arrow below leads on.</summary>
public static class StoryBalloons
{
    /// <param name="atEnd">What follows the last one.</param>
    /// <param name="speakers">They take turns, and their mouths move. Without any, a storyteller speaks whom nobody sees.</param>
    /// <param name="buttonsBelow">How far below the balloons their buttons are, to leave room for the speakers.</param>
    /// <returns>All are hidden; who shows the first one begins the story.</returns>
    public static List<SceneObject> Of(Term[] texts, Place at, Action atEnd, float buttonsBelow = 200, params FigureView[] speakers)
    {
        var balloons = new List<SceneObject>();
        SpokenText[] voices = [.. texts.Select(text => new SpokenText(text.Now))];
        for (int i = 0; i < texts.Length; i++)
        {
            int number = i;
            balloons.Add(Balloon(voices[i], at, Talk.TailTo(speakers.Length == 0 ? null : speakers[i % speakers.Length]), buttonsBelow, () =>
            {
                balloons[number].Active = false;
                if (number + 1 < balloons.Count) balloons[number + 1].Active = true;
                else atEnd();
            }));
        }
        for (int i = 0; i < speakers.Length; i++)
        {
            SpokenText[] own = [.. voices.Where((_, text) => text % speakers.Length == i)];
            speakers[i].TalksWhile = () => own.Any(voice => voice.IsSpeaking);
        }
        return balloons;
    }

    static SceneObject Balloon(SpokenText voice, Place at, Tail tail, float buttonsBelow, Action next) => new("Balloon", at, active: false)
    {
        voice,
        new PopIn(),
        new SpeechBubble(voice.Text, tail: tail, width: 480),
        new SceneObject("Read aloud", at: (-90, -buttonsBelow)) { voice.Button(46) },
        new WayOn(next, at: (60, -buttonsBelow), radius: 66),
    };
}
