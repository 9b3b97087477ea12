/*
 * Makes the two moving pages of the tutorial. Push and Gate each lay out their things on sand and
 * hand those that change to a coroutine, Pushes or Opens, which a Retold component gets. The
 * coroutines run in endless rounds and put everything back at the start of each round, so whatever
 * a round changes must also be reset there.
 */
namespace Kelmo.Games.HistoriaJonas2;

/// <summary>The game in two pictures: what the child sees is what happens in the land.</summary>
static class TutorialPictures
{
    const float Size = 1.5f;

    static readonly Picture sand = Above.Ground(10, 4, (_, _) => Soil.Sand);

    /// <summary>Jonah pushes a box into a hole, again and again.</summary>
    public static SceneObject[] Push()
    {
        // Kept by name, as are the box and Jonah, because Pushes moves them and changes their
        // pictures.
        Image hole = new(Above.Hole);
        SceneObject box = new("Box", at: (-10, -20), scale: Size) { new Image(Above.Crate) };
        SceneObject jonah = Jonah(-130, Gesture.Walk);
        return OnSand(
            new Prop(RoundButton.Look(Icon.Right, Denim), at: (-300, 0)),
            new SceneObject("Hole", at: (250, -20), scale: Size) { hole },
            box, jonah,
            new SceneObject("Show") { new Retold(() => Pushes(jonah, box, hole)) },
            new SceneObject("Hand") { new PointingHand(new(-300, -10), new(-300, -11)) { Drags = true } });
    }

    /// <summary>All holes are full: the gate opens, and Jonah goes on.</summary>
    public static SceneObject[] Gate()
    {
        SceneObject jonah = Jonah(-20, Gesture.Idle), friend = new Person(Cast.Crowd[1], at: (310, -90), scale: 0.95f, Gesture.Wave);
        // Two places for the two holes below; Opens fills one for each box, so these numbers must
        // agree.
        var sign = new GateSign(2, at: (130, 0), scale: 1.5f);
        Image[] holes = [new(Above.Hole), new(Above.Hole)];
        // They get no place here, since Opens sets it at the start of each round.
        SceneObject[] boxes = [.. holes.Select((_, i) => new Prop(Above.Crate, scale: Size, name: $"Box {i}"))];
        Image gate = new(Pictures.Gate[0]);
        return OnSand(
            [
                .. holes.Select((hole, i) => new SceneObject("Hole", at: (-170, 60 - i * 120), scale: Size) { hole }), .. boxes,
                new SceneObject("Gate", at: (130, -20), scale: 1.9f) { gate }, sign, friend, jonah,
                new SceneObject("Show") { new Retold(() => Opens(jonah, gate, sign, holes, boxes)) },
            ]);
    }

    static SceneObject[] OnSand(params SceneObject[] things) => [TutorialPage.Window([new Prop(sand), .. things])];

    /// <summary>
    /// Idle and Walk are both listed because the coroutines switch between them, whichever gesture
    /// the figure begins with.
    /// </summary>
    static SceneObject Jonah(float x, Gesture gesture) => new("Jonah", at: (x, -70), scale: 0.95f)
    {
        new FigureView(Pictures.Jonah, gesture) { Also = [Gesture.Idle, Gesture.Walk] },
    };

    static IEnumerator<Wait> Pushes(SceneObject jonah, SceneObject box, Image hole)
    {
        while (true)
        {
            (jonah.X, box.X, box.Alpha, hole.Picture) = (-130, -10, 1, Above.Hole);
            jonah.Find<FigureView>()!.Do(Gesture.Walk);
            // Not waited for, so Jonah and the box move together. Both go 260 in 1.6 seconds at an
            // even pace, which keeps him 120 behind the box; change one and he runs into it or
            // loses it.
            jonah.SlideTo(new Vector2(130, -70), 1.6f, Ease.Linear);
            yield return box.SlideTo(new Vector2(250, -20), 1.6f, Ease.Linear);
            (box.Alpha, hole.Picture) = (0, Above.FilledHole);
            jonah.Find<FigureView>()!.Do(Gesture.Idle);
            yield return Wait.Seconds(1.4f);
        }
    }

    static IEnumerator<Wait> Opens(SceneObject jonah, Image gate, GateSign sign, Image[] holes, SceneObject[] boxes)
    {
        while (true)
        {
            (jonah.X, sign.Alpha, gate.Picture) = (-20, 1, Pictures.Gate[0]);
            // Empties the sign again, or the fills of the last round would still count.
            sign.Clear();
            // Box i starts in the row of hole i: 60 for the first and -60 for the second, as Gate
            // places the holes.
            for (int i = 0; i < boxes.Length; i++) (boxes[i].Position, boxes[i].Alpha, holes[i].Picture) = (new Vector2(-300, 60 - i * 120), 1, Above.Hole);
            for (int i = 0; i < boxes.Length; i++)
            {
                yield return boxes[i].SlideTo(new Vector2(-170, 60 - i * 120), 0.7f, Ease.Linear);
                (boxes[i].Alpha, holes[i].Picture) = (0, Above.FilledHole);
                sign.Fill();
                yield return Wait.Seconds(0.3f);
            }
            yield return Wait.Seconds(0.5f);
            // Not waited for either: it fades while the gate begins to open. The nine steps of the
            // gate take about 0.63 seconds, so the sign is gone before they end.
            sign.FadeTo(0, 0.3f);
            foreach (Picture step in Pictures.Gate)
            {
                gate.Picture = step;
                yield return Wait.Seconds(0.07f);
            }
            jonah.Find<FigureView>()!.Do(Gesture.Walk);
            // From -20 past the gate at 130, to stop short of the friend at 310.
            yield return jonah.SlideTo(new Vector2(225, -70), 1.5f, Ease.Linear);
            jonah.Find<FigureView>()!.Do(Gesture.Idle);
            yield return Wait.Seconds(1);
        }
    }
}
