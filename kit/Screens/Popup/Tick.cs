using Kelmo;

namespace Dravon.UI;

/// <summary>A small box to tick, with its words beside it.</summary>
sealed class Tick : SceneObject
{
    public const float Height = 84;

    readonly SceneObject sign = new Prop(Pen.Draw(pen => Icons.Draw(pen, Icon.Check, Olive, Clear(Milk, 0))), scale: 0.9f, active: false);

    public Tick(string words) : base("Tick", at: Place.Bottom(174))
    {
        Add(new SceneObject("Box", at: (-190, 0)) { new Square(() => sign.Active = !sign.Active), sign });
        Add(new SceneObject("Words", at: (30, 0)) { new Label(words, Ui.Reading(340, 26)) });
    }

    public bool IsOn => sign.Active;

    sealed class Square(Action click) : ToyButton(click, (pen, down) => Wood.Box(pen, 52, 52, 12, Milk, down ? 2 : 5, gleam: false));
}
