/*
 * Turns a course into a playable scene. The constructor prepares Kiro, the looks and the evening,
 * and Build then hangs ground, water, lamps, gate, managers and camera into the scene, asking
 * LevelThings for what stands in the stretches. During play the parts speak through events: when a
 * lamp is lit, a listener calls Light, which adds to the shared set of lit lamps and moves the
 * evening on. Build needs the finished constructor, because nearly all it adds takes its place
 * from the map or from Kiro's position.
 */
using Cinematics;
using Collectables;
using Events;
using Managers;
using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Builds a lesson out of its course.</summary>
sealed class LevelScene
{
    /// <summary>How much of the world's gravity Kiro feels: his jumps are quick.</summary>
    public const float Heavy = 3.93f;

    /// <summary>Kiro is nearly a third of the screen high, the ground a fifth.</summary>
    public const float HalfHeight = 4.08f;

    /// <summary>
    /// So much of the world shows below the ground line: View derives both the camera's lowest
    /// place and its focus height from it.
    /// </summary>
    const float Earth = 1.8f;

    /// <summary>Land, ground and water lie behind the evening, all that acts before it.</summary>
    const int Land = Evening.BeforeLand - 2;

    static readonly Picture gate = Pen.Draw(Things.FinishGate);

    readonly AttributesManager chooser;
    readonly Lesson lesson;
    readonly Course course;
    readonly Looks looks;
    readonly LevelThings things;
    readonly SceneObject kiro;
    readonly Evening evening;

    /// <summary>The numbers of the lamps that burn.</summary>
    readonly HashSet<int> lit = [];

    /// <summary>
    /// The order matters: Looks needs the lesson, Kiro() reads lesson and map, and the evening
    /// takes Player, which is looked up on the finished kiro.
    /// </summary>
    public LevelScene(AttributesManager chooser, Course course)
    {
        (this.chooser, this.course, lesson) = (chooser, course, chooser.currentClass);
        looks = new Looks(lesson);
        things = new LevelThings(lesson, chooser.settings, Map, looks);
        kiro = Kiro();
        evening = new Evening(Player, Named.Colour(lesson.Evening));
    }

    /// <summary>
    /// Half the visible width, from the screen's proportions: at 16 to 9 it is 4.08 * 16 / 9, about
    /// 7.25.
    /// </summary>
    public static float HalfWidth => HalfHeight * Camera.ScreenSize.X / Camera.ScreenSize.Y;

    LevelMap Map => course.Map;

    PlayerCollider Player => kiro.Get<PlayerCollider>();

    public void Build(Scene scene)
    {
        Camera.HalfHeight = HalfHeight;
        World.Current.Camera.PaintInSteps();                          // it comes a little nearer to who talks
        // FarLights gets the set of lit lamps itself, still empty here; Light fills the same set
        // during play.
        scene.Add(
            new Outlook(Map, Looks.Pixel, stretch => new FarLights(stretch, looks, course.Parts.Count, lit)),
            OnTheWay("Landmarks", Landmarks.Of(lesson, course, evening)),
            OnTheWay("Ground", Ground(), Land),
            OnTheWay("Water", Water(), Land),
            evening,
            new Blossoms(Map, evening).OpensFrom(kiro.Position),
            OnTheWay("Boards", things.Boards),
            OnTheWay("Things", course.Parts.SelectMany((part, i) => things.Of(part, EndOf(i)))),
            OnTheWay("Lamps", course.Parts.Select(Lamp)),
            OnTheWay("Lamplight", Lamplight()),
            Gate(),
            new SceneObject(ObjectPool.ObjectPooler.HolderName),
            kiro,
            new SceneObject(AttributesManager.Holder) { chooser },
            Managers(),
            View());
        if (lesson.Tune is string tune) scene.Add(ChangeOfTune(tune));
        scene.Add([.. CinematicHandler.Of(lesson, course), .. Bushes.Of(course, lesson)]);
    }

    /// <summary>What lies far off is painted later.</summary>
    SceneObject OnTheWay(string name, IEnumerable<SceneObject> all, int order = 0) => new SceneObject(name, order: order) { all }.OpensFrom(kiro.Position);

    /// <summary>
    /// A part ends where the next one begins. The last ends where the map's last stretch starts,
    /// and since LevelThings.Of leaves out the end column, it places nothing from there on.
    /// </summary>
    int EndOf(int part) => part + 1 < course.Parts.Count ? course.Parts[part + 1].From : Map.Stretches[^1].From;

    IEnumerable<SceneObject> Ground()
    {
        foreach (SceneObject it in LevelGround.Of(Map, solid: "#").Concat(LevelGround.Borders(Map)))
        {
            // Borders come through the same loop, so the layer decides who gets a body.
            if (it.Layer == Layers.Ground) it.Add(new Body(Moved.ByHand) { Friction = 0 });
            yield return it;
        }
    }

    IEnumerable<SceneObject> Water()
    {
        const float Surface = 0.7f;
        foreach (var (it, water) in Waters.Of(Map, Sign.WildWater))
        {
            // The box is lower than the water by Surface and moved down by half of that, so the
            // whole difference is taken off the top. Water 3 high gets a box of 2.3, set 0.35
            // lower.
            water.Add(new SceneObject("Deep", at: (0, -Surface / 2), layer: Layers.Water) { new BoxCollider(new Vector2(it.Width, it.Height - Surface)) });
            yield return water;
        }
    }

    /// <summary>So high that nobody jumps over it.</summary>
    SceneObject Lamp(Part part)
    {
        int x = part.Lamp;
        // The checkpoint must know the very box that hangs on the lamp, so one object is used for
        // both.
        BoxCollider touch = AcrossTheWay();
        SceneObject dark = new("Dark", scale: CheckPoint.Size) { new Image(Looks.DarkLamp), WantedFlame() };
        SceneObject light = new("Light", scale: CheckPoint.Size, active: false)
        {
            new SceneObject("Glow", at: (30, 170)) { new Image(Looks.Glow) }, new Image(Looks.LitLamp),
        };
        return new SceneObject($"Lamp {part.Number}", at: (x + 0.5f, Map.Floor(x, Course.Ground)), layer: Layers.Still, order: -3)
        {
            // The number given here is the one Light counts with, so parts are numbered from 1.
            // Dark shows at first, light starts inactive.
            touch, new CheckPoint { checkPointId = part.Number, Dark = dark, Light = light, myCollider = touch }, dark, light,
        };
    }

    /// <summary>Comes and goes above a dark lamp: here belongs a light.</summary>
    static SceneObject WantedFlame()
    {
        const float PerSecond = 4;
        var flame = new SceneObject("Wanted flame", at: (47, 184)) { new Image(Looks.WantedFlame) };
        // Alpha swings between 0.5 and 1, once in about 1.6 seconds (2π / 4).
        flame.Add(new EachFrame(() => flame.Alpha = 0.75f + 0.25f * MathF.Sin((float)Time.Now * PerSecond)));
        return flame;
    }

    /// <summary>Around those with whom one can talk.</summary>
    IEnumerable<SceneObject> Lamplight() =>
        Map.Signs.Where(it => it.Sign == '1').Select(it => new Prop(Looks.Glow, at: (it.X + 0.5f, it.Y + 1.2f), scale: Looks.Pixel * 0.9f, order: -4));

    SceneObject Gate()
    {
        var light = new SceneObject("Light", at: (0, 2), scale: Looks.Pixel * 1.6f, active: false, order: -1)
        {
            new Image(Looks.Glow), new PopIn(seconds: 0.3f),
        };
        var look = new SceneObject("Look", scale: Looks.Pixel * 1.3f) { new Image(gate) };
        // Light and look are handed to the finish script and also hung under the gate; the light
        // stays inactive until something switches it on.
        return new SceneObject("Gate", Map.PlaceOf(Course.Gate), layer: Layers.Still, order: -1)
        {
            AcrossTheWay(), new Gameplay.FinishLineScript { Look = look, Light = light }, light, look,
        };
    }

    SceneObject Managers() => new("Managers")
    {
        new Journey(course, kiro), Pool.Of(looks, BT_CoinsMaster.Spell(lesson.Word, chooser.settings)), new EnemyHandler(),
        new GameEventListener { Event = LessonEvents.LessonStarts, Response = Player.StartGame },
        new GameEventListener { Event = LessonEvents.LampLit, ResponseArgument = Light },
    };

    /// <summary>Day comes as far as the lamp's stretch, and what the lesson runs to is heard a little nearer.</summary>
    void Light(int number)
    {
        const float Far = 0.12f;
        // A set, so a lamp reported twice counts once in the loudness below. With four parts the
        // first lamp gives 0.12 + 0.88 / 4 = 0.34, and the last gives 1.
        lit.Add(number);
        // Part numbers start at 1, the list at 0.
        evening.Light(course.Parts[number - 1].From);
        if (lesson.Nearer is string sound) Sounds.Effect(sound).Play(Far + (1 - Far) * lit.Count / course.Parts.Count);
    }

    SceneObject View() => new("Camera")
    {
        new LessonCamera(Player, Map)
        {
            // The side limits keep the camera's middle half a screen away from the map's ends, so
            // nothing beyond them shows. The bottom limit puts the lower screen edge 1.8 below the
            // ground. HalfWidth is read once here, when the scene is built.
            m_target = kiro.Get<BoxCollider>(), m_inputs = () => Player.horizontalAxis,
            m_focusArea = new Vector2(2, 2 * (HalfHeight - Earth)), m_verticalOffset = 0, m_lookAheadDistanceX = 3.8f, m_shouldCameraFollowVertical = true,
            m_leftLimit = HalfWidth, m_rightLimit = Map.Width - HalfWidth, m_bottomLimit = Course.Ground - Earth + HalfHeight, m_topLimit = 100,
        },
        new Cinematics.Gaze(),
    };

    /// <summary>From the last land on another one plays.</summary>
    SceneObject ChangeOfTune(string tune)
    {
        BoxCollider touch = AcrossTheWay();
        // Lands are counted from 0, so the last is Length - 1. First throws if no part lies in
        // that land: a lesson with a tune needs one.
        return new SceneObject("Change of tune", at: (course.Parts.First(part => part.Land == lesson.Lands.Length - 1).From, 0), layer: Layers.Still)
        {
            touch, new SoundTrigger { triggersMusic = true, musicToTrigger = Sounds.Music(tune), deactivateOnTrigger = true, myCollider = touch },
        };
    }

    /// <summary>Nobody jumps over it.</summary>
    static BoxCollider AcrossTheWay()
    {
        const float High = 30;
        // Moved up by half its height, so it stands on its object's foot instead of reaching below
        // it.
        return new BoxCollider(new Vector2(1, High), new Vector2(0, High / 2));
    }

    /// <summary>
    /// Called from the constructor, so it may use only lesson, course and what follows from them;
    /// things and evening don't count on it being otherwise.
    /// </summary>
    SceneObject Kiro()
    {
        // The guarding gesture is added only for a lesson with a shield. The same view is drawn
        // under "Body" and steered by PlayerLook.
        var body = new FigureView(PlayerLook.Kiro) { Also = [.. PlayerLook.Moves, .. lesson.HasShield ? [Gesture.Guard] : Array.Empty<Gesture>()] };
        SceneObject fallen = PlayerLook.Fallen(), goingBack = PlayerLook.GoingBack();
        var gathered = new SceneObject("Gathered light", active: false)
        {
            new Prop(Looks.Glow, scale: Looks.Pixel * 0.6f, order: 3), new Prop(Looks.GreatLight, scale: Looks.Pixel, order: 4),
        };
        return new SceneObject("Kiro", Map.PlaceOf(Sign.Hero), tag: "Player", layer: Layers.Player)
        {
            new BoxCollider(new Vector2(0.8f, 1.9f), new Vector2(0, 0.95f)),
            new Body { Upright = true, Friction = 0, GravityScale = Heavy },
            new PlayerCollider { specialParticles = gathered },
            new SceneObject("Look", scale: Looks.Pixel) { new SceneObject("Body") { body }, fallen, new PlayerLook(body, fallen, goingBack) },
            goingBack, gathered,
        };
    }
}
