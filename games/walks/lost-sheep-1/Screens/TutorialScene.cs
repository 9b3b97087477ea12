namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Three moving pictures over the whole screen: follow the bell and bring the sheep to the fire; open the way with a box; go far around the eyes.</summary>
static class TutorialScene
{
    const float Size = 1.6f, Row = -150;

    static readonly Picture
        ground = Above.Ground(10, 6, (_, _) => Soil.Sand),
        cliff = Pictures.CliffAt(Sides.Left | Sides.Right | Sides.Up | Sides.Down), edge = Pictures.CliffAt(Sides.Left | Sides.Right | Sides.Up);

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new Canvas { new StoryPages(Texts.Story("how"), [FollowTheBell(), OpenTheWay(), KeepAway()], atEnd: () => Scenes.Load("Stage_0"), Icon.Play) });

    static SceneObject FollowTheBell()
    {
        SceneObject shepherd = Shepherd(), sheep = new("Sheep", at: (300, Row - 30), scale: 1.6f) { new AnimalView(Animals.LostLamb) { FacesLeft = true } };
        SceneObject bearer = new("With the sheep", scale: 1.25f) { Pictures.Bearer.View() }, light = new Prop(Pictures.Lamplight), bed = new Prop(Pictures.Bed, at: (-410, Row - 40), scale: 1.25f);
        SceneObject[] notes = [.. Pictures.Notes.Select(note => new Prop(note, scale: 1.3f, name: "Note"))];
        SceneObject bell = new Prop(Pictures.Bell, at: (232, Row + 16), scale: 0.62f);
        return new SceneObject("Follow the bell")
        {
            Ravine(),
            new Prop(Pictures.FireSign, at: (-540, Row + 40), scale: 1.5f), bed, light, sheep, bell, notes, shepherd, bearer,
            new Retold(() => Follows(shepherd, sheep, bearer, light, bell, notes, bed)),
        };
    }

    static SceneObject OpenTheWay()
    {
        Image hole = new(Above.Hole);
        SceneObject shepherd = new("Shepherd", scale: 1.25f) { new FigureView(Pictures.Shepherd with { InRight = null }) { Also = [Gesture.Walk, Gesture.Push] } }, light = new Prop(Pictures.Lamplight);
        SceneObject box = new Prop(Above.Crate, scale: Size), thorns = new Prop(Pictures.Bramble, at: (260, Row - 20), scale: Size * 1.25f);
        return new SceneObject("Open the way")
        {
            Ravine(), light, new SceneObject("Hole", at: (40, Row - 20), scale: Size) { hole }, thorns, box, shepherd, new Retold(() => Pushes(shepherd, light, box, hole, thorns)),
        };
    }

    static SceneObject KeepAway()
    {
        SceneObject shepherd = Shepherd(), light = new Prop(Pictures.Lamplight), eyes = new Prop(Pictures.Eyes, at: (56, -70), scale: 1.7f, name: "Eyes"), broken = new Prop(Why.Heart, scale: 1.2f) { Alpha = 0 };
        SceneObject afraid = new Person(Pictures.Shepherd with { Mood = Mood.Surprised }, at: (-170, -190), scale: 1.25f, Gesture.Afraid) { Alpha = 0 };
        SceneObject[] bear = [.. new[] { Doing.Rear, Doing.Strike }.Select(does => new SceneObject("Bear", at: (64, -214), scale: 1.45f) { new AnimalView(Animals.Bear with { Does = does, Temper = Temper.Angry }) { FacesLeft = true } })];
        return new SceneObject("Keep away")
        {
            Ravine(), light, bear, eyes,
            new Prop(Pictures.Heart, at: (400, -110), scale: 1.3f), shepherd, afraid, broken, new Retold(() => Meets(shepherd, light, eyes, bear, broken, afraid)),
        };
    }

    /// <summary>At night, below a cliff.</summary>
    static SceneObject Ravine() => new("Ravine")
    {
        new Prop(ground, scale: Size),
        new[] { (cliff, 292f), (edge, 164f) }.SelectMany(row => Enumerable.Range(0, 11).Select(i => new Prop(row.Item1, at: (i * 128 - 640, row.Item2), scale: Size))),
        new Prop(Pictures.Bramble, at: (-600, 70), scale: 1.9f), new Prop(Above.Rock, at: (590, 60), scale: 1.6f), new Prop(Pictures.Bramble, at: (-130, -350), scale: 2.1f), new Prop(Above.Rock, at: (20, -350), scale: 1.5f),
        new SceneObject("Night") { new Curtain(Clear(Mix(Night, Denim, 0.25f), 0.2f)) { Touchable = false } },
    };

    static SceneObject Shepherd()
    {
        var view = new FigureView(Pictures.Shepherd) { Also = Strides.All };
        return new SceneObject("Shepherd", scale: 1.25f) { view, new Strides(view) };
    }

    static IEnumerator<Wait> Follows(SceneObject shepherd, SceneObject sheep, SceneObject bearer, SceneObject light, SceneObject bell, SceneObject[] notes, SceneObject bed)
    {
        light.Add(new EachFrame(() => light.Position = (shepherd.Alpha > 0 ? shepherd : bearer).Position + new Vector2(0, 80)));
        while (true)
        {
            (shepherd.Position, shepherd.Alpha, bearer.Alpha, sheep.Alpha, bell.Alpha, bed.Alpha) = (new Vector2(-300, Row - 40), 1, 0, 1, 1, 1);
            for (int ring = 0; ring < 2; ring++)
            {
                bell.PunchScale(new Vector2(0.25f), 0.7f, vibrato: 4);
                for (int i = 0; i < notes.Length; i++)
                {
                    (notes[i].Position, notes[i].Alpha) = (new Vector2(250, Row + 130), 1);
                    notes[i].SlideTo(new Vector2(shepherd.X + 110 + 60 * i, Row + 90 + 34 * i), 1.1f, Ease.OutQuad).After(0.2f * i);
                    notes[i].FadeTo(0, 0.3f).After(1.2f + 0.2f * i);
                }
                yield return Wait.Seconds(0.5f);
                yield return shepherd.SlideTo(new Vector2(ring == 0 ? -60 : 150, Row - 40), 1.4f, Ease.Linear);
            }
            (shepherd.Alpha, sheep.Alpha, bell.Alpha, bearer.Alpha) = (0, 0, 0, 1);
            bearer.Position = shepherd.Position;
            yield return Wait.Seconds(0.5f);
            yield return bearer.SlideTo(new Vector2(-410, Row - 40), 2.6f, Ease.Linear);
            bed.Alpha = 0;
            yield return Wait.Seconds(1.6f);
        }
    }

    static IEnumerator<Wait> Pushes(SceneObject shepherd, SceneObject light, SceneObject box, Image hole, SceneObject thorns)
    {
        const float Feet = Row - 60;
        var view = shepherd.Find<FigureView>()!;
        light.Add(new EachFrame(() => light.Position = shepherd.Position + new Vector2(0, 80)));
        while (true)
        {
            (shepherd.Position, box.Position, box.Alpha, hole.Picture, thorns.Scale) = (new Vector2(-370, Feet), new Vector2(-230, Row - 20), 1, Above.Hole, new Vector2(Size * 1.25f));
            view.Do(Gesture.Idle);
            yield return Wait.Seconds(0.6f);
            view.Do(Gesture.Push);
            shepherd.SlideTo(new Vector2(-100, Feet), 1.8f, Ease.Linear);
            yield return box.SlideTo(new Vector2(40, Row - 20), 1.8f, Ease.Linear);
            (box.Alpha, hole.Picture) = (0, Above.FilledHole);
            view.Do(Gesture.Idle);
            yield return thorns.ScaleTo(0, 0.7f, Ease.InBack);
            view.Do(Gesture.Walk);
            yield return shepherd.SlideTo(new Vector2(360, Feet), 2.2f, Ease.Linear);
            view.Do(Gesture.Idle);
            yield return Wait.Seconds(1);
        }
    }

    static IEnumerator<Wait> Meets(SceneObject shepherd, SceneObject light, SceneObject eyes, SceneObject[] bear, SceneObject broken, SceneObject afraid)
    {
        light.Add(new EachFrame(() => light.Position = shepherd.Position + new Vector2(0, 80)));
        Vector2 start = new(-460, -170);
        while (true)
        {
            (shepherd.Position, shepherd.Alpha, afraid.Alpha, eyes.Alpha, bear[0].Alpha, bear[1].Alpha, broken.Alpha) = (start, 1, 0, 1, 0, 0, 0);
            yield return Wait.Seconds(0.5f);
            yield return shepherd.SlideTo(new Vector2(-110, -170), 1.3f, Ease.Linear);       // too near
            (eyes.Alpha, bear[0].Alpha) = (0, 1);
            yield return Wait.Seconds(0.6f);
            (bear[0].Alpha, bear[1].Alpha, broken.Alpha, broken.Position) = (0, 1, 1, new Vector2(-330, -50));
            (shepherd.Alpha, afraid.Alpha) = (0, 1);
            yield return broken.PunchScale(new Vector2(0.4f), 0.5f);
            yield return Wait.Seconds(0.8f);

            (shepherd.Position, shepherd.Alpha, afraid.Alpha, eyes.Alpha, bear[1].Alpha, broken.Alpha) = (start, 1, 0, 1, 0, 0);
            yield return Wait.Seconds(0.4f);
            yield return shepherd.SlideTo(new Vector2(-300, -330), 0.9f, Ease.Linear);       // around it
            yield return shepherd.SlideTo(new Vector2(260, -330), 1.8f, Ease.Linear);
            yield return shepherd.SlideTo(new Vector2(370, -210), 0.7f, Ease.Linear);
            yield return Wait.Seconds(1.2f);
        }
    }
}
