namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The tablets with the sleeping picture and its boxes, and below them the letters. Who leads there stands beside them.</summary>
sealed class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("desert", new Dress(Shift: 1, Pace: 1.06, Lead: "harp"));

    const float PictureAt = 130, BoxesAt = -132, StockAt = -286, LargestBox = 1.36f, StockSize = 1.24f, StockRoom = 960;

    /// <summary>These first words show their letters in the boxes. Later ones have to be heard, or guessed from the sentence.</summary>
    const int WordsToCopy = 2;

    /// <summary>So many letters lie there beside those that a word to copy needs, and so many in all for a word to hear.</summary>
    const int OtherLetters = 2, LettersToHear = 12;

    readonly int number;
    readonly Words words = Words.Now;
    readonly Word asked;
    readonly Foot mountain;
    readonly Person child = new(Cast.Children[4], at: (532, -176), scale: 1.62f, also: [Gesture.Cheer], facesLeft: true);
    readonly Prop tablets = new(Pictures.Tablets);
    readonly SceneObject hand = new("Hand", order: 3);
    readonly DF2_ImageDescription picture;
    readonly LetterRow word;
    readonly SceneObject[] stocks;
    readonly DF2_GameManager game;

    GameScene(int number)
    {
        this.number = number;
        asked = words.All[number - 1];
        mountain = new(words.Land);
        picture = Picture();
        word = Boxes();
        stocks = Letters();
        game = new(mountain, picture, child.View) { Word = word, IsToCopy = IsToCopy, YouWinPanel = Won(), YouLosePanel = Lost() };
    }

    bool IsToCopy => number <= WordsToCopy;

    public static void Build(Scene scene, int number) => scene.Add(new GameScene(number).All());

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Music) },
        mountain,
        new Canvas
        {
            tablets, picture,
            child, new Person(Named.Person(words.Guide)! with { InRight = null, InLeft = null, Stance = Pose.Stand }, at: (-530, -206), scale: 1.7f),
            word, new SceneObject("Letters") { stocks }, hand,
            new SceneObject("Game") { game },
            new SceneObject("Help", order: 5)
            {
                // A wrong letter that has fallen out still counts as lying in its box.
                IdleHelp.HowToDrag(stocks, game.ToCopy, () => game.IsPlaying && !word.IsRight && !picture.IsTelling, fits: (letter, box) => box.Get<DropPlace>().Suits(letter)),
                new Stuck(() => word.Boxes.Count(box => box.IsRight), () => game.IsPlaying),
            },
            Check(),
            TopRow.Pause(CommandmentsLetterBoxes.Gameplay(number)),
            new SceneObject("Explain", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, game.ClickTutorialButton, radius: 44) },
            new SceneObject("Say again", at: Place.TopRight(60, 164)) { new RoundButton(Icon.Sound, Plum, picture.Say, radius: 44) { Sound = null } },
            new SceneObject("Panels", order: 20) { game.YouWinPanel, game.YouLosePanel },
        },
    ];

    DF2_ImageDescription Picture() => new(asked, at: (0, PictureAt), () => game.Waiting, i => game.Wakes(i));

    /// <summary>Each below its own strip of the picture.</summary>
    LetterRow Boxes()
    {
        float strip = Pictures.Wide / asked.ToSpell.Length, size = MathF.Min(LargestBox, strip / Pictures.BoxStep);
        var row = new LetterRow(asked.ToSpell, at: (0, BoxesAt), step: strip / size, most: size)
        {
            Tile = Pictures.Stone, Box = Pictures.Box, TakesAll = true, IsJudged = true, Says = asked.Sentence.Whole,
            Drag = letter => game.Prepare(letter), OnDone = () => game.YouWin(),
        };
        return row;
    }

    SceneObject[] Letters()
    {
        char[] letters = [.. word.Choice(IsToCopy ? asked.ToSpell.ToUpperInvariant().Distinct().Count() + OtherLetters : LettersToHear)];
        float apart = MathF.Min(134, StockRoom / letters.Length), size = MathF.Min(StockSize, apart / 100);
        return [.. letters.Select((letter, i) => Stock(letter, new((i - (letters.Length - 1) / 2f) * apart, StockAt), size))];
    }

    /// <summary>On the stone a letter is misplaced and flies home; let go in the air it falls to dust.</summary>
    SceneObject Stock(char letter, Vector2 at, float size)
    {
        var block = new Template(() =>
        {
            SceneObject it = word.Loose(letter, default, size);
            it.Add(new EachFrame(() => it.Get<DragPiece>().missIsWrong = Room.Of(tablets).Contains(it.WorldPosition)));
            return it;
        });
        return new SceneObject($"Stock {letter}", at: (at.X, at.Y), size)
        {
            new PieceStock(block, -1, hand), new Image(Pictures.Stone(letter)) { Touchable = true },
        };
    }

    /// <summary>There from the first letter on. It draws the eyes to itself once all boxes are full.</summary>
    CheckButton Check() => new(() => game.WrongBoxes, at: Place.BottomRight(84, 96))
    {
        Comes = () => game.IsPlaying && word.Boxes.Any(box => box.IsFull), Beckons = () => word.IsFull,
        CrossAt = box => ((DropPlace)box).IsFull ? new Vector2(0, -56) : null,              // below it, so that the letter can still be read
        OnJudged = game.ClickVerificarButton, OnWrong = _ => game.YouLose(),
    };

    EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("lost.text"), again: () => game.GoOn(), leave: () => Scenes.Load("Menu"), why: LastPicture.Crumbled());

    EndPanel Won()
    {
        bool isLast = number == words.All.Length;
        IEnumerable<SceneObject> shown = isLast ? words.All.Select((word, i) => Carved(word, at: ((i - 1.5f) * 134, 6), scale: 0.7f)) : Solved();
        return new EndPanel(Texts.Get("won"), Texts.Get("won.text"),
            next: () => Scenes.Load(isLast ? "Victory" : CommandmentsLetterBoxes.Gameplay(number + 1)),
            shows: EndPanel.Window([new Prop(Pictures.Slab), .. shown]));
    }

    /// <summary>The picture, and its word in the stone.</summary>
    IEnumerable<SceneObject> Solved()
    {
        string letters = asked.ToSpell.ToUpperInvariant();
        float scale = MathF.Min(0.8f, 350 / (letters.Length * Pictures.BoxStep));
        yield return DF2_ImageDescription.Framed(asked.Picture, at: (-185, 0), scale: 0.72f);
        for (int i = 0; i < letters.Length; i++)
        {
            float x = 95 + (i - (letters.Length - 1) / 2f) * Pictures.BoxStep * scale;
            yield return new SceneObject("Box", at: (x, 0), scale) { new Prop(Pictures.Box), new Prop(Pictures.Stone(letters[i])) };
        }
    }

    /// <summary>A picture with its word below, in the stone for good.</summary>
    public static SceneObject Carved(Word word, Place at, float scale = 1) => new("Carved", at, scale)
    {
        DF2_ImageDescription.Framed(word.Picture, at: (0, 34), scale: 0.58f),
        new SceneObject("Word", at: (0, -68))
        {
            new Label(word.ToSpell.ToUpperInvariant(), new TextStyle(40, Mix(Sun, Milk, 0.3f), Weight.Bold)
            {
                Edge = 5, EdgeColour = Cocoa, Width = 186, Lines = 1,
            }),
        },
    };
}
