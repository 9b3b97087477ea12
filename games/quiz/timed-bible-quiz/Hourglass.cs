namespace Kelmo.Games.Tavurin;

/// <summary>As high as the screen. Above the sand sinks and uncovers a scene of the story's film, below it builds its best known thing.</summary>
sealed class Hourglass : SceneObject
{
    /// <summary>What it takes of the screen's width, on the right.</summary>
    public const float Room = 340;

    /// <summary>Whoever stands beside it leans on it, in degrees.</summary>
    public const float Lean = -7;

    static readonly Picture grain = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 3, 4), Mix(Sand, Sun, 0.4f)));

    /// <param name="share">How much has run down already.</param>
    public Hourglass(StoryLook look, float share = 0) : base("Hourglass", at: Place.Right(Room / 2, 0))
    {
        var top = new Image(Pictures.Sand) { From = FillFrom.Bottom };
        var bottom = new Image(Pictures.Castle(look)) { From = FillFrom.Bottom, Fill = 0 };
        var stream = new Particles(grain)
        {
            Rate = share > 0 ? VN_SandEffect.Falling : 0, Seconds = 0.62f, Speed = 120, Direction = -90, Spread = 3, Gravity = new(0, -900), Room = new(6, 4),
        };
        Effect = new VN_SandEffect { top = top, bottom = bottom, stream = stream };
        Effect.Show(share);
        Add(Effect);
        Add(new Prop(Pictures.Glass));
        Add(new Prop(Pictures.Film(), name: "Film") { IsFarOff = true });                // the sand still covers it
        Add(new SceneObject("Above") { top });
        Add(new SceneObject("Below") { bottom });
        Add(new SceneObject("Stream", at: (0, -10)) { stream });
        Add(new Prop(Pictures.Frame));
    }

    public VN_SandEffect Effect { get; }
}
