namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The way over the sea: Kiro on the left, and before him Jesus and the waves, over which the moonlight wanders.</summary>
sealed class CrossingScene
{
    /// <summary>Kiro counts his way in steps of so many units.</summary>
    const float Stride = 12;

    /// <summary>The camera goes along with a hair's breadth of Kiro's way, and the clouds stay behind.</summary>
    const float CameraGoes = 0.01f, CloudsStay = -0.1f;

    /// <summary>All who glide to and fro do so on his right: nobody covers anybody's face.</summary>
    const float BesideKiro = 140, Sweep = 360;

    const int KirosLayer = 4, Before = 2;

    /// <summary>On the water close by, below the feet of all who glide to and fro: Jesus is never hidden.</summary>
    static readonly Place stop = Place.BottomRight(112, 122);

    readonly Seascape sea = new(0.3f, hasMoon: false);
    readonly SceneObject kiro = new("Kiro", at: (-44, 0)), look = new("Look", scale: 1.4f);
    readonly SceneObject marker = new Prop(Pictures.Marker, at: (Sweep, 0), name: "Marker"), glide = new("Before him", at: (BesideKiro, 0));
    readonly Highlight highlight = new();
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly FoundRow steps = new(Enumerable.Repeat(Pictures.Step, 5), Place.TopRight(176, 54), apart: 66);
    readonly SceneObject face = new Prop(Portraits.Round(Cast.Jesus, Sky, 64), at: (-404, 186), name: "Face");
    readonly SpeechBubble bubble = new("", at: (0, 186), Tail.Left, width: 440);
    readonly SceneObject flash = new("Flash", active: false) { new Curtain(Milk) { Touchable = false }, new JAA2_DestroyItself() };
    readonly SceneObject music = new("Music") { new BackgroundMusic(MenuScene.Music), new SoundWhile(Sounds.Effect("wind"), () => true) { Volume = 0.35f } };

    /// <summary>The moon comes from the right, so the first it meets is Jesus.</summary>
    readonly Card[] cards =
    [
        Card.OfJesus(x: 200, speed: -40),
        Card.OfFright(0, x: -150, speed: -30),
        Card.OfFright(1, x: Sweep, speed: -55, comesLater: true),
        Card.OfFish(x: -Sweep, speed: 60),
        Card.OfFright(2, x: Sweep, speed: -75, comesLater: true),
        Card.OfFright(3, x: -Sweep, speed: 85, comesLater: true),
    ];

    readonly JAA2_GameController game;
    readonly SceneObject button;

    CrossingScene()
    {
        game = new()
        {
            m_player = kiro, m_kiroPositions = [-39.5f, -35, -30.5f, -26],
            m_greenBar = glide, m_blueBar = marker, m_blueGoingRight = false, m_limit = Sweep,
            m_allCards = cards, m_goingRight = [.. cards.Select(it => it.Speed > 0)], m_barSpeed = [.. cards.Select(it => MathF.Abs(it.Speed))],
            m_highlight = highlight, m_allBalls = steps, m_hearts = hearts, m_whiteImage = flash, m_ost = music,
            Advice = new Advice
            {
                m_jesusFace = face, Jesus = cards[0], m_bubbleSpeech = bubble, m_adviceText = [.. Texts.Story("advice").Select(it => it.Now)],
            },
        };
        button = new SceneObject("Stop", at: stop)
        {
            new SignButton(Pictures.DrawMoment, Olive, game.CheckCollision, radius: 78) { AtOnce = true, Sound = null, Key = Key.Space },
        };
        sea.Sky.Add(new JAA2_Parallax { m_player = kiro, m_parallaxSpeed = CloudsStay });
        PutKiroOnTheWater();
        PutAllBeforeHim();
    }

    SceneObject Jesus => cards[0];

    public static void Build(Scene scene) => scene.Add(new CrossingScene().All());

    SceneObject[] All() =>
    [
        .. sea.All,
        new SceneObject("Way", scale: Stride) { kiro },
        music,
        new SceneObject("Game") { game, game.Advice },
        new Canvas
        {
            new SceneObject("Sea") { new TapArea(Camera.ScreenSize.X, Camera.ScreenSize.Y), new Press(Touch) },
            button,
            TopRow.Pause("Again"), hearts, steps, face, bubble,
            Help(),
            flash,
        },
    ];

    void PutKiroOnTheWater()
    {
        var view = new FigureView(Cast.Kiro, Gesture.StandBehind) { Also = [Gesture.WalkUp] };
        kiro.Add(new Animator { { "Stand", view.Motion(Gesture.StandBehind).Again() }, { "Walk", view.Motion(Gesture.WalkUp).Again() } });
        look.Add(view);
        look.Add(new SinksWithEachFright(game));
        var floats = new SceneObject("Kiro on the water") { look };
        floats.Add(new EachFrame(() => (floats.X, Camera.Position) = (kiro.X * Stride, new Vector2(kiro.X * Stride * CameraGoes, 0))));
        sea.Water.Carry(floats, kiro.X * Stride, KirosLayer, draught: 4, width: 110);
    }

    void PutAllBeforeHim()
    {
        Jesus.Add(new JesusComesNearer(game, cards[0].Look));
        foreach (Card card in cards) card.Add(new InMoonlight(game, sea.Water, Before));
        marker.Add(new EachFrame(() => marker.Y = sea.Water.HeightAt(marker.WorldPosition.X, Before)));
        glide.Add([marker, highlight, ThisIsTheMoment(), .. cards.OrderBy(it => it.Rank), Shine()]);
        sea.Water.Put(glide, Before, width: 0);
    }

    SceneObject ThisIsTheMoment()
    {
        var now = new Prop(Pictures.Rings, name: "Now") { Alpha = 0 };
        now.Add(new EachFrame(() =>
        {
            (now.Position, now.Scale) = (Jesus.Position, cards[0].Look.Scale);
            now.Alpha = Smooth.Approach(now.Alpha, game.Stopped == Jesus ? 1 : 0, perSecond: 9);
        }));
        return now;
    }

    SceneObject Shine()
    {
        var shine = new Prop(Pictures.Shine);
        shine.Add(new EachFrame(() => (shine.Position, shine.Alpha) = (marker.Position, marker.Active ? 1 : 0)));
        return shine;
    }

    /// <summary>The button hops only while it would be wrong: who taps it then, without looking, finds out what it does.</summary>
    SceneObject Help() => new("At the button", at: stop)
    {
        new ComesBack(
            new("Hand") { new SceneObject("Finger") { new PointingHand(new Vector2(26, -42)) { PressesWhile = () => game.IsOnJesus } }, new OnlyOnJesus(game) },
            new[] { button }.Where(_ => game.IsOnAFright), done: () => game.m_level, runs: () => game.m_allowClicking && game.m_blueBar.Active),
    };

    /// <summary>A child wants to pull Kiro to Jesus: that costs nothing, he only says that he has felt it.</summary>
    void Touch()
    {
        if (Room.Of(look).Contains(Input.Pointer.Position)) look.PunchScale(new Vector2(0.14f), 0.4f, vibrato: 3);
        else game.CheckCollision();
    }
}
