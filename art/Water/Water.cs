namespace Art;

/// <summary>
/// Water in layers, one behind the other: it runs, heaves higher than a man and lies down to a mirror, by one value from 0 to 1 that is
/// asked in every frame. Things float between the layers.
/// <code>var sea = new Water(() => storm, horizon: -20); sea.Carry(boat, x: 100);</code>
/// </summary>
public sealed class Water : SceneObject
{
    /// <summary>The rearmost is 0.</summary>
    public const int Layers = 5;

    const float CalmSeconds = 3;

    readonly Layer[] layers;
    readonly SceneObject[] between;
    readonly Func<float> heave;

    /// <param name="horizon">Where it begins, from the middle of the screen upwards.</param>
    /// <param name="behind">The land whose upper part it mirrors when it lies still.</param>
    /// <param name="hour">That of the land.</param>
    /// <param name="scale">1/72 in worlds that count in small units.</param>
    /// <param name="lanes">
    /// For things that come along side by side: how high the water stands in each lane, the farthest first. Its waves stay low there. Behind
    /// them, in layer 1, they are all the higher, and a last crest rolls past in front. The farthest lane is layer 2.
    /// </param>
    public Water(Func<float> heave, float horizon = -20, Picture? behind = null, Daylight hour = Daylight.Noon, float scale = 1, float[]? lanes = null) : base("Water", scale: scale)
    {
        this.heave = heave;
        Heave = Math.Clamp(heave(), 0, 1);
        Add(new Parallax(1));
        Add(new Tide(this));
        float depth = horizon + Camera.ScreenSize.Y / 2;
        Picture still = Surface.Still(depth, behind, hour);
        Waves Moves(int layer)
        {
            float near = layer / (Layers - 1f);
            return new Waves(horizon - depth * 0.6f * near * (0.5f + 0.5f * near), 16 + 250 * near * (0.55f + 0.45f * near), 180 + 560 * near, (layer % 2 == 0 ? 1 : -0.6f) * (50 + 90 * near));
        }
        Waves[] all = lanes is null ? [.. Enumerable.Range(0, Layers).Select(Moves)] : [.. Waves.WithLanes(horizon, lanes)];
        (layers, between) = (new Layer[all.Length], new SceneObject[all.Length]);
        for (int i = 0; i < all.Length; i++)
        {
            Add(between[i] = new SceneObject("Between"));
            Add(layers[i] = new Layer(this, all[i], i + 1 < all.Length ? all[i + 1] : null, horizon, still, hour, near: lanes is null ? all[i].Height / 260 : i / (all.Length - 2f)));
        }
    }

    /// <summary>How it heaves now; it needs a moment to rise or to lie down.</summary>
    public float Heave { get; private set; }

    /// <summary>How high the surface of a layer stands at a place, seen from the middle of the screen.</summary>
    public float HeightAt(float x, int layer) => layers[layer].Waves.At(x, Heave);

    /// <summary>Lets something ride on a layer that hides its lower edge, with foam around it.</summary>
    /// <param name="draught">So much of it lies under water.</param>
    /// <param name="width">Of what touches the water.</param>
    public void Carry(SceneObject thing, float x, int layer = 3, float draught = 24, float width = 300)
    {
        thing.X = x;
        thing.Add(new Afloat(this, layer, draught, width));
        Put(thing, layer, width);
    }

    public void Carry(Boat boat, float x, int layer = 3) => Carry(boat, x, layer, 24 * boat.Scale.Y, boat.Hull.Length * boat.Scale.X);

    /// <summary>Puts something that moves by itself behind a layer that hides its lower edge, with foam around it. It may come from another layer.</summary>
    public void Put(SceneObject thing, int layer, float width)
    {
        foreach (Layer it in layers) it.Foam.Riders.RemoveAll(rider => rider.Thing == thing || !rider.Thing.Alive());
        between[layer].Add(thing);
        layers[layer].Foam.Riders.Add((thing, width));
    }

    /// <summary>Lets still water show a boat that floats on it upside down.</summary>
    /// <param name="copy">Another one just like it.</param>
    public void Mirror(SceneObject boat, SceneObject copy) => Add(new Reflection(this, copy, boat));

    sealed class Tide(Water water) : Component
    {
        protected override void OnCreated() => Run();

        protected override void OnFrame()
        {
            water.Heave = Weather.Follow(water.Heave, water.heave(), CalmSeconds);
            Run();
        }

        void Run()
        {
            foreach (Layer layer in water.layers)
            {
                layer.Waves.Shift = water.X / water.Scale.X;
                layer.GoOn();
            }
        }
    }
}

/// <summary>Goes up and down with the water and leans with its slope.</summary>
sealed class Afloat(Water water, int layer, float draught, float width) : Component
{
    /// <summary>A long ship leans less than a small boat.</summary>
    readonly float mostDegrees = 5.5f * MathF.Min(1, 420 / width);

    protected override void OnCreated() => Ride();

    protected override void OnAfterFrame() => Ride();

    void Ride()
    {
        float reach = width / 5, left = water.HeightAt(Object.X - reach, layer), right = water.HeightAt(Object.X + reach, layer);
        Object.Y = (left + right) / 2 - draught;
        Object.Angle = MathF.Round(Math.Clamp(MathF.Atan2(right - left, 2 * reach) * 40, -mostDegrees, mostDegrees) * 2) / 2;      // turned images are kept: few angles, few images
    }
}
