namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>A place around the girl, from which somebody wants to play.</summary>
sealed class Distraction : SceneObject
{
    const float Large = 1.25f;

    /// <summary>Of somebody in a bubble.</summary>
    const float Thin = 0.72f, Feet = -58;

    Distraction(string name, float x, float y, JEO1_DistractionBehav behaviour) : base(name, at: (x, y))
    {
        Behaviour = behaviour;
        Add(behaviour);
        Add(new Press(behaviour.DeactivateDistraction));
        Add(behaviour.m_renderer);
        Add(behaviour.m_looks);
    }

    public JEO1_DistractionBehav Behaviour { get; }

    /// <summary>Where a helping hand points: it doesn't hide the little one in the bubble.</summary>
    public Vector2 Hint => Behaviour.m_isThought ? new(30, -40) : new(0, 90);

    /// <summary>A toy comes out of its own place.</summary>
    public static Distraction Toy(string name, Guest guest, Picture home, float x, float y, Door door) => new(name, x, y, new JEO1_DistractionBehav
    {
        m_door = door, m_renderer = new Prop(home, name: "Home"), m_looks = [Look(guest, 0, Large, new Racket(guest))], m_leaving = [Leaving(guest, Large)],
    });

    /// <summary>One of three things that the girl would like now.</summary>
    public static Distraction Thought(float x, float y, Door door)
    {
        Guest[] sweet = [Guests.IceCream, Guests.Donut, Guests.Bench];
        return new("Thought", x, y, new JEO1_DistractionBehav
        {
            m_isThought = true, m_door = door, m_renderer = new Prop(Pictures.Bubble, flip: x > 0, name: "Bubble") { Racket.OfThought() },
            m_looks = [.. sweet.Select(guest => Look(guest, Feet, Thin))], m_leaving = [.. sweet.Select(guest => Leaving(guest, Thin))],
        });
    }

    static SceneObject Look(Guest guest, float feet, float size, Racket? racket = null) => new("Guest", at: (0, feet), scale: guest.Size * size)
    {
        guest.Plays.Moving(seconds: 0.9f), new PopIn(), racket is null ? [] : [racket], new SceneObject("Touch", at: (0, 66)) { new TapArea(170, 170) },
    };

    static Template Leaving(Guest guest, float size) =>
        new(() => new SceneObject("Leaving", scale: guest.Size * size, order: -5) { new LivingView(guest.Leaves) });
}
