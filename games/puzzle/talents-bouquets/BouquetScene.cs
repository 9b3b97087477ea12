namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Kiro's counter: on the left who waits and dreams, in the middle the bouquet, in front what it is made of.</summary>
static class BouquetScene
{
    const float Size = 1.1f;

    static readonly Place work = new(default, new(100, 22));

    static readonly Template droplets = Bursts.Of(14, 420, 1, Pictures.Petal);

    public static void Build(Scene scene)
    {
        PTB_GameController game = PTB_GameController.In(scene);
        game.Wish();
        int bus = Math.Min(game.GetBusIndex(), PTB_GameController.Buses - 1);
        string wish = game.GetFlowerCode();
        Figure who = Street.Passengers[bus];
        PTB_GamePlayController play = null!;
        var passenger = new Person(who, at: (-538, -226), scale: 1.85f, also: [Gesture.Oops], name: "Passenger");
        var sneeze = new SpeechBubble(Texts.Get("sneeze"), at: (-534, 186), Tail.Down, width: 200, active: false);
        var sneezed = Sounds.Effect("boing");

        PTB_Code wrapper = Part(default), lace = Part(Bouquet.LaceAt), card = Part(Bouquet.CardAt);
        PTB_Code[] flowers = [.. Enumerable.Range(0, Bouquet.Flowers).Select(i => Part(Bouquet.Heads[i], Pictures.Stems[i]))];
        Image[] tabs = [.. Enum.GetValues<Kind>().Select(kind => new Image(Pictures.Tab(kind, isOpen: false)) { Touchable = true })];
        Label[] numbers = [.. Bouquet.FlowerKinds.Select(_ => new Label("0", Plate.Style))];
        SceneObject[] offers = [Offers(Kind.Wrapper, Bouquet.Wrappers), Offers(Kind.Flower, Bouquet.FlowerKinds), Offers(Kind.Lace, Bouquet.Laces), Offers(Kind.Card, Bouquet.Cards)];
        play = new PTB_GamePlayController(game)
        {
            m_rightSidebar = offers, m_leftSidebar = tabs, m_numbersObj = numbers,
            Wrapper = wrapper, m_fiveFlowers = flowers, Lace = lace, Message = card,
            m_congrats = new EndPanel(Texts.Get("done"), Texts.Get("done.text"), next: () => play.FinishLevel(), shows: EndPanel.Window(
                new Prop(Street.Day, scale: 0.5f), new Person(who, at: (-110, -96), scale: 0.95f, Gesture.Cheer), new Bouquet(wish, at: (80, -22), scale: 0.48f))),
            m_notQuite = NotQuite(wish, () => play.m_notQuite.Active = false),
            TimeOver = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load("Bouquet"), leave: () => Scenes.Load(TopRow.Menu), why: new Why(Why.Time,
                new Prop(Street.Buses[bus], at: (120, Why.Ground + 30), scale: 0.42f), new Prop(Pictures.Wilted, at: (12, Why.Ground + 88), scale: 0.9f), new Person(who with { Mood = Mood.Sad }, at: (218, Why.Ground), scale: 1))),
        };
        foreach (PTB_Code part in (PTB_Code[])[wrapper, .. flowers, lace, card]) part.OnChecked = isRight => { if (!isRight) Sneeze(); };

        var again = new SceneObject("Begin again", at: (566, -88)) { new RoundButton(Icon.Replay, Lake, () => play.ResetFlower(), radius: 46) };
        var ready = new SceneObject("Ready", at: (566, 46)) { new RoundButton(Icon.Check, Olive, () => play.CheckCode(), radius: 64) };
        SceneObject[] tabObjects = [.. tabs.Select((tab, i) => new SceneObject($"Tab {(Kind)i}", at: (412, 208 - i * 94)) { tab, new Tap(() => play.OpenTab((Kind)i)) })];
        var noWrapper = new Prop(Pictures.NoWrapper);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Street.Music) },
            new Prop(Street.Day),
            new Prop(Street.FarBuses[bus], at: (0, Street.Road)),
            Street.Drips(),
            new Prop(Street.Roof, at: (0, 372)),
            passenger,
            new Prop(Street.Counter, at: (0, -142)),
            new SceneObject("Dream", at: (-296, 84)) { new Prop(Pictures.Dream, scale: 1.04f), new SceneObject("Wish", at: (0, -24), scale: 0.72f) { new Bouquet(wish), Bouquet.Heads.Select((head, i) => Next(i, head)) } },
            new SceneObject("Work", work, Size)
            {
                noWrapper, Gaps(), flowers.Select(it => it.Object.Parent!), wrapper.Object.Parent!, lace.Object.Parent!, card.Object.Parent!,
            },
            new SceneObject("Offers") { offers }, sneeze,
            new Foreground(Front.Ferns, Corner.Left, size: 0.5f), new Foreground(Front.Ferns, Corner.Right, size: 0.5f),
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(Choices(), () => PTB_GamePlayController.IsPlaying) },
            new Canvas
            {
                new SceneObject("Game") { play, new EachFrame(ShowWhatIsNext) }, tabObjects, again, ready, TopRow.Pause("Bouquet"),
                new SceneObject("Clock", at: Place.TopRight(70, 64))
                {
                    new Image(Pictures.ClockRim),
                    new PTB_Clock { m_initialMinutes = 4, OnTimeOver = play.LoseToClock },
                    new SceneObject("Time") { new Image(Pictures.ClockFace) { From = FillFrom.Anticlockwise } },
                    new Prop(Pictures.ClockHands),
                },
                play.m_notQuite, play.m_congrats, play.TimeOver,
            });

        PTB_Code Part(Vector2 at, Picture? stem = null)
        {
            var image = new Image();
            var code = new PTB_Code(game, image, isFlower: stem is not null);
            var place = new SceneObject("Place", at: (at.X, at.Y), active: false);
            if (stem is not null) place.Add(new Prop(stem, at: (-at.X, -at.Y)));
            place.Add(new SceneObject("Part", active: false) { image, code });
            return code;
        }

        SceneObject Gaps() => new("Gaps")
        {
            Bouquet.Heads.Select((head, i) =>
            {
                var gap = new SceneObject("Gap", at: (head.X, head.Y)) { new Prop(Pictures.Gap), Next(i, default) };
                gap.Add(new EachFrame(() => gap.Alpha = play.GetFlowerNumber() > i ? 0 : 1));
                return gap;
            }),
        };

        // In the wish and in the bouquet at once: this one belongs there.
        Prop Next(int flower, Vector2 at)
        {
            var next = new Prop(Pictures.Glow, at: (at.X, at.Y));
            next.Add(new EachFrame(() => next.Alpha = play.Open == Kind.Flower && play.GetFlowerNumber() == flower ? 0.6f + 0.4f * MathF.Sin((float)Time.Now * 4) : 0));
            return next;
        }

        SceneObject Offers(Kind kind, string codes) => new($"{kind}s", active: false)
        {
            codes.Select((code, i) =>
            {
                var offer = new SceneObject($"{kind} {code}", at: ((i - (codes.Length - 1) / 2f) * 226, kind == Kind.Flower ? -280 : -258))
                {
                    new Image(Pictures.Offers[code]) { Touchable = true }, new Tap(() => play.Take(kind, code)),
                };
                if (kind == Kind.Flower) offer.Add(new SceneObject("Number", at: (0, -26)) { new Prop(Pictures.Badge), new SceneObject("Count") { numbers[i] } });
                return offer;
            }),
        };

        IEnumerable<SceneObject> Choices()
        {
            if (play.IsFull) return [ready];
            return play.Open is Kind open && !play.Has(open) ? offers[(int)open].Children : tabObjects.Where((_, i) => !play.Has((Kind)i));
        }

        void Sneeze()
        {
            passenger.View.Do(Gesture.Oops);
            passenger.Animate(0.9f, t => passenger.Angle = -13 * MathF.Sin(t * MathF.Tau) * (1 - t)).Then(() => passenger.Angle = 0);
            sneezed.Play(0.4f);
            droplets.Copy(at: passenger.WorldPosition + new Vector2(60, 240));
            sneeze.Active = true;
            sneeze.Later(1.3f, () => sneeze.Active = false);
        }

        void ShowWhatIsNext()
        {
            bool isNext = play.Open is not Kind open || play.Has(open);
            noWrapper.Alpha = play.Has(Kind.Wrapper) ? 0 : 1;
            Swell(noWrapper, play.Open == Kind.Wrapper, by: 0.04f);
            Swell(again, play.MustBeginAgain);
            Swell(ready, play.IsFull && !play.MustBeginAgain);
            for (int i = 0; i < tabObjects.Length; i++) Swell(tabObjects[i], isNext && !play.Has((Kind)i));
        }

        static void Swell(SceneObject it, bool beckons, float by = 0.09f) => it.Scale = new Vector2(beckons ? 1 + by * MathF.Max(0, MathF.Sin((float)Time.Now * 5)) : 1);
    }

    /// <summary>Lies beside the bouquet that was made, so that the two can be compared.</summary>
    static SceneObject NotQuite(string wish, Action close) => new("Not quite", active: false)
    {
        Ui.Dimmed(0.1f),
        new SpokenText(Texts.Get("not.yet.text")) { Delay = 0.4f },
        new SceneObject("Sheet", at: (-384, -20))
        {
            new PopIn(), new Panel(480, 510, Texts.Get("not.yet")), new Bouquet(wish, at: (0, -34), scale: 1), new WayOn(close, at: (190, -228), radius: 60),
        },
    };
}
