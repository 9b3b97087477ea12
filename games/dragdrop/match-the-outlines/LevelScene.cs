/*
 * Builds a level in which each thing has an outline on the pane, a coloured picture for the same
 * spot and a draggable picture on the sill. The constructor makes these parts and All arranges
 * them in the scene. A drop goes from the DragPiece to Solve or Refuse of the VictoryController,
 * which is given Brighten as its onSeed action. Wipes, seeds and outlines are all counted from the
 * same array of things, so they stay equal in number.
 */
namespace Kelmo.Games.AcerteAsCores;

/// <summary>The foggy pane with one large outline; the pictures stand on the sill.</summary>
sealed class LevelScene
{
    const float OutlineHeight = 396, OutlineWidth = 410, PictureSize = 184;

    /// <summary>In the hand a picture is nearly as large as its outline.</summary>
    const float InHand = 2.05f;

    /// <summary>Seconds. It grows meanwhile, but not so much that it would have to be painted anew.</summary>
    const float OutlineFades = 0.38f;

    static readonly Vector2 middle = new(0, 50);

    readonly int level;
    readonly Fog fog;
    readonly FlowerPot pot;
    readonly Trigger[] triggers;
    readonly SceneObject[] outlines, pictures;
    readonly VictoryController game;

    LevelScene(int level)
    {
        this.level = level;
        Thing[] things = Week.ThingsFor(level);
        fog = new(level, things.Length);
        pot = new(things.Length, at: (545, Window.Sill));
        // The order counts from here on: outlines wrap the triggers, the game takes the outlines,
        // and OnTheSill reads both outlines and game, so the pictures come last.
        triggers = [.. things.Select(thing => new Trigger { myPicture = thing, myColoredPicture = Coloured(thing) })];
        outlines = [.. triggers.Select(Outline)];
        // Levels count from 0 but scene names from 1, so level 0 leads to 03_Level_02 and level 1
        // to 03_Level_03. From level 2 on there is no next scene and thatScene is null.
        game = new()
        {
            m_pictures = [.. outlines], seedsOfVictory = things.Length, onSeed = Brighten,
            whiteOut = new("White out") { new Curtain(Milk), new FadeToWhite { theFade = FadeToWhite.WhichFade.FadeOut } },
            whiteIn = new("White in", active: false) { new Curtain(Milk), new FadeToWhite() },
            okVictory = CheckMark(),
            sign = new(), opening = Texts.Get($"level.{level}"),
            thatScene = level < 2 ? $"03_Level_0{level + 2}" : null,
        };
        // Shuffled by a random key, so the place on the sill doesn't give away the order of the
        // outlines. The number passed on is the place after shuffling.
        pictures = [.. things.OrderBy(_ => Chance.Between(0, 1)).Select(OnTheSill)];
    }

    public static void Build(Scene scene, int level) => scene.Add(new LevelScene(level).All());

    SceneObject[] All() =>
    [
        new("Game") { game, new BackgroundMusic(Week.Music), Praise() },
        fog, new("Finger") { new Wiping(fog) },
        new("Outlines", at: middle) { outlines, triggers.Select(trigger => trigger.myColoredPicture) },
        Window.Frame(level),
        pot,
        new("Pictures") { pictures },
        new("Help", order: 5) { IdleHelp.HowToDrag(Wanted(), outlines, () => outlines.Any(outline => outline.IsActive)) },
        new Canvas { game.sign, TopRow.Pause($"03_Level_0{level + 1}"), game.okVictory, game.whiteOut, game.whiteIn },
    ];

    /// <summary>The smallest do what the hand does, and only one outline is open: so it lifts no other picture.</summary>
    IEnumerable<SceneObject> Wanted() =>
        pictures.Where(picture => triggers.Any(it => it.Object.IsActive && it.myPicture == picture.Get<PictureControl>().Thing));

    /// <summary>One more was right.</summary>
    void Brighten()
    {
        // The fog and the pot each hold one step per thing, so a call beyond that number would run
        // past the end of their arrays.
        fog.Wipe();
        pot.Bloom();
    }

    static SceneObject CheckMark() => new("Check mark", at: (0, 180), active: false)
    {
        new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 72)), new Ok_Checkmark { cheering = Sounds.Effect("party") },
    };

    static GenericAudioHolder Praise() => new()
    {
        DestroyOnLoad = true,
        m_correctAudios = [Sounds.Effect("right"), Sounds.Effect("sparkle"), Sounds.Effect("star")],
        m_wrongAudios = [Sounds.Effect("boing"), Sounds.Effect("wrong")],
    };

    /// <summary>
    /// Starts hidden, with its fade switched off. The drop place compares things, not pictures, so
    /// the Thing in PictureControl must be the very one the trigger holds.
    /// </summary>
    static SceneObject Outline(Trigger trigger) => new("Outline", active: false)
    {
        trigger,
        new FadeToWhite { timeToFade = OutlineFades, theFade = FadeToWhite.WhichFade.FadeOut, Enabled = false },
        new DropPlace(piece => piece.Get<PictureControl>().Thing == trigger.myPicture),
        Fitting(trigger.myPicture, scale => new Image(Pictures.Outline(trigger.myPicture, scale))),
    };

    /// <summary>
    /// Goes through the same Fitting as the outline and shares its parent, so the two cover each
    /// other exactly.
    /// </summary>
    static SceneObject Coloured(Thing thing) => new("Coloured", active: false)
    {
        new FadeToWhite { timeToFade = 0.7f, theFade = FadeToWhite.WhichFade.FadeOut, shouldIWait = true },
        Fitting(thing, thing.NewView),
    };

    /// <summary>As large as the pane allows, around its own middle.</summary>
    static SceneObject Fitting(Thing thing, Func<float, Visual> look)
    {
        SkiaSharp.SKRect drawn = thing.Picture.Bounds;
        // The tighter limit wins: a drawing 200 wide and 100 high could grow 3.96 times by height
        // but only 2.05 times by width, so it becomes 410 by 205.
        float scale = MathF.Min(OutlineHeight / drawn.Height, OutlineWidth / drawn.Width);
        // Moves the middle of the drawing to the origin. Only x is negated, because y runs
        // downwards in the drawing and upwards in the scene.
        return new SceneObject("Look", at: (-drawn.MidX * scale, drawn.MidY * scale), scale) { look(scale) };
    }

    SceneObject OnTheSill(Thing thing, int number)
    {
        // Taken from the outlines because the pictures array isn't assigned yet while this runs.
        int count = outlines.Length;
        // Up to four pictures stand 230 apart; five share the 1000 and stand 200 apart.
        float room = MathF.Min(230, 1000f / count);
        Picture picture = Ui.Centred(thing.Picture, PictureSize);
        var look = new SceneObject("Look") { new Image(picture) { Touchable = true } };
        // The row is centred on x = -80, away from the pot on the right: three pictures stand at
        // -310, -80 and 150. Half the height is added so that the lower edge, not the middle,
        // rests just above the sill.
        return new SceneObject("Picture", at: ((number - (count - 1) / 2f) * room - 80, Window.Sill + 8 + picture.Size.Y / 2))
        {
            new PictureControl(thing, look),
            new DragPiece
            {
                targets = outlines, returns = true, size = InHand, reach = 190, homeSeconds = 0.8f,
                takenSound = Sounds.Effect("fits"), onTaken = game.Solve, refusedSound = Sounds.Effect("drop"), onRefused = game.Refuse,
            },
            look,
        };
    }
}
