using Cinematics;
using Events;
using Managers;
using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Builds a lesson out of its course.</summary>
static class LevelScene
{
    /// <summary>How much of the world's gravity Kiro feels: his jumps are quick.</summary>
    public const float Heavy = 3.93f;

    /// <summary>Kiro is a quarter of the screen high, the ground a fifth.</summary>
    public const float HalfHeight = 4.9f;

    const float Earth = 2.2f;

    static readonly Picture gate = Pen.Draw(Things.FinishGate);

    public static float HalfWidth => HalfHeight * Camera.ScreenSize.X / Camera.ScreenSize.Y;

    public static void Build(Scene scene, Lesson lesson, Course course)
    {
        Camera.HalfHeight = HalfHeight;
        LevelMap map = course.Map;
        var looks = new Looks(lesson);
        var lit = new HashSet<int>();
        var things = new LevelThings(lesson, map, looks);
        SceneObject kiro = Kiro(map, lesson);
        PlayerCollider player = kiro.Get<PlayerCollider>();
        SceneObject[] ground = [.. LevelGround.Of(map, solid: "#"), .. LevelGround.Borders(map)];
        foreach (SceneObject box in ground.Where(it => it.Layer == Layers.Ground)) box.Add(new Body(Moved.ByHand) { Friction = 0 });
        scene.Add(
            new Outlook(map, Looks.Pixel, stretch => new FarLights(stretch, looks, course.Parts.Count, lit)),
            new SceneObject("Ground") { ground }.OpensFrom(kiro.Position),
            new SceneObject("Water") { Water(map) }.OpensFrom(kiro.Position),
            new SceneObject("Boards") { things.Boards }.OpensFrom(kiro.Position),
            new SceneObject("Things") { course.Parts.SelectMany((part, i) => things.Of(part, i + 1 < course.Parts.Count ? course.Parts[i + 1].From : map.Stretches[^1].From)) }.OpensFrom(kiro.Position),
            new SceneObject("Lamps") { course.Parts.Select(part => Lamp(part, map)) }.OpensFrom(kiro.Position),
            new SceneObject("Lamplight") { map.Signs.Where(it => it.Sign == '1').Select(it => new Prop(Looks.Glow, at: (it.X + 0.5f, it.Y + 1.2f), scale: Looks.Pixel * 0.9f, order: -4)) }.OpensFrom(kiro.Position),
            new SceneObject("Gate", map.PlaceOf(Course.Gate), layer: Layers.Still, order: -1)
            {
                new BoxCollider(new Vector2(1, 30), new Vector2(0, 15)), new Gameplay.FinishLineScript(), new SceneObject("Look", scale: Looks.Pixel * 1.3f) { new Image(gate) },
            },
            new SceneObject(ObjectPool.ObjectPooler.HolderName),
            kiro,
            new SceneObject("Managers") { new Journey(lesson, course), new BT_AudioHandler(), Pool.Of(looks), new EnemyHandler(), new GameEventListener { Event = LessonEvents.LessonStarts, Response = player.StartGame }, new GameEventListener { Event = LessonEvents.LampLit, ResponseArgument = number => Light(number) } },
            new SceneObject("Camera")
            {
                new Foresight(player, map)
                {
                    m_target = kiro.Get<BoxCollider>(), m_inputs = () => player.horizontalAxis, m_focusArea = new Vector2(2, 5.4f), m_verticalOffset = 0, m_lookAheadDistanceX = 3.5f,
                    m_shouldCameraFollowVertical = true,
                    m_leftLimit = HalfWidth, m_rightLimit = map.Width - HalfWidth,
                    m_bottomLimit = Course.Ground - Earth + HalfHeight, m_topLimit = 100,
                },
                new Cinematics.Gaze(),
            });
        scene.Add([.. CinematicHandler.Of(lesson, course), .. CloseBy.Of(course, lesson)]);

        void Light(int number)
        {
            const float Far = 0.12f;
            lit.Add(number);
            if (lesson.Nearer is string sound) Sounds.Effect(sound).Play(Far + (1 - Far) * lit.Count / course.Parts.Count);
        }
    }

    static SceneObject Kiro(LevelMap map, Lesson lesson)
    {
        var body = new FigureView(PlayerLook.Kiro) { Also = [.. PlayerLook.Moves, .. lesson.HasShield ? [Gesture.Guard] : Array.Empty<Gesture>(), .. lesson.People.Any(it => it.IsSad) ? [Gesture.Sorry] : Array.Empty<Gesture>()] };
        SceneObject fallen = PlayerLook.Fallen(), goingBack = new("Going back", at: (0, 1), active: false)
        {
            new Prop(Looks.Glow, scale: Looks.Pixel * 0.5f, order: 19), new Prop(Looks.GreatLight, scale: Looks.Pixel, order: 20),
        };
        return new SceneObject("Kiro", map.PlaceOf(Sign.Hero), tag: "Player", layer: Layers.Player)
        {
            new BoxCollider(new Vector2(0.8f, 1.9f), new Vector2(0, 0.95f)),
            new Body { Upright = true, Friction = 0, GravityScale = Heavy },
            new PlayerCollider { HasShield = lesson.HasShield, hasSpecial = lesson.HasSpecialAttack },
            new SceneObject("Look", scale: Looks.Pixel) { new SceneObject("Body") { body }, fallen, new PlayerLook(body, fallen, goingBack) },
            goingBack,
        };
    }

    /// <summary>At the second place of each stretch, so high that nobody jumps over it.</summary>
    static SceneObject Lamp(Part part, LevelMap map)
    {
        const int Place = 1;
        const float High = 30;
        int x = part.From + Place;
        var touch = new BoxCollider(new Vector2(1, High), new Vector2(0, High / 2));
        SceneObject dark = new("Dark", scale: Looks.Pixel) { new Image(Looks.DarkLamp), WantedFlame() }, light = new("Light", scale: Looks.Pixel, active: false)
        {
            new SceneObject("Glow", at: (30, 170)) { new Image(Looks.Glow) }, new Image(Looks.LitLamp),
        };
        return new SceneObject($"Lamp {part.Number}", at: (x + 0.5f, map.Floor(x, Course.Ground)), layer: Layers.Still, order: -3)
        {
            touch, new CheckPoint { checkPointId = part.Number, Dark = dark, Light = light, myCollider = touch }, dark, light,
        };
    }

    /// <summary>Comes and goes above a dark lamp: here belongs a light.</summary>
    static SceneObject WantedFlame()
    {
        const float PerSecond = 4;
        var flame = new SceneObject("Wanted flame", at: (40, 160)) { new Image(Looks.WantedFlame) };
        flame.Add(new EachFrame(() => flame.Alpha = 0.5f + 0.5f * MathF.Sin((float)Time.Now * PerSecond)));
        return flame;
    }

    static IEnumerable<SceneObject> Water(LevelMap map)
    {
        const float Surface = 0.7f;
        foreach (var (it, water) in Waters.Of(map, Sign.WildWater))
        {
            water.Add(new SceneObject("Deep", at: (0, -Surface / 2), layer: Layers.Water) { new BoxCollider(new Vector2(it.Width, it.Height - Surface)) });
            yield return water;
        }
    }
}
