namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The town shines so far that a boat finds the harbour. Or a basket hides the lamp.</summary>
static class LastPicture
{
    static readonly Picture basket = Pen.Draw(pen => pen.Inside(Shape.Round(8, -60, -64, 60, -64, 84, 8, -84, 8), () => pen.At(0, -56, 1, () => Things.Basket(pen), 180))), ring = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 118, 24), Clear(Sun, 0.35f));
        pen.Mark(Shape.Oval(0, 0, 92, 17), Clear(Sun, 0.7f));
    });

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.StarryNight), new Town(at: (250, -130), scale: 0.8f, isLit: _ => true), new Prop(Pictures.Water, at: (0, -140)),
        ComesHome(from: new(-470, -290), to: new(-300, -250), scale: 0.95f));

    public static SceneObject ComesHome(Vector2 from, Vector2 to, float scale)
    {
        var boat = new SceneObject("Boat", at: (from.X, from.Y), scale) { new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew), new Sway(2, 3) };
        boat.Add(new WhenShown(() => boat.MoveTo(to, 8, Ease.OutQuad)));
        return boat;
    }

    /// <summary>Only a thin ring of light is left on the ground.</summary>
    public static Why UnderTheBasket() => new(Why.Time,
        new Prop(Scenery.StarryNight, at: (0, 60), scale: 0.5f), new Prop(ring, at: (140, Why.Ground + 14), scale: 1.6f),
        new Prop(Pictures.Stand, at: (140, Why.Ground + 14), scale: 1.45f), new Prop(basket, at: (140, Why.Ground + 118), scale: 0.95f));
}
