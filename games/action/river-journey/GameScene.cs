namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>The bank of the river in spring. Mary stays where she is; the land comes towards her.</summary>
static class GameScene
{
    const float MaryAt = -400;

    public static void Build(Scene scene)
    {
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
                new SceneObject("Maria") { mary, look, new BoxCollider(new Vector2(40, 100), new Vector2(0, 60)) { IsSolid = false }, new SoundWhile(Sounds.Effect("step"), () => journey.Goes) { Volume = 0.3f, Pitch = () => 1.4f } },
            },
            new SceneObject("River") { new SoundWhile(Sounds.Effect("river"), () => true) { Volume = 0.15f } },
            Blossoms(),
            Hud.Build());
    }

    /// <summary>A branch close in front, and petals in the wind.</summary>
    /// <param name="down">From the upper edge.</param>
    public static SceneObject Blossoms(float down = 156) => new("Blossoms", order: -10)
    {
        new Prop(Pictures.Blossom, at: Place.TopRight(-16, down), scale: 0.8f) { new Sway(1.5f, 4) },
        Petals(),
    };

    public static SceneObject Petals() => new("Petals", at: (0, 380)) { new Particles(Pictures.Petal) { Rate = 2.5f, Room = new(1300, 0), Speed = 70, Direction = -115, Seconds = 12, IsUnderWay = true } };
}
