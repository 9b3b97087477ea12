namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The tablets with the sleeping picture and its boxes, and below them the letters. Who leads there stands beside them.</summary>
static class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("desert", new Dress(Shift: 1, Pace: 1.06, Lead: "harp"));

    const float PictureAt = 130, BoxesAt = -132, StockAt = -286, LargestBox = 1.36f, StockSize = 1.24f, StockRoom = 900;

    /// <summary>Beside the word's own.</summary>
    const int OtherLetters = 2, MostLetters = 9;

    /// <summary>Seconds from one box to the next until its letter is seen: long words are written before the child's eyes.</summary>
    const float LettersAfter = 0.6f;

    public static void Build(Scene scene, int number)
    {
        Words words = Words.Now;
        Word asked = words.All[number - 1];
        DF2_GameManager game = null!;
        LetterRow word = null!;
        var mountain = new Foot(words.Land);
        var child = new Person(Cast.Children[4], at: (532, -176), scale: 1.62f, also: [Gesture.Cheer], facesLeft: true);
        var picture = new DF2_ImageDescription(asked, at: (0, PictureAt), () => game.Waiting, i => game.Wakes(i));
        float strip = Pictures.Wide / asked.ToSpell.Length, size = MathF.Min(LargestBox, strip / Pictures.BoxStep);
        word = new LetterRow(asked.ToSpell, at: (0, BoxesAt), step: strip / size, most: size)              // each box below its strip
        {
            Tile = Pictures.Stone, Box = Pictures.Box, TakesAll = true, IsJudged = true, Says = asked.Sentence.Whole,
            Drag = letter => game.Prepare(letter), OnDone = () => game.YouWin(),
        };
        word.ShowWanted(letter => new Label($"{letter}", Pictures.Wanted), apart: number <= 2 ? 0 : LettersAfter);
        game = new DF2_GameManager(mountain, picture, child.View) { Word = word, YouWinPanel = Won(number, words), YouLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => game.GoOn(), leave: () => Scenes.Load("Menu"), why: LastPicture.Crumbled()) };
        var tablets = new Prop(Pictures.Tablets);
        var hand = new SceneObject("Hand", order: 3);
        char[] letters = [.. word.Choice(Math.Min(MostLetters, asked.ToSpell.ToUpperInvariant().Distinct().Count() + OtherLetters))];
        float apart = MathF.Min(134, StockRoom / letters.Length);
        SceneObject[] stocks = [.. letters.Select((letter, i) => Stock(letter, word, tablets, hand, new((i - (letters.Length - 1) / 2f) * apart, StockAt), MathF.Min(StockSize, apart / 100)))];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Music) }, mountain);
        scene.Add(new Canvas
        {
            tablets, picture, child,
            new Person(Named.Person(words.Guide)! with { InRight = null, InLeft = null, Stance = Pose.Stand }, at: (-530, -206), scale: 1.7f),
            word, new SceneObject("Letters") { stocks }, hand,
            new SceneObject("Game") { game },
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(stocks, word.Boxes.Select(box => box.Object), () => game.IsPlaying, first: number == 1 ? 0.8f : 6) },
            new CheckButton(() => game.WrongBoxes, at: Place.BottomRight(84, 96))
            {
                Comes = () => game.IsPlaying && word.IsFull,               // a large green button is pressed as soon as it is there
                CrossAt = box => ((DropPlace)box).IsFull ? new Vector2(0, -56) : null,      // below it, so that the letter can still be read
                OnJudged = game.ClickVerificarButton, OnWrong = _ => game.YouLose(),
            },
            TopRow.Pause(CommandmentsLetterBoxes.Gameplay(number)),
            new SceneObject("Explain", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, game.ClickTutorialButton, radius: 44) },
            new SceneObject("Say again", at: Place.TopRight(60, 164)) { new RoundButton(Icon.Sound, Plum, picture.Say, radius: 44) { Sound = null } },
            new SceneObject("Panels", order: 20) { game.YouWinPanel, game.YouLosePanel },
        });
    }

    /// <summary>On the stone a letter is misplaced and flies home; let go in the air it falls to dust.</summary>
    static SceneObject Stock(char letter, LetterRow word, SceneObject tablets, SceneObject hand, Vector2 at, float size)
    {
        var block = new Template(() =>
        {
            SceneObject it = word.Loose(letter, default, size);
            it.Add(new EachFrame(() => it.Get<DragPiece>().missIsWrong = Room.Of(tablets).Contains(it.WorldPosition)));
            return it;
        });
        return new SceneObject($"Stock {letter}", at: (at.X, at.Y), size) { new PieceStock(block, -1, hand), new Image(Pictures.Stone(letter)) { Touchable = true } };
    }

    /// <summary>A picture with its word below, in the stone for good.</summary>
    public static SceneObject Carved(Word word, Place at, float scale = 1) => new("Carved", at, scale)
    {
        DF2_ImageDescription.Framed(word.Picture, at: (0, 34), scale: 0.58f),
        new SceneObject("Word", at: (0, -68))
        {
            new Label(word.ToSpell.ToUpperInvariant(), new TextStyle(40, Mix(Sun, Milk, 0.3f), Weight.Bold) { Edge = 5, EdgeColour = Cocoa, Width = 186, Lines = 1 }),
        },
    };

    static EndPanel Won(int number, Words words)
    {
        bool isLast = number == words.All.Length;
        return new EndPanel(Texts.Get("won"), Texts.Get("won.text"),
            next: () => Scenes.Load(isLast ? "Victory" : CommandmentsLetterBoxes.Gameplay(number + 1)),
            shows: EndPanel.Window([new Prop(Pictures.Slab), .. isLast ? words.All.Select((word, i) => Carved(word, at: ((i - 1.5f) * 134, 6), scale: 0.7f)) : Solved(words.All[number - 1])]));
    }

    /// <summary>The picture, and its word in the stone.</summary>
    static IEnumerable<SceneObject> Solved(Word word)
    {
        string letters = word.ToSpell.ToUpperInvariant();
        float scale = MathF.Min(0.8f, 350 / (letters.Length * Pictures.BoxStep));
        yield return DF2_ImageDescription.Framed(word.Picture, at: (-185, 0), scale: 0.72f);
        for (int i = 0; i < letters.Length; i++)
            yield return new SceneObject("Box", at: (95 + (i - (letters.Length - 1) / 2f) * Pictures.BoxStep * scale, 0), scale) { new Prop(Pictures.Box), new Prop(Pictures.Stone(letters[i])) };
    }
}
