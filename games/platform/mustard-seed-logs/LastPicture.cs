namespace Kelmo.Games.GraoMostarda2;

/// <summary>Above the waterfall nine birds sit in a row on Kiro's branch and sing, or three still sleep above him, who is all wet.</summary>
static class LastPicture
{
    const float Branch = -128, OnHead = -22, FirstAside = 176, Apart = 108;

    public static void Build(Scene scene)
    {
        SceneObject[] birds = [.. Pictures.Birds.Select((bird, i) => new SceneObject($"Bird {i}", PlaceOf(i - 4), scale: 1.25f) { bird.View(flip: i > 4) })];
        scene.Add(
            new Prop(Pictures.Above), new Prop(Pictures.Branch, at: (0, Branch)),
            new Prop(Pictures.Log, at: (0, -334), scale: 1.5f),           // nobody stands on water
            new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (0, -340), scale: 2.3f, Gesture.Cheer, facesLeft: false),
            new SceneObject("Birds") { birds, new Choir(birds) });
    }

    /// <summary>Kiro sits on the lowest log, water runs out of his shirt, and nobody has woken the birds.</summary>
    public static Why Lost() => new(Why.Time,
        new Prop(Pictures.Mist, scale: 0.5f), new Prop(Pictures.Log, at: (190, -84), scale: 0.9f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (110, -84), scale: 0.85f, Gesture.Sit), new Prop(Pictures.Drops, at: (110, -60)),
        new Prop(Pictures.Log, at: (270, 34), scale: 0.6f),
        new SceneObject("Birds", at: (0, 36), scale: 0.6f)
        {
            Enumerable.Range(0, 3).Select(i => new SceneObject("Bird", at: (304 + i * 68, 0)) { Pictures.Asleep(i).View(flip: true), Pictures.Snoring(at: (-16, 84)) }),
        });

    /// <summary>The middle one sits on his head, the others on the branch.</summary>
    static Place PlaceOf(int fromMiddle) => fromMiddle == 0
        ? (0, OnHead)
        : (MathF.Sign(fromMiddle) * (FirstAside + (Math.Abs(fromMiddle) - 1) * Apart), Branch + 10);

    /// <summary>Who sings hops.</summary>
    sealed class Choir(SceneObject[] birds) : Component
    {
        protected override void OnFirstFrame() => Run(Sing());

        IEnumerator<Wait> Sing()
        {
            yield return Wait.Seconds(2.5f);
            for (IEnumerator<Wait> song = Song.Sing(birds.Length, i => birds[i].PunchPosition(new Vector2(0, 40), 0.5f, vibrato: 2)); song.MoveNext();)
                yield return song.Current;
        }
    }
}
