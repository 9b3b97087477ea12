namespace Kelmo.Games.HistoriaJonas2;

/// <summary>A land seen from above: Jonah, the boxes, the holes and the gate, as levels.txt shows them.</summary>
static class LevelScene
{
    const float Pixel = Field.Pixel, Middle = 5.4f;

    static readonly AudioClip steps = Sounds.Effect("step"), filled = Sounds.Effect("drop"), opens = Sounds.Effect("harp-up"), won = Sounds.Effect("level-up"), lost = Sounds.Effect("harp-down"),
        music = Sounds.Music("desert", new Dress(Pace: 1.04, Lead: "marimba"));

    public static void Build(Scene scene, int number)
    {
        Land land = Land.Read(number);
        Field field = land.Field;
        Camera.HalfHeight = land.Map.Rows / 2f;
        Camera.Position = new Vector2(Middle, Camera.HalfHeight);     // the cross has the left side to itself

        SceneObject jonah = Jonah(field.PlaceOf('@')), fence = Fence(field.PlaceOf('G'));
        var game = new HJ2_GameManager
        {
            numberOfHoles = field.PlacesOf('o').Count(), fance = fence, rightCollider = fence.Child("Barrier")!, initialTimer = land.Seconds, music = music,
            transitionLevel = number + 1 < Land.Count, nextScene = number + 1 < Land.Count ? Land.SceneOf(number + 1) : "HistoriaDeJo2_Victory",
        };
        scene.Add(
            field.Land(),
            new SceneObject("Holes") { field.PlacesOf('o').Select(Hole) },
            new SceneObject("Boxes") { field.PlacesOf('b').Select(Box) },
            fence,
            new SceneObject("Way out", field.PlaceOf('E'), tag: "The_Trigger") { new BoxCollider(new Vector2(1, 1)) { IsSolid = false } },
            jonah,
            new SceneObject("Afternoon", order: -20) { new Curtain(Clear(Apricot, 0.1f)) },
            new SceneObject("Crown", at: (12.8f, -0.5f), scale: 2.8f * Pixel, order: -10) { new Image(land.Crown), new Sway(2, 5) },
            new SceneObject("Game") { game, new HJ2_Sounds { victorySound = won, loseSound = lost }, new Lookout(field) },
            Hud.Build(game, Land.SceneOf(number), hasTutorial: number == 0));
    }

    static SceneObject Jonah(Vector2 at)
    {
        var view = new FigureView(Pictures.Jonah) { Also = Strides.All };
        return new SceneObject("Jonah", at)
        {
            new HJ2_PlayerBehaviour { andando = steps }, new ByHeight(),
            new SceneObject("Look", at: (0, -0.15f), scale: 0.65f * Pixel) { view, new Strides(view) },
        };
    }

    static SceneObject Box(Vector2 at) => new("Box", at, tag: HJ2_BoxBehaviour.Tag)
    {
        new BoxCollider(new Vector2(0.96f)), new Body(Moved.ByHand) { Friction = 0 }, new HJ2_BoxBehaviour(), new ByHeight(),
        new Prop(Above.Crate, scale: Pixel),
    };

    static SceneObject Hole(Vector2 at) => new("Hole", at, order: Field.Flat)
    {
        new CircleCollider(0.1f) { IsSolid = false },
        new HJ2_HoleBehaviour { filledHole = Above.FilledHole, filledSound = filled },
        new SceneObject("Look", scale: Pixel) { new Image(Above.Hole) },
        new SceneObject("Edge") { new CircleCollider(0.42f), new Body(Moved.ByHand) },
    };

    static SceneObject Fence(Vector2 at) => new("Fence", at, order: Field.OrderAt(at.Y))
    {
        new SceneObject("Look", scale: Pixel)
        {
            new Animator
            {
                { "Shut", new SceneObject("Shut") { new Image(Pictures.Gate[0]), new Prop(Ui.Lock, at: (0, 14)) } },
                { "Open", new SceneObject("Opening") { new Flipbook(12, Pictures.Gate) { Once = true }, new PlayWhenShown(opens), new SceneObject("Arrow", at: (64, 0)) { new PointingArrow(-90) } } },
            },
        },
        new SceneObject("Barrier", tag: HJ2_MoveBox.Wall) { new BoxCollider(Vector2.One), new Body(Moved.ByHand) },
    };
}
