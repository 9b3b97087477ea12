namespace Kelmo.Games.OFilhoProdigo;

/// <summary>A moving picture over the whole screen. Who waits until the thief is gone comes to his father; who runs at once loses his heart.</summary>
sealed class Lesson
{
    const float Size = 1.6f, Row = -96, Thief = 40;

    public static readonly Beast Bear = Animals.Bear with { Temper = Temper.Angry };

    static readonly Picture land = Above.Ground(10, 6, (x, y) => x == 5 || y is 1 or 2 ? Soil.Sand : Soil.Grass);

    readonly SceneObject son = Walker("Son", Pictures.Son, 1.2f, Gesture.Walk, Gesture.Run, Gesture.Cheer, Gesture.Oops);
    readonly SceneObject thief = Walker("Thief", Pictures.Thieves[0], 1.25f, Strides.All), father = Walker("Father", Cast.Father, 1.3f, Gesture.Wave);
    readonly SceneObject hug = new("Hug", at: (330, Row - 70), scale: 1.3f) { new Pair(Cast.Father, Pictures.Son, Touch.Hug).View() };
    readonly SceneObject broken = new Prop(Why.Heart, scale: 1.2f) { Alpha = 0 };
    readonly SceneObject hand = new("Hand", at: (-350, -254))
    {
        new SceneObject("Finger") { new PointingHand(default, new Vector2(0, -1)) { Drags = true } },
    };

    Lesson()
    {
        thief.Add(new Strides(thief.Find<FigureView>()!));
        father.Position = new Vector2(360, Row - 70);
    }

    public static SceneObject Page() => new Lesson().How();

    SceneObject How() => new("How")
    {
        new Prop(land, scale: Size),
        new SceneObject("Bushes")
        {
            new[] { (-560f, 90f), (-420f, 110f), (-270f, 84f), (-100f, 104f), (210f, 92f), (350f, 112f), (500f, 88f) }
                .Select(at => new Prop(Above.Bush, at, Size)),
        },
        new Prop(Pictures.ThiefsWay(6), at: (Thief, 0), scale: Size),
        hug, father, thief, son, broken,
        new Prop(RoundButton.Look(Icon.Right, Denim, 64), at: (-350, -244)), hand,
        new Retold(Tell),
    };

    static SceneObject Walker(string name, Figure figure, float scale, params Gesture[] also) =>
        new(name, scale: scale) { new FigureView(figure) { Also = also } };

    IEnumerator<Wait> Tell()
    {
        FigureView view = son.Find<FigureView>()!;
        father.Find<FigureView>()!.Do(Gesture.Wave);
        Vector2 start = new(-300, Row - 70), above = new(Thief, 130), below = new(Thief, -460);
        while (true)
        {
            (son.Position, thief.Position, son.Alpha, father.Alpha, hug.Alpha, broken.Alpha, hand.Active) = (start, above, 1, 1, 0, 0, false);
            view.Do(Gesture.Idle);                                    // he waits
            yield return thief.SlideTo(below, 2.8f, Ease.Linear);
            hand.Active = true;
            view.Do(Gesture.Run);
            yield return son.SlideTo(new Vector2(270, Row - 70), 1.3f, Ease.Linear);
            (son.Alpha, father.Alpha, hug.Alpha, hand.Active) = (0, 0, 1, false);
            yield return Wait.Seconds(2.2f);

            (son.Position, son.Alpha, father.Alpha, hug.Alpha, thief.Position) = (start, 1, 1, 0, above);
            view.Do(Gesture.Run);                                     // at once: right into his arms, and no hand tells him to
            thief.SlideTo(new Vector2(Thief, Row - 40), 0.8f, Ease.Linear);
            yield return son.SlideTo(start with { X = Thief - 120 }, 0.9f, Ease.Linear);
            view.Do(Gesture.Oops);
            (broken.Position, broken.Alpha) = (new Vector2(Thief - 270, Row + 30), 1);
            yield return broken.PunchScale(new Vector2(0.4f), 0.5f);
            yield return Wait.Seconds(1.2f);
        }
    }
}
