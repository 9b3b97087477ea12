namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>The largest lion looks on until it sleeps too, with the last word. The others lie behind the words.</summary>
sealed class Lions : SceneObject
{
    /// <summary>Between the letters around them, and what one of them takes of the row.</summary>
    const float Room = 90, Place = 150;

    static readonly Template hearts = Bursts.Of(7, 230, scale: 1, Pictures.Heart);

    readonly SceneObject
        awake = new("Awake") { new AnimalView(Pictures.Largest with { Does = Doing.Lie }) },
        asleep = new("Asleep") { new AnimalView(Pictures.Largest with { Does = Doing.Sleep }), Purr(pitch: 0.8f) };

    public Lions() : base("Lions", at: (-390, -352))
    {
        Add([awake, asleep]);
        AreAsleep = false;
    }

    public bool AreFarther { set => Scale = new(value ? 0.72f : 1); }

    public bool AreAsleep { set => awake.Active = !(asleep.Active = value); }

    /// <summary>Asleep in the gap that a word leaves: in a row they share one bed, else each letter leaves a small one.</summary>
    public static SceneObject Behind(IReadOnlyList<Letter> word)
    {
        hearts.Copy(at: word[^1].WorldPosition);
        bool isRow = word[0].Y == word[^1].Y;
        return new SceneObject("Gap")
        {
            Purr(pitch: 1.05f + word.Count * 0.05f),
            isRow
                ? [Bed((word[0].Position + word[^1].Position) / 2, word[0].AtRest, letters: word.Count)]
                : word.Select(letter => Bed(letter.Position, letter.AtRest, letters: 1)),
        };
    }

    /// <param name="letters">It is as wide as so many.</param>
    static SceneObject Bed(Vector2 at, float scale, int letters)
    {
        float width = letters * DCL_WordHuntBoard.LargestCell;
        int count = Math.Max(1, (int)(width / Place));
        return new SceneObject("Bed", at, scale)
        {
            new Prop(Pictures.Gap(width)),
            Enumerable.Range(0, count).Select(i => InBed(
                (i % 2 == 0 ? Animals.Lion : Animals.Lioness) with { Does = Doing.Sleep }, (i - (count - 1) / 2f) * width / count, width / count)),
        };
    }

    static SceneObject InBed(Animal lion, float x, float width)
    {
        SkiaSharp.SKRect body = lion.Standing.Bounds;
        float scale = MathF.Min((width - 8) / body.Width, Room / body.Height);
        return new SceneObject("Asleep", at: (x - body.MidX * scale, body.MidY * scale), scale) { new AnimalView((Beast)lion) };
    }

    static SoundWhile Purr(float pitch) => new(Sounds.Effect("purr"), () => true) { Volume = 0.4f, Pitch = () => pitch };
}
