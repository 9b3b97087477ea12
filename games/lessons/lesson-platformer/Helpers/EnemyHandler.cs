using EnemyScripts;
using Events;
using Kelmo.Games.LessonPlatformer;

namespace Managers;

/// <summary>Knows all helpers of the lesson. Those beyond Kiro's last lamp come back with him.</summary>
public sealed class EnemyHandler : Component
{
    EnemyCollider[] enemies = [];

    /// <summary>Looks for all helpers: again when a lesson shows its next part.</summary>
    public void AssignNewEnemies() => enemies = [.. Scenes.FindAll<EnemyCollider>()];

    public void ResetEnemies()
    {
        foreach (EnemyCollider enemy in enemies) enemy.ResetEnemy();
    }

    protected override void OnCreated()
    {
        Object.Add(new GameEventListener { Event = LessonEvents.LessonStarts, Response = () => All(it => it.StartGame()) });
        Object.Add(new GameEventListener { Event = LessonEvents.SomebodyTalks, Response = () => All(it => it.PauseEvent()) });
        Object.Add(new GameEventListener { Event = LessonEvents.PlayerDied, Response = ResetEnemies });
    }

    protected override void OnFirstFrame() => AssignNewEnemies();

    void All(Action<EnemyCollider> act)
    {
        foreach (EnemyCollider enemy in enemies) act(enemy);
    }
}
