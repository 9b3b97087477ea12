/*
 * On LevelComplete the story is told to its end; only then do praise and sound come, and three
 * seconds later LoadNextLevel is emitted, on which the manager changes the scene or shows the
 * congratulations.
 */
using Kelmo.Games.Biblia.Events;

namespace Kelmo.Games.Biblia;

/// <summary>Lets the finished picture come alive, then praises the child, and leads on.</summary>
public sealed class BI_VictoryPopup(BI_GameManager manager, SceneObject praise) : Component
{
    const float LooksOn = 3;

    readonly AudioClip m_congratulationSound = Sounds.Effect("party");

    public void OnFinishAnimation()
    {
        praise.Active = true;
        m_congratulationSound.Play(0.4f);
        Object.Later(LooksOn, () => manager.EventDispatcher.Emit(new LoadNextLevel()));
    }

    protected override void OnCreated() => manager.EventDispatcher.Subscribe<LevelComplete>(_ => Run(Play()));

    IEnumerator<Wait> Play()
    {
        yield return Run(manager.story.Tell());
        OnFinishAnimation();
    }
}
