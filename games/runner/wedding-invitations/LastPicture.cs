namespace Kelmo.Games.Casamento1;

/// <summary>How the game ends: the whole street dances up the palace steps. Or Kiro sits in a barrow of flowers.</summary>
static class LastPicture
{
    const int Steps = 7;
    const float StepWidth = 168, StepHeight = 34, Lowest = -326;

    static readonly Picture
        palace = Pen.Draw(pen =>
        {
            pen.Line = 1.4f;
            pen.At(0, 0, 3.4f, () => Things.Palace(pen));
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
        }),
        barrow = Pen.Draw(pen =>
        {
            for (int i = 0; i < 7; i++) pen.At(-72 + i * 24, -92 - i % 2 * 10, 0.62f, () => Things.Flower(pen, new[] { Coral, Sun, Lilac }[i % 3]));
            pen.At(0, 0, 1.15f, () => Things.Cart(pen));
        });

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Evening),
        new Prop(palace, at: (430, -110)),
        new Prop(stairs, at: (-640, Lowest)),
        new SceneObject("Dog", at: OnStep(0.35f)) { Animals.Dog.View() },
        Guest(Cast.Children[1], 1), Guest(Cast.FeastGuests[1], 1.9f), Guest(Cast.Grandfather, 2.8f),
        new SceneObject("Kiro", at: OnStep(3.7f), scale: 1.25f) { new Image(Skater.Standing), new Sway(4, 0.7f) },
        Guest(Cast.FeastGuests[3], 4.6f), Guest(Cast.Children[0], 5.4f), Guest(Cast.FeastGuests[0], 6.2f));

    public static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("over"), Texts.Get(term), PBC1_UIManager.OnResetButtonClick, PBC1_UIManager.OnExitButtonClick, why: InTheBarrow(reason));

    static Place OnStep(float step) => (-640 + (step + 0.5f) * StepWidth, Lowest + MathF.Floor(step + 0.3f) * StepHeight - 4);

    static Person Guest(Figure who, float step) => new(who, at: OnStep(step), scale: 1.15f, Guests.Dancing, facesLeft: false);

    static Why InTheBarrow(Picture reason) => new(reason,
        new Person(Cast.Kiro with { Mood = Mood.Surprised }, at: (104, Why.Ground + 84), scale: 0.85f, Gesture.Sit),
        new Prop(barrow, at: (92, Why.Ground)),
        new Prop(Pictures.Letter, at: (14, 76), scale: 0.5f) { new Sway(12) }, new Prop(Pictures.Letter, at: (186, 84), scale: 0.5f) { new Sway(10, 1.3f) },
        new SceneObject("Goat", at: (250, Why.Ground), scale: 0.78f) { Animals.BillyGoat.View(flip: true) },
        new Prop(Pictures.Letter, at: (206, -50), scale: 0.45f) { new Sway(8, 0.6f) });
}
