namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The town shines so far that a boat finds the harbour. Or a lamp stays dark.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.StarryNight), new Town(at: (250, -130), scale: 0.8f, isLit: _ => true), new Prop(Pictures.Water, at: (0, -140)),
        ComesHome(from: new(-470, -290), to: new(-300, -250), scale: 0.95f));

    public static SceneObject ComesHome(Vector2 from, Vector2 to, float scale)
    {
        var boat = new SceneObject("Boat", at: (from.X, from.Y), scale) { new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew), new Sway(2, 3) };
        boat.Add(new WhenShown(() => boat.MoveTo(to, 8, Ease.OutQuad)));
        return boat;
    }

    /// <summary>A lamp that nobody has lit.</summary>
    public static Why StillDark() => new(Why.Time,
        new Prop(Scenery.StarryNight, at: (0, 60), scale: 0.5f), new Prop(Pictures.Stand, at: (100, Why.Ground), scale: 1.5f),
        new Person(Cast.Children[0], at: (220, Why.Ground), scale: 0.95f, Gesture.Sad, facesLeft: true));
}
