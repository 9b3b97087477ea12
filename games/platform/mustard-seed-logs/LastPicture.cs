namespace Kelmo.Games.GraoMostarda2;

/// <summary>Above the waterfall nine birds sit in a row on Kiro's branch and sing, or three look down at him, who is all wet.</summary>
static class LastPicture
{
    const float Branch = -10, Apart = 112;

    public static void Build(Scene scene)
    {
        SceneObject[] birds = [.. Pictures.Birds.Select((bird, i) => new SceneObject($"Bird {i}", at: ((i - 4) * Apart, Branch), scale: 1.25f) { bird.View(flip: i > 4) })];
        scene.Add(
            new Prop(Pictures.Above),
            new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (0, -330), scale: 2.3f, Gesture.Cheer, facesLeft: false),
            new Prop(Pictures.Branch, at: (0, Branch)), new SceneObject("Birds") { birds, new Choir(birds) });
    }

    /// <summary>Kiro sits on the lowest log, and water runs out of his shirt.</summary>
    public static Why Lost() => new(Why.Time,
        new Prop(Pictures.Mist, scale: 0.5f), new Prop(Pictures.Log(0), at: (190, -84), scale: 0.9f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (150, -84), scale: 0.95f, Gesture.Sit),
        new SceneObject("Bird", at: (262, -82), scale: 0.8f) { Pictures.Birds[0].View(flip: true) });

    /// <summary>Who sings hops.</summary>
    sealed class Choir(SceneObject[] birds) : Component
    {
        protected override void OnFirstFrame() => Run(Sing());

        IEnumerator<Wait> Sing()
        {
            yield return Wait.Seconds(2.5f);
            for (IEnumerator<Wait> song = Song.Sing(birds.Length, i => birds[i].PunchPosition(new Vector2(0, 40), 0.5f, vibrato: 2)); song.MoveNext();) yield return song.Current;
        }
    }
}
