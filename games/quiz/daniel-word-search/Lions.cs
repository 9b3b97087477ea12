namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>The largest lion looks on until it sleeps too, with the last word. The others lie behind the words.</summary>
sealed class Lions : SceneObject
{
    /// <summary>Between the letters around it.</summary>
    const float Room = 94;

    /// <summary>So much is added to a lion by each length of its body.</summary>
    const float Longer = 124;

    static readonly Template hearts = Bursts.Of(7, 230, scale: 1, Pictures.Heart);

    readonly SceneObject awake = new("Awake") { new AnimalView(Pictures.Largest with { Does = Doing.Lie }) }, asleep = Sleeping(Pictures.Largest with { Does = Doing.Sleep }, pitch: 0.8f);

    public Lions() : base("Lions", at: (-390, -352))
    {
        Add([awake, asleep]);
        AreAsleep = false;
    }

    public bool AreAsleep { set => awake.Active = !(asleep.Active = value); }

    /// <summary>Asleep in the gap that a word leaves, and as long.</summary>
    public static SceneObject Behind(IReadOnlyList<Letter> word)
    {
        float width = word.Count * DCL_WordHuntBoard.Cell;
        Beast lion = (Beast)Animals.Lion with { Does = Doing.Sleep, Girth = 1.2f };
        SkiaSharp.SKRect body = lion.Standing.Bounds;
        lion = lion with { Length = 1 + (width * body.Height / Room - body.Width) / Longer };
        body = lion.Standing.Bounds;
        float scale = MathF.Min((width - 12) / body.Width, Room / body.Height);
        Vector2 middle = (word[0].Position + word[^1].Position) / 2;
        SceneObject sleeper = Sleeping(lion, pitch: 1.5f - word.Count * 0.08f);
        (sleeper.Position, sleeper.Scale) = (new Vector2(-body.MidX, body.MidY) * scale, new Vector2(scale));
        hearts.Copy(at: word[^1].WorldPosition);
        return new SceneObject("Gap", at: (middle.X, middle.Y)) { new Prop(Pictures.Gap(width)), sleeper };
    }

    static SceneObject Sleeping(Beast lion, float pitch) => new("Asleep") { new AnimalView(lion), new SoundWhile(Sounds.Effect("purr"), () => true) { Volume = 0.4f, Pitch = () => pitch } };
}
