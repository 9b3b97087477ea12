namespace MuralhasDeJerico2;

/// <summary>The race in small: three times around the city, and with each round a tower falls.</summary>
static class Lesson
{
    const float Small = 0.4f, Cell = Small / Field.Pixel, Speed = 520, Lying = -84;

    const float Left = -272, Right = 272, Top = 60, Low = -104, CityFoot = -70;

    static readonly Vector2 start = new(Left, 6), horn = new(-310, 0);

    static readonly Vector2[] round = [new(Left, Top), new(Right, Top), new(Right, Low), new(Left, Low), start];

    static readonly Picture land = Above.Ground(24, 8, (x, y) => x is < 2 or > 21 || (x is > 4 and < 19 && y is > 1 and < 6) ? Soil.Grass : Soil.Sand);

    static readonly SKColor[] roofs = [Lake, Coral, Plum, Sun];

    public static SceneObject Picture()
    {
        var look = new CarLook(Pictures.KiroCar);
        AudioClip call = Sounds.Effect("ram-horn");
        SceneObject car = new("Car", start, scale: 1.7f * Cell) { look }, sound = new Prop(Pictures.Wave, horn, 1.3f * Small) { Alpha = 0 };
        SceneObject[] towers = [.. new[] { -130f, 0, 130 }.Select(x => new Prop(Pictures.Tower, at: (x, CityFoot - 4), scale: 1.1f * Small, name: "Tower"))];
        return TutorialPage.Window(
        [
            new Prop(land, scale: Small), new Prop(Pictures.Line, start, 0.75f * Small),
            .. roofs.Select((roof, i) => new Prop(Above.House(roof, 2, 2), at: (i * 130 - 195, 2), scale: Small, name: "House")),
            .. Enumerable.Range(0, 7).Select(i => new Prop(Pictures.Wall, at: ((i - 3) * 2 * Cell, CityFoot), scale: Small, name: "Wall")),
            .. towers, new SceneObject("Priest", at: (-346, -56), scale: 1.2f * Small) { new FigureView(Cast.PriestWithHorn) },
            sound, car, new SceneObject("Show") { new Retold(() => Race(car, look, towers, sound, call)) },
        ]);
    }

    static IEnumerator<Wait> Race(SceneObject car, CarLook look, SceneObject[] towers, SceneObject sound, AudioClip call)
    {
        for (bool isFirst = true; ; isFirst = false)
        {
            foreach (SceneObject tower in towers) tower.Angle = 0;
            foreach (SceneObject tower in towers)
            {
                foreach (Vector2 goal in round)
                {
                    Vector2 way = goal - car.Position;
                    look.Show(Vector2.Normalize(way));
                    yield return car.SlideTo(goal, way.Length() / Speed, Ease.Linear);
                }
                if (isFirst) call.Play(0.5f);                         // who lets the page lie there isn't blown at for ever
                (sound.Position, sound.Alpha) = (horn, 1);
                sound.SlideTo(tower.Position + new Vector2(0, 50), 0.5f).Then(() =>
                {
                    sound.Alpha = 0;
                    tower.TurnTo(Lying, 0.5f, Ease.InQuad);
                });
            }
            yield return Wait.Seconds(2);
        }
    }
}
