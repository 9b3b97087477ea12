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
    static readonly Picture road = Above.Ground(10, 4, (_, _) => Soil.Sand);

    public static SceneObject Build(MJ2_TutorialManager manager)
    {
        var turner = new PageTurner { AtEnd = manager.StartTutorialRoutine };
        turner.m_panels = [new TutorialPage(turner, Texts.Get("turn"), Turn()), new TutorialPage(turner, Texts.Get("beware"), Beware())];
        return new SceneObject("Tutorial") { Ui.Dimmed(0.3f), manager, turner, turner.m_panels };
    }

    /// <summary>Once around the city, an arrow for each side; then a wall falls.</summary>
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
        var car = new SceneObject("Car", scale: 0.56f) { image };
        return TutorialPage.Window(new Prop(road), new SceneObject("City") { walls.Select((wall, i) => new SceneObject("Wall", at: (20 + i * 70, -14), scale: 1.3f) { wall }) }, new SceneObject("Arrows") { arrows }, car, new GuidedHand(Show));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            foreach (Image wall in walls) wall.Picture = Pictures.StandingWall;
            (car.Position, image.Picture, image.Flip) = (new Vector2(Left, Low), Pictures.KiroCar[1], false);
            for (int i = 0; i < ways.Length; i++)
            {
                yield return hand.Tap(arrows[i]);
                (image.Picture, image.Flip) = (ways[i].Look, ways[i].Flip);
                yield return car.SlideTo(ways[i].To, i % 2 == 0 ? 0.5f : 1, Ease.InOutSine);
            }
            yield return walls[0].Object.ShakePosition(6, 0.4f);
            walls[0].Picture = Pictures.FallenWall;
            yield return Wait.Seconds(1.4f);
        }
    }

    static SceneObject Beware()
    {
        SceneObject snake = new Prop(Pictures.Snake, at: (50, 0), scale: 1.05f), mushroom = new Prop(Pictures.Mushroom, at: (230, -100), scale: 0.85f);
        SceneObject broken = new Prop(Why.Heart, at: (-60, 62), scale: 0.7f), heart = new Prop(Ui.Heart, at: (230, 10), scale: 1.5f);
        var car = new SceneObject("Car", scale: 0.8f) { new Image(Pictures.KiroCar[0]) };
        return TutorialPage.Window(new Prop(road), snake, mushroom, car,
            new Prop(Ui.Wrong, at: (128, 66), scale: 1.1f), new Prop(Ui.Right, at: (292, -56), scale: 1.1f), broken, heart, new SceneObject("Show") { new Again(Show) });

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                (broken.Active, heart.Active, mushroom.Active, car.Position) = (false, false, true, new Vector2(-290, -10));
                yield return car.SlideTo(new Vector2(-70, -10), 1.4f, Ease.Linear);
                broken.Active = true;
                yield return car.ShakePosition(10, 0.5f);
                yield return Wait.Seconds(0.9f);
                broken.Active = false;
                car.Position = new Vector2(-290, -112);
                yield return car.SlideTo(new Vector2(160, -112), 2, Ease.Linear);
                (mushroom.Active, heart.Active) = (false, true);
                yield return car.SlideTo(new Vector2(300, -112), 0.8f, Ease.OutSine);
                yield return Wait.Seconds(0.8f);
            }
        }
    }

    /// <summary>Begins anew each time the page is shown.</summary>
    sealed class Again(Func<IEnumerator<Wait>> steps) : Component
    {
        protected override void OnEnabled() => Run(steps());
    }
}
