namespace Kelmo.Utils;

/// <summary>Runs routines for code that is no component. They end with the scene.</summary>
public sealed class RoutineHolder : Component
{
    static readonly PerRun<RoutineHolder?> holder = new();

    public static RoutineHolder Instance
    {
        get
        {
            if (s_instance.Alive()) return s_instance;
            s_instance = new RoutineHolder();
            Scenes.Active.Add(new SceneObject(nameof(RoutineHolder)) { s_instance });
            return s_instance;
        }
    }

    static ref RoutineHolder? s_instance => ref holder.Value;

    public Routine Execute(IEnumerator<Wait> routine) => Run(routine);
}
