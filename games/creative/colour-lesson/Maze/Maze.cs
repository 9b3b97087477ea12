namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>A maze of hanging cloths from mazes.txt, with three doors, and Kiro in it, who takes on the colour of each thin cloth that he passes under.</summary>
sealed class Maze : SceneObject
{
    const float KiroSize = 0.98f * Field.Pixel;

    /// <summary>Awnings go on beside it: there lie card and arrows.</summary>
    const int Beyond = 5;

    /// <summary>All alike and pale, so that lanes and doors stand out.</summary>
    static readonly SKColor cloth = Mix(Sky, Milk, 0.62f);

    readonly Field field;
    readonly Ways ways;
    readonly SceneObject kiro;
    readonly Dictionary<int, SceneObject> looks = [];
    readonly CVV2_KiroControllerSpc? paths;
    readonly Vector2 start;

    /// <param name="level">The one after the last shows how it goes.</param>
    /// <param name="dye">What Kiro has been dyed in.</param>
    /// <param name="enter">Told through which door he goes, from 0 on.</param>
    public Maze(int level, CVV2_Questions question, int dye, Func<Vector2> way, Action<int> enter) : base("Maze")
    {
        var map = new LevelMap(LinesOf(level));
        field = new Field(map) { Walls = { ['#'] = joined => Above.Wall(Fabric.Cloth, joined, cloth) }, Path = Soil.Sand, Under = Soil.Sand, Beyond = Beyond };
        ways = new Ways(field);
        start = field.PlaceOf('@');
        kiro = new SceneObject("Kiro", start, tag: "Player")
        {
            new Stroll(way) { Speed = 3.2f }, new ByHeight(), new Footprints(Footprints.Sandal),
            new SoundWhile(Sounds.Effect("step"), () => way() != default) { Volume = 0.2f },
        };
        Add([field.Land(), Roofs.Of(map)]);
        if (map.Signs.Any(it => it.Sign == '+'))
        {
            kiro.Add(paths = new CVV2_KiroControllerSpc(map));
            Add(paths.Carpets());
        }
        foreach (int thin in new[] { Dye.Red, Dye.Yellow, Dye.Blue }) AddThin(thin);
        for (int i = 0; i < 3; i++) AddDoor(i, Dye.All[question.options2[i]], enter);
        Wear(dye);
        Add(kiro);
    }

    /// <summary>He has left the place where he began.</summary>
    public bool HasMoved => Vector2.Distance(kiro.Position, start) > 0.6f;

    /// <summary>One that is free from the beginning, wherever it may lead.</summary>
    public Vector2 AnyWay => new[] { Vector2.UnitY, -Vector2.UnitX, Vector2.UnitX, -Vector2.UnitY }.FirstOrDefault(to => ways.IsFree((int)(start.X + to.X), (int)(start.Y + to.Y)));

    public Vector2 DoorAt(int door) => field.PlaceOf((char)('A' + door));

    /// <summary>For a fair player: where carpets cross he takes the one that leads there from its beginning.</summary>
    public void WalkTo(int door, IHand hand) => ways.Walk(hand, kiro, paths?.Detour(DoorAt(door)) ?? DoorAt(door));

    public void Restart()
    {
        kiro.Position = start;
        kiro.Get<Footprints>().Clear();
    }

    public void Wear(int dye)
    {
        AddLook(dye);
        foreach (var (number, look) in looks) look.Active = number == dye;
    }

    static IEnumerable<string> LinesOf(int level)
    {
        string[] lines = [.. GameFiles.Here.Lines("mazes.txt")];
        int from = lines.Index().Where(line => line.Item.StartsWith('[')).ElementAt(level).Index + 1;
        return lines.Skip(from).TakeWhile(line => !line.StartsWith('[')).Where(line => line != "");
    }

    /// <summary>It hangs over the lane, so that one sees him through it.</summary>
    void AddThin(int dye)
    {
        foreach (Vector2 at in field.PlacesOf((char)('0' + dye)))
        {
            AddLook(dye);
            Add(new SceneObject("Thin cloth", at, order: Field.OrderAt(at.Y - 0.9f))
            {
                new BoxCollider(new Vector2(0.5f)) { IsSolid = false }, new WhenTouched(() => Wear(dye)) { Sound = Sounds.Effect("drip") },
                new SceneObject("Look", scale: Field.Pixel) { new Image(Pictures.Thin(Dye.All[dye].Colour)) },
            });
        }
    }

    void AddLook(int dye)
    {
        if (looks.ContainsKey(dye)) return;
        var view = new FigureView(Pictures.Dyed[dye]) { Also = Strides.All };
        kiro.Add(looks[dye] = new SceneObject($"In {Dye.All[dye].Name}", at: (0, -0.2f), scale: KiroSize, active: false) { view, new Strides(view) });
    }

    void AddDoor(int number, SignedColour colour, Action<int> enter)
    {
        Vector2 at = DoorAt(number);
        Term name = Texts.All(colour.Term);
        var told = new SceneObject("Name", at: (0, 118), active: false) { new Label(name.Now, Ui.Title(38)) };
        Add(new SceneObject($"Door {"ABC"[number]}", at, order: Field.OrderAt(at.Y + 0.45f))
        {
            new CircleCollider(0.2f) { IsSolid = false }, new WhenTouched(() => enter(number)),
            new SceneObject("Look", scale: Field.Pixel) { new Image(Pictures.Door(colour, isKnown: true)) { Touchable = true }, new Tap(Tell), told },
        });

        void Tell()
        {
            CVV2_GameManager.instance.Say(name.PtVoice, name.EnVoice, name.EsVoice);
            told.Active = true;
            told.Later(2, () => told.Active = false);
        }
    }
}
