namespace Kelmo.App;

/// <summary>The name of a game below it. A tap says it.</summary>
sealed class NamePlate : SceneObject
{
    const float Height = 74, Sign = 30;

    public NamePlate(string name, float width) : base("Name")
    {
        var voice = new SpokenText(name) { WaitsToBeAsked = true };
        Add(new Plate(width, voice.Say) { Sound = null });
        Add(new SceneObject("Title", at: (Sign - 4, -2)) { new Label(name, new TextStyle(28, Cocoa, Weight.SemiBold) { Width = width - 2 * Sign - 34, Height = Height - 8 }) });
        Add(voice);
    }

    sealed class Plate(float width, Action say) : ToyButton(say, (pen, down) =>
    {
        pen.At(0, down ? 4 : 0, 1, () => Wood.Box(pen, width, Height, 30, Milk, down ? 2 : 6, gleam: false));
        pen.At(Sign + 8 - width / 2, down ? 2 : -2, 1, () => Ui.Seal(Icon.Sound, Plum, radius: 22).Draw(pen.Canvas));
    });
}
