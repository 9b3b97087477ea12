namespace Kelmo.Games.DrawingEasy;

/// <summary>The drawing stands up from the book in the child's colours and bows, in its own land and before its own people.</summary>
static class LastPicture
{
    const float Ground = -322, Scale = 0.68f;       // the party's stars find room above the drawing

    public static SceneObject[] Of(Picture drawing) =>
    [
        new Prop(StoryLook.Now.MildLand),
        new Person(StoryLook.Now.People[1], at: (396, Ground + 96), scale: 1.2f, Gesture.Cheer),
        new Prop(Pictures.OpenBook, at: (0, Ground)),
        new SceneObject("Drawing", at: (0, Ground + 42), scale: Scale)
        {
            new StandsUp(),
            new SceneObject("Cut out", at: (0, PageToColour.Size.Y / 2)) { new Image(Ui.Silhouette(drawing, Milk, rim: 9)), new Image(drawing) },
        },
        new Person(StoryLook.Now.People[0], at: (-525, Ground - 28), scale: 1.45f, Gesture.Cheer),
    ];

    /// <summary>Like a card that is opened: it rises from the page, and then bows again and again.</summary>
    sealed class StandsUp : Component
    {
        const float Rises = 0.9f, Rests = 2.2f, Bows = 1.1f, Depth = 0.22f;

        float time;

        protected override void OnFirstFrame() => Follow();

        protected override void OnFrame()
        {
            time += Time.Delta;
            Follow();
        }

        void Follow()
        {
            float bow = (time - Rises) % (Rests + Bows) - Rests;
            float height = time < Rises ? Ease.OutBack(time / Rises) : 1 - (bow > 0 ? Depth * MathF.Sin(bow / Bows * MathF.PI) : 0);
            Object.Scale = new Vector2(Scale, Scale * MathF.Max(0.03f, height));
        }
    }
}
