namespace Kelmo.Games.SnakeHit;

/// <summary>Shows a snake in one of the round's colours. Awake, it blinks and flicks its tongue.</summary>
sealed class SnakeView(IReadOnlyList<SignedColour> colours) : Visual
{
    const float Round = 3.6f, BlinkAt = 1.2f, TongueAt = 2.6f;

    readonly Picture[][] looks = [.. colours.Select(colour => Enum.GetValues<Face>().Select(face => new HoodedSnake(colour, face).Standing).ToArray())];
    float time;

    /// <summary>Its number among them.</summary>
    public int Colour { get; set; }

    public Face Face { get; set; }

    public override IEnumerable<Picture> Pictures => looks.SelectMany(look => look);

    public override SkiaSharp.SKRect Bounds => looks[0][0].Bounds;

    public override void Draw(Painter painter) => painter.Draw(looks[Colour][(int)Now], Object, RestScale);

    protected override void OnCreated() => time = MathF.Abs(Object.WorldPosition.X) * 0.01f % Round;          // no two blink together

    protected override void OnFrame() => time = (time + Time.Delta) % Round;

    Face Now =>
        Face != Face.Awake ? Face
        : time is > BlinkAt and < BlinkAt + 0.12f ? Face.Asleep
        : time is > TongueAt and < TongueAt + 0.35f ? Face.Cheeky
        : Face.Awake;
}
