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

/// <summary>A switch with a knob: green with a tick is on.</summary>
public sealed class Switch(Action<bool> onChange, bool isOn = false) : ToyToggle(onChange, isOn, (pen, on) =>
{
    const float Width = 120, Height = 60, Knob = 34;
    Wood.Box(pen, Width, Height, Height / 2, on ? Olive : Mix(Linen, Mushroom, 0.45f), 5, gleam: false);
    pen.At(on ? (Width - Height) / 2 : (Height - Width) / 2, -2, 1, () =>
    {
        Wood.Block(pen, inner => Shape.Oval(0, 0, Knob - inner, Knob - inner), Milk, 5);
        pen.At(0, 0, 0.6f, () => Icons.Draw(pen, on ? Icon.Check : Icon.Minus, on ? Olive : Mushroom, Clear(Milk, 0)));
    });
});

/// <summary>A round button that shows what holds: sound on or off, music on or off.</summary>
public sealed class SignSwitch(Icon on, Icon off, SKColor colour, Action<bool> onChange, bool isOn = true, float radius = 46) : ToyToggle(onChange, isOn, (pen, holds) =>
{
    SKColor shown = holds ? colour : Mix(colour, Mushroom, 0.55f);
    pen.Mark(Shape.Oval(0, radius * 1.2f, radius * 0.92f, radius * 0.18f), Clear(Plum, 0.25f));
    Wood.Block(pen, inner => Shape.Oval(0, 0, radius - inner, radius - inner), shown, radius * 0.17f, line: MathF.Max(3.5f, radius * 0.085f));
    pen.At(0, 0, radius / 50, () => Icons.Draw(pen, holds ? on : off, On(shown), Wood.Below(shown)));
});

/// <summary>One of several words of which one is chosen; put them into a <see cref="Choice"/>.</summary>
public sealed class Tab(string text, Icon? icon = null, float least = 0, float height = 62) : ToyToggle(_ => { }, false, (pen, chosen) =>
{
    float sign = icon is null ? 0 : height * 0.62f;
    SKColor colour = chosen ? Sun : Milk;
    var words = new TextBlock(text, new TextStyle(height * 0.44f, Cocoa, Weight.SemiBold));
    float width = MathF.Max(MathF.Max(height * 2, least), words.Width + sign + height * 0.8f), left = -(words.Width + sign) / 2;
    pen.At(0, chosen ? 4 : 0, 1, () =>
    {
        Wood.Box(pen, width, height, height * 0.36f, colour, chosen ? 3 : 7, gleam: chosen);
        if (icon is Icon drawn) pen.At(left + sign * 0.36f, 0, height / 105, () => Icons.Draw(pen, drawn, Cocoa, Clear(Cocoa, 0.2f)));
        words.Draw(pen.Canvas, left + sign + words.Width / 2, 0);
    });
}), IReadable
{
    public string Text => text;
}

/// <summary>One of several pictures of which one is chosen: it gets a golden frame and a tick.</summary>
public sealed class PictureTab(Picture picture, string word = "", SKColor? colour = null, float width = 170, float height = 190) : ToyToggle(_ => { }, false, (pen, chosen) =>
{
    if (chosen) Wood.Box(pen, width + 20, height + 20, 30, Sun, 8);
    Cards.DrawFace(pen, width, height, colour ?? Pal.Sky, picture, word, chosen ? 0 : 7);
    if (chosen) pen.At(width / 2 - 8, 8 - height / 2, 0.75f, () => Ui.Right.Draw(pen.Canvas));
}), IReadable
{
    public string Text => word;
}
