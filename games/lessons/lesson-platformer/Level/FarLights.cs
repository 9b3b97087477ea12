using System.Runtime.CompilerServices;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// With each lamp that Kiro lights something wakes far away: a window in a town on the horizon; where there is none, a star on a rope;
/// or what the lesson's looks name, in the sky. With the last lamp all of it shines.
/// </summary>
sealed class FarLights : SceneObject
{
    const float FlySeconds = 0.9f;

    static readonly Picture spark = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 22, 22), Clear(Sun, 0.35f));
        pen.Mark(Shape.Star(0, 0, 17), Mix(Sun, Milk, 0.4f));
    });

    static readonly ConditionalWeakTable<Picture, Picture> shining = [];

    readonly SceneObject[] lights;
    readonly ISet<int> lit;

    /// <param name="lit">The lamps that burn, by their numbers from 1.</param>
    public FarLights(Stretch stretch, Looks looks, int lamps, ISet<int> lit) : base("Far lights")
    {
        this.lit = lit;
        bool hasTown = !looks.HasOwn("far");
        if (hasTown && !Looks.HasRoof(stretch.Vista) && stretch.Vista is not (nameof(Vistas.Forest) or nameof(Vistas.UnderWater)))
        {
            Add(new Prop(FarTown.Picture.In(stretch.Light), at: FarTown.At));
            if (stretch.Vista == nameof(Vistas.Clouds)) Add(new Prop(FarTown.Clouds.In(stretch.Light), at: FarTown.At));
            lights = [.. FarTown.Windows(lamps).Select(at => Light(FarTown.LitWindow, FarTown.At + at, null))];
        }
        else
        {
            Picture awake = Ui.Centred(Named.Picture(looks.NameOf("far")), 46), asleep = Ui.Silhouette(awake, Mix(Plum, Night, 0.3f));
            if (hasTown) Add(new SceneObject("Rope") { new Image(Rope(lamps)) });
            lights = [.. Enumerable.Range(0, lamps).Select(i => Light(awake, InRow(i, lamps) - new Vector2(0, hasTown ? 20 : i * 7 % 5 * 22), asleep))];
        }
        Add(lights);
        Add(new Waking(this));
    }

    /// <summary>So many can be seen.</summary>
    public int Awake => lights.Count(it => it.Children[0].Active);

    static SceneObject Light(Picture awake, Vector2 at, Picture? asleep)
    {
        var light = new SceneObject("Light", at) { new Prop(Shining(awake), active: false) };
        if (asleep is not null) light.Add(new SceneObject("Asleep") { new Image(asleep) });
        return light;
    }

    /// <summary>In one picture: there are many, in every frame.</summary>
    public static Picture Shining(Picture light) => shining.GetValue(light, _ => Pen.Draw(pen =>
    {
        pen.At(0, 0, 0.24f, () => Looks.Glow.Draw(pen.Canvas));
        light.Draw(pen.Canvas);
    }));

    /// <summary>Along a rope that hangs through.</summary>
    static Vector2 InRow(int number, int count)
    {
        const float Wide = 1160, High = 252, Bays = 3, Hangs = 34;
        float part = (number + 0.5f) / count, bay = part * Bays - MathF.Floor(part * Bays);
        return new Vector2((part - 0.5f) * Wide, High - 4 * Hangs * bay * (1 - bay));
    }

    static Picture Rope(int count) => Pen.Draw(pen =>
    {
        IEnumerable<Vector2> way = Enumerable.Range(-4, 4 * count + 8).Select(i => InRow(i, 4 * count));
        pen.Stroke(Shape.Curve([.. way.SelectMany(at => new[] { at.X, -at.Y })]), Mix(Plum, Night, 0.3f), 3.5f);
    });

    void Wake(SceneObject light)
    {
        SceneObject awake = light.Children[0];
        awake.Active = true;
        awake.PunchScale(new Vector2(0.5f), 0.5f);
        if (light.Children.Count > 1) light.Children[1].Active = false;
    }

    /// <summary>Looks which lamps burn. From one that has just been lit a spark flies there.</summary>
    sealed class Waking(FarLights far) : Component
    {
        readonly HashSet<int> seen = [];

        protected override void OnFirstFrame()
        {
            foreach (int number in far.lit.Where(seen.Add)) far.Wake(far.lights[number - 1]);
        }

        protected override void OnFrame()
        {
            if (seen.Count == far.lit.Count) return;
            foreach (int number in far.lit.Where(seen.Add))
            {
                SceneObject goal = far.lights[number - 1], flying = new Prop(spark, order: 900);
                far.Add(flying);
                flying.WorldPosition = Scenes.Find($"Lamp {number}")!.WorldPosition + new Vector2(0, 3.2f);
                flying.SlideTo(goal.Position, FlySeconds, Ease.InOutQuad).Then(() =>
                {
                    flying.Destroy();
                    far.Wake(goal);
                });
            }
        }
    }
}
