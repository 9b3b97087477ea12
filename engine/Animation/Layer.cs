using System.Collections;

namespace Engine;

/// <summary>
/// States of an <see cref="Animator"/> of which one is played at a time. A second layer plays beside the first: a hero
/// who blinks because he was hit, whatever his legs do.
/// </summary>
/// <param name="weight">0 hides the layer; between 0 and 1 its looks are that opaque.</param>
public sealed class Layer(float weight = 1) : IEnumerable
{
    readonly List<State> states = [];
    Animator? animator;
    State? now;
    State? called;
    float time;

    /// <summary>The state that is played, or was played last.</summary>
    internal string Name { get; private set; } = "";

    internal float Length => now?.Motion.Seconds ?? 0;

    internal float Progress => now is null ? 1 : Length > 0 ? time / Length : 0;

    internal float Weight
    {
        get => weight;
        set
        {
            if (weight == value) return;
            weight = value;
            Show(now, weight > 0);
            if (weight == 0) now?.Motion.Pose(animator!.Object, now.Motion.Seconds);
        }
    }

    /// <summary>Played when the trigger of that name is pulled, or when the switch of that name is on.</summary>
    public void Add(string name, Motion motion) => Add(new State(name, a => a.GetBool(name), motion));

    public void Add(string name, bool value, Motion motion) => Add(new State(name, a => a.GetBool(name) == value, motion) { IsOn = !value });

    public void Add(string name, int value, Motion motion) => Add(new State(name, a => a.GetInteger(name) == value, motion) { IsOn = value == 0 });

    /// <summary>Played while several values are right: <c>{ "Run", a => a.GetFloat("Speed") > 1, ... }</c></summary>
    public void Add(string name, Func<Animator, bool> when, Motion motion) => Add(new State(name, when, motion));

    IEnumerator IEnumerable.GetEnumerator() => states.GetEnumerator();

    internal bool Has(string name) => Find(name) is not null;

    internal void Join(Animator it)
    {
        animator = it;
        foreach (State state in states) Hang(state);
    }

    /// <summary>The animator is taken off its object.</summary>
    internal void Part()
    {
        foreach (State state in states) state.Motion.Look?.Destroy();
    }

    /// <summary>Looks that move by themselves go at the animator's speed.</summary>
    internal void SetPace(float pace)
    {
        foreach (State state in states)
            foreach (SceneObject it in state.Motion.Look?.Tree() ?? [])
                foreach (Component component in it.Components) component.Pace = pace;
    }

    /// <summary>Plays a state from its start, or from a part of its length on.</summary>
    internal bool Play(string name, float from = 0)
    {
        if (Find(name) is not State state) return false;
        if (state.Motion.Lasts) called = state;
        Enter(state, from * state.Motion.Seconds);
        return true;
    }

    /// <summary>A value was set: plays what it has switched on.</summary>
    internal void Follow()
    {
        State? on = null, begins = null;
        foreach (State state in states)
        {
            bool was = state.IsOn;
            state.IsOn = state.Holds(animator!);
            if (state.IsOn && state.Motion.Lasts) on = state;
            if (state.IsOn && !was && !state.Motion.Lasts) begins = state;
            if (state.IsOn != was && state.Motion.Lasts) called = null;
        }
        if (begins is not null) Enter(begins, 0);
        else if (now is null or { Motion.Lasts: true }) Rest(called ?? on);
    }

    internal void Step(float passed)
    {
        if (now is not State state) return;
        Motion motion = state.Motion;
        float before = time;
        time += passed;
        if (time < motion.Seconds || (motion.Lasts && motion.Seconds == 0))
        {
            Pose(state);
            motion.CallBetween(before, time);
        }
        else if (motion.Lasts)
        {
            time %= motion.Seconds;
            Pose(state);
            motion.CallBetween(before, motion.Seconds);
            if (now == state) motion.CallBetween(-1, time);
        }
        else
        {
            time = motion.Seconds;
            Pose(state);
            Leave();                                       // first, so that a call may start the next movement
            motion.CallBetween(before, time);
            if (now is null) Rest(called ?? states.FindLast(s => s.IsOn && s.Motion.Lasts));
        }
    }

    /// <summary>Goes over to a state that lasts: the lowest in the table that is switched on, else the first one of all.</summary>
    void Rest(State? on)
    {
        on ??= states.Find(s => s.Motion.Lasts);
        if (on is not null && on != now) Enter(on, 0);
    }

    void Enter(State state, float from)
    {
        if (now is not null && weight > 0) now.Motion.Pose(animator!.Object, now.Motion.Seconds);     // nothing stays half done
        Leave();
        now = state;
        Name = state.Name;
        time = from;
        Show(state, weight > 0);
        Pose(state);
        state.Motion.CallBetween(from > 0 ? from : -1, from);
    }

    void Leave()
    {
        State? last = now;
        now = null;
        Show(last, false);
    }

    void Pose(State state)
    {
        if (weight > 0) state.Motion.Pose(animator!.Object, time);
    }

    void Show(State? state, bool visible)
    {
        if (state?.Motion.Look is not SceneObject look) return;
        look.Active = visible;
        look.Alpha = weight;
    }

    State? Find(string name) => states.Find(s => s.Name == name);

    void Add(State state)
    {
        states.Add(state);
        if (animator is not null) Hang(state);
    }

    void Hang(State state)
    {
        if (state.Motion.Look is not SceneObject look || look.Parent is not null) return;
        look.Active = false;
        animator!.Object.Add(look);
    }

    sealed record State(string Name, Func<Animator, bool> Holds, Motion Motion)
    {
        public bool IsOn { get; set; }
    }
}
