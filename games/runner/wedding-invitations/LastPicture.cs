namespace Kelmo.Games.Casamento1;

/// <summary>How the game ends: the whole street dances up the palace steps. Or Kiro sits in a barrow of flowers.</summary>
static class LastPicture
{
    const int Steps = 7;
    const float StepWidth = 168, StepHeight = 34, Lowest = -326;

    static readonly Picture
        palace = Pen.Draw(pen =>
        {
            SKColor wall = Mix(Linen, Rose, 0.3f), trim = Mix(Sun, Apricot, 0.35f);
            pen.Line = 5;
            pen.Fill(Shape.Box(0, -700, 900, 720, 0), wall, 16);
            foreach (float x in new[] { 24f, 330, 630 }) pen.Fill(Shape.Box(x, -700, 52, 720, 4), Light(wall), 8);
            SKPath door = Shape.Svg($"M392 10V-190C392 -320 616 -320 616 -190V10Z");
            pen.Fill(Shape.Tube(door, 34).Plus(door), trim, 6);
            pen.Gradient(door, -300, 0, Mix(Sun, Milk, 0.3f), Apricot);
            foreach (float x in new[] { 112f, 232 }) pen.Fill(Shape.Svg($"M{x} -330H{x + 62}V-130L{x + 31} -160L{x} -130Z"), Pomegranate, 6);
        }),
        stairs = Pen.Draw(pen =>
        {
            SKColor stone = Mix(Linen, Apricot, 0.3f);
            for (int i = 0; i < Steps + 1; i++)
            {
                float left = i * StepWidth, top = -i * StepHeight;
                pen.Mark(Shape.Box(left, top, 1300 - left, 400, 0), i % 2 == 0 ? stone : Mix(stone, Clay, 0.08f));
                pen.Mark(Shape.Box(left, top, 1300 - left, 13, 0), Pomegranate);
                pen.Mark(Shape.Box(left, top, 13, StepHeight + 13, 0), Shade(Pomegranate));
            }
            for (int i = 1; i < 4; i++) pen.At(90 + i * 240, 30 - i * 46, 1, () => Things.Garland(pen));
        }),
        barrow = Pen.Draw(pen =>
        {
            foreach (int i in new[] { 0, 1, 5, 6 }) pen.At(-72 + i * 24, -90 - i % 2 * 10, 0.66f, () => Things.Flower(pen, new[] { Coral, Sun, Lilac }[i % 3]));
            pen.At(0, 0, 1.15f, () => Things.Cart(pen));
        });

    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Pictures.Day),
        new Prop(palace, at: (-40, -100)),
        new Prop(stairs, at: (-640, Lowest)),
        Behind(Cast.Crowd[5], 0.9f), Behind(Cast.Crowd[7], 1.9f), Behind(Cast.Crowd[4], 2.9f), Behind(Cast.FeastGuests[2], 3.9f), Behind(Cast.FeastGuests[4], 4.9f),
        new SceneObject("Dog", at: OnStep(0)) { Animals.Dog.View() },
        Guest(Cast.Children[1], 0.7f), Guest(Cast.FeastGuests[1], 1.5f), Guest(Cast.Grandfather, 2.4f),
        new SceneObject("Kiro", at: OnStep(3.4f), scale: 1.25f) { new Image(Skater.Standing), new Sway(4, 0.7f) },
        Guest(Cast.FeastGuests[3], 4.3f), Guest(Cast.Children[0], 5.1f),
        new Person(Cast.King, at: OnStep(6.2f), scale: 1.15f, Gesture.Welcome),
    ]);

    public static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("over"), Texts.Get(term), PBC1_UIManager.OnResetButtonClick, PBC1_UIManager.OnExitButtonClick, why: InTheBarrow(reason));

    static Vector2 OnStep(float step) => new(-640 + (step + 0.5f) * StepWidth, Lowest + MathF.Floor(step + 0.3f) * StepHeight - 4);

    static Person Behind(Figure who, float step) => new(who, at: OnStep(step) + new Vector2(20, 34), scale: 1.05f, Guests.Dancing, facesLeft: false);

    static Person Guest(Figure who, float step) => new(who, at: OnStep(step), scale: 1.15f, Guests.Dancing, facesLeft: false);

    static Why InTheBarrow(Picture reason) => new(reason,
        new Person(Cast.Kiro with { Mood = Mood.Surprised }, at: (104, Why.Ground + 82), scale: 0.9f, Gesture.Sit),
        new Prop(barrow, at: (92, Why.Ground)),
        new Prop(Pictures.Letter, at: (14, 76), scale: 0.5f) { new Sway(12) }, new Prop(Pictures.Letter, at: (186, 84), scale: 0.5f) { new Sway(10, 1.3f) },
        new SceneObject("Goat", at: (250, Why.Ground), scale: 0.78f) { Animals.BillyGoat.View(flip: true) },
        new Prop(Pictures.Letter, at: (206, -50), scale: 0.45f) { new Sway(8, 0.6f) });
}
