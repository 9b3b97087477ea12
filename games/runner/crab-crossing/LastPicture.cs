/*
 * Builds the ending on the far bank, and the small scene that explains a loss by hearts. Build
 * puts the land first, then the river with its surfing crab, then bank and people, so that later
 * ones cover earlier ones. The pictures are kept in static fields; the components River and Surf
 * move the objects they sit on.
 */
namespace Kelmo.Games.RiverCrossing;

/// <summary>How the game ends: on the far bank, with the river where it was before; or on one bare foot.</summary>
static class LastPicture
{
    static readonly Picture land = Land.Wide(scene =>
    {
        scene.Sky(Mix(Sky, Lake, 0.12f), Mix(Sky, Milk, 0.5f), Mix(Linen, Milk, 0.5f));
        scene.Sun(250, 130, 54, Sun);
        scene.Hill(Mix(Lilac, Sky, 0.45f), 330, 290, 320, 280, 320, 300);
        scene.Hill(Mix(Mint, Olive, 0.25f), 400, 380, 390, 370, 384, 380);
        scene.Put(Growth.Palm, Mix(Olive, Mint, 0.3f), (120, 396, 1.1f), (420, 388, 0.9f), (520, 392, 1.2f));
        scene.Grain();
    });

    static readonly Picture waves = Pen.Draw(pen =>
    {
        // Each row lies 74 lower, is 2 further in phase and a quarter nearer to Denim, and covers
        // the foot of the one before.
        for (int row = 0; row < 3; row++)
        {
            float top = row * 74;
            SKColor colour = Mix(Mix(Sky, Lake, 0.6f), Denim, row * 0.25f);
            SKPath body = Shape.Build(b =>
            {
                b.MoveTo(-900, 560);
                // 150 steps of 12 end exactly on 900, so the right side closes upright.
                for (float x = -900; x <= 900; x += 12) b.LineTo(x, top + 15 * MathF.Sin(x / 62 + row * 2));
                b.LineTo(900, 560);
                b.Close();
            });
            // The same shape, 8 higher and painted first: only a strip of foam stays visible above
            // the crest.
            pen.Mark(body.Move(0, -8), Clear(Milk, 0.85f));
            pen.Gradient(body, top, top + 300, Mix(colour, Sky, 0.3f), colour);
        }
    });

    public static void Build(Scene scene) => Build(scene, closes: false);

    /// <param name="closes">The walls of water come down only now.</param>
    public static void Build(Scene scene, bool closes) => scene.Add(
        new Prop(land),
        new SceneObject("River", at: (-160, -70))
        {
            new River(closes),
            new SceneObject("Surfer")
            {
                new Surf(), new Prop(surfed), new SceneObject("Crab", at: (4, 118), scale: 1.6f) { Animals.Crab.Moving(seconds: 0.5f) },
            },
            new Prop(waves),
        },
        new Prop(Pictures.FarBank, at: (90, -240), scale: 1.15f),
        new Person(Cast.Joshua, at: (500, -85), scale: 1.35f, Gesture.Cheer),
        new Person(Cast.Nuva, at: (400, -100), scale: 1.45f, Gesture.Cheer),
        new Person(Cast.Kiro, at: (255, -100), scale: 1.6f, Gesture.Wave, facesLeft: true));

    /// <summary>The crab has his sandal and waves it.</summary>
    public static Why Barefoot() => new(Why.Hearts,
        new SceneObject("Land", at: (0, 20), scale: 0.6f) { new Prop(Pictures.Wall), new Prop(Pictures.Film), new Prop(Pictures.Sand) },
        new Prop(oneSandal, at: (215, Why.Ground)),
        new SceneObject("Crab", at: (75, Why.Ground), scale: 0.95f) { (Animals.Crab with { Temper = Temper.Happy }).Moving(seconds: 0.6f) },
        new Prop(Pictures.Sandal, at: (124, -16), scale: 0.72f) { new Sway(20, 0.6f) });

    static readonly Picture surfed = Pen.Draw(pen => pen.At(0, 0, 2.3f, () => Things.Wave(pen)));

    static readonly Picture oneSandal = Pen.Draw(pen =>
    {
        Figure kiro = Cast.Kiro with { Mood = Mood.Sad }, barefoot = kiro with { Boots = kiro.Skin };
        kiro.Draw(pen, Pose.Stand, Look.Open);
        // The second figure covers the first only for x from -40 to 0 and y from -22 to 8, so one
        // foot turns bare and the other keeps its sandal.
        pen.Inside(Shape.Box(-40, -22, 40, 30, 0), () => barefoot.Draw(pen, Pose.Stand, Look.Open));
    });

    /// <summary>Rises over the dry way, and stays.</summary>
    sealed class River(bool closes) : Component
    {
        protected override void OnFirstFrame()
        {
            if (!closes) return;
            float rest = Object.Y;
            // Build places the river at -70, so it starts at -400. Surfer and waves are its
            // children and rise with it.
            Object.Y = rest - 330;
            Object.SlideTo(new(Object.X, rest), 2.6f);
        }
    }

    sealed class Surf : Component
    {
        float time;

        protected override void OnCreated() => Float();

        protected override void OnFrame()
        {
            time += Time.Delta;
            Float();
        }

        void Float()
        {
            // Within the river, x swings between -200 and -60 and y between -47 and -29. The tilt
            // has the same rhythm as the height, 1 radian ahead.
            Object.Position = new(-130 + 70 * MathF.Sin(time * 0.7f), -38 + 9 * MathF.Sin(time * 2.1f));
            Object.Angle = 4 * MathF.Sin(time * 2.1f + 1);
        }
    }
}
