namespace Kelmo.Games.RiverCrossing;

/// <summary>Sets the walker on his way and puts the next obstacle there: one at a time at first, later one every few steps.</summary>
public sealed class TRJ2_LevelController : Component
{
    const int MostObstacles = 4;

    /// <summary>So long one still sees who it was.</summary>
    const float Leaves = 0.9f;

    public required SceneObject characterSpawner, obstacleSpawner, crabParent, obstacleParent;

    public TRJ2_LevelSettings? currentLevel;
    public SceneObject? character, currentObstacle;

    /// <summary>Not met yet.</summary>
    public readonly List<Template> obstacles = [];

    public static TRJ2_LevelController instance => Scenes.Find<TRJ2_LevelController>()!;

    static TRJ2_GameManager Game => TRJ2_GameManager.instance;

    public SceneObject GetCharacter() => character!;

    public void CreateLevel()
    {
        currentLevel = Game.GetLevelSettings();
        character?.Destroy();
        character = currentLevel.character.Copy(characterSpawner);
        obstacles.AddRange(currentLevel.obstacles);
        CreateObstacle();
    }

    public void CreateObstacle()
    {
        if (Game.GetLevelIndex() == 1) Run(KeepComing());
        else MakeOne();
    }

    /// <summary>After a hit the way is free again. The one that was touched always goes, else it would hurt in every moment.</summary>
    public void DestroyObstacles(SceneObject touched)
    {
        touched.Remove(touched.Get<TRJ2_ObstacleBehaviour>());
        touched.FadeTo(0, Leaves, Ease.InQuad).Then(touched.Destroy);
        foreach (SceneObject it in obstacleParent.Children.Where(it => it != touched).ToArray()) it.Destroy();
        if (crabParent.Children.Count > 1) crabParent.Children.First(it => it != touched).Destroy();
    }

    /// <summary>Every few seconds of walking: a child may stop and go as often as it likes, and two things never share a place.</summary>
    IEnumerator<Wait> KeepComing()
    {
        while (true)
        {
            for (float left = Chance.Whole(2, 4); left > 0; left -= Game.GetMoveState() ? Time.Delta : 0) yield return Wait.Frame;
            if (obstacleParent.Children.Count < MostObstacles && !IsEndInSight) MakeOne();
        }
    }

    /// <summary>The far bank comes once, with all who stand on it.</summary>
    bool IsEndInSight => currentObstacle.Alive() && currentObstacle.Get<TRJ2_ObstacleBehaviour>().isFinal;

    void MakeOne()
    {
        Template next = currentLevel!.finalOne;
        if (obstacles.Count > 0)
        {
            next = obstacles.GetRandomItem();
            obstacles.Remove(next);
        }
        currentObstacle = next.Copy(obstacleParent);
        if (currentObstacle.Name == "Crab(Clone)") currentObstacle.MoveUnder(crabParent);
        currentObstacle.WorldPosition = new(obstacleSpawner.WorldPosition.X, currentObstacle.WorldPosition.Y);
        currentObstacle.Index = 0;
    }
}
