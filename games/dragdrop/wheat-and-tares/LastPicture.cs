/*
 * Builds the closing picture with three children on an endless slide; WithPhrase lays typed words,
 * a voice and the party over the same picture. Each child follows its own routine from Sliding,
 * begun when the picture is shown.
 */
namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Sheaves up to the roof, and the farmer's children slide down on them.</summary>
static class LastPicture
{
    const float LetterPause = 0.1f, SecondsAfter = 8;

    static readonly Vector2 top = new(-50, 0), left = new(-350, -270), right = new(300, -270);

    public static void Build(Scene scene) => scene.Add(
        Yard.Land(),
        new Prop(Pictures.Mountain, at: (-50, -300)),
        Sliding(Cast.Children[0], left, 0), Sliding(Cast.Children[1], right, 1.1f), Sliding(Cast.Children[3], left, 2),
        new Person(Yard.Owner, at: (-530, -320), scale: 1.3f, Gesture.Cheer));

    /// <summary>The closing words are typed over it; then comes the party.</summary>
    public static void WithPhrase(Scene scene)
    {
        Build(scene);
        string words = Texts.Get("phrase");
        scene.Add(
            new SceneObject("Voice") { new SpokenText(words), new BackgroundMusic(Yard.Music) },
            new Canvas
            {
                new SceneObject("Phrase", at: Place.Top(72))
                {
                    // The times given to PartyAfter follow from this pause: 40 letters take 4
                    // seconds to type, which makes 12 and 5.
                    new Label(words, Ui.Title(56) with { Width = 1100, Lines = 1 }), new AutoType { m_letterPause = LetterPause },
                },
                new PartyAfter(words.Length * LetterPause + SecondsAfter, arrow: words.Length * LetterPause + 1),
            });
    }

    /// <summary>Down in a moment, and up again on foot.</summary>
    static Person Sliding(Figure child, Vector2 foot, float late)
    {
        // One round takes 1 + 0.5 + 2.6 = 4.1 seconds.
        const float Down = 1, Up = 2.6f, Rests = 0.5f;
        var slider = new Person(child with { Mood = Mood.Laugh }, at: top, scale: 0.95f, Gesture.Sit, also: [Gesture.Walk], facesLeft: foot.X < top.X);
        IEnumerator<Wait> Play()
        {
            // Waited only once, before the loop. The two on the left slope start 2 seconds apart,
            // so one is on the way up while the other slides.
            yield return Wait.Seconds(late);
            while (true)
            {
                slider.View.Do(Gesture.Sit);
                yield return slider.MoveTo(foot, Down, Ease.InQuad);
                yield return Wait.Seconds(Rests);
                yield return slider.View.WalkTo(top, Up);
                // Turned downhill again for the next ride, since the way up led in the other
                // direction.
                slider.View.FacesLeft = foot.X < top.X;
            }
        }
        slider.Add(new WhenShown(() => slider.View.Run(Play())));
        return slider;
    }
}
