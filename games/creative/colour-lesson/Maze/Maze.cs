namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>A maze of walls from mazes.txt in front of a house with three doors, and Kiro in it.</summary>
sealed class Maze : SceneObject
{
    /// <summary>As he has come out of his bath: nobody takes him for a colour that leads to a door.</summary>
    public static readonly Figure Clean = Cast.Kiro with { Cloth = Milk, Trim = Sky, Legs = Mix(Sky, Milk, 0.4f), HeadCloth = Milk };

    /// <summary>Places in a second.</summary>
    public const float Speed = 3.2f;

    const float KiroSize = 0.86f * Field.Pixel;

    /// <summary>The house is a single picture, its wall only in the way.</summary>
    static readonly Picture[] unseen = [Pen.Draw(_ => { })];

    readonly Field field;
    readonly Ways ways;
    readonly SceneObject kiro, clean, dyed;
    readonly FigureView wet;
    readonly CVV2_KiroControllerSpc? paths;
    readonly int right;

    /// <param name="enter">Told through which door he goes, from 0 on.</param>
    public Maze(int level, CVV2_Questions question, Func<Vector2> way, Action<int> enter) : base("Maze")
    {
        right = Array.IndexOf(question.options2, question.answer2);
        var map = new LevelMap(LinesOf(level));
        field = new Field(map)
        {
            Walls = { ['#'] = joined => Above.Wall(Fabric.Brick, joined) }, Trees = { ['='] = unseen },
            Path = Soil.Sand, Under = Soil.Sand, Floors = { ['_'] = Soil.Grass }, Barred = "_", Beyond = 1,
        };
        ways = new Ways(field);
        var view = new FigureView(Clean) { Also = [.. Strides.All] };
        clean = new("Clean") { view, new Strides(view) };
        dyed = new("Dyed", active: false) { (wet = new FigureView(Pictures.Dyed[question.answer2]) { Also = [Gesture.Cheer] }) };
        kiro = new SceneObject("Kiro", field.PlaceOf('@'), tag: "Player")
        {
            new Stroll(way) { Speed = Speed }, new ByHeight(), new Footprints(Footprints.Sandal),
            new SoundWhile(Sounds.Effect("step"), () => way() != default) { Volume = 0.2f },
            new SceneObject("Look", at: (0, -0.2f), scale: KiroSize) { clean, dyed },
        };
        Add(field.Land());
        if (map.Signs.Any(it => it.Sign == '+'))
        {
            kiro.Add(paths = new CVV2_KiroControllerSpc(map, [.. question.options2.Select(door => Dye.All[door])]));
            Add(paths.Carpets());
        }
        Add(new Prop(Pictures.Front, at: (map.Width / 2f, map.Rows - 1), scale: Field.Pixel, order: Field.OrderAt(map.Rows)));
        for (int i = 0; i < 3; i++) AddDoor(i, Dye.All[question.options2[i]], enter);
        Add(kiro);
    }

    /// <summary>For a fair player: where carpets cross he takes the one that leads there from its beginning.</summary>
    public void WalkTo(int door, IHand hand) => ways.Walk(hand, kiro, paths?.Detour(DoorAt(door)) ?? DoorAt(door));

    /// <summary>It was the right door: he stands before it, and has got its colour.</summary>
    public void Cheer()
    {
        const float Doorstep = 0.45f;                                 // further in, the screen's edge would cut off his hands
        kiro.MoveTo(DoorAt(right) - new Vector2(0, Doorstep), 0.2f);
        (clean.Active, dyed.Active) = (false, true);
        wet.Do(Gesture.Cheer);
    }

    /// <summary>He stands where he began, and nobody has been here.</summary>
    public void Restart()
    {
        (clean.Active, dyed.Active) = (true, false);
        kiro.Position = field.PlaceOf('@');
        kiro.Get<Footprints>().Clear();
    }

    Vector2 DoorAt(int door) => field.PlaceOf((char)('A' + door));

    static IEnumerable<string> LinesOf(int level)
    {
        string[] lines = [.. GameFiles.Here.Lines("mazes.txt")];
        int from = lines.Index().Where(line => line.Item.StartsWith('[')).ElementAt(level).Index + 1;
        return lines.Skip(from).TakeWhile(line => !line.StartsWith('[')).Where(line => line != "");
    }

    void AddDoor(int number, SignedColour colour, Action<int> enter)
    {
        Vector2 at = DoorAt(number);
        Term name = Texts.All(colour.Term);
        var told = new SceneObject("Name", at: (0, -70), active: false) { new Label(name.Now, Ui.Title(38)) };
        Add(new SceneObject($"Door {"ABC"[number]}", at, order: Field.OrderAt(at.Y + 0.45f))
        {
            new CircleCollider(0.2f) { IsSolid = false }, new WhenTouched(() => enter(number)),
            new SceneObject("Look", at: (0, -0.5f), scale: 0.94f * Field.Pixel)
            {
                new Image(Pictures.Door(colour)) { Touchable = true }, new Tap(Tell), told,
            },
        });

        void Tell()
        {
            CVV2_GameManager.instance.Say(name);
            told.Active = true;
            told.Later(2, () => told.Active = false);
        }
    }
}
