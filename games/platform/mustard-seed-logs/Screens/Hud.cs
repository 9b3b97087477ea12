namespace Kelmo.Games.GraoMostarda2;

/// <summary>What lies over the gorge: buttons, birds and clock, and the cards and panels between two levels.</summary>
sealed class Hud
{
    readonly Rounds rounds;
    readonly Label time = new("", Plate.Style);
    readonly SteerCross cross = new(Steers.Aside);
    readonly SceneObject steering, jump;
    readonly FirstMove move;
    readonly GM2_HudController hud;

    public Hud(Rounds rounds)
    {
        this.rounds = rounds;
        move = new(() => rounds.IsPlaying);
        hud = new()
        {
            m_jumpBar = new SceneObject("Strength"), m_timerText = time, Cross = cross, Move = move,
            m_allBirds = [.. Pictures.BirdSigns.Chunk(3).Select(birds => new FoundRow(birds, Place.TopLeft(262, 56), apart: 86))],
            Won = Won(), Lost = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: rounds.Again, leave: Leave, why: LastPicture.Lost()),
        };
        rounds.Cards = [.. Enumerable.Range(0, 3).Select(i => Preview(i, rounds.Play))];
        steering = new("Cross", at: Place.BottomLeft(SteerCross.Corner.Offset.X, 92)) { cross };
        jump = Jump();
    }

    bool Learns => rounds is { IsPlaying: true, Index: 0 } && hud.m_birdCount == 0;

    public Canvas All() => new("GM2_HUD")
    {
        new SceneObject("Time") { hud, move },
        TopRow.Pause("Game"), new Prop(Pictures.Perch, at: Place.TopLeft(262, 56)), hud.m_allBirds, TopRow.Clock(time),
        steering, jump, BirdBelow(),
        Arrows.HowTo(steering, () => Learns ? new Vector2(Lookout.Way, 0) : default, Vector2.UnitX, -Vector2.UnitX),
        new SceneObject("Help") { new PressHere(patience: 3, first: 1) { { jump, () => Learns && Lookout.Leaves == 1 } } },
        rounds.Cards, hud.Won, hud.Lost,
    };

    SceneObject Jump()
    {
        var button = new RoundButton(Icon.Jump, Coral, () => { }, radius: 84) { Key = Key.Space, OtherKey = Key.Up, AtOnce = true, Sound = null };
        return new("Jump", at: Place.BottomRight(112, 106)) { button, new HoldSignal(button) { OnDown = hud.GetJump, OnUp = hud.LetJump } };
    }

    EndPanel Won() => new(Texts.Get("won"), Texts.Get("won.text"), leave: Leave, next: rounds.Next,
        shows: EndPanel.Window([new Prop(Pictures.Above, at: (0, 20), scale: 0.5f), .. Birds(size: 1.2f, ground: -76)]));

    /// <summary>Points down when he has jumped past one.</summary>
    static SceneObject BirdBelow()
    {
        var look = new Image(Pictures.BirdSigns[0]);
        var sign = new SceneObject("Sign", active: false)
        {
            new SceneObject("Bird", at: (0, 142)) { look }, new SceneObject("Arrow", at: (0, -24)) { new PointingArrow() },
        };
        return new SceneObject("Bird below", at: Place.Bottom(40))
        {
            sign,
            new EachFrame(() =>
            {
                GM2_BirdScript? bird = Lookout.BirdBelow;
                sign.Active = bird is not null && bird.Object.WorldPosition.Y < Camera.Position.Y - Camera.HalfHeight;
                if (bird is not null) look.Picture = Pictures.BirdSigns[bird.Number];
            }),
        };
    }

    /// <summary>What is new in a level, as a picture.</summary>
    static SceneObject Preview(int index, Action play)
    {
        var go = new SceneObject("Go", at: (0, -222)) { new Beckon(), new RoundButton(Icon.Play, Olive, play, radius: 62) { Key = Key.Enter, Once = true } };
        go.Add(WayOn.HandFor(go));
        return new("GM2_LevelPreview", active: false)
        {
            Ui.Dimmed(0.45f),
            new SceneObject("Sheet")
            {
                new PopIn(), new Panel(760, 570, $"{Texts.Get("level")} {index + 1}"),
                new SceneObject("Picture", at: (0, 74)) { new SceneWindow(660, 290, [new Prop(Pictures.Mist, scale: 0.6f), .. News(index)]) },
                new SceneObject("Text", at: (0, -126))
                {
                    new Label(Texts.Get($"new.{index + 1}"), Ui.Reading(680, 36)), new SpokenText(Texts.Get($"new.{index + 1}")) { Delay = 0.6f },
                },
                go,
            },
            TopRow.Home(),
        };
    }

    static SceneObject[] News(int index) => index switch
    {
        0 => [.. Birds(size: 1.7f, ground: -60)],
        1 =>
        [
            new SceneObject("Log", at: (20, -8), scale: 1.3f)
            {
                new Swing { Horizontal = 80 }, new Prop(Pictures.Log), new Person(Cast.Kiro, at: (-30, 0), scale: 0.6f, facesLeft: false),
            },
            new SceneObject("There", at: (-130, -104)) { new PointingArrow(90) }, new SceneObject("And back", at: (130, -104)) { new PointingArrow(-90) },
        ],
        _ =>                                                            // it pushes him into the water
        [
            new Prop(Pictures.Log, at: (200, 10)),
            new Prop(Pictures.Hole, at: (270, 10), scale: 1.4f, flip: true), new Prop(Pictures.Snake, at: (270, 10), scale: 1.4f, flip: true),
            new SceneObject("Falls", at: (-70, -70))
            {
                new Person(Cast.Kiro with { Mood = Mood.Surprised }, scale: 1.05f, gesture: Gesture.Fall, facesLeft: false) { Angle = 16 },
            },
            new SceneObject("Down", at: (-210, -44)) { new PointingArrow() }, new Prop(Pictures.Pool, at: (0, -88), scale: 0.8f),
        ],
    };

    static IEnumerable<SceneObject> Birds(float size, float ground) => Enumerable.Range(0, 3).Select(i =>
        new SceneObject("Bird", at: ((i - 1) * 112 * size, ground), scale: size)
        {
            new Prop(Pictures.Nest, scale: 0.8f), new SceneObject("Look", at: (0, 18)) { Pictures.Birds[i].View() },
        });

    static void Leave() => Scenes.Load(TopRow.Menu);
}
