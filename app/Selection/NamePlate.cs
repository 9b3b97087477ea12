namespace Kelmo.App;

/// <summary>The name of a game below it. A tap says it.</summary>
sealed class NamePlate : SceneObject
{
    public const float Width = 324;

    const float Height = 74, Sign = 30;

    static readonly Picture seal = Ui.Seal(Icon.Sound, Plum, radius: 22);

    static readonly ToyLook look = new((pen, down) =>
    {
        pen.At(0, down ? 4 : 0, 1, () => Wood.Box(pen, Width, Height, 30, Milk, down ? 2 : 6, gleam: false));
        pen.At(Sign + 8 - Width / 2, down ? 2 : -2, 1, () => seal.Draw(pen.Canvas));
    });

    public NamePlate(string name) : base("Name")
    {
        var voice = new SpokenText(name) { WaitsToBeAsked = true };
        Add(new Plate(voice.Say) { Sound = null });
        Add(new SceneObject("Title", at: (Sign - 4, -2))
        {
            new Label(name, new TextStyle(28, Cocoa, Weight.SemiBold) { Width = Width - 2 * Sign - 34, Height = Height - 8 }),
        });
        Add(voice);
    }

    sealed class Plate(Action say) : ToyButton(say, look);
}
