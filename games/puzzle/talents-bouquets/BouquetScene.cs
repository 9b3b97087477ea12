/*
 * Builds the scene in which a bouquet is put together after a passenger's wish. Build lets the
 * game settle the wish, the constructor makes the parts and hands them to a
 * PTB_GamePlayController, and All hangs everything into the scene. Taps on tabs, offers and
 * buttons go to that controller, which holds the state of the bouquet; a part that turns out wrong
 * calls back and makes the passenger sneeze. The glow, the gaps and the swelling buttons keep no
 * state of their own but ask the controller in each frame.
 */
namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Kiro's counter: on the left who waits and dreams, in the middle the bouquet, in front what it is made of.</summary>
sealed class BouquetScene
{
    static readonly Template pollen = Bursts.Of(14, 420, 1, Pictures.Pollen);

    readonly AudioClip sneezes = Sounds.Effect("boing");
    readonly SpeechBubble achoo = new(Texts.Get("sneeze"), at: (-534, 186), Tail.Down, width: 200, active: false);
    /// <summary>
    /// One label for each flower kind, in the order of FlowerKinds. The controller gets this same
    /// array, and Offers shows its labels by the same index.
    /// </summary>
    readonly Label[] numbers = [.. Bouquet.FlowerKinds.Select(_ => new Label("0", Plate.Style))];
    readonly SceneObject noWrapper = new Prop(Pictures.NoWrapper);
    readonly PTB_GameController game;
    readonly int bus;
    readonly string wish;
    readonly Person passenger;
    readonly SceneObject[] tabs;
    readonly SceneObject again, ready;
    readonly PTB_GamePlayController play;

    BouquetScene(PTB_GameController game)
    {
        this.game = game;
        // The index can run past the last bus, and it picks pictures and passengers from lists
        // here, so it is held to the last one.
        bus = Math.Min(game.GetBusIndex(), PTB_GameController.Buses - 1);
        wish = game.GetFlowerCode();
        passenger = new(Street.Passengers[bus], at: (-538, -226), scale: 1.85f, also: [Gesture.Oops], name: "Passenger");
        // Tabs and sidebars are looked up by (int)kind, so Kind has to count from 0 in the order
        // wrapper, flower, lace, card, as the sidebars are listed below.
        tabs = [.. Enum.GetValues<Kind>().Select(Tab)];
        // What is made in this initializer already reads game, bus and wish, so those are set
        // before. The field play itself is still null until the initializer has ended; Tab, Offers
        // and the panels therefore reach it only through lambdas that run later.
        play = new(game)
        {
            m_leftSidebar = [.. tabs.Select(tab => tab.Get<Image>())],
            m_rightSidebar =
            [
                Offers(Kind.Wrapper, Bouquet.Wrappers), Offers(Kind.Flower, Bouquet.FlowerKinds),
                Offers(Kind.Lace, Bouquet.Laces), Offers(Kind.Card, Bouquet.Cards),
            ],
            m_numbersObj = numbers,
            Wrapper = Part(default), m_fiveFlowers = [.. Bouquet.Heads.Select((head, i) => Part(head, Pictures.Stems[i]))],
            Lace = Part(Bouquet.LaceAt), Message = Part(Bouquet.CardAt),
            m_congrats = Done(), m_notQuite = NotQuite(), TimeOver = TooLate(),
        };
        // These two buttons bind methods of play at once, without a lambda, so they can only be
        // made after it.
        again = new("Begin again", at: (566, -88)) { new RoundButton(Icon.Replay, Lake, play.ResetFlower, radius: 46) };
        ready = new("Ready", at: (566, 46)) { new RoundButton(Icon.Check, Olive, play.CheckCode, radius: 64) };
    }

    public static void Build(Scene scene)
    {
        PTB_GameController game = PTB_GameController.In(scene);
        // Must come before the constructor, which reads the flower code once and keeps it as the
        // wish.
        game.Wish();
        scene.Add(new BouquetScene(game).All());
    }

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Street.Music) },
        new Prop(Street.Day), new Prop(Street.FarBuses[bus], at: (0, Street.Road)), Street.Drips(), new Prop(Street.Roof, at: (0, 372)),
        passenger, new Prop(Street.Counter, at: (0, -142)),
        Dream(), Work(), new("Offers") { play.m_rightSidebar }, achoo,
        new Foreground(Front.Ferns, Corner.Left, size: 0.5f), new Foreground(Front.Ferns, Corner.Right, size: 0.5f),
        new("Help", order: 5) { IdleHelp.HowToChoose(Choices(), () => PTB_GamePlayController.IsPlaying, right: Right) },
        new Canvas
        {
            new SceneObject("Game") { play, new EachFrame(ShowWhatIsNext) },
            tabs, again, ready, TopRow.Pause("Bouquet"), Clock(),
            play.m_notQuite, play.m_congrats, play.TimeOver,
        },
    ];

    /// <summary>
    /// The tabs stand in a column, 94 apart: at heights 208, 114, 20 and -74.
    /// </summary>
    SceneObject Tab(Kind kind) => new($"Tab {kind}", at: (412, 208 - (int)kind * 94))
    {
        new Image(Pictures.Tab(kind, isOpen: false)) { Touchable = true }, new Tap(() => play.OpenTab(kind)),
    };

    /// <summary>What can be taken of one kind. Each flower counts how many of it are in the bouquet.</summary>
    SceneObject Offers(Kind kind, string codes) => new($"{kind}s", active: false)
    {
        codes.Select((code, i) =>
        {
            // Each offer remembers its own last taking, so two different ones can be taken in
            // quick succession. Minus infinity lets the first tap through.
            double taken = double.NegativeInfinity;
            // Centred around 0: four flowers stand at -339, -113, 113 and 339, three laces at
            // -226, 0 and 226. Right and FairPlayer find an offer by this name, so it must keep
            // its form.
            var offer = new SceneObject($"{kind} {code}", at: ((i - (codes.Length - 1) / 2f) * 226, kind == Kind.Flower ? -280 : -258))
            {
                new Image(Pictures.Offers[code]) { Touchable = true }, new Tap(Take),
            };
            if (kind == Kind.Flower) offer.Add(new SceneObject("Number", at: (0, -26)) { new Prop(Pictures.Badge), new SceneObject("Count") { numbers[i] } });
            return offer;

            void Take()
            {
                // A tap that is refused doesn't move the time, so steady tapping is not locked out
                // for good.
                if (Time.Now - taken < DoubleTap.Seconds) return;
                taken = Time.Now;
                play.Take(kind, code);
            }
        }),
    };

    /// <summary>A part of the bouquet, not seen until it is taken.</summary>
    PTB_Code Part(Vector2 at, Picture? stem = null)
    {
        var image = new Image();
        var code = new PTB_Code(game, image, isFlower: stem is not null) { OnChecked = isRight => { if (!isRight) Sneeze(); } };
        // Two levels, both hidden: PTB_Code switches its own object and the parent on and off
        // together, and so the stem comes and goes with its flower.
        var place = new SceneObject("Place", at: (at.X, at.Y), active: false);
        // Shifted back by the place of the head, so that the stem starts from the middle of the
        // bouquet: a head at (-130, 92) has its stem at (130, -92).
        if (stem is not null) place.Add(new Prop(stem, at: (-at.X, -at.Y)));
        place.Add(new SceneObject("Part", active: false) { image, code });
        return code;
    }

    SceneObject Dream() => new("Dream", at: (-296, 84))
    {
        new Prop(Pictures.Dream, scale: 1.04f),
        new SceneObject("Wish", at: (0, -24), scale: 0.72f) { new Bouquet(wish), Bouquet.Heads.Select((head, i) => Next(i, head)) },
    };

    /// <summary>
    /// The parent of each part is added, not the part itself, since the parent carries the position
    /// and the stem.
    /// </summary>
    SceneObject Work() => new("Work", at: (100, 22), scale: 1.1f)
    {
        noWrapper, new SceneObject("Gaps") { Bouquet.Heads.Select(Gap) },
        play.m_fiveFlowers.Append(play.Wrapper).Append(play.Lace).Append(play.Message).Select(part => part.Object.Parent!),
    };

    SceneObject Gap(Vector2 at, int flower)
    {
        var gap = new SceneObject("Gap", at: (at.X, at.Y)) { new Prop(Pictures.Gap), Next(flower, default) };
        // With two flowers taken, the gaps 0 and 1 are gone and 2 to 4 remain; gap 2 is the one
        // that glows.
        gap.Add(new EachFrame(() => gap.Alpha = play.GetFlowerNumber() > flower ? 0 : 1));
        return gap;
    }

    /// <summary>Glows in the wish and in the bouquet at once: this flower belongs there.</summary>
    Prop Next(int flower, Vector2 at)
    {
        var next = new Prop(Pictures.Glow, at: (at.X, at.Y));
        bool IsNext() => play.Open == Kind.Flower && play.GetFlowerNumber() == flower;
        // Swings between 0.2 and 1, so the glow never goes out while it is this flower's turn.
        // With all five taken no index matches, and none glows.
        next.Add(new EachFrame(() => next.Alpha = IsNext() ? 0.6f + 0.4f * MathF.Sin((float)Time.Now * 4) : 0));
        return next;
    }

    SceneObject Clock() => new("Clock", at: Place.TopRight(70, 64))
    {
        new Image(Pictures.ClockRim),
        new PTB_Clock { m_initialMinutes = 4, OnTimeOver = play.LoseToClock },
        new SceneObject("Time") { new Image(Pictures.ClockFace) { From = FillFrom.Anticlockwise } },
        new Prop(Pictures.ClockHands),
    };

    EndPanel Done() => new(Texts.Get("done"), Texts.Get("done.text"), next: () => play.FinishLevel(), shows: EndPanel.Window(
        new Prop(Street.Day, scale: 0.5f),
        new Person(Street.Passengers[bus], at: (-110, -96), scale: 0.95f, Gesture.Cheer),
        new Bouquet(wish, at: (80, -22), scale: 0.48f)));

    /// <summary>Lies beside the bouquet that was made, so that the two can be compared.</summary>
    SceneObject NotQuite() => new("Not quite", active: false)
    {
        Ui.Dimmed(0.1f),
        new SpokenText(Texts.Get("not.yet.text")) { Delay = 0.4f },
        new SceneObject("Sheet", at: (-384, -20))
        {
            new PopIn(), new Panel(480, 510, Texts.Get("not.yet")), new Bouquet(wish, at: (0, -34), scale: 1),
            new WayOn(() => play.m_notQuite.Active = false, at: (190, -228), radius: 60),
        },
    };

    EndPanel TooLate() => new(
        Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load("Bouquet"), leave: () => Scenes.Load(TopRow.Menu),
        why: new Why(Why.Time,
            new Prop(Street.Buses[bus], at: (120, Why.Ground + 30), scale: 0.42f),
            new Prop(Pictures.Wilted, at: (12, Why.Ground + 88), scale: 0.9f),
            new Person(Street.Passengers[bus] with { Mood = Mood.Sad }, at: (218, Why.Ground), scale: 1)));

    /// <summary>What can be done at that moment.</summary>
    IEnumerable<SceneObject> Choices()
    {
        // Being an iterator, this asks for the choices anew whenever they are gone through. The
        // help gets the sequence only once, when the scene is built; returning the result of Next
        // directly would freeze the choices of that moment.
        foreach (SceneObject it in Next()) yield return it;

        IEnumerable<SceneObject> Next()
        {
            // The order counts: beginning again comes before any exchange, and an exchange before
            // the check, since a full bouquet can still hold a wrong part. If the lace is wrong
            // while the flowers are open, only the lace tab is offered; once that is open, the
            // laces are.
            if (play.MustBeginAgain) return [again];
            if (play.ToExchange is Kind wrong) return play.Open == wrong ? Offered(wrong) : [tabs[(int)wrong]];
            if (play.IsFull) return [ready];
            return play.Open is Kind open && !play.Has(open) ? Offered(open) : tabs.Where((_, i) => !play.Has((Kind)i));
        }

        IEnumerable<SceneObject> Offered(Kind kind) => play.m_rightSidebar[(int)kind].Children;
    }

    /// <summary>Of what is offered, the part of which the passenger dreams.</summary>
    SceneObject? Right() => Choices().FirstOrDefault(it => it.Name == $"{play.Open} {wish[PlaceInWish]}") ?? Choices().FirstOrDefault();

    /// <summary>
    /// With two flowers taken the next is at 3; with five, the limit keeps it at 5, short of the
    /// lace at 6. When nothing is open 7 is used too, so the wish needs all eight signs; the name
    /// then fits no offer, and Right falls back to the first choice.
    /// </summary>
    int PlaceInWish => play.Open switch { Kind.Wrapper => 0, Kind.Flower => 1 + Math.Min(play.GetFlowerNumber(), Bouquet.Flowers - 1), Kind.Lace => 6, _ => 7 };

    void ShowWhatIsNext()
    {
        // The tabs beckon only when nothing is open or the open kind is in the bouquet already.
        // Otherwise the next move is among the offers.
        bool isNext = play.Open is not Kind open || play.Has(open);
        noWrapper.Alpha = play.Has(Kind.Wrapper) ? 0 : 1;
        Swell(noWrapper, play.Open == Kind.Wrapper, by: 0.04f);
        Swell(again, play.MustBeginAgain);
        Swell(ready, play.IsFull && !play.MustBeginAgain);
        for (int i = 0; i < tabs.Length; i++) Swell(tabs[i], isNext && !play.Has((Kind)i));
    }

    /// <summary>
    /// Only the upper half of the wave counts: the thing grows to 1.09 at most and then rests at 1
    /// for as long. It is set in each frame, so one that no longer beckons returns to its size.
    /// </summary>
    static void Swell(SceneObject it, bool beckons, float by = 0.09f) =>
        it.Scale = new Vector2(beckons ? 1 + by * MathF.Max(0, MathF.Sin((float)Time.Now * 5)) : 1);

    void Sneeze()
    {
        passenger.View.Do(Gesture.Oops);
        // A swing that dies away: nearly -10 degrees after a quarter of the time, about 3 the
        // other way after three quarters, and 0 at the end.
        passenger.Animate(0.9f, t => passenger.Angle = -13 * MathF.Sin(t * MathF.Tau) * (1 - t)).Then(() => passenger.Angle = 0);
        sneezes.Play(0.4f);
        pollen.Copy(at: passenger.WorldPosition + new Vector2(60, 240));
        achoo.Active = true;
        achoo.Later(1.3f, () => achoo.Active = false);
    }
}
