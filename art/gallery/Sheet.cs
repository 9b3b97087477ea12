using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Art.Gallery;

/// <summary>A page of drawings with their names: <c>static readonly Sheet animals = new("animals") { { "Sheep", Animals.Sheep.Standing } };</c></summary>
/// <param name="width">The room for each drawing; larger ones are made smaller.</param>
public sealed class Sheet(string name, float width = 240, float height = 240, int columns = 6) : IPage, IEnumerable
{
    const float Gap = 16, LabelHeight = 36;

    static readonly SKColor paper = Mix(Pal.Sky, Milk, 0.66f);

    readonly List<(string Label, Picture Picture)> drawings = [];

    public string Name => name;

    /// <summary>Draws all in this size, so that they can be compared; without it each fills its room.</summary>
    public float Scale { get; init; }

    /// <summary>Saves each drawing by itself too, in its full size.</summary>
    public bool OneByOne { get; init; }

    public SKColor Background { get; init; } = paper;

    public void Add(string label, Picture picture) => drawings.Add((label, picture));

    public void Add(string label, Action<Pen> draw) => Add(label, Pen.Draw(draw));

    /// <summary>All pictures that a class offers, under their own names.</summary>
    public void Add(Type type)
    {
        foreach (FieldInfo field in type.GetFields(BindingFlags.Static | BindingFlags.Public))
            if (field.GetValue(null) is Picture picture) Add(Regex.Replace(field.Name, "(?<=[a-z])(?=[A-Z])", " "), picture);
    }

    public void Save(string folder)
    {
        int rows = (drawings.Count + columns - 1) / columns;
        Page.Save(Path.Combine(folder, name + ".png"), Math.Min(columns, drawings.Count) * (width + Gap) + Gap, rows * (height + LabelHeight + Gap) + Gap, Background, DrawAll);
        if (!OneByOne) return;
        foreach (var (label, picture) in drawings)
        {
            SKRect bounds = picture.Bounds;
            Page.Save(Path.Combine(folder, name, label.ToLowerInvariant().Replace(' ', '-') + ".png"), bounds.Width, bounds.Height, Background, canvas =>
            {
                canvas.Translate(-bounds.Left, -bounds.Top);
                picture.Draw(canvas);
            });
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => drawings.GetEnumerator();

    void DrawAll(SKCanvas canvas)
    {
        var style = new TextStyle(20, Cocoa, Weight.SemiBold) { Width = width, Lines = 1 };
        for (int i = 0; i < drawings.Count; i++)
        {
            var (label, picture) = drawings[i];
            float x = Gap + i % columns * (width + Gap) + width / 2, y = Gap + i / columns * (height + LabelHeight + Gap);
            SKRect bounds = picture.Bounds;
            float scale = Scale > 0 ? Scale : MathF.Min(1.5f, MathF.Min(width / bounds.Width, height / bounds.Height));
            float top = Scale > 0 ? height - bounds.Bottom * scale : height / 2 - bounds.MidY * scale;      // what is compared stands on one line
            canvas.Save();
            canvas.Translate(x - bounds.MidX * scale, y + top);
            canvas.Scale(scale);
            picture.Draw(canvas);
            canvas.Restore();
            new TextBlock(label, style).Draw(canvas, x, y + height + LabelHeight / 2);
        }
    }
}
