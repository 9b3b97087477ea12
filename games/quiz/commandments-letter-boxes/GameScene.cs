namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The tablets with picture and boxes, the cart with the letters, the mountain beside them.</summary>
static class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("desert", new Dress(Shift: 1, Pace: 1.06, Lead: "harp"));

    /// <summary>The middle of the tablets and of the cart.</summary>
    const float Middle = -160;

    const float BoxesAt = 6, CartAt = -222, Apart = 98;

    const int Letters = 12, PerRow = 6;

    public static void Build(Scene scene, int number)
    {
        Words words = Words.Now;
        Word asked = words.All[number - 1];
        DF2_GameManager game = null!;
        LetterRow word = null!;
        var mountain = new Foot(words.Land, isBeside: true);
        var child = new Person(Cast.Children[4], at: (416, -300), scale: 1.75f, also: [Gesture.Cheer]);
        var picture = new DF2_ImageDescription(asked, at: (Middle - Pictures.TabletWidth / 2, 200), () => word.Boxes.Where(box => !box.IsFull).Select(box => box.Object));
        word = new LetterRow(asked.ToSpell, at: (Middle, BoxesAt), width: 790, step: Pictures.BoxStep)
        {
            Tile = Pictures.Stone, Box = Pictures.Box, TakesAll = true, IsJudged = true, Says = asked.Sentence.Whole,
            Drag = letter => game.Prepare(letter), OnDone = () => game.YouWin(),
        };
        game = new DF2_GameManager(mountain, picture, child.View) { IsFirst = number == 1, Word = word, YouWinPanel = Won(number, words), YouLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => game.GoOn(), leave: () => Scenes.Load("Menu"), why: LastPicture.Crumbled()) };
        var tablets = new Prop(Pictures.Tablets, at: (Middle, 0));
        var hand = new SceneObject("Hand", order: 3);
        SceneObject[] stocks = [.. word.Choice(Letters).Select((letter, i) => Stock(letter, word, tablets, hand, new(Middle + (i % PerRow - (PerRow - 1) / 2f) * Apart, CartAt + 48 - i / PerRow * 96)))];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Music) }, mountain);
        scene.Add(new Canvas
        {
            tablets,
            picture,
            new SceneObject("Sentence", at: (Middle + Pictures.TabletWidth / 2, 225)) { new Label(asked.Sentence.WithGap, new TextStyle(38, Cocoa, Weight.Bold) { Width = 310, Height = 150 }) },
            new SceneObject("Done", at: (Middle + Pictures.TabletWidth / 2, 104)) { Carved(words.All.Take(number - 1), 34) },
            child,
            new Prop(Pictures.Cart, at: (Middle, CartAt)),
            new SceneObject("Goat", at: (262, -308), scale: 1.3f) { new AnimalView(Animals.Goat with { Does = Doing.Graze }) },
            new Prop(Pictures.Wheel, at: (Middle + 430, -426)), new Prop(Pictures.Wheel, at: (Middle - 380, -420)),
            word, new SceneObject("Letters") { stocks }, hand,
            new Prop(Pictures.Hammer, at: Place.BottomLeft(66, 6), order: 900) { Angle = 14 },
            new Prop(Pictures.Chips, at: Place.BottomLeft(170, 12), order: 900),
            new SceneObject("Game") { game },
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(stocks, word.Boxes.Select(box => box.Object), () => game.IsPlaying, first: 6) },
            new CheckButton(() => game.WrongBoxes, at: Place.BottomRight(84, 96))
            {
                Comes = () => game.IsPlaying && word.Boxes.Any(box => box.IsFull), Beckons = () => word.IsFull,
                OnJudged = game.ClickVerificarButton, OnWrong = _ => game.YouLose(),
            },
            TopRow.Pause(CommandmentsLetterBoxes.Gameplay(number)),
            new SceneObject("Explain", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, game.ClickTutorialButton, radius: 44) },
            new SceneObject("Panels", order: 20) { game.YouWinPanel, game.YouLosePanel },
        });
    }

    /// <summary>On the stone a letter is misplaced and flies home; let go in the air it falls to dust.</summary>
    static SceneObject Stock(char letter, LetterRow word, SceneObject tablets, SceneObject hand, Vector2 at)
    {
        var block = new Template(() =>
        {
            SceneObject it = word.Loose(letter, default);
            it.Add(new EachFrame(() => it.Get<DragPiece>().missIsWrong = Room.Of(tablets).Contains(it.WorldPosition)));
            return it;
        });
        return new SceneObject($"Stock {letter}", at: (at.X, at.Y)) { new PieceStock(block, -1, hand), new Image(Pictures.Stone(letter)) { Touchable = true } };
    }

    /// <summary>Words that are in the stone for good.</summary>
    public static Label Carved(IEnumerable<Word> words, float size) =>
        new(string.Join("  ", words.Select(word => word.ToSpell.ToUpperInvariant())), new TextStyle(size, Mix(Sun, Milk, 0.3f), Weight.Bold) { Edge = size * 0.13f, EdgeColour = Cocoa, Width = 340, Lines = 1 });

    static EndPanel Won(int number, Words words)
    {
        bool isLast = number == words.All.Length;
        return new EndPanel(Texts.Get("won"), Texts.Get("won.text"),
            next: () => Scenes.Load(isLast ? "Victory" : CommandmentsLetterBoxes.Gameplay(number + 1)),
            shows: EndPanel.Window([new Prop(Pictures.Slab), .. isLast ? Full(words) : Coming(words.All[number])]));
    }

    static IEnumerable<SceneObject> Full(Words words) =>
        words.All.Select((word, i) => new SceneObject("Word", at: (i / 2 * 270 - 135, 42 - i % 2 * 84)) { Carved([word], 54) });

    /// <summary>The next picture, and the boxes for its word.</summary>
    static IEnumerable<SceneObject> Coming(Word next)
    {
        int count = next.ToSpell.Length;
        float scale = MathF.Min(0.8f, 350 / (count * Pictures.BoxStep));
        yield return DF2_ImageDescription.Framed(next.Picture, at: (-185, 0), scale: 0.72f);
        for (int i = 0; i < count; i++) yield return new Prop(Pictures.Box, at: (95 + (i - (count - 1) / 2f) * Pictures.BoxStep * scale, 0), scale: scale);
    }
}
