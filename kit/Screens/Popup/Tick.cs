/*
 * A label and a square button that switches the check mark, which starts hidden; PopupScene reads
 * IsOn when the message is closed.
 */
namespace Dravon.UI;

/// <summary>A small box to tick, with its words beside it.</summary>
sealed class Tick : SceneObject
{
    public const float Height = 84;

    readonly SceneObject sign = new Prop(Pen.Draw(pen => Icons.Draw(pen, Icon.Check, Olive, Clear(Milk, 0))), scale: 0.9f, active: false);

    public Tick(string words) : base("Tick", at: Place.Bottom(174))
    {
        var text = new Label(words, Ui.Reading(420, 26));
        // The 70 are the square's 52 and a gap of 18: words 230 wide make 300, from -150 to 150.
        float width = text.Bounds.Width + 70;
        Add(new SceneObject("Square", at: (26 - width / 2, 0)) { new Square(() => sign.Active = !sign.Active), sign });
        Add(new SceneObject("Words", at: (35, 0)) { text });
    }

    public bool IsOn => sign.Active;

    sealed class Square(Action click) : ToyButton(click, (pen, down) => Wood.Box(pen, 52, 52, 12, Milk, down ? 2 : 5, gleam: false));
}
