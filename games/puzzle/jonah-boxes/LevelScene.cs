namespace Kelmo.Games.HistoriaJonas2;

/// <summary>A land seen from above: Jonah, the boxes, the holes and the gate, as levels.txt shows them.</summary>
static class LevelScene
{
    const float Pixel = Field.Pixel, Middle = 5.74f, Person = 0.72f;

    static readonly AudioClip steps = Sounds.Effect("step"), opens = Sounds.Effect("harp-up"), won = Sounds.Effect("level-up"), lost = Sounds.Effect("harp-down"),
        music = Sounds.Music("desert", new Dress(Pace: 1.04, Lead: "marimba"));

    public static void Build(Scene scene, int number)
    {
        Land land = Land.Read(number);
        Field field = land.Field;
        Camera.HalfHeight = land.Map.Rows / 2f;
        Camera.Position = new Vector2(Middle, Camera.HalfHeight);     // the cross has the left side to itself

        var sign = new GateSign(land.Map.Signs.Count(it => it.Sign == 'o'), at: (-12, 30));
        SceneObject jonah = Jonah(field.PlaceOf('@')), fence = Fence(field.PlaceOf('G'), sign);
        var friend = new FigureView(land.Friend, Gesture.Wave) { Also = [Gesture.Cheer], FacesLeft = true };
        var game = new HJ2_GameManager
        {
            fance = fence, rightCollider = fence.Child("Barrier")!, initialTimer = land.Seconds, music = music,
            transitionLevel = number + 1 < Land.Count, nextScene = number + 1 < Land.Count ? Land.SceneOf(number + 1) : "HistoriaDeJo2_Victory",
        };
        scene.Add(
            field.Land(),
            new SceneObject("Yard") { new BoxYard(field) { Stored = sign.Fill, Solved = () => { game.OpenFence(); friend.Do(Gesture.Cheer); } } },
            new SceneObject("Ground") { Litter.Of(land) },
            fence,
            new SceneObject("Friend", field.PlaceOf('E') + new Vector2(-0.12f, -0.32f)) { new ByHeight(), new SceneObject("Look", scale: Person * Pixel) { friend } },
            new SceneObject("Way out", field.PlaceOf('E'), tag: "The_Trigger") { new BoxCollider(new Vector2(1, 1)) { IsSolid = false } },
            jonah,
            new SceneObject("Afternoon", order: -20) { new Curtain(Clear(Apricot, 0.1f)) },
            new SceneObject("Crown", at: (12.8f, -0.5f), scale: 2.8f * Pixel, order: -10) { new Image(land.Crown), new Sway(2, 5) },
            new SceneObject("Game") { game, new HJ2_Sounds { victorySound = won, loseSound = lost } },
            Hud.Build(game, Land.SceneOf(number), hasTutorial: number == 0));
        if (land.Name == "beach") scene.Add(Fish());
    }

    /// <summary>It has brought Jonah here, and looks after him.</summary>
    static SceneObject Fish() => new("Fish", at: (8.6f, 5.6f), order: Field.Flat) { new Swing { Vertical = 0.08f, Frequency = 1.3f }, new SceneObject("Look", scale: 0.52f * Pixel) { new AnimalView(Animals.GreatFish) { FacesLeft = true } } };

    static SceneObject Jonah(Vector2 at)
    {
        var view = new FigureView(Pictures.Jonah) { Also = Strides.All };
        return new SceneObject("Jonah", at, tag: "Player")
        {
            new HJ2_PlayerBehaviour { andando = steps }, new ByHeight(),
            new SceneObject("Look", at: (0, -0.15f), scale: Person * Pixel) { view, new Strides(view) },
        };
    }

    static SceneObject Fence(Vector2 at, GateSign sign) => new("Fence", at, order: Field.OrderAt(at.Y))
    {
        new SceneObject("Look", scale: Pixel)
        {
            new Animator
            {
                { "Shut", new SceneObject("Shut") { new Image(Pictures.Gate[0]), sign } },
                { "Open", new SceneObject("Opening") { new Flipbook(12, Pictures.Gate) { Once = true }, new PlayWhenShown(opens), new SceneObject("Arrow", at: (64, 0)) { new PointingArrow(-90) } } },
            },
        },
        new SceneObject("Barrier", layer: Field.Layer) { new BoxCollider(Vector2.One), new Body(Moved.ByHand) },
    };
}
