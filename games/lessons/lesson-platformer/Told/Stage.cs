using Kelmo.Films;
using Kelmo.Games.LessonPlatformer;
using Npc;
using PlayerScripts;

namespace Cinematics;

/// <summary>The stretch on which a scene is told. Who plays in it stands behind Kiro.</summary>
sealed class Stage : SceneObject
{
    /// <summary>Behind the ground's edge is water, and who walks on it.</summary>
    public const int Ashore = -1, AtSea = -5;

    /// <summary>So far before somebody a scene begins that has its own beginning.</summary>
    const float Before = 3;

    readonly Bystander person;
    readonly Course course;
    readonly Part part;

    /// <param name="screen">In front of the talk and of all buttons.</param>
    public Stage(Bystander person, Course course, Part part, Canvas screen) : base($"Stage {part.Number}")
    {
        (this.person, this.course, this.part, Screen) = (person, course, part, screen);
        screen.Add(White);
        (IsFarOff, ComesAt) = (true, part.From);                      // painted when Kiro comes, not when the lesson opens
        Add(Touch("Coming", new Vector2(part.From + 1, 0), () => Scenes.PaintAhead(this)));          // at the lamp; the land before it makes room then
    }

    public Canvas Screen { get; }

    public Cover White { get; } = new() { Order = 1 };

    public static Gaze Gaze => Scenes.Find<Gaze>()!;

    public static PlayerCollider Kiro => Scenes.Find<PlayerCollider>()!;

    /// <summary>Whose talk it is, by the art kit's name.</summary>
    public string Who => person.Who;

    public NpcScript Npc => Scenes.FindAll<NpcScript>().First(it => it.Person == person);

    public Daylight Light => course.Map.StretchAt(part.From).Light;

    /// <summary>The land behind it.</summary>
    public string Land => course.Map.StretchAt(part.From).Vista;

    /// <summary>Whether the view is under the open sky now.</summary>
    public bool IsOutside => !Looks.HasRoof(course.Map.StretchAt((int)Camera.Position.X).Vista);

    /// <summary>The last person has something else to tell.</summary>
    public bool IsOver => NpcDialogue.instance?.currentNpc is NpcScript npc
        && npc.Person != person && npc.myAttributes.npcId == course.Parts.Max(it => it.Person);

    /// <summary>The stretch that comes next.</summary>
    public Part Next => course.Parts.First(it => it.Number == part.Number + 1);

    /// <summary>A sign of the stretch, from which one counts: "1" is the person's.</summary>
    public Vector2 At(char sign, float aside = 0, float up = 0)
    {
        var (x, y, _) = course.Map.Signs.First(it => it.Sign == sign && it.X >= part.From);
        return new Vector2(x + 0.5f + aside, y + up);
    }

    /// <summary>Somebody who only plays here. His mouth moves with his lines.</summary>
    public Person Actor(string who, Vector2 at, Gesture? gesture = null, bool facesLeft = false, int order = Ashore, params Gesture[] also)
    {
        var actor = new Person((Figure)Wardrobe.Somebody(who), at, Looks.Pixel, gesture, also, facesLeft, name: who) { Order = order };
        actor.View.TalksWhile = () => Scenes.Find<CinematicHandler>()!.IsSaidBy(who);
        Add(actor);
        return actor;
    }

    public SceneObject Thing(Picture picture, Vector2 at, float size = 1, int order = Ashore)
    {
        var thing = new Prop(picture, at, Looks.Pixel * size, order: order);
        Add(thing);
        return thing;
    }

    /// <summary>When Kiro comes, before he reaches the person.</summary>
    public void WhenKiroComes(Action then) => Add(Touch("Arrival", At('1', -Before), then));

    static SceneObject Touch(string name, Vector2 at, Action then)
    {
        const float High = 30;
        return new SceneObject(name, at, layer: Layers.Still)
        {
            new BoxCollider(new Vector2(1, High), new Vector2(0, High / 2)), new WhenTouched(then) { Once = true },
        };
    }
}
