namespace MuralhasDeJerico2;

/// <summary>Closes the pages before the race, softly.</summary>
public sealed class MJ2_TutorialManager : Component
{
    const float Fading = 0.7f;

    SceneObject fadeOutImage => Object;

    /// <summary>The road is free: the first arrow starts the race.</summary>
    public bool IsDone { get; private set; }

    public void StartTutorialRoutine() => fadeOutImage.FadeTo(0, Fading).Then(() => (fadeOutImage.Active, IsDone) = (false, true));
}

/// <summary>Two small races: an arrow turns the car; a snake costs a heart, and a mushroom brings one.</summary>
static class Lessons
{
    static readonly Picture road = Above.Ground(10, 4, (_, _) => Soil.Sand), ring = Above.Ground(10, 4, (x, y) => x is >= 5 and <= 7 && y == 1 ? Soil.Grass : Soil.Sand);

    public static SceneObject Build(MJ2_TutorialManager manager)
    {
        var turner = new PageTurner { AtEnd = manager.StartTutorialRoutine };
        turner.m_panels = [new TutorialPage(turner, Texts.Get("turn"), Turn()), new TutorialPage(turner, Texts.Get("beware"), Beware())];
        return new SceneObject("Tutorial") { Ui.Dimmed(0.3f), manager, turner, turner.m_panels };
    }

    /// <summary>Around the city, an arrow for each side, and one of its towers falls; twice more, and all of them lie there.</summary>
    static SceneObject Turn()
    {
        const float Left = -110, Right = 290, Low = -108, High = 40;
        (Icon Icon, Vector2 At, Vector2 To, Picture Look, bool Flip)[] ways =
        [
            (Icon.Up, new(-270, 62), new(Left, High), Pictures.KiroCar[1], false), (Icon.Right, new(-208, 0), new(Right, High), Pictures.KiroCar[0], false),
            (Icon.Down, new(-270, -62), new(Right, Low), Pictures.KiroCar[2], false), (Icon.Left, new(-332, 0), new(Left, Low), Pictures.KiroCar[0], true),
        ];
        SceneObject[] arrows = [.. ways.Select(way => new Prop(RoundButton.Look(way.Icon, Denim, 38), at: (way.At.X, way.At.Y)))];
        Image[] walls = [.. Enumerable.Range(0, 3).Select(_ => new Image(Pictures.StandingWall))];
        var image = new Image(Pictures.KiroCar[1]);
        var car = new SceneObject("Car", scale: 0.66f) { image };
        return TutorialPage.Window(new Prop(ring), new SceneObject("City") { walls.Select((wall, i) => new SceneObject("Wall", at: (50 + i * 70, -22), scale: 1.4f) { wall }) }, new SceneObject("Arrows") { arrows }, car, new GuidedHand(Show));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            foreach (Image wall in walls) wall.Picture = Pictures.StandingWall;
            car.Position = new Vector2(Left, Low);
            for (int round = 0; round < walls.Length; round++)
            {
                for (int i = 0; i < ways.Length; i++)
                {
                    if (round == 0) yield return hand.Tap(arrows[i]);
                    (image.Picture, image.Flip) = (ways[i].Look, ways[i].Flip);
                    yield return car.SlideTo(ways[i].To, (i % 2 == 0 ? 0.5f : 1) * (round == 0 ? 1 : 0.6f), round == 0 ? Ease.InOutSine : Ease.Linear);
                }
                yield return walls[round].Object.ShakePosition(6, 0.4f);
                walls[round].Picture = Pictures.FallenWall;
            }
            yield return Wait.Seconds(1.4f);
        }
    }

    static SceneObject Beware()
    {
        SceneObject snake = new Prop(Pictures.Snake, at: (40, -18), scale: 1.1f), mushroom = new Prop(Pictures.Mushroom, at: (240, -112), scale: 1.05f);
        var hearts = new HeartRow(3, at: (220, 84));
        var car = new SceneObject("Car", scale: 0.95f) { new Image(Pictures.KiroCar[0]) };
        return TutorialPage.Window(new Prop(road), snake, mushroom, car,
            new Prop(Ui.Wrong, at: (72, -52), scale: 1.1f), new Prop(Ui.Right, at: (312, -62), scale: 1.2f), hearts, new SceneObject("Show") { new Retold(Show) });

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                (mushroom.Active, car.Position) = (true, new Vector2(-290, -22));
                hearts.Show(3);
                yield return car.SlideTo(new Vector2(-96, -22), 1.4f, Ease.Linear);
                hearts.Show(2);
                yield return car.ShakePosition(10, 0.5f);
                yield return Wait.Seconds(0.9f);
                car.Position = new Vector2(-290, -112);
                yield return car.SlideTo(new Vector2(160, -112), 2, Ease.Linear);
                mushroom.Active = false;
                hearts.Show(3);
                yield return car.SlideTo(new Vector2(300, -112), 0.8f, Ease.OutSine);
                yield return Wait.Seconds(0.8f);
            }
        }
    }
}
