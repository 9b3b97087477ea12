namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Saul's horse looks in from the side: it nods at what is right and shakes its head at what is wrong.</summary>
sealed class Horse : SceneObject
{
    readonly SceneObject head = new("Head") { new Flipbook((Pictures.Horse, 3.1f), (Pictures.HorseBlinking, 0.14f)) };

    public Horse(Place at, float scale = Wall.Pixel) : base("Horse", at, scale, order: 3)
    {
        Add(new SceneObject("Neck") { new Sway(2.5f, 2.6f), head });
    }

    public void React(bool isRight)
    {
        if (isRight) head.TurnTo(-14, 0.18f).Then(() => head.TurnTo(4, 0.2f).Then(() => head.TurnTo(-10, 0.18f).Then(() => head.TurnTo(0, 0.25f))));
        else head.ShakePosition(26, 0.9f);
    }
}
