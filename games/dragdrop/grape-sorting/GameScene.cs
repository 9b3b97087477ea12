namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The belt runs through the yard, past the funnel of the vat and the box in which the worms live.</summary>
static class GameScene
{
    const float HalfBelt = 730;

    static readonly Vector2 vat = new(-158, Yard.Ground);

    static readonly Template splash = Bursts.Of(16, 400, scale: 1, Pictures.JuiceDrop), stars = Bursts.Stars();

    public static void Build(Scene scene)
    {
        TV2_GrapeManager game = null!;
        var time = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(TV2_GrapeManager.Lives);
        var count = TopRow.Count(Pictures.SmallBarrel, TV2_GrapeManager.GrapeLevelCount);
        var sign = new CalledSign(at: (-500, 150));
        SceneObject[] cards = [.. Enumerable.Range(0, TV2_GrapeManager.Levels).Select(level => LevelCard.Build(level, () => game.Play()))];
        SceneObject funnel = new("Tube", at: (268, 34)) { new Image(Pictures.Funnel) }, bin = new("Trash", at: (510, Yard.Ground - 16)) { new Image(Pictures.Bin) };
        SceneObject[] places = [funnel, bin];
        var tub = new SceneObject("Tub", at: vat + new Vector2(0, 170)) { new TapArea(470, 300) { Touchable = false } };          // who drops the bunch right at Kiro's feet is right too
        var look = new Wallpaper(Pictures.Track, HalfBelt * 2, Pictures.TrackHeight);
        Template[] good = [.. Kind.All.Select((_, kind) => Bunch(kind, isCorrect: true))], spoiled = [.. Kind.All.Select((_, kind) => Bunch(kind, isCorrect: false))];
        game = new TV2_GrapeManager
        {
            Hearts = hearts, Count = count, Clock = time, Sign = sign, Cards = cards,
            OutOfLives = it => Lost(it, "lost.lives", new Why(Pictures.BurstBarrel, Pictures.PurpleKiro)),
            OutOfTime = it => Lost(it, "lost.time", new Why(Why.Time, Pictures.PurpleKiro)),
            NewBelt = NewBelt,
            OnFull = () => stars.Copy(at: vat + new Vector2(0, 200)),
        };
        funnel.Add(ToVat(refuse: () => Refuse(funnel, 110)));
        tub.Add(ToVat(refuse: () => { }));
        bin.Add(new DropPlace(bunch => !bunch.Get<TV2_Item>().IsCorrect)
        {
            room = int.MaxValue,
            onTaken = piece =>
            {
                piece.Object.ScaleTo(Vector2.Zero, 0.25f).Then(piece.Object.Destroy);
                bin.PunchScale(new Vector2(-0.05f, 0.12f), 0.4f);
                game.ThrowAway();
            },
            onRefused = _ => Refuse(bin, 90),
        });
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Yard.Music) },
            Yard.Land(),
            Yard.Vat(vat, () => game.Full, () => Kind.All[game.Wanted].Colour.Colour),
            new Prop(Pictures.Thought, at: (-330, 130)),
            funnel, bin, tub,
            new SceneObject("Track", at: (0, Yard.Belt - 14)) { look },
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(Bunches(), places, () => game.IsPlaying) },
            new Canvas { new SceneObject("Game") { game }, TopRow.Pause("TV2_Game"), hearts, count, TopRow.Clock(time), sign, cards });

        DropPlace ToVat(Action refuse) => new(bunch => bunch.Get<TV2_Item>().IsWanted)
        {
            room = int.MaxValue,
            onTaken = piece =>
            {
                splash.Copy(at: vat + new Vector2(60, 190));
                piece.Object.ScaleTo(Vector2.Zero, 0.25f).Then(piece.Object.Destroy);
                game.Deliver(piece.Object.Get<TV2_Item>());
            },
            onRefused = _ => refuse(),
        };

        void Refuse(SceneObject place, float middle)
        {
            place.Mark(isRight: false, at: new Vector2(0, middle));
            game.LoseLife();
        }

        Belt NewBelt()
        {
            int came = 0;
            Template Next()
            {
                int kind = game.IsLast ? (came - (came + 1) / 3) % Kind.All.Count : game.Wanted;                    // all kinds lie there when the wish changes
                return (came++ % 3 == 1 ? spoiled : good)[kind];
            }
            return new Belt(from: new(HalfBelt, Yard.Belt), to: new(-HalfBelt, Yard.Belt)) { Seconds = 10, Every = 1.3f, Look = look, Next = Next };
        }

        Template Bunch(int kind, bool isCorrect) => new(() =>
        {
            var item = new TV2_Item(game, kind, isCorrect);
            return new SceneObject(isCorrect ? "Grapes" : "Spoiled")
            {
                item,
                new Image(isCorrect ? Kind.All[kind].Good : Kind.All[kind].Spoiled) { Touchable = true },
                new DragPiece { targets = [.. places, tub], missed = LetGo.Vanishes, refused = LetGo.Vanishes, onPick = item.Pick, onMissed = isCorrect ? null : game.ThrowAway, runs = () => game.IsPlaying, takenSound = null, refusedSound = null },
            };
        });
    }

    static IEnumerable<SceneObject> Bunches() => Scenes.FindAll<TV2_Item>().Select(bunch => bunch.Object).Where(bunch => bunch.X is > -60 and < 560);

    static EndPanel Lost(TV2_GrapeManager game, string term, Why why) =>
        new(Texts.Get("lost"), Texts.Get(term), again: game.Again, leave: () => Scenes.Load("TV2_Menu"), why: why);
}
