namespace Kelmo.TopDown;

/// <summary>Something that a character does by itself while its brain is in a certain state.</summary>
public abstract class AIAction : Component
{
    public abstract void PerformAction();

    public virtual void OnEnterState() { }

    public virtual void OnExitState() { }
}

/// <summary>Is in one state at a time and performs its actions in every frame; the first state is the one it begins with.</summary>
public sealed class AIBrain : Component
{
    readonly Dictionary<string, AIAction[]> states = [];

    public string CurrentState { get; private set; } = "";

    public void AddState(string name, params AIAction[] actions)
    {
        states.Add(name, actions);
        if (CurrentState == "") CurrentState = name;
    }

    public void TransitionToState(string name)
    {
        foreach (AIAction action in states[CurrentState]) action.OnExitState();
        CurrentState = name;
        foreach (AIAction action in states[name]) action.OnEnterState();
    }

    protected override void OnFirstFrame()
    {
        foreach (AIAction action in states[CurrentState]) action.OnEnterState();
    }

    protected override void OnFrame()
    {
        foreach (AIAction action in states[CurrentState]) action.PerformAction();
    }
}
