namespace Kelmo.Games.Generics;

/// <summary>A sign for each thing that is still sought, as it lies in the picture. What is found flies up, and its sign goes.</summary>
public sealed class SearchBar : SceneObject
{
    const float Sign = 76, Apart = 98, Height = 94, Flight = 0.6f;

    readonly SceneObject[] signs;

    public SearchBar(IEnumerable<Picture> things, Place at) : base("Sought", at)
    {
        signs = [.. things.Select(thing => new Prop(Ui.Centred(thing, Sign), name: "Sign"))];
        Add(new Prop(Board(signs.Length * Apart + 26, Height)));
        for (int i = 0; i < signs.Length; i++) signs[i].Position = new Vector2((i - (signs.Length - 1) / 2f) * Apart, 0);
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
