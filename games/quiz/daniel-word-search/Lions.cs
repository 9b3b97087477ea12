namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>The largest lion looks on until it sleeps too, with the last word. The others lie behind the words.</summary>
sealed class Lions : SceneObject
{
    /// <summary>Between the letters around them, and what one of them takes of the row.</summary>
    const float Room = 90, Bed = 150;

    static readonly Template hearts = Bursts.Of(7, 230, scale: 1, Pictures.Heart);

    readonly SceneObject awake = new("Awake") { new AnimalView(Pictures.Largest with { Does = Doing.Lie }) }, asleep = Sleeping(Pictures.Largest with { Does = Doing.Sleep }, pitch: 0.8f);

    public Lions() : base("Lions", at: (-390, -352))
    {
        Add([awake, asleep]);
        AreAsleep = false;
    }

    public bool AreFarther { set => Scale = new(value ? 0.72f : 1); }

    public bool AreAsleep { set => awake.Active = !(asleep.Active = value); }

    /// <summary>Asleep in the gap that a word leaves: the longer it is, the more of them.</summary>
    public static SceneObject Behind(IReadOnlyList<Letter> word)
    {
        float width = word.Count * DCL_WordHuntBoard.Cell;
        int count = (int)(width / Bed);
        Vector2 middle = (word[0].Position + word[^1].Position) / 2;
        hearts.Copy(at: word[^1].WorldPosition);
        return new SceneObject("Gap", at: (middle.X, middle.Y))
        {
            new Prop(Pictures.Gap(width)),
            Enumerable.Range(0, count).Select(i => InBed((i % 2 == 0 ? Animals.Lion : Animals.Lioness) with { Does = Doing.Sleep }, (i - (count - 1) / 2f) * width / count, width / count, pitch: 1.2f + i * 0.1f)),
        };
    }

    static SceneObject InBed(Animal lion, float x, float width, float pitch)
    {
        SkiaSharp.SKRect body = lion.Standing.Bounds;
        float scale = MathF.Min((width - 8) / body.Width, Room / body.Height);
        SceneObject sleeper = Sleeping((Beast)lion, pitch);
        (sleeper.Position, sleeper.Scale) = (new Vector2(x - body.MidX * scale, body.MidY * scale), new Vector2(scale));
        return sleeper;
    }

    static SceneObject Sleeping(Beast lion, float pitch) => new("Asleep") { new AnimalView(lion), new SoundWhile(Sounds.Effect("purr"), () => true) { Volume = 0.4f, Pitch = () => pitch } };
}
