namespace Kelmo.App;

/// <summary>
/// Those who live in the land of the first screen and make curious about their stories: the ark's guests, a whale with a lamb on
/// its fountain.
/// </summary>
static class Neighbours
{
    static readonly Picture ark = Pen.Draw(Things.Ark);

    static readonly Picture jet = Pen.Draw(pen => pen.Piece(() =>
    {
        SKColor water = Mix(Sky, Milk, 0.35f);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Tube(Shape.Svg($"M0 -50C{side * 8} -84 {side * 60} -84 {side * 62} -34"), 22), water, 5);
        SKPath column = Shape.Box(-15, -60, 30, 170, 8);
        pen.Fill(column, water, 6);
        pen.Stroke(Shape.Svg($"M-4 90V-34"), Milk, 6, column);
        pen.Fill(Shape.Fluff(0, -62, 44, 15, 7), Milk, 4);
    }));

    static readonly Picture foam = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Svg($"M-210 6Q-180 -14 -140 -2T-60 -4T20 -4T100 -4T180 -2Q206 -8 214 8Q120 26 0 24T-210 6Z"), Clear(Milk, 0.85f));
        pen.Mark(Shape.Svg($"M-214 12Q-120 8 0 14T216 12Q150 44 0 42T-214 12Z"), Mix(Sky, Lake, 0.55f));
    });

    /// <summary>On the hill at the left; its feet are at 0.</summary>
    public static SceneObject Ark(Place at, float scale) => new("Ark", at, scale)
    {
        new SceneObject("Giraffe", at: (66, 8), scale: 0.86f) { Alive(Animals.Giraffe), new Tickled(Sounds.Effect("pop")) },
        new SceneObject("House") { new Image(ark) { Touchable = true }, new Tickled(Sounds.Effect("cow"), height: 18) },
        new SceneObject("Dove", at: (-40, 208), scale: 0.62f) { Alive(Animals.DoveWithTwig), new Tickled(Sounds.Effect("dove")) },
    };

    /// <summary>In the lake at the right; the water is at 0.</summary>
    public static SceneObject Whale(Place at, float scale) => new("Whale", at, scale)
    {
        new SceneObject("Sea", at: (0, 200))
        {
            new Clip(600, 400), Fountain((50, -80)),
            new SceneObject("Body", at: (0, -166)) { Alive(Animals.Whale), new Tickled(Sounds.Effect("splash"), height: 20), new Heave(5, 3.4f) },
        },
        new Prop(foam, at: (0, 4), scale: 0.72f),
    };

    /// <summary>Lifts a lamb up and lets it down.</summary>
    public static SceneObject Fountain(Place at, float scale = 1) => new("Fountain", at, scale)
    {
        new Image(jet), new Heave(9, 2.2f),
        new SceneObject("Lamb", at: (0, 70), scale: 0.74f) { Alive(Animals.Lamb), new Tickled(Sounds.Effect("sheep")) },
    };

    /// <summary>Hurry after the ark, as fast as they can.</summary>
    public static SceneObject Tortoises(Place at, float scale) => new("Tortoises", at, scale)
    {
        new SceneObject("He", at: (-64, -22)) { Alive(Animals.Tortoise), new Tickled(Sounds.Effect("boing")) },
        new SceneObject("She", at: (74, 22), scale: 0.9f) { Alive(Animals.Tortoise with { Flower = true }), new Tickled(Sounds.Effect("boing")) },
    };

    static Flipbook Alive(Animal animal)
    {
        Flipbook view = animal.View();
        view.Touchable = true;
        return view;
    }

    /// <summary>Goes up and down as on water. Only what is seen moves.</summary>
    sealed class Heave(float height, float seconds) : Component
    {
        protected override void OnFrame() => Object.Nudge = new Vector2(0, height * MathF.Sin((float)(Time.Now / seconds % 1) * MathF.Tau));
    }
}
