namespace Kelmo.Games.Generics;

/// <summary>A sign for each thing that is still sought, as it lies in the picture. What is found flies up, and its sign goes.</summary>
public sealed class SearchBar : SceneObject
{
    const float Largest = 118, Room = 830, Height = 108, Flight = 0.6f;

    readonly SceneObject[] signs;

    public SearchBar(IEnumerable<Picture> things, Place at) : base("Sought", at)
    {
        Picture[] all = [.. things];
        float apart = MathF.Min(Largest, Room / all.Length);           // between pause and clock
        signs = [.. all.Select((thing, i) => new Prop(Ui.Centred(thing, apart * 0.78f), at: ((i - (all.Length - 1) / 2f) * apart, 0), name: "Sign"))];
        Add(new Prop(Board(all.Length * apart + 26, Height)));
        Add(signs);
    }

    public int Count => signs.Length;

    internal static Picture Board(float width, float height) => Pen.Draw(pen => Wood.Box(pen, width, height, height / 2, Milk, 5, gleam: false));

    /// <param name="from">Where it was found, in the world.</param>
    internal void Take(int index, Vector2 from)
    {
        SceneObject sign = signs[index];
        var flying = new Prop(sign.Find<Image>()!.Picture!, order: 10);
        Add(flying);
        flying.WorldPosition = Camera.ToScreen(from);
        flying.MoveTo(sign.WorldPosition, Flight, Ease.InOutQuad).Then(() =>
        {
            flying.Destroy();
            sign.ScaleTo(0, 0.3f, Ease.InQuad).Then(() => sign.Active = false);
        });
    }
}
