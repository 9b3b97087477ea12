namespace MuralhasDeJerico2;

/// <summary>
/// Jericho behind its high wall: people wave from above, and Rahab looks out beside her red cord.
/// </summary>
static class City
{
    const float Pixel = Field.Pixel;

    /// <summary>The front wall stands at the lower edge of this row.</summary>
    const float Front = 6, Left = 6, Right = 24, Back = 14;

    static readonly SKColor[] roofs = [Lake, Coral, Plum, Sun, Olive];

    /// <summary>A house stands on two by two places.</summary>
    public static IEnumerable<SceneObject> Things(Field field) =>
    [
        .. field.PlacesOf('H').Select((at, i) =>
            new Prop(Above.House(roofs[i % roofs.Length], 2, 2), at + new Vector2(0.5f), Pixel, name: "House", order: Field.OrderAt(at.Y - 0.5f))),
        .. field.PlacesOf('T').Select(Watchman), .. FrontWall(),
    ];

    /// <summary>
    /// The order of a car there. Beside the city, and above the towers at its left end, it lies before all of them, or they would hide
    /// who drives close by.
    /// </summary>
    public static int OrderOf(Vector2 car) => Field.OrderAt(car.X is < Left or > Right || (car.Y > Back && car.X < Left + 3) ? car.Y - Back : car.Y);

    static SceneObject Watchman(Vector2 at, int number) => new("Watchman", at - new Vector2(0, 0.1f), order: Field.OrderAt(at.Y) + 1)
    {
        new SceneObject("Look", scale: 0.6f * Pixel)
        {
            new FigureView(Cast.Crowd[number % 8] with { Mood = Mood.Laugh }, number % 2 == 0 ? Gesture.Wave : Gesture.Cheer),
        },
    };

    /// <summary>As high as two people, with the gate in its middle. At its left end stand the towers that fall.</summary>
    static IEnumerable<SceneObject> FrontWall()
    {
        const float Wide = 2, Middle = (Left + Right) / 2;
        int order = Field.OrderAt(Front);
        for (float x = Left + Wide / 2; x < Right; x += Wide) yield return new Prop(Pictures.Wall, at: (x, Front), scale: Pixel, name: "Front", order: order);
        foreach (float x in new[] { Left + 3.5f, Right - 4.5f })
            yield return new Prop(Pictures.Banner, at: (x, Front + 1.5f), scale: Pixel, name: "Banner", order: order + 1);
        yield return new Prop(Pictures.RahabsWindow, at: (Middle + 3.2f, Front), scale: Pixel, name: "Rahab", order: order + 1);
        yield return new Prop(Pictures.Gate, at: (Middle, Front), scale: Pixel, order: order + 2);
        yield return new Prop(Pictures.Tower, at: (Right - 0.5f, Front), scale: 1.15f * Pixel, order: order + 2);
    }
}
