namespace Kelmo.Games.SonhosDeJose2;

/// <summary>Eleven stars bow to one, and his brothers below do the same.</summary>
static class LastPicture
{
    const float Middle = -115;

    /// <summary>How far from the middle each of the eleven is; the front row comes last.</summary>
    static readonly float[] places = [-445, 445, -345, 345, -245, -480, 480, -375, 375, -270, 270];

    const int InTheBack = 5;

    static readonly IReadOnlyList<Figure> brothers = [Cast.Brothers[0] with { Cloth = Lilac, Size = 0.8f, Beard = Beard.None }, .. Cast.Brothers];

    public static void Build(Scene scene)
    {
        scene.Add(new Prop(Pictures.Nile), new Prop(Pictures.Star, at: (Middle, 22), scale: 1.4f) { new Sway(5, 2.4f) });
        foreach (var (i, away) in places.Index())
        {
            var star = new SceneObject("Star", at: (Middle + away, i < InTheBack ? 96 : 10), scale: 0.85f)
            {
                new SceneObject("Bows") { new Image(Pictures.Bowing), new Sway(8, 2.4f) },
            };
            star.Angle = MathF.Sign(away) * 24;                       // towards the one in the middle
            scene.Add(star);
        }
        scene.Add(new Person(Cast.JosephInEgypt, at: (Middle, -330), scale: 1.25f, Gesture.Welcome));
        foreach (var (i, away) in places.Index())
            scene.Add(new Person(brothers[i], at: (Middle + away * 0.94f, i < InTheBack ? -292 : -352), scale: 1.05f, Gesture.Kneel, facesLeft: away > 0));
    }
}
