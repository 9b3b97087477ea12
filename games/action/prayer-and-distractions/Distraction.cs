namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>A place around the girl, from which somebody wants to play, and the one who leaves when he was tapped.</summary>
sealed class Distraction : SceneObject
{
    readonly Dictionary<SceneObject, Template> leaving = [];

    Distraction(string name, float x, float y, Door door, Func<Distraction, JEO1_DistractionBehav> behave) : base(name, at: (x, y))
    {
        Behaviour = behave(this);
        Add(Behaviour);
        Add(new Press(Behaviour.DeactivateDistraction));
        Add(Behaviour.m_renderer);
        Add(Behaviour.m_looks);
        Leave = look => door.LetOut(leaving[look].Copy(at: look.WorldPosition));
    }

    public JEO1_DistractionBehav Behaviour { get; }

    Action<SceneObject> Leave { get; }

    /// <summary>A toy comes out of its own place.</summary>
    public static Distraction Toy(string name, Guest guest, Picture home, float x, float y, Door door) => new(name, x, y, door, it => new JEO1_DistractionBehav
    {
        m_renderer = new Prop(home, name: "Home"), m_looks = [it.Look(guest, 0, guest.Size)], Leave = look => it.Leave(look),
    });

    /// <summary>One of three things that the girl would like now.</summary>
    public static Distraction Thought(float x, float y, Door door) => new("Thought", x, y, door, it => new JEO1_DistractionBehav
    {
        m_isThought = true, m_renderer = new Prop(Pictures.Bubble, flip: x > 0, name: "Bubble"), Leave = look => it.Leave(look),
        m_looks = [.. new[] { Guests.IceCream, Guests.Donut, Guests.Bench }.Select(guest => it.Look(guest, -58, guest.Size * 0.72f))],
    });

    SceneObject Look(Guest guest, float feet, float size)
    {
        SceneObject look = new("Guest", at: (0, feet), scale: size)
        {
            guest.Plays.Moving(seconds: 0.9f), new PopIn(), new SceneObject("Touch", at: (0, 66)) { new TapArea(170, 170) },
        };
        leaving[look] = new Template(() => new SceneObject("Leaving", scale: size, order: -5) { new LivingView(guest.Leaves) });
        return look;
    }
}
