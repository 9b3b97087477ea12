namespace Kelmo.Games.RiverCrossing;

/// <summary>
/// What lives in the sand under stones, and how long each of them hides and shows itself. Who comes out lifts his stone; who has gone
/// lets it close the hole.
/// </summary>
static class Obstacles
{
    /// <summary>Of all that comes out of the sand, beside Kiro.</summary>
    const float Size = 1.25f;

    static readonly AudioClip claws = Sounds.Effect("knock"), water = Sounds.Effect("splash"), spines = Sounds.Effect("pop");

    static readonly SkiaSharp.SKPath aboveHole = Shape.Box(-180, -320, 360, 318, 0).Plus(Pictures.Opening);

    /// <summary>
    /// Who walks straight on meets four of the first level's six awake, and every one of the second level's: holding the button is never
    /// enough.
    /// </summary>
    public static readonly Template[]
        Few = [Crab(1.6f, 3.4f), Spring(1.6f, 3.4f), Crab(2, 4.1f), Urchin(1.9f, 4.3f), Crab(2, 4.2f), Crab(1.9f, 4.4f)],
        Many =
        [
            .. Enumerable.Range(0, 4).SelectMany(i => new[] { Crab(2, 4.1f + 0.1f * i), i % 2 == 0 ? Spring(2, 4.2f) : Urchin(1.9f, 4.4f) }),
            Crab(2.1f, 4), Spring(1.9f, 4.3f),
        ];

    public static readonly Template
        Ark = Final("Ark", 150, Priests),
        FarBank = Final("Far bank", 60, Families);

    /// <summary>Never shown: whoever comes later is painted while the child reads what to do.</summary>
    public static SceneObject SoonNeeded(int level)
    {
        SceneObject all = new("Soon needed", active: false)
        {
            AngryCrab(), new Prop(Pictures.Jet), new Prop(Pictures.Urchin),
            new Prop(Pictures.Hole), new Prop(Pictures.Rim), new Prop(Pictures.Stone), level == 0 ? Priests() : Families(),
        };
        all.IsFarOff = true;
        return all;
    }

    static SceneObject[] Priests() =>
    [
        new Person(Cast.Priest with { Stance = Pose.Hold }, at: (240, 6), scale: 1.35f, facesLeft: true),
        new Prop(Pictures.CarriedArk, at: (110, 48)),
        new Person(Cast.Priest with { Stance = Pose.Hold }, at: (-20, -6), scale: 1.35f, Gesture.Wave, facesLeft: true),
    ];

    static SceneObject[] Families() =>
    [
        new Prop(Pictures.FarBank),
        new Person(Cast.Nuva, at: (250, 150), scale: 1.1f, Gesture.Cheer, facesLeft: true),
        new Person(Cast.Joshua, at: (390, 155), scale: 1.15f, Gesture.Wave, facesLeft: true),
        new Person(Cast.Grandmother, at: (530, 152), scale: 1.1f, facesLeft: true),
    ];

    static SceneObject AngryCrab() => new("Crab", scale: 1.4f) { Pictures.Pincher.Moving(seconds: 0.7f) };

    static Template Crab(float up, float down) => Hiding("Crab", up, down, claws, depth: 128, AngryCrab, held: 62);

    static Template Spring(float up, float down) => Hiding("Spring", up, down, water, depth: 264, () => new Prop(Pictures.Jet) { new Spurting() });

    static Template Urchin(float up, float down) =>
        Hiding("Urchin", up, down, spines, depth: 124, () => new Prop(Pictures.Urchin) { new Sway(4, 0.5f) }, held: 36);

    /// <param name="held">So far over it the stone is held, that one sees its face.</param>
    static Template Hiding(string name, float up, float down, AudioClip sound, float depth, Func<SceneObject> look, float held = 0) => new(() =>
    {
        var it = new TRJ2_ObstacleBehaviour { timeActive = up, timeInactive = down, soundEffect = sound };
        return new SceneObject(name, scale: Size)
        {
            it,
            new BoxCollider(new Vector2(130, 80) / Size, new Vector2(0, 40) / Size),
            new Prop(Pictures.Hole),
            new SceneObject("Out of the sand") { new Clip(aboveHole), new SceneObject("Look") { new Emerging(it, depth), look() } },
            new Prop(Pictures.Rim),
            new SceneObject("Lifted") { new Emerging(it, depth + held), new Prop(Pictures.Stone, at: (0, depth + held)) },
        };
    });

    static Template Final(string name, float width, Func<SceneObject[]> look) => new(() => new SceneObject(name)
    {
        new TRJ2_ObstacleBehaviour { isFinal = true }, new BoxCollider(new(width, 200), new(0, 100)), look(),
    });

    /// <summary>Now higher, now lower, as water is that comes out of the ground.</summary>
    sealed class Spurting : Component
    {
        float time;

        protected override void OnFrame()
        {
            time += Time.Delta;
            Object.Scale = new(1 + 0.03f * MathF.Sin(time * 17), 0.97f + 0.06f * MathF.Sin(time * 11));
        }
    }

    /// <summary>Eyes and tips look out first and tremble: now one can still stop.</summary>
    sealed class Emerging(TRJ2_ObstacleBehaviour it, float depth) : Component
    {
        const float Peeping = 0.36f, Speed = 4.5f;

        float height, time;

        protected override void OnCreated() => Place();

        protected override void OnFrame()
        {
            time += Time.Delta;
            height = Smooth.Towards(height, it.active ? 1 : it.IsAboutToRise ? Peeping : 0, Speed * Time.Delta);
            Place();
        }

        void Place() => Object.Position = new(it.IsAboutToRise ? 3 * MathF.Sin(time * 38) : 0, (height - 1) * depth);
    }
}
