namespace Art;

/// <summary>A switch that is drawn on and off, and pale while it can't be used.</summary>
public abstract class ToyToggle(Action<bool> onChange, bool isOn, Action<Pen, bool> draw) : Toggle(onChange, isOn)
{
    readonly Picture on = Pen.Draw(pen => draw(pen, true));
    readonly Picture off = Pen.Draw(pen => draw(pen, false));
    readonly Picture pale = Pen.Draw(pen => Wood.Faded(pen, () => draw(pen, false)));

    public override IEnumerable<Picture> Pictures => [on, off, pale];

    public override SKRect Bounds => off.Bounds;

    public override void Draw(Painter painter) => painter.Draw(!Interactable ? pale : IsOn ? on : off, Object, RestScale);
}

/// <summary>A round button that shows what holds: sound on or off, music on or off.</summary>
public sealed class SignSwitch(Icon on, Icon off, SKColor colour, Action<bool> onChange, bool isOn = true, float radius = 46) : ToyToggle(onChange, isOn, (pen, holds) =>
{
    SKColor shown = holds ? colour : Mix(colour, Mushroom, 0.55f);
    pen.Mark(Shape.Oval(0, radius * 1.2f, radius * 0.92f, radius * 0.18f), Clear(Plum, 0.25f));
    Wood.Block(pen, inner => Shape.Oval(0, 0, radius - inner, radius - inner), shown, radius * 0.17f, line: MathF.Max(3.5f, radius * 0.085f));
    pen.At(0, 0, radius / 50, () => Icons.Draw(pen, holds ? on : off, On(shown), Wood.Below(shown)));
});

/// <summary>One of several pictures of which one is chosen: it gets a golden frame and a tick.</summary>
/// <param name="ticked">Off where the choice may be wrong: a tick would say that it is right.</param>
public sealed class PictureTab(Picture picture, string word = "", SKColor? colour = null, float width = 170, float height = 190, bool ticked = true) : ToyToggle(_ => { }, false, (pen, chosen) =>
{
    if (chosen) Wood.Box(pen, width + 20, height + 20, 30, Sun, 8);
    Cards.DrawFace(pen, width, height, colour ?? Pal.Sky, picture, word, chosen ? 0 : 7);
    if (chosen && ticked) pen.At(width / 2 - 8, 8 - height / 2, 0.75f, () => Ui.Right.Draw(pen.Canvas));
}), IReadable
{
    public string Text => word;
}
