namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The way over the sea: Kiro in front, and before him Jesus and the waves, over which the moonlight wanders.</summary>
static class CrossingScene
{
    /// <summary>Kiro counts his way in steps of so many units.</summary>
    const float Stride = 12;

    /// <summary>The camera goes along with a hair's breadth of Kiro's way, and the clouds stay behind.</summary>
    const float CameraGoes = 0.01f, CloudsStay = -0.1f;

    const int KirosLayer = 4, Before = 2;

    /// <summary>On the water close by, below the feet of all who glide to and fro: Jesus is never hidden.</summary>
    static readonly Place stop = Place.BottomRight(112, 122);

    public static void Build(Scene scene)
    {
        var sea = new Seascape(0.3f, hasMoon: false);
        var view = new FigureView(Cast.Kiro, Gesture.StandBehind) { Also = [Gesture.WalkUp] };
        var kiro = new SceneObject("Kiro", at: (-35, 0))
        {
            new Animator { { "Stand", view.Motion(Gesture.StandBehind).Again() }, { "Walk", view.Motion(Gesture.WalkUp).Again() } },
        };
        Card[] cards =                                                // the moon comes from the right, so the first it meets is Jesus
        [
            Card.OfJesus(x: 200, speed: -40),
            Card.OfFright(0, x: -150, speed: -30),
            Card.OfFright(1, x: 400, speed: -55, comesLater: true),
            Card.OfFish(x: -400, speed: 60),
            Card.OfFright(2, x: 400, speed: -75, comesLater: true),
            Card.OfFright(3, x: -400, speed: 85, comesLater: true),
        ];
        var highlight = new Highlight();
        SceneObject marker = new Prop(Pictures.Marker, at: (401, 0), name: "Marker"), shine = new Prop(Pictures.Shine), now = new Prop(Pictures.Rings, name: "Now") { Alpha = 0 }, all = new("Before him") { marker, highlight, now, cards.OrderBy(it => it.Rank), shine },
            face = new Prop(Portraits.Round(Cast.Jesus, Sky, 64), at: (-404, 186), name: "Face"),
            white = new("Flash", active: false) { new Curtain(Milk) { Touchable = false }, new JAA2_DestroyItself() },
            ost = new("Music") { new BackgroundMusic(MenuScene.Music), new SoundWhile(Sounds.Effect("wind"), () => true) { Volume = 0.35f } };
        var bubble = new SpeechBubble("", at: (0, 186), Tail.Left, width: 440);
        HeartRow hearts = TopRow.Hearts(3);
        var steps = new FoundRow(Enumerable.Repeat(Pictures.Step, 5), Place.TopRight(176, 54), apart: 66);
        var game = new JAA2_GameController
        {
            m_player = kiro, m_greenBar = all, m_blueBar = marker, m_blueGoingRight = false, m_allCards = cards, m_goingRight = [.. cards.Select(it => it.Speed > 0)],
            m_barSpeed = [.. cards.Select(it => MathF.Abs(it.Speed))], m_highlight = highlight, m_allBalls = steps, m_hearts = hearts, m_whiteImage = white, m_ost = ost,
            m_kiroPositions = [-28, -21, -14, -7],
            Advice = new Advice { m_jesusFace = face, Jesus = cards[0], m_bubbleSpeech = bubble, m_adviceText = [.. Texts.Story("advice").Select(it => it.Now)] },
        };

        var look = new SceneObject("Look", scale: 1.4f) { view, new SinksWithEachFright(game) };
        var kiroOnWater = new SceneObject("Kiro on the water") { look };
        kiroOnWater.Add(new EachFrame(() => (kiroOnWater.X, Camera.Position) = (kiro.X * Stride, new Vector2(kiro.X * Stride * CameraGoes, 0))));
        sea.Sky.Add(new JAA2_Parallax { m_player = kiro, m_parallaxSpeed = CloudsStay });
        sea.Water.Carry(kiroOnWater, kiro.X * Stride, KirosLayer, draught: 4, width: 110);
        cards[0].Add(new JesusComesNearer(game, cards[0].Look));
        foreach (Card card in cards) card.Add(new InMoonlight(game, sea.Water, Before));
        marker.Add(new EachFrame(() => marker.Y = sea.Water.HeightAt(marker.X, Before)));
        shine.Add(new EachFrame(() => (shine.Position, shine.Alpha) = (marker.Position, marker.Active ? 1 : 0)));
        now.Add(new EachFrame(() => (now.Position, now.Scale, now.Alpha) = (cards[0].Position, cards[0].Look.Scale, Smooth.Approach(now.Alpha, game.Stopped == cards[0] ? 1 : 0, perSecond: 9))));      // this is the moment
        sea.Water.Put(all, Before, width: 0);
        scene.Add(sea.All);
        scene.Add(
            new SceneObject("Way", scale: Stride) { kiro },
            ost,
            new SceneObject("Game") { game, game.Advice },
            new Canvas
            {
                new SceneObject("Sea") { new TapArea(Camera.ScreenSize.X, Camera.ScreenSize.Y), new Press(Touch) },
                new SceneObject("Stop", at: stop) { new SignButton(Pictures.DrawMoment, Olive, game.CheckCollision, radius: 78) { AtOnce = true, Sound = null, Key = Key.Space } },
                TopRow.Pause("Again"), hearts, steps, face, bubble,
                new SceneObject("Help", at: stop) { new SceneObject("Hand") { new PointingHand(new Vector2(26, -42)) { PressesWhile = () => game.IsOnJesus }, new OnlyOnJesus(game) }, new UntilFirstStep(game) },
                white,
            });

        // A child wants to pull Kiro to Jesus: that costs nothing, he only says that he has felt it.
        void Touch()
        {
            if (Room.Of(look).Contains(Input.Pointer.Position)) look.PunchScale(new Vector2(0.14f), 0.4f, vibrato: 3);
            else game.CheckCollision();
        }
    }
}
