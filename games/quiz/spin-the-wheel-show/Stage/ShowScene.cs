/*
 * Puts the scene together: title, wheel, hearts, message box and curtains, which the GameManager
 * then shows and hides. The constructor makes the parts that know each other, the manager before
 * the arrow, and fills title and stage last; All lays them on canvases from the back to the front.
 * Each field of the wheel gets a turn from Turns, which is built only when its slot is asked for
 * it. Nothing survives a reload, since Build makes a new ShowScene from the theme of the moment.
 */
namespace Kelmo.Games.GiraGira;

/// <summary>The whole show: title, the fair with its wheel, and the curtains that close over each change.</summary>
sealed class ShowScene
{
    /// <summary>From the back to the front; the pause lies over all of it.</summary>
    public const int TurnOrder = 1010;

    /// <summary>
    /// The gaps of ten leave room between the layers: the title's white lies at 1045, over the
    /// buttons and under the curtains.
    /// </summary>
    const int FriendsOrder = 1020, WordsOrder = 1030, ButtonsOrder = 1040, CurtainOrder = 1050;

    /// <summary>So far from the wheel's middle the arrow touches its fields.</summary>
    const float Touch = 124;

    readonly Theatre theatre;
    readonly Figure[] heroes;
    readonly SceneObject title = new("Title"), stage = new("Stage", active: false) { IsFarOff = true };
    readonly SceneObject hint = new("Hint", order: 5, active: false) { new PointingHand(new Vector2(0, -10)) };
    readonly RoundButton spin;
    readonly GameManager manager;
    readonly GiraGiraArrow arrow;

    ShowScene(ThemeBook book)
    {
        // Theatre and heroes come first, because the curtains and the panel for a lost show need
        // the cloth, and the manager the music.
        theatre = new(book);
        heroes = HeroesOf(book);
        spin = new(Icon.Play, Olive, Spin, radius: 62) { Key = Key.Space, OtherKey = Key.Enter };
        manager = new()
        {
            m_lifeController = Hearts(), m_mainLevelCanvas = stage, m_mainMenuCanvas = title,
            m_leftDoor = HalfCurtain(side: -1), m_rightDor = HalfCurtain(side: 1),
            m_pause = new Canvas("Buttons", active: false, order: ButtonsOrder) { TopRow.Pause(Pause) },
            m_textModal = new MessageBox(), m_friends = new Spectators(book), m_lost = Lost(), buttonSpin = spin, m_music = theatre.Music,
        };
        // The fields are put into a list at once. Wheel goes through them again, and a query left
        // open would make a second set of slots which the arrow doesn't know.
        arrow = new() { Manager = manager, m_gameSlots = [.. new Turns(book, theatre).OfWeek().Select(Field)], m_arrowAnimation = hint, buttonSpin = spin };
        title.Add(Title());
        stage.Add(Stage());
    }

    public static void Build(Scene scene) => scene.Add(new ShowScene(ThemeBook.Now).All());

    SceneObject[] All() =>
    [
        new("Manager") { manager, new GenericAudioHolder { m_wrongAudios = [Sounds.Effect("heart-lost"), Sounds.Effect("harp-down")], DestroyOnLoad = true } },
        new("Crowd") { new SoundWhile(Sounds.Effect("crowd"), () => !manager.IsAnyGameRunning) { Volume = 0.25f } },
        title,
        new Canvas("Show") { stage },
        new Canvas("Front", order: FriendsOrder) { manager.m_friends },
        new Canvas("Words", order: WordsOrder) { manager.m_textModal },
        manager.m_pause,
        new Canvas("Curtains", order: CurtainOrder) { manager.m_leftDoor, manager.m_rightDor, manager.m_lost },
    ];

    SceneObject[] Title()
    {
        // The white is inactive, so the button that waits for it sits in an object of its own,
        // whose frames run from the start.
        var white = new SceneObject("White", order: CurtainOrder - 5, active: false) { new Curtain(Milk), new FadeToWhite { timeToFade = 0.3f } };
        var play = new MainMenu_Button { thatWhiteScreen = white, gameManager = manager };
        return
        [
            new("Way in") { play },
            .. theatre.Stage(),
            new Prop(Pictures.GameIcon, at: (0, -120), scale: 1.5f) { new Sway(5, 3) },
            new Person(Cast.Kiro, at: (-330, Theatre.Boards), scale: 1.35f, Gesture.Wave),
            new Person(heroes[0], at: (300, Theatre.Boards), scale: 1.3f),
            new Person(heroes[1], at: (450, Theatre.Boards), scale: 1.2f),
            new StartMenu(play.Click, WayOut.ToShelf),
            white,
        ];
    }

    SceneObject[] Stage() =>
    [
        .. theatre.Stage(),
        new Person(Cast.Kiro, at: (-498, Theatre.Boards), scale: 1.5f, Gesture.Welcome),
        new Person(heroes[0], at: (498, Theatre.Boards), scale: 1.5f),
        Wheel(),
        manager.m_lifeController.Object,
    ];

    /// <summary>
    /// Again loads the main scene anew, which brings back three hearts and an unplayed wheel.
    /// </summary>
    EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("lost.text"),
        again: () => Scenes.Load(GameManager.MainScene), leave: WayOut.ToShelf, why: LastPicture.CurtainDown(theatre.Cloth));

    /// <summary>Two of the story who stand beside Kiro; the family, if it has too few.</summary>
    static Figure[] HeroesOf(ThemeBook book)
    {
        // The family stands at the end and fills up: one person in the story gives that one and
        // Miriam. The mood is set after Distinct, and two must come out, since the title reads
        // both.
        IEnumerable<Figure> all = Spectators.PeopleOf(book).Concat([Cast.Miriam, Cast.Grandfather]).Where(who => who != Cast.Kiro);
        return [.. all.Distinct().Take(2).Select(who => who with { Mood = Mood.Happy })];
    }

    /// <summary>
    /// The button is made before the arrow. A method here looks the arrow up only at the tap, where
    /// arrow.OnWheelClicked given directly would have bound null.
    /// </summary>
    void Spin() => arrow.OnWheelClicked();

    void Pause() => manager.OnPauseButtonClicked();

    SceneObject Wheel() => new("Wheel", at: (0, -6), scale: 1.24f)
    {
        new Prop(Pictures.Rim),
        arrow.m_gameSlots.Select(slot => slot.Object),
        new SceneObject("Arrow", tag: MiniGameSlot.arrowTag) { arrow, new Image(Pictures.Arrow), new CircleCollider(4, new(0, Touch)) },
        new SceneObject("Spin") { spin },
        hint,
    };

    static MiniGameSlot Field(TurnKind kind, int number)
    {
        const float SignAt = 174;
        // Clockwise from the top, so field 0 lies at 30 degrees and field 5 at 330. Angles of
        // objects run anticlockwise, hence the minus below and the arrow's 360 - Angle.
        float angle = 30 + number * 60;
        var lamps = new Prop(Pictures.Lamps, name: "Lamps");
        var slot = new MiniGameSlot
        {
            lights = [lamps], Angle = angle, MiniGame = (MiniGame)(number + 1), Sign = kind.Sign, Example = kind.Example, Turn = kind.Build,
        };
        var (x, y) = MathF.SinCos(angle * MathF.PI / 180);
        SceneObject turned = new("Turned") { new Image(Pictures.FieldOf(number)), lamps };
        turned.Angle = -angle;
        // Needs no variable: Wheel gets at the object through slot.Object. The colliders' middles
        // lie 124 apart with a radius of 56, so the arrow's small circle touches one field at a
        // time. The sign is outside the turned part and stays upright.
        _ = new SceneObject($"Field {number + 1}")
        {
            slot, new CircleCollider(56, new Vector2(x, y) * Touch), turned, new Prop(kind.Sign, at: (x * SignAt, y * SignAt), scale: 1.2f),
        };
        return slot;
    }

    static LifeController Hearts()
    {
        const int Count = 3;
        SceneObject[] whole = [.. Enumerable.Range(0, Count).Select(_ => new Prop(Ui.Heart, scale: 1.15f, name: "Heart"))];
        // A list of its own, from which LifeController takes hearts, the last and rightmost first.
        // Under each heart hangs a lost one, which shows when the heart is gone.
        var hearts = new LifeController { lifes = [.. whole] };
        _ = new SceneObject("Hearts", at: Place.TopLeft(160, 0))
        {
            hearts,
            whole.Select((heart, i) => new SceneObject("String", at: (i * 74, 0))
            {
                new Sway(3, 2 + i * 0.3f), new Prop(LastPicture.String(64)),
                new SceneObject("End", at: (0, -86)) { new Prop(Ui.LostHeart, scale: 1.15f), heart },
            }),
        };
        return hearts;
    }

    /// <summary>Half of the curtain, which waits beside the stage.</summary>
    SceneObject HalfCurtain(int side) => new("Curtain", at: (side * 1440, 0)) { new Image(Pictures.Door(theatre.Cloth)) { Flip = side > 0, Touchable = true } };
}
