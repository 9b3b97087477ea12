namespace Kelmo.Games.SnakeHit;

/// <summary>Where the snakes have their holes: among the roots of Eden's tree, or in the firewood on Malta's beach.</summary>
sealed record Ground(Picture Land, Picture Hole, Front Front, Daylight Hour, AudioClip Tune, AudioClip Air)
{
    const int WeekOfMalta = 48;

    static readonly Ground
        eden = new(Lands.Eden, Pictures.EarthHole, Front.Ferns, Daylight.Noon, Music(shift: -4), Sounds.Effect("birds")),
        malta = new(Lands.Malta, Pictures.WoodHole, Front.Rock, Daylight.Night, Music(shift: -6), Sounds.Effect("fire"));

    /// <summary>In two rows, the farther one first; each hole is as large as it looks from here.</summary>
    public static readonly IReadOnlyList<(float X, float Y, float Size)> Holes =
        [(-430, 6, 0.8f), (-148, -14, 0.8f), (148, -14, 0.8f), (430, 6, 0.8f), (-290, -218, 1), (0, -226, 1), (290, -218, 1)];

    public static bool IsMalta => (int)AppController.SELECTED_WEEK == WeekOfMalta;

    public static Ground Now => IsMalta ? malta : eden;

    /// <summary>The land, and on Malta the fire that flickers there.</summary>
    /// <param name="fire">Its place and size.</param>
    public SceneObject[] Behind((float X, float Y, float Size) fire) => IsMalta
        ?
        [
            new Prop(Land),
            new SceneObject("Fire", at: (fire.X, fire.Y), scale: fire.Size)
            {
                new Prop(Lands.Glow) { new Flicker() }, new Prop(Pictures.Fire) { new Sway(2, 0.5f) },
            },
        ]
        : [new Prop(Land)];

    /// <summary>Large leaves or rocks, and a beetle on its way.</summary>
    public SceneObject[] InFront() =>
    [
        new Foreground(Front, Corner.Left, Hour, size: 0.55f), new Foreground(Front, Corner.Right, Hour, size: 0.55f),
        new SceneObject("Beetle", at: (562, -204), scale: 1.1f, order: 950) { new Sway(8, 1.1f), Animals.Ladybird.View(flip: true) },
    ];

    /// <summary>A snake in its hole, only to be looked at.</summary>
    public SceneObject With(SignedColour colour, (float X, float Y, float Size) at, Face face = Face.Awake) => new("Snake", at: (at.X, at.Y), scale: at.Size)
    {
        new Prop(Hole), new SceneObject("Opening")
        {
            new Clip(Pictures.Opening), new SceneObject("Body")
            {
                new Flipbook((new HoodedSnake(colour, face).Standing, 3.4f), (new HoodedSnake(colour, Face.Asleep).Standing, 0.12f)), new Sway(3),
            },
        },
    };

    static AudioClip Music(int shift) => Sounds.Music("desert", new Dress(Shift: shift, Pace: 1.12f, Lead: "clarinet"));

    /// <summary>The light of the fire is never still.</summary>
    sealed class Flicker : Component
    {
        float time;

        protected override void OnFrame()
        {
            time += Time.Delta;
            Object.Alpha = 0.8f + 0.1f * MathF.Sin(time * 9) + 0.1f * MathF.Sin(time * 14.3f);
        }
    }
}
