namespace Art;

/// <summary>
/// Night over everything, with holes of light: <c>var dark = new Darkness(() => 0.85f); dark.Light(kiro, 200);</c> The light falls off in rings,
/// as around the painted sun and moon.
/// </summary>
public sealed class Darkness : SceneObject
{
    /// <summary>So far it reaches from the middle of the screen, to each side.</summary>
    internal const float Half = 660;

    const int InFront = 850, Rings = 5;

    readonly List<Lamp> lamps = [];
    readonly Veil[] veils = new Veil[Rings];
    readonly SceneObject glow = new("Glow");
    readonly Func<float> depth;

    /// <param name="depth">How dark it is, from 0 to 1, asked in every frame.</param>
    /// <param name="scale">1/72 in worlds that count in small units.</param>
    public Darkness(Func<float> depth, SKColor? colour = null, float scale = 1) : base("Darkness", scale: scale, order: InFront)
    {
        this.depth = depth;
        Add(new Parallax(1));
        Add(new Shining(this));
        for (int i = 0; i < Rings; i++) Add(veils[i] = new Veil(colour ?? Mix(Night, Cocoa, 0.4f)));
        Add(glow);
    }

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<Lamp> Lamps => lamps;

    /// <summary>A light that follows somebody.</summary>
    /// <param name="up">From the feet to the middle of the light.</param>
    public Lamp Light(SceneObject who, float radius, float up = 0)
    {
        var lamp = new Lamp(who, radius) { Up = up };
        lamps.Add(lamp);
        glow.Add(lamp.Glow);
        return lamp;
    }


    void Shine()
    {
        lamps.RemoveAll(lamp => !lamp.GoOn(this));
        float dark = Math.Clamp(depth(), 0, 1);
        for (int ring = 0; ring < Rings; ring++)
        {
            // The rings lie on each other: together they are as dark as asked.
            veils[ring].Alpha = 1 - MathF.Pow(1 - dark * 0.97f, 1f / Rings);
            veils[ring].Leave(lamps, 0.7f + 0.13f * ring);
        }
    }

    sealed class Shining(Darkness darkness) : Component
    {
        protected override void OnEnabled() => World.Current.Camera.Settled += darkness.Shine;         // else the holes would lag behind a camera that runs

        protected override void OnDisabled() => World.Current.Camera.Settled -= darkness.Shine;
    }

    /// <summary>One sheet of the night with its holes.</summary>
    sealed class Veil : SceneObject
    {
        static readonly SKPath whole = Shape.Box(-Half, -Half, 2 * Half, 2 * Half, 0);

        readonly Clip clip = new(whole);

        public Veil(SKColor colour) : base("Veil")
        {
            Add(clip);
            Add(new Curtain(colour) { Touchable = false });
        }

        public void Leave(List<Lamp> lamps, float part) => clip.FindShape(() =>
        {
            SKPath? holes = null;
            foreach (Lamp lamp in lamps)
                if (lamp.Hole(part) is SKPath hole) holes = holes?.Plus(hole) ?? hole;
            return holes is null ? whole : whole.Minus(holes);
        });
    }
}
