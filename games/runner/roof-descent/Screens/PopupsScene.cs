namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>A page that shows the way, and the two ways in which it can go wrong.</summary>
sealed class PopupsScene
{
    readonly JCP2_PopupsManager popups;

    PopupsScene() => popups = new()
    {
        m_tutorialCanvas = Tutorial(),
        m_gameOverTimeCanvas = Lost("time", Tired()),
        m_gameOverLifeCanvas = Lost("over", OnTheLine()),
    };

    public static void Build(Scene scene)
    {
        JCP2_PopupsManager popups = new PopupsScene().popups;
        scene.Add(new Canvas("Popups") { popups, popups.m_tutorialCanvas, popups.m_gameOverTimeCanvas, popups.m_gameOverLifeCanvas });
    }

    SceneObject Tutorial()
    {
        var turner = new PageTurner { AtEnd = () => popups.Close() };
        turner.m_panels = [new TutorialPage(turner, Texts.Get("goal"), Lesson.Goal())];
        return new("Tutorial", active: false) { turner, turner.m_panels };
    }

    EndPanel Lost(string term, Why why) => new(Texts.Get(term), Texts.Get($"{term}.text"), again: () => popups.Close(), Leave, why: why);

    static void Leave() => Scenes.Load(RoofDescent.Main);

    /// <summary>The mat hangs askew between the socks, and four faces above hold their breath.</summary>
    static Why OnTheLine()
    {
        SceneObject mat = new("Caught", at: (140, -52)) { new MatView(scale: 0.6f, gesture: MatView.Startled, hangs: false) };
        mat.Angle = -17;
        return new Why(Why.Hearts,
        [
            new Prop(Rooms.Of("Laundry"), at: (0, -150), scale: 0.62f),
            .. Cast.FourFriends.Select((friend, i) => new Prop((friend with { Mood = Mood.Surprised }).Portrait(), at: (-20 + i * 92, 86), scale: 0.6f)),
            new Prop(Pictures.Edge, at: (0, 68), scale: 0.62f),
            new Prop(Pictures.ClothesLine, at: (90, 40)), mat,
        ]);
    }

    /// <summary>They sit on the roof and can't hold the ropes any more.</summary>
    static Why Tired() => new(Why.Time,
    [
        new Prop(Rooms.Sky, scale: 0.62f), new Prop(Pictures.Edge, at: (0, Why.Ground)),
        .. Cast.FourFriends.Skip(1).Select((friend, i) => new Person(
            friend with { Mood = Mood.Sad, InRight = null, HeldBehind = false },
            at: (40 + i * 96, Why.Ground), scale: 0.95f, Gesture.Sit with { Mood = Mood.Sad })),
    ]);
}
