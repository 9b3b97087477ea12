namespace Kelmo.Games.OBomSamaritano2;

/// <summary>How those stand on the road whom the Samaritan meets.</summary>
static class Meetings
{
    /// <summary>So near he is with somebody.</summary>
    public const float Reaches = 2.2f;

    public static Person Somebody(string name, Figure who, float x, params Gesture[] does) =>
        new(who, at: (x, Road.Ground), GameScene.PersonSize, does[0], does, facesLeft: true, name);

    public static SceneObject Animal(string name, Visual look) => new(name, at: (0, Road.Ground), active: false)
    {
        new SceneObject("Look", scale: GameScene.PersonSize) { look },
    };
}

/// <summary>Trots behind somebody.</summary>
sealed class Follows(Func<SceneObject> leader, float apart) : Component
{
    const float Speed = 5;

    protected override void OnFrame()
    {
        float way = leader().X - Object.X;
        if (MathF.Abs(way) > apart) Object.X += MathF.Sign(way) * MathF.Min(Speed * Time.Delta, MathF.Abs(way) - apart);
    }
}
