namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>The bank of the river in spring. Mary stays where she is; the land comes towards her.</summary>
static class GameScene
{
    const float MaryAt = -400;

    /// <summary>One looks from close by: she is a third of the screen high, and what bars her way half of it.</summary>
    static readonly Area seen = Area.Of(new(992, 558), new(6, -64));

    public static void Build(Scene scene)
    {
        (Camera.Position, Camera.HalfHeight) = (seen.Middle, seen.Size.Y / 2);
        var look = new FigureView(Cast.MaryMagdalene) { Also = [Gesture.Run] };
        var mary = new RJ2_MariaController { anim = look };
        var way = new SceneObject("Way");
        var journey = new RJ2_ObstacleController { obstacles = Obstacles.All(), castle = Obstacles.Castle, maria = mary, way = way };
        scene.Add(Riverside.Build(() => journey.Done));
        scene.Add(
            new SceneObject("Journey") { journey },
            way,
            new SceneObject("Mary's place", at: (MaryAt, Riverside.Ground), order: -30)
            {
                new SceneObject("Maria")
                {
                    mary, look, new BoxCollider(new Vector2(40, 100), new Vector2(0, 60)) { IsSolid = false },
                    new SoundWhile(Sounds.Effect("step"), () => journey.Goes) { Volume = 0.3f, Pitch = () => 1.4f },
                },
            },
            new SceneObject("River") { new SoundWhile(Sounds.Effect("river"), () => true) { Volume = 0.15f } },
            Petals(),
            Hud.Build());
    }

    public static SceneObject Petals() => new("Petals", at: (0, 380))
    {
        new Particles(Pictures.Petal) { Rate = 2.5f, Room = new(1300, 0), Speed = 70, Direction = -115, Seconds = 12, IsUnderWay = true },
    };
}
