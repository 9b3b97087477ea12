using System.Runtime.CompilerServices;
using Engine.Physics;

namespace Engine;

/// <summary>
/// Finds out what a screen will show before it opens: on another thread it is built once for nothing, in a world of its own. There it does
/// no harm, and its code has been compiled when the time comes.
/// </summary>
internal sealed class Foresight(string name, Action<Scene> build)
{
    Task<(object, float)[]>? look;

    public string Name => name;

    /// <summary>What is needed to open it, as large as it will be on the screen.</summary>
    public IEnumerable<(object Thing, float Scale)> Seen => look!.Result;

    /// <returns>Whether it has been seen.</returns>
    public bool Look(World now)
    {
        if (look is not null) return look.IsCompleted;
        Dictionary<object, object> statics = now.Statics.Where(it => IsPlain(it.Value)).ToDictionary(it => it.Key, it => Copy(it.Value));
        Vector2 screen = now.Camera.NextScreenSize ?? now.Camera.AskedSize, window = now.Camera.Window;
        SceneList? game = now.Scenes.Game;
        look = Task.Run(() => Build(statics, game, screen, window));
        return false;
    }

    /// <summary>A number or a choice, such as the chosen week. What is more than that would belong to both worlds.</summary>
    static bool IsPlain(object box) => box.GetType().GetGenericArguments() is [{ IsValueType: true }];

    static object Copy(object box) => Activator.CreateInstance(box.GetType(), ((IStrongBox)box).Value)!;

    (object, float)[] Build(Dictionary<object, object> statics, SceneList? game, Vector2 screen, Vector2 window)
    {
        using var apart = new World(statics);
        apart.Scenes.Game = game;                                     // it knows where its files and texts are
        (apart.Camera.ScreenSize, apart.Camera.Window) = (screen, window);
        apart.Camera.Reset();
        try
        {
            var scene = new Scene(name);
            build(scene);
            scene.FollowCamera();
            if (scene.All.Any(it => it.Components.Any(c => c is Body))) MeetBodies();
            return [.. Belongings.Of(scene.Objects).Now.Select(it => (it.Thing, it.Scale * apart.Camera.Zoom))];
        }
        catch (Exception) { return []; }                              // it needs the screen before it, and is painted when it opens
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
