using Kelmo.Films;

namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>What happened on the road: the first level asks for it, so who can't read finds every answer in these pictures.</summary>
static class StoryScene
{
    const float Ground = -300;

    static readonly Figure saul = Cast.Paul with { InRight = null, Stance = Pose.Stand };

    static readonly Pose gropes = new(new(44, -104), new(70, -92), Tilt: -5) { Turn = 0.4f };

    static readonly Picture bag = Pen.Draw(pen =>
    {
        foreach (var (x, degrees) in new[] { (-24f, -24f), (0, -4), (24, 20) }) pen.At(x, -34, 0.62f, () => Things.Scroll(pen), degrees);
        pen.Fill(Shape.Svg($"M-46 -34Q0 -20 46 -34L40 26Q0 42 -40 26Z"), Chestnut, 8);
        pen.Stroke(Shape.Curve(-40, -14, 0, -2, 40, -14), Mix(Chestnut, Linen, 0.4f), 4);
    });

    /// <summary>"Saul, Saul!"</summary>
    static readonly Picture called = Pen.Draw(pen =>
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(3, -118, 14, -50, -24, -50, 24), Milk, 5);
            pen.Fill(Shape.Box(-72, -72, 144, 144, 44), Milk, 7);
        });
        saul.DrawPortrait(pen);
    });

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(Wall.Music) },
        new Canvas { new StoryPages(Texts.Story("before"), [SetsOut(), Voice()], atEnd: () => Scenes.Load("Tutorial")) });

    /// <summary>Angry, with letters in his bag, and the city lies ahead.</summary>
    static SceneObject SetsOut()
    {
        var rider = new SceneObject("Rider", at: (-150, Ground), scale: 1.75f)
        {
            new LivingView(new Rider(Animals.Horse, saul with { Mood = Mood.Angry })), new Prop(bag, at: (-62, 62), scale: 0.46f),
        };
        rider.Add(new WhenShown(() =>
        {
            rider.Position = new(-620, Ground);
            rider.SlideTo(new Vector2(-150, Ground), 2.4f, Ease.OutQuad);
        }));
        return new("Sets out") { new Prop(Scenery.Desert), new Prop(Ui.Centred(Pen.Draw(Things.City), 350), at: (330, -50)), rider };
    }

    /// <summary>Light comes out of the sky. It calls his name, and he gropes about with his eyes shut.</summary>
    static SceneObject Voice() => new("Voice", active: false)
    {
        new Prop(Scenery.Desert), Heaven(-330), new SceneObject("Called", at: (-110, -10)) { new PopIn(seconds: 0.5f), new Prop(called) },
        new Person(saul with { Mood = Mood.Asleep, Stance = gropes }, at: (90, Ground), scale: 1.5f, facesLeft: false),
        new Person(Cast.PaulsCompanion, at: (330, Ground), scale: 1.35f, Gesture.Afraid),
    };

    static SceneObject Heaven(float x) => new("Heaven", at: (x, 0)) { new Prop(Wardrobe.Picture("Radiance"), scale: 0.8f), new Prop(Wardrobe.Picture("Gods light"), at: (0, -112), scale: 1.1f) };
}
