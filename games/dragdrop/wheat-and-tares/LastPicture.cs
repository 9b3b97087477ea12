namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Sheaves up to the roof, and the farmer's children slide down on them.</summary>
static class LastPicture
{
    const float LetterPause = 0.1f, SecondsAfter = 8;

    static readonly Vector2 top = new(-50, 0), left = new(-350, -270), right = new(300, -270);

    public static void Build(Scene scene) => scene.Add(
        Barn.Room(),
        new Prop(Pictures.Mountain, at: (-50, -300)),
        Sliding(Cast.Children[0], left, 0), Sliding(Cast.Children[1], right, 1.1f), Sliding(Cast.Children[3], left, 2),
        new Person(Barn.Owner, at: (-530, -320), scale: 1.3f, Gesture.Cheer),
        Barn.Front());

    /// <summary>The closing words are typed over it; then comes the party.</summary>
    public static void WithPhrase(Scene scene)
    {
        Build(scene);
        string words = Texts.Get("phrase");
        scene.Add(
            new SceneObject("Voice") { new SpokenText(words), new BackgroundMusic(Barn.Music) },
            new Canvas
            {
                new SceneObject("Phrase", at: Place.Top(72)) { new Label(words, Ui.Title(56) with { Width = 1100, Lines = 1 }), new AutoType { m_letterPause = LetterPause } },
                new PartyAfter(words.Length * LetterPause + SecondsAfter, arrow: words.Length * LetterPause + 1),
            });
    }

    static Person Sliding(Figure child, Vector2 foot, float late)
    {
        const float Seconds = 3;
        var slider = new Person(child with { Mood = Mood.Laugh }, at: top, scale: 0.95f, Gesture.Sit, facesLeft: foot.X < top.X);
        float time = late;
        slider.Add(new EachFrame(() =>
        {
            time = (time + Time.Delta) % Seconds;
            float way = Math.Clamp(time / Seconds * 1.3f, 0, 1);
            slider.Position = Vector2.Lerp(top, foot, way * way);
            slider.Alpha = Math.Clamp(MathF.Min(time, Seconds - time) * 5, 0, 1);
        }));
        return slider;
    }
}
