using Engine.Physics;

namespace Engine;

/// <summary>
/// Finds out what a screen will show before it opens: on another thread it is built once for nothing, in a world of its own. There it does
/// no harm, and its code has been compiled when the time comes.
/// </summary>
/// <param name="shape">How large the screen will be, if not as the present one.</param>
internal sealed class Foresight(string name, Action<Scene> build, Vector2? shape = null)
{
    Task? look;

    public string Name => name;

    /// <summary>What is needed to open it, as large as it will be on the screen. Nothing if it can't be told.</summary>
    public (object Thing, float Scale)[] Seen { get; private set; } = [];

    /// <summary>The units of the screen that it will fill.</summary>
    public Vector2 ScreenSize { get; private set; }

    /// <summary>Why it can't be told: it needs more than a world in which its game has just begun, and is painted when it opens.</summary>
    public Exception? Fault { get; private set; }

    public bool IsLooking => look?.IsCompleted != true;

    /// <returns>Whether it has been seen.</returns>
    public bool Look(World now)
    {
        if (look is not null) return look.IsCompleted;
        Dictionary<object, object> statics = Copy(now.Statics);
        PreferenceFile stored = now.Preferences.Copy();
        Vector2 screen = shape ?? now.Camera.NextScreenSize ?? now.Camera.AskedSize, window = now.Camera.Window;
        SceneList? game = now.Scenes.Game;
        look = Task.Run(() =>
        {
            using var apart = new World(Copy(statics)) { Preferences = stored };
            apart.Scenes.Game = game;                                 // it knows where its files and texts are
            (apart.Camera.ScreenSize, apart.Camera.Window) = (screen, window);
            Look(apart, statics);
        });
        return false;
    }

    /// <summary>What the child has chosen, for a world of its own.</summary>
    static Dictionary<object, object> Copy(Dictionary<object, object> statics)
    {
        var copies = new Dictionary<object, object>();
        foreach (var (key, box) in statics)
            if (((IPerRun)key).Copy(box) is object copy) copies[key] = copy;
        return copies;
    }

    void Look(World apart, Dictionary<object, object> statics)
    {
        try
        {
            Build(apart);
            return;
        }
        catch (Exception fault) { Fault = fault; }
        if (apart.Scenes.Game is not SceneList game || game.First == name) return;
        try
        {
            apart.Scenes.Load(game.First);                            // many games are led by somebody who comes with their first screen
            apart.Scenes.Change();
            foreach (var (key, value) in Copy(statics)) apart.Statics[key] = value;          // it sets back what has been chosen
            Build(apart);
            Fault = null;
        }
        catch (Exception fault) { Fault = fault; }
    }

    void Build(World apart)
    {
        apart.Camera.Reset();
        var scene = new Scene(name);
        build(scene);
        scene.FollowCamera();
        if (scene.All.Any(it => it.Components.Any(c => c is Body))) MeetBodies();
        ScreenSize = apart.Camera.ScreenSize;
        Seen = [.. Belongings.Of(scene.Objects).Now.Select(it => (it.Thing, it.Scale * apart.Camera.Zoom))];
    }

    /// <summary>The first solid body of all takes a tenth of a second, until the solver's code is there: that would be the game's first frame.</summary>
    static void MeetBodies()
    {
        var yard = new Scene("Yard");
        yard.Add(new SceneObject("Ball") { new CircleCollider(1), new Body() }, new SceneObject("Ground") { new BoxCollider(Vector2.One), new Body(Moved.ByHand) });
        yard.Open();
        World.Current.Bodies.Step();
        World.Current.Contacts.Step();
    }
}
