namespace Kelmo.Games.PreciosoPresente;

/// <summary>Lies over the game and tells what comes next, until anything is touched anew: a finger may still rest on the panel before.</summary>
public sealed class ObjectiveModalManager : Component
{
    public const string SCENE_NAME = "Modal";

    public enum ModalsType { ObjectiveOne, ObjectiveOneCompleted, ObjectiveTwo, ObjectiveTwoCompleted }

    static readonly PerRun<ModalsType> modalType = new();
    static readonly PerRun<Action?> onUnloadCallback = new();

    readonly FirstOnly closed = new();

    /// <summary>One for each type, in that order.</summary>
    public required SceneObject[] Modals;

    static ref ModalsType m_modalType => ref modalType.Value;

    static ref Action? m_onUnloadCallback => ref onUnloadCallback.Value;

    public static void Show(ModalsType type, Action? unloadCallback)
    {
        (m_modalType, m_onUnloadCallback) = (type, unloadCallback);
        Scenes.Add(SCENE_NAME);
    }

    protected override void OnFirstFrame() => Modals[(int)m_modalType].Active = true;

    protected override void OnFrame()
    {
        if (!Input.AnythingPressed || !closed.Take()) return;
        m_onUnloadCallback?.Invoke();
        Scenes.Remove(SCENE_NAME);
    }
}
