namespace Kelmo.Games.ACriacao2;

/// <summary>What is made on this day, and what is new on its way.</summary>
public sealed class AC2_MessageDisplay : Component
{
    const float Width = 760, Height = 280;

    public static void Build(Scene scene)
    {
        var message = new AC2_MessageDisplay();
        int number = Math.Min(AC2_GameController.Instance?.m_level ?? 1, Day.Last);
        Day day = Day.Of(number);
        string text = Texts.Get($"day{number}.text");
        var voice = new SpokenText(text);
        scene.Add(new Canvas(order: 1100)
        {
            Ui.Dimmed(0.25f),
            message, voice,
            new SceneObject("Day")
            {
                new PopIn(),
                new SceneObject("Panel") { new Panel(860, 560, Texts.Get($"day{number}")) },
                new SceneObject("Picture", at: (0, 78))
                {
                    new SceneWindow(Width, Height,
                    [
                        .. new[] { day.Land.Sky, day.Land.Far, day.Land.Middle, day.Land.Near }.Select(layer => new Prop(layer, at: (0, 60), scale: 0.62f)),
                        .. New(number),
                        TutorialPage.LeadsTo((20, 6), 1.1f),
                        .. Enumerable.Range(0, 3).Select(i =>
                            new Prop(day.Coin, at: (112 + i * 98, i == 1 ? 40 : 0), scale: 0.82f) { new Sway(8, 1.6f + i * 0.2f) }),
                    ]),
                },
                new SceneObject("Text", at: (34, -136)) { new Label(Ui.InEvenLines(text, Ui.Reading(660, 35)), Ui.Reading(660, 35)) },
                new SceneObject("Read aloud", at: (-356, -128)) { voice.Button(radius: 42) },
                new WayOn(message.StartGame, at: (370, -250), radius: 62),
            },
            TopRow.Home(),
        });
    }

    public void StartGame() => AC2_GameController.Instance?.StartGame();

    /// <summary>Kiro on what is new today.</summary>
    static IEnumerable<SceneObject> New(int number)
    {
        (Picture picture, float x, float y, float size) = number switch
        {
            1 => (Pictures.MistGround(3, 1), -340, -50, 1f),
            2 => (Pictures.CloudWhale, -200, -30, 0.6f),
            3 => (Pictures.FloatingRock, -200, -40, 0.7f),
            4 => (Pictures.StarRaft, -200, -40, 0.8f),
            5 => (Animals.Dolphin.Standing, -200, -76, 1.5f),
            _ => (Pictures.Wheel, -200, -92, 0.42f),
        };
        yield return new Prop(picture, at: (x, y), scale: size);
        if (number == 6) yield return new Prop(Pictures.Leaf, at: (-200, -12), scale: 0.5f);
        yield return new Person(Cast.Kiro, at: (-200, number == 6 ? -14 : number == 5 ? -38 : y + 2), scale: 0.95f, Gesture.Cheer);
    }
}
