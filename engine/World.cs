using Engine.Physics;

namespace Engine;

/// <summary>
/// One running program: scenes, time, input, pictures and sound. A window drives one; every test has its own,
/// on its own thread. The static classes (Time, Scenes, Input, Camera) lead to the world of the calling thread.
/// </summary>
public sealed class World : IDisposable
{
    [ThreadStatic] static World? current;

    /// <summary>Goes on from world to world: else what was built in an earlier one would seem to stand still for long in the next.</summary>
    [ThreadStatic] static long changes;

    Component[] steppers = [];
    readonly List<SceneObject> doomed = [];

    public World() : this([]) { }

    /// <param name="statics">Values of <see cref="PerRun{T}"/> that it begins with.</param>
    internal World(Dictionary<object, object> statics) => (current, Statics) = (this, statics);

    /// <summary>Only for a look at the next screen: nobody plays here.</summary>
    internal bool IsAhead { get; init; }

    public static World Current => current ?? throw new InvalidOperationException("No world runs on this thread: make one first.");

    /// <summary>Whether one runs on this thread. Tools and workers do without.</summary>
    public static bool IsHere => current is not null;

    /// <summary>The number of the physics step that runs now on this thread, else 0.</summary>
    internal static int StepNow => current is { Clock.InPhysicsStep: true } world ? world.Clock.PhysicsStep : 0;

    /// <summary>Numbers the changes of places. What is built where there is no world has never changed when it comes into one.</summary>
    internal static long NextChange() => current is null ? 0 : ++changes;

    public Log Log { get; } = new();
    public Random Random { get; set; } = new();
    public Clock Clock { get; } = new();
    public SceneKeeper Scenes { get; } = new();
    public InputState Input { get; } = new();
    public CameraView Camera { get; } = new();
    public Gallery Gallery { get; } = new();
    public Mixer Mixer { get; } = new();

    /// <summary>Kept for this run only, until the program names a file.</summary>
    public PreferenceFile Preferences { get; set; } = new();

    /// <summary>Whether the program's window is the one that is used; the window says so.</summary>
    public bool HasFocus
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            FocusChanged?.Invoke(value);
        }
    } = true;

    public event Action<bool>? FocusChanged;

    /// <summary>Somebody closes the window. Who would lose something answers true, and asks first.</summary>
    public event Func<bool>? Closing;

    /// <summary>The program is asked to end after this frame.</summary>
    public bool IsOver { get; private set; }

    internal bool HasTestKeys { get; set; }

    internal Dictionary<object, object> Statics { get; }
    internal RoutineKeeper Routines { get; } = new();
    internal TweenKeeper Tweens { get; } = new();
    internal ContactKeeper Contacts { get; } = new();
    internal BodyKeeper Bodies { get; } = new();
    internal Findings Findings { get; } = new();

    /// <summary>Something was switched on and may still need its first-frame step.</summary>
    internal bool HasNew { get; set; }

    /// <summary>Ends the program, as closing its window does.</summary>
    public void Quit() => IsOver = true;

    /// <summary>Asked by the window before it closes. False while somebody is being asked about it.</summary>
    public bool MayClose() => Closing is null || !Closing.GetInvocationList().Cast<Func<bool>>().Any(holdsBack => holdsBack());

    /// <summary>One frame, a sixtieth of a second: everything but the drawing.</summary>
    public void Step()
    {
        int physicsSteps = Clock.NextFrame();
        Input.Deliver();
        for (int i = 0; i < physicsSteps; i++)
        {
            Clock.InPhysicsStep = true;
            Clock.NextPhysicsStep();
            Do(Steps.Physics);
            Bodies.Step();
            Contacts.Step();
            Clock.InPhysicsStep = false;
        }
        Do(Steps.Frame);
        Tweens.Step();                    // before the routines: a tween and a wait that end together end in this order
        Routines.Step();
        Do(Steps.AfterFrame);
        Routines.EndFrame();
        FollowCamera();
        Mixer.NextFrame(Clock.RealDelta);
        Input.EndFrame();
        Bury();
        Scenes.Change();
        Gather();
        bool hasNew = HasNew;
        BeginNew();
        Tweens.EndShort();
        if (hasNew) FollowCamera();       // what is new may have moved it
        Gallery.PaintShown();
    }

    void FollowCamera()
    {
        foreach (Scene scene in Scenes.All) scene.FollowCamera();
        try { Camera.Settle(); }
        catch (Exception fault) { Log.Error("Going along with the camera", fault); }
    }

    /// <summary>First-frame steps of all that is new, and of what these make, so that nothing is drawn unprepared.</summary>
    void BeginNew()
    {
        const int MostAtOnce = 10;                                    // some make their like for ever
        for (int i = 0; i < MostAtOnce && HasNew; i++)
        {
            HasNew = false;
            Do(Steps.FirstFrame);
            Gather();
        }
    }

    /// <summary>Collects what will take steps in the next frame.</summary>
    void Gather() => steppers = Findings.All<Component>();

    void Do(Steps step)
    {
        foreach (Component component in steppers) component.Do(step);
    }

    internal void Doom(SceneObject victim) => doomed.Add(victim);

    internal void Bury()
    {
        for (int i = 0; i < doomed.Count; i++) doomed[i].Bury();
        doomed.Clear();
    }

    /// <summary>Has pictures and sounds made for a scene that is about to open.</summary>
    internal void Prepare(Scene scene, bool added)
    {
        if (Gallery.PixelsPerUnit == 0 && !Mixer.IsHeard) return;
        try
        {
            Belongings.Needs needs = Belongings.Of(scene.Objects);
            Gallery.Prepare(needs, scene, added);
            Mixer.Prepare(needs.Now.Concat(needs.Later).Select(b => b.Thing).OfType<AudioClip>());
        }
        catch (Exception fault) { Log.Error($"Looking for the pictures of {scene.Name}", fault); }      // it opens all the same
    }

    internal Task PrepareAhead(SceneObject it) => Gallery.PixelsPerUnit == 0 ? Task.CompletedTask : Gallery.PaintAhead(Belongings.Of(it));

    internal void LeaveBehind(SceneObject it)
    {
        if (Gallery.PixelsPerUnit > 0) Gallery.LeaveBehind(Belongings.Of(it));
    }

    internal void Forget(SceneObject it)
    {
        if (Gallery.PixelsPerUnit > 0) Gallery.Forget(Belongings.Of(it));
    }

    /// <summary>What a game may have left behind is put right before the next scene opens.</summary>
    internal void SetBack()
    {
        Preferences.Save();
        Clock.Scale = 1;
        Mixer.Paused = false;
        Tweens.AllInRealTime = false;
        Camera.Reset();
        Input.Presses = 0;
        Gallery.NextScene();
    }

    public void Dispose()
    {
        current = this;                                               // a test may end on another thread, or after another world
        Scenes.CloseAll();
        Preferences.Save();
        Gallery.Dispose();
        if (current == this) current = null;
    }
}
