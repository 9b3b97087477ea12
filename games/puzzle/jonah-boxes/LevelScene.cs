namespace Kelmo.Games.HistoriaJonas2;

/// <summary>A land seen from above: Jonah, the boxes, the holes and the gate, as levels.txt shows them.</summary>
static class LevelScene
{
    const float Pixel = Field.Pixel, Middle = 5.4f;

    static readonly AudioClip steps = Sounds.Effect("step"), opens = Sounds.Effect("harp-up"), won = Sounds.Effect("level-up"), lost = Sounds.Effect("harp-down"),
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
            fance = fence, rightCollider = fence.Child("Barrier")!, initialTimer = land.Seconds, music = music,
            transitionLevel = number + 1 < Land.Count, nextScene = number + 1 < Land.Count ? Land.SceneOf(number + 1) : "HistoriaDeJo2_Victory",
        };
        scene.Add(
            field.Land(),
            new SceneObject("Yard") { new BoxYard(field) { Solved = game.OpenFence } },
            fence,
            new SceneObject("Way out", field.PlaceOf('E'), tag: "The_Trigger") { new BoxCollider(new Vector2(1, 1)) { IsSolid = false } },
            jonah,
            new SceneObject("Afternoon", order: -20) { new Curtain(Clear(Apricot, 0.1f)) },
            new SceneObject("Crown", at: (12.8f, -0.5f), scale: 2.8f * Pixel, order: -10) { new Image(land.Crown), new Sway(2, 5) },
            new SceneObject("Game") { game, new HJ2_Sounds { victorySound = won, loseSound = lost } },
            Hud.Build(game, Land.SceneOf(number), hasTutorial: number == 0));
    }

    static SceneObject Jonah(Vector2 at)
    {
        var view = new FigureView(Pictures.Jonah) { Also = Strides.All };
        return new SceneObject("Jonah", at, tag: "Player")
        {
            new HJ2_PlayerBehaviour { andando = steps }, new ByHeight(),
            new SceneObject("Look", at: (0, -0.15f), scale: 0.65f * Pixel) { view, new Strides(view) },
        };
    }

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
        new SceneObject("Barrier", layer: Field.Layer) { new BoxCollider(Vector2.One), new Body(Moved.ByHand) },
    };
}
