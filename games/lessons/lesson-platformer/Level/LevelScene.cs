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

    /// <summary>Kiro is nearly a third of the screen high, the ground a fifth.</summary>
    public const float HalfHeight = 4.08f;

    const float Earth = 1.8f;

    /// <summary>Land, ground and water lie behind the evening, all that acts before it.</summary>
    const int Land = Evening.BeforeLand - 2;

    static readonly Picture gate = Pen.Draw(Things.FinishGate);

    public static float HalfWidth => HalfHeight * Camera.ScreenSize.X / Camera.ScreenSize.Y;

    public static void Build(Scene scene, Lesson lesson, Course course)
    {
        Camera.HalfHeight = HalfHeight;
        World.Current.Camera.PaintInSteps();                          // it comes a little nearer to who talks
        LevelMap map = course.Map;
        var looks = new Looks(lesson);
        var lit = new HashSet<int>();
        var things = new LevelThings(lesson, map, looks);
        SceneObject kiro = Kiro(map, lesson);
        PlayerCollider player = kiro.Get<PlayerCollider>();
        SceneObject[] ground = [.. LevelGround.Of(map, solid: "#"), .. LevelGround.Borders(map)];
        foreach (SceneObject box in ground.Where(it => it.Layer == Layers.Ground)) box.Add(new Body(Moved.ByHand) { Friction = 0 });
        var evening = new Evening(player, Named.Colour(lesson.Evening));
        scene.Add(
            new Outlook(map, Looks.Pixel, stretch => new FarLights(stretch, looks, course.Parts.Count, lit)),
            new SceneObject("Landmarks") { Landmarks.Of(lesson, course, evening) }.OpensFrom(kiro.Position),
            new SceneObject("Ground", order: Land) { ground }.OpensFrom(kiro.Position),
            new SceneObject("Water", order: Land) { Water(map) }.OpensFrom(kiro.Position),
            evening,
            new Blossoms(map, evening).OpensFrom(kiro.Position),
            new SceneObject("Boards") { things.Boards }.OpensFrom(kiro.Position),
            new SceneObject("Things") { course.Parts.SelectMany((part, i) => things.Of(part, EndOf(i))) }.OpensFrom(kiro.Position),
            new SceneObject("Lamps") { course.Parts.Select(part => Lamp(part, map)) }.OpensFrom(kiro.Position),
            new SceneObject("Lamplight") { map.Signs.Where(it => it.Sign == '1').Select(it => new Prop(Looks.Glow, at: (it.X + 0.5f, it.Y + 1.2f), scale: Looks.Pixel * 0.9f, order: -4)) }.OpensFrom(kiro.Position),
            new SceneObject("Gate", map.PlaceOf(Course.Gate), layer: Layers.Still, order: -1)
            {
                new BoxCollider(new Vector2(1, 30), new Vector2(0, 15)), new Gameplay.FinishLineScript(), new SceneObject("Look", scale: Looks.Pixel * 1.3f) { new Image(gate) },
            },
            new SceneObject(ObjectPool.ObjectPooler.HolderName),
            kiro,
            new SceneObject("Managers")
            {
                new Journey(lesson, course), new BT_AudioHandler(), Pool.Of(looks), new EnemyHandler(),
                new GameEventListener { Event = LessonEvents.LessonStarts, Response = player.StartGame },
                new GameEventListener { Event = LessonEvents.LampLit, ResponseArgument = number => Light(number) },
            },
            new SceneObject("Camera")
            {
                new Foresight(player, map)
                {
                    m_target = kiro.Get<BoxCollider>(), m_inputs = () => player.horizontalAxis, m_focusArea = new Vector2(2, 2 * (HalfHeight - Earth)), m_verticalOffset = 0, m_lookAheadDistanceX = 3.8f,
                    m_shouldCameraFollowVertical = true,
                    m_leftLimit = HalfWidth, m_rightLimit = map.Width - HalfWidth,
                    m_bottomLimit = Course.Ground - Earth + HalfHeight, m_topLimit = 100,
                },
                new Cinematics.Gaze(),
            });
        if (lesson.Tune is string tune) scene.Add(ChangeOfTune(tune, course.Parts.First(part => part.Land == lesson.Lands.Length - 1).From));
        scene.Add([.. CinematicHandler.Of(lesson, course), .. Bushes.Of(course, lesson)]);

        int EndOf(int part) => part + 1 < course.Parts.Count ? course.Parts[part + 1].From : map.Stretches[^1].From;

        void Light(int number)
        {
            const float Far = 0.12f;
            lit.Add(number);
            evening.Light(course.Parts[number - 1].From);
            if (lesson.Nearer is string sound) Sounds.Effect(sound).Play(Far + (1 - Far) * lit.Count / course.Parts.Count);
        }
    }

    /// <summary>From here on another one plays.</summary>
    static SceneObject ChangeOfTune(string tune, float x)
    {
        const float High = 30;
        var touch = new BoxCollider(new Vector2(1, High), new Vector2(0, High / 2));
        return new SceneObject("Change of tune", at: (x, 0), layer: Layers.Still) { touch, new SoundTrigger { triggersMusic = true, musicToTrigger = Sounds.Music(tune), deactivateOnTrigger = true, myCollider = touch } };
    }

    static SceneObject Kiro(LevelMap map, Lesson lesson)
    {
        var body = new FigureView(PlayerLook.Kiro) { Also = [.. PlayerLook.Moves, .. lesson.HasShield ? [Gesture.Guard] : Array.Empty<Gesture>()] };
        SceneObject fallen = PlayerLook.Fallen(), goingBack = new("Going back", at: (0, 1), active: false)
        {
            new Prop(Looks.Glow, scale: Looks.Pixel * 0.5f, order: 19), new Prop(Looks.GreatLight, scale: Looks.Pixel, order: 20),
        };
        var gathered = new SceneObject("Gathered light", active: false) { new Prop(Looks.Glow, scale: Looks.Pixel * 0.6f, order: 3), new Prop(Looks.GreatLight, scale: Looks.Pixel, order: 4) };
        return new SceneObject("Kiro", map.PlaceOf(Sign.Hero), tag: "Player", layer: Layers.Player)
        {
            new BoxCollider(new Vector2(0.8f, 1.9f), new Vector2(0, 0.95f)),
            new Body { Upright = true, Friction = 0, GravityScale = Heavy },
            new PlayerCollider { HasShield = lesson.HasShield, hasSpecial = lesson.HasSpecialAttack, specialParticles = gathered },
            new SceneObject("Look", scale: Looks.Pixel) { new SceneObject("Body") { body }, fallen, new PlayerLook(body, fallen, goingBack) },
            goingBack, gathered,
        };
    }

    /// <summary>At the second place of each stretch, so high that nobody jumps over it.</summary>
    static SceneObject Lamp(Part part, LevelMap map)
    {
        const int Place = 1;
        const float High = 30;
        int x = part.From + Place;
        var touch = new BoxCollider(new Vector2(1, High), new Vector2(0, High / 2));
        SceneObject dark = new("Dark", scale: CheckPoint.Size) { new Image(Looks.DarkLamp), WantedFlame() }, light = new("Light", scale: CheckPoint.Size, active: false)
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
