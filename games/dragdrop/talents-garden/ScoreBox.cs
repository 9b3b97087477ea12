namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>The flowers of one colour that have grown, and a bud for each that is still wanted. It comes when the page before the level has gone.</summary>
sealed class ScoreBox : SceneObject
{
    const float Width = 176;

    readonly Label number = new("", Plate.Style);
    readonly SceneObject[] flowers;

    public ScoreBox(Kind kind, int wanted, Place at) : base("Score box", at, active: false)
    {
        Vector2[] places =
        [
            .. Enumerable.Range(0, wanted).Select(i => new Vector2((i + 0.5f) * Width / wanted - Width / 2, 16 + i % 2 * (wanted > 5 ? 13 : 0))),
        ];
        flowers = [.. places.Select(place => new Prop(kind.Head, at: (place.X, place.Y), scale: 0.4f, name: "Flower", active: false) { new PopIn() })];
        Add(places.Select(place => new Prop(Pictures.Bud, at: (place.X, place.Y - 6))));
        Add(flowers);
        Add(new Prop(kind.Box));
        Add(new SceneObject("Number", at: (14, -21)) { number });
    }

    public void Show(int grown)
    {
        for (int i = 0; i < flowers.Length; i++) flowers[i].Active = i < grown;
        number.Text = $"{grown}/{flowers.Length}";
    }
}
